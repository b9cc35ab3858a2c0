/*
 * Gathers the privacy settings on one page around a single loaded profile. Both switches and the
 * range row read that same profile, so a reload started by one of them renews them all. The range
 * is saved here, while the switches save themselves through `PrivacySwitch`.
 */
import { toast, toastLow } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceMeet } from '@/service/ServiceMeet';
import { choose } from '@/widget/dialog/choose';
import { submitOnce } from '@/widget/form/submitOnce';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import {
  automaticAdding,
  confirmation,
  PrivacySwitch,
  unknownText,
  useProfile,
} from './privacySwitches';

/** By `locationStatusRage`. */
const ranges = ['默认', '省份', '城市', '镇/区', '街道', '隐藏'];

/**
 * Shared by both switches; the range has no such handler and leaves failure to `submitOnce`.
 */
const onFailure = () => toastLow('设置失败，请检查您的网络！');

/** Who may add the user, and how closely the people met by scanning may see where they are. */
export default function Privacy() {
  useHeader({ title: '隐私' });
  const profile = useProfile();

  async function chooseRange() {
    const range = await choose(ranges, String, '请选择足迹显示范围');
    // Without a choice nothing is sent and the old range stays.
    if (!range) return;
    // The place in `ranges` is the number sent, so '城市' sends 2; reordering the texts would change
    // what is saved.
    const show_status = ranges.indexOf(range);
    await submitOnce(() => new ServiceMeet().callSetAddressShowStatus({ show_status }), {
      onSuccess() {
        // Writes the new range into the profile already held, so the row changes without another
        // load.
        profile.setData((held) => ({ ...held, meet_show_status: show_status }));
        toast('设置成功');
      },
    });
  }

  return (
    <PageContainer isGrey>
      <Section>
        <PrivacySwitch setting={confirmation} profile={profile} onFailure={onFailure} />
        <PrivacySwitch setting={automaticAdding} profile={profile} onFailure={onFailure} />
      </Section>
      <Section>
        <Row title="添加我的方式" onPress={NavigationService.gotoAddMeType} />
        <Row title="黑名单" onPress={NavigationService.gotoBlacklist} />
      </Section>
      <Section>
        <Row
          title="探索位置显示范围设置"
          value={profile.data ? ranges[profile.data.meet_show_status] : unknownText(profile)}
          onPress={profile.data ? chooseRange : profile.reload}
        />
      </Section>
    </PageContainer>
  );
}
