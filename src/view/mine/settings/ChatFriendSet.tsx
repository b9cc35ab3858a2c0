/*
 * Gives the automatic adding of friends a page of its own: `PrivacySwitch` does the showing,
 * caching and saving, while the page hands it the profile and an alert for a failed save.
 */
import { showAlert } from '@/platform/alert';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { automaticAdding, PrivacySwitch, useProfile } from './privacySwitches';

export default function ChatFriendSet() {
  useHeader({ title: '聊天管理' });
  return (
    <PageContainer isGrey>
      <Section note="开启后，如果你和好友的邮寄通讯录中互存了手机号码，即可直接发起聊天，无需手动添加好友">
        <PrivacySwitch
          setting={automaticAdding}
          profile={useProfile()}
          onFailure={() => showAlert('提示', '设置失败')}
        />
      </Section>
    </PageContainer>
  );
}
