/*
 * Withdraws money in two stages: `Present` obtains the balance, from the route or from the server,
 * and `WithdrawalForm` collects the amount, the account and the way. `isBusiness` selects the
 * service at each step, for reading the balance, for asking whether a request may begin and for
 * sending it. Submitting runs in a fixed order: permission, password, then one request that
 * carries the password's proof. Amounts are held in fen throughout and turned into yuan only for
 * display.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { EventNames, toast, withLoading } from '@/core/events';
import { PayWay, shortYuan, withdrawalLimits } from '@/core/money';
import { StringInfo } from '@/core/StringInfo';
import type { PresentParam } from '@/navigation/params/wallet';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceCreateOrder } from '@/service/ServiceCreateOrder';
import { ServiceFundsManager } from '@/service/ServiceFundsManager';
import { ServiceMyAccount } from '@/service/ServiceMyAccount';
import { Button } from '@/widget/Button';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { CheckBox } from '@/widget/form/CheckBox';
import { FormPage } from '@/widget/form/FormPage';
import { ChoiceRow, FormRow } from '@/widget/form/FormRow';
import { type Outcome, submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { askPayPassword } from '@/widget/money/askPayPassword';
import { MoneyInput } from '@/widget/money/MoneyInput';
import type { NumberFieldHandle } from '@/widget/money/NumberField';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Block, Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { useSingleTap } from '@/widget/useSingleTap';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { WithdrawWayDialog } from './channelDialogs';
import { channels } from './payWays';

/**
 * Both bounds are in fen, like the amounts they are compared with.
 */
const { least, most } = withdrawalLimits;

/**
 * A failed read gives `undefined` and not 0, so that it cannot pass for an empty balance.
 */
async function readBalance(isBusiness: boolean) {
  const { success, data } = await (isBusiness
    ? new ServiceFundsManager().callGetAccountMoney()
    : new ServiceMyAccount().callGetBalanceAccount());
  return success ? data.account_balance : undefined;
}

/** Withdraws from a person's balance or from a merchant's funds. */
export default function Present({ route }: ScreenProps<Partial<PresentParam>>) {
  const { totalBalance, isBusiness = false } = route.params;
  // A ref and not a plain variable, because the value must be used up by the first load and stay
  // used up over later renders. With 5000 from the route, the first load returns 5000 without a
  // request; the next one finds `undefined` and calls `readBalance`.
  const given = useRef(totalBalance);
  const balance = useLoaded(async () => {
    const known = given.current;
    // It is loaded anew when it may have changed.
    given.current = undefined;
    // With `??` a given balance of 0 counts as known. With `||` it would be asked for again.
    return known ?? readBalance(isBusiness);
  });
  useHeader({ title: '余额提现' });
  return (
    <LoadedPage of={balance} isGrey scrolls={false}>
      {(fen) => <WithdrawalForm totalBalance={fen} isBusiness={isBusiness} />}
    </LoadedPage>
  );
}

