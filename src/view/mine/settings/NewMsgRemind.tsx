/*
 * Shows message switches that begin on, because `value` is passed bare, and whose moves stay
 * inside `LooseSwitch`. The sound row only repeats its fixed value in an alert, and no service is
 * called.
 */
import { showAlert } from '@/platform/alert';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { TitleValueRow } from '@/widget/row/TitleValueRow';
import { LooseSwitch } from './LooseSwitch';

export default function NewMsgRemind() {
  useHeader({});
  return (
    <PageContainer isGrey>
      <Section>
        <LooseSwitch title="接收新消息通知" value />
      </Section>
      <Section>
        <LooseSwitch title="声音" value />
        <LooseSwitch title="振动" value />
        <TitleValueRow
          title="提示音"
          value="跟随系统"
          onPress={() => showAlert('提示音', '跟随系统')}
        />
      </Section>
    </PageContainer>
  );
}
