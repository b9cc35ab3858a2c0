/*
 * Sets, changes or confirms the payment password and manages password-free payment with its limit.
 * The saved settings are loaded first, and the form is drawn from that record. Two inputs meet in
 * one submit: the typed passwords, and the switch with its limit. A new password is sent first,
 * and its proof then carries the switch or limit request; without a new password, the saved one is
 * asked for. Successful saves are written back into the loaded record, so switch and prompts
 * follow it without another load.
 */
import { useState } from 'react';

import { md5 } from '@/core/cipher';
import { toast, toastLow } from '@/core/events';
import type { GetSecretPayment } from '@/service/ServiceAppPay';
import { ServiceUser } from '@/service/ServiceUser';
import { provePayPassword, sendPayPassword } from '@/service/session/provePayPassword';
import { tell } from '@/widget/dialog/ask';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { askPayPassword } from '@/widget/money/askPayPassword';
import { useMoneyMove } from '@/widget/money/useMoneyMove';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import { SwitchRow } from '@/widget/row/SwitchRow';
import {
  LimitChooser,
  limitNote,
  loadPaySettings,
  type PaySettings,
  saveLimit,
  switchPasswordFree,
} from './passwordFree';
import { mayHaveChanged, payPasswordRule } from './rules';

/**
 * The first entry of each tuple is a key of the form's values, and `as const` keeps it a literal
 * type so that `form.text(name)` can be checked.
 */
const fields = [
  ['old', '原始密码:', '填写原密码(若未设置过可以为空)'],
  ['fresh', '新密码:', '填写新密码'],
  ['repeated', '请再次输入新密码:', '重复新密码'],
] as const;

/** In fen. */
const leastLimit = 10;

export default function SetPayPassword() {
  const settings = useLoaded(loadPaySettings);
  useHeader({ title: '设置支付密码' });
  return (
    <LoadedPage of={settings} isGrey scrolls={false}>
      {(saved) => <PayPasswordForm settings={settings} saved={saved} />}
    </LoadedPage>
  );
}

/**
 * `saved` is what the form reads; `settings` is passed along as well because the save helpers
 * write their result through its `setData`.
 */
function PayPasswordForm({ settings, saved }: { settings: PaySettings; saved: GetSecretPayment }) {
  // `old` has no rule because it may stay blank when no password was set before.
  const form = useForm(
    { old: '', fresh: '', repeated: '' },
    { fresh: payPasswordRule, repeated: payPasswordRule },
  );
  const { old, fresh, repeated } = form.values;
  /** Where the switch stands while the server does not know of it yet. */
  const [wish, setWish] = useState<boolean>();
  // Starts at 0, which `commit` refuses while the switch is on, so a limit has to come from the
  // chooser first.
  const [limit, setLimit] = useState(0);
  // Enables the submit button without valid password fields, so that a switch or limit change can
  // be submitted alone.
  const [isTouched, setIsTouched] = useState(false);
  const move = useMoneyMove();
  // A local wish wins, even when it is false; only `undefined` falls back to the saved state.
  const isOn = wish ?? saved.is_exemption;

  // Gives `undefined` after the notice when no password is set, so callers stop at a missing
  // proof.
  async function askSavedPassword() {
    if (saved.is_set_pay_password) return askPayPassword();
    await tell('您还未设置支付密码，请先设置支付密码');
  }

  // Needs no proof. The wish shows the switch as off during the request and is then dropped, so
  // the record decides: success has written false there, while a failure lets the switch return to
  // its saved position. The limit is cleared because the chooser was taken off the screen
  // meanwhile.
  async function turnOff() {
    setIsTouched(true);
    setWish(false);
    await switchPasswordFree(settings, false);
    setWish(undefined);
    setLimit(0);
  }

  // With a new password typed, only the local wish changes and nothing is sent until submit.
  // Otherwise the saved password is asked for and the switch is sent at once.
  async function turnOn() {
    // The limit goes to the server with the new password.
    if (fresh) {
      setIsTouched(true);
      return setWish(true);
    }
    const proof = await askSavedPassword();
    if (proof) await switchPasswordFree(settings, true, proof);
  }

  // Runs in a fixed order: prove the old password, send the new one, then prove the new one for
  // the switch or limit request. The first proof was made from the old password and cannot serve
  // after the change.
  async function changePassword() {
    const { digest, time } = await provePayPassword(old);
    // The time that came with the old digest is also hashed into the new password and sent along,
    // so the three values belong together.
    const request = { old_password: digest, new_password: md5(fresh + time), time };
    const send = () => new ServiceUser().callUpdatePayPassword(request);
    const onUnknown = () => void tell(mayHaveChanged);
    if (!(await submitOnce(() => sendPayPassword(time, send), { onUnknown }))) return;
    // Later prompts on this page now ask for the password instead of saying that none is set.
    settings.setData((held) => ({ ...held, is_set_pay_password: true }));
    const proof = await provePayPassword(fresh);
    if (!isOn) {
      await switchPasswordFree(settings, false, proof);
      move.leave();
      toast('支付密码修改成功');
    } else if (!(await saveLimit(limit, proof))) {
      // The password is already changed although the limit was not saved. Clearing the fields
      // makes the next submit take the path without a new password, so only the limit is retried.
      form.reset();
      toastLow('支付密码修改成功');
    }
  }

  // Checks run from the passwords to the limit, and each failure ends the submit before anything
  // is sent. A blank new password skips both password checks, whatever the repeat field holds.
  async function commit() {
    if (fresh && fresh !== repeated) return toast('两次输入密码不一致');
    // Any other could never be typed into the six cells that ask for it.
    if (fresh && !form.check('fresh')) return;
    if (isOn && limit < leastLimit) return toast('请选择或者输入正确的免密额度');
    if (isOn && limit <= saved.used_exemption) return toast('您使用的');
    if (fresh) return changePassword();

    // Reached only without a new password: the saved one then authorises either the limit or
    // switching off.
    const proof = await askSavedPassword();
    if (!proof) return;
    if (isOn) return saveLimit(limit, proof);
    if (await switchPasswordFree(settings, false, proof)) {
      move.leave();
      toast('设置成功');
    }
  }

  return (
    <FormPage
      action="完成"
      disabled={!isTouched && !form.passes()}
      onSubmit={() => move.once(commit)}
    >
      <Section>
        {fields.map(([name, title, placeholder]) => (
          <FormRow
            key={name}
            title={title}
            placeholder={placeholder}
            isDigits
            secureTextEntry
            maxLength={6}
            {...form.text(name)}
          />
        ))}
      </Section>
      <Section>
        <SwitchRow
          title={isOn ? `开启免密${limitNote(saved.exemption_limit)}` : '关闭免密'}
          value={isOn}
          onValueChange={() => move.once(isOn ? turnOff : turnOn)}
        />
      </Section>
      {isOn ? (
        <LimitChooser
          hint="选择金额（您可以选择￥10至￥500之间的任何金额）"
          used={saved.used_exemption}
          onChange={(fen) => {
            setLimit(fen);
            setIsTouched(true);
          }}
        />
      ) : null}
    </FormPage>
  );
}