function WithdrawalForm({ totalBalance, isBusiness }: PresentParam) {
  // `MoneyInput` is given no value to show, so `takeAll` can change its text only through this
  // handle.
  const amountField = useRef<NumberFieldHandle>(null);
  const wayDialog = useRef<ModalHandle>(null);
  const [isAgreed, setIsAgreed] = useState(false);
  const tap = useSingleTap();
  const form = useForm(
    { amount: 0, account: '', way: PayWay.PayWay_AliPay as PayWay },
    {
      // A rule gives false when the value is fine and the message when it is not. Both limits are
      // themselves allowed: were `least` 1000, then 999 would give the message and 1000 would
      // pass.
      amount: (fen) => (fen < least || fen > most) && StringInfo.Limit_Present,
      // An account made only of spaces counts as empty.
      account: (text) => !text.trim() && StringInfo.Input_Present,
    },
  );
  const { amount, account, way } = form.values;

  // The amount is stored even when it is too small, so that the form's rule can refuse it on
  // submitting; the toast is just an early hint. At 0 there is no hint, since that is how an
  // untouched field stands.
  function typeAmount(fen: number) {
    form.set({ amount: fen });
    if (fen > 0 && fen < least) toast('最小提现10元');
  }

  // Field and form are set separately, because the field takes text in yuan and the form a number
  // in fen; changing only one would show one amount and send another. Were `most` 1,000,000 fen, a
  // balance of 1,500,000 would fill in 10,000 yuan and raise the toast about the limit.
  function takeAll() {
    const fen = Math.min(totalBalance, most);
    amountField.current?.setDefaultValue(shortYuan(fen));
    form.set({ amount: fen });
    if (totalBalance > most) toast(StringInfo.Limit_Present);
  }

  async function withdraw() {
    // The name asked about here must match the request sent below for the same `isBusiness`, so
    // change the two together.
    const mayBegin = isBusiness
      ? ServiceFundsManager.mayBegin('ApplyWithdraw')
      : ServiceCreateOrder.mayBegin('CreateDrawDepositsOrder');
    // The password is asked for only once the request may begin. The dialog shows the same
    // `amount` that goes into the request, as both come from one render, so the user confirms
    // exactly what is sent.
    const proof = (await withLoading(() => mayBegin)) && (await askPayPassword(amount));
    // Nothing has been sent so far, so a refusal or a closed dialog simply leaves the form as it
    // was.
    if (!proof) return;
    // Digest and time come from the same proof and must travel together.
    const request = {
      pay_password: proof.digest,
      time: proof.time,
      amount,
      ali_account: account,
      withdraw_way: way,
    };
    await submitOnce<Outcome>(
      () =>
        isBusiness
          ? new ServiceFundsManager().callApplyWithdraw(request)
          : new ServiceCreateOrder().callCreateDrawDepositsOrder(request),
      { onSuccess: () => toast('申请成功'), event: EventNames.balanceAccount, back: 1 },
    );
  }

  const tick = `${ImageRoots.BARGAIN_ICON}${isAgreed ? 'selected' : 'normal'}.png`;
  return (
    <FormPage
      form={form}
      action="48小时内到账，确认提现"
      disabled={!isAgreed}
      onSubmit={() => tap(withdraw)}
    >
      <Section>
        <ChoiceRow
          title="提现至"
          value={channels.find((channel) => channel.way === way)?.name}
          onPress={() => wayDialog.current?.show()}
        />
        <FormRow
          title="提现账号"
          placeholder={StringInfo.Input_Present}
          autoCapitalize="none"
          {...form.text('account')}
        />
      </Section>
      <Block style={styles.block}>
        <ZText style={TextStyles.body}>提现余额</ZText>
        <View style={styles.line}>
          <ZText style={TextStyles.figure}>￥</ZText>
          <MoneyInput
            ref={amountField}
            label="提现余额"
            maximum={10_000}
            placeholder={StringInfo.Limit_Present}
            onActualMoney={typeAmount}
            style={[styles.amount, amount === 0 && styles.empty]}
          />
        </View>
        <ZSplitLine />
        <View style={styles.line}>
          <ZText style={TextStyles.detail}>可提现余额 ￥{shortYuan(totalBalance)}</ZText>
          <Button kind="link" size="small" name="全部提现" onPress={takeAll} />
        </View>
      </Block>
      <CheckBox
        text="同意<支付服务协议>"
        isChoice={isAgreed}
        onValueChange={setIsAgreed}
        style={styles.agreement}
      >
        <Image source={{ uri: tick }} style={styles.tick} />
      </CheckBox>
      <WithdrawWayDialog ref={wayDialog} way={way} onPress={form.field('way').onChange} />
    </FormPage>
  );
}

/**
 * `minWidth: 0` lets the input shrink next to the currency sign instead of pushing the row wider.
 * `empty` stands after `amount` in the style list, so its smaller font wins while the amount is 0.
 */
const styles = StyleSheet.create({
  block: { rowGap: 8, paddingBottom: 8 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  amount: { ...TextStyles.figure, flex: 1, minWidth: 0, height: 56, marginLeft: 6 },
  empty: { fontSize: 18, fontWeight: '400' },
  agreement: { marginTop: 16, marginHorizontal: 15 },
  // Half of the picture is its own margin.
  tick: { width: 40, height: 40, margin: -10 },
});
