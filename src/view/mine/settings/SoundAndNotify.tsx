/*
 * Draws four switches that each save to the server as they are moved. `switchOf` binds a switch to
 * one method of the service by its name and turns the outcome of `submitOnce` into the boolean
 * that `SavedSwitchRow` expects, so a missing reply counts as not saved.
 */
import { ServiceSoundAndNotify } from '@/service/ServiceSoundAndNotify';
import { submitOnce, succeeding } from '@/widget/form/submitOnce';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { SavedSwitchRow } from '@/widget/row/SavedSwitchRow';
import { Section } from '@/widget/row/Section';

/**
 * Keeps just the method names that begin with `call` and end with `Value`, so a misspelt or
 * renamed operation fails to compile.
 */
type Operation = Extract<keyof ServiceSoundAndNotify, `call${string}Value`>;

/** The server takes these settings but never tells them: each switch begins off. */
const switchOf = (operation: Operation, title: string, tips?: string) => (
  <SavedSwitchRow
    title={title}
    tips={tips}
    value={false}
    save={async (isOn) =>
      !!(await submitOnce(() => succeeding(new ServiceSoundAndNotify()[operation](isOn))))
    }
  />
);

export default function SoundAndNotify() {
  useHeader({ title: '音效与通知' });
  return (
    <PageContainer isGrey>
      <Section>
        {switchOf('callBuiltInSoundEffectValue', '内置音效', '包括刷新、赞、发布等操作反馈')}
      </Section>
      <Section>
        {switchOf('callReceiveNewMessageNotificationsValue', '接收新消息通知')}
        {switchOf('callRingtoneRemindingValue', '铃声提醒')}
        {switchOf('callShockRemindingValue', '振动提醒')}
      </Section>
    </PageContainer>
  );
}
