/*
 * Tops up the balance: `Recharge` loads the account with its discount tickets, and `RechargeForm`
 * takes it from there. `submit` picks the road: a ticket that covers everything goes straight to
 * `recharge`, anything else first asks for a way to pay, and the dialog's answer calls `recharge`.
 * That method creates the order and then hands it to the chosen channel. Success ends in `finish`,
 * while an unknown outcome goes to `move.findOut` with a question that can settle it.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { AppEvents, EventNames, toast } from '@/core/events';
import { PayWay, rechargeLimits, yuan } from '@/core/money';
import { mayHaveActed } from '@/core/records';
import { untilKnown } from '@/core/untilKnown';
import { isPaid } from '@/service/pay/isPaid';
import { PayService } from '@/service/pay/PayService';
import {
  type ResponseGetBalanceAccountAndTicketData as Account,
  ServiceCreateOrder,
  type ResponseOrderDiscountData as Ticket,
} from '@/service/ServiceCreateOrder';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { CheckBox } from '@/widget/form/CheckBox';
import { FormPage } from '@/widget/form/FormPage';
import { type MoneySetHandle, MoneySetWidget } from '@/widget/money/MoneySetWidget';
import { useMoneyMove } from '@/widget/money/useMoneyMove';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Block, Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { ChoosePayWayDialog } from './channelDialogs';

const loadAccount = () => new ServiceCreateOrder().callGetBalanceAccountAndTicket();

export default function Recharge() {
  const account = useLoaded(loadAccount);
  useHeader({ title: '充值' });
  return (
    <LoadedPage of={account} isGrey scrolls={false}>
      {(data) => <RechargeForm account={data} />}
    </LoadedPage>
  );
}

function RechargeForm({ account }: { account: Account }) {
  const chooser = useRef<MoneySetHandle>(null);
  const payWayDialog = useRef<ModalHandle>(null);
  const [amount, setAmount] = useState(0);
  const [ticket, setTicket] = useState<Ticket>();
  // The sum the dialog shows, kept apart from `toPay` because it may also be the server's own
  // figure for an order.
  const [asked, setAsked] = useState(0);
  const move = useMoneyMove();
  // Never below zero: 10000 with a ticket of 3000 leaves 7000, and with a ticket of 12000 it
  // leaves 0, not -2000.
  const toPay = Math.max(amount - (ticket?.discount ?? 0), 0);

  function finish() {
    AppEvents.emit(EventNames.balanceAccount, '');
    move.leave();
    toast('充值成功');
  }

  /** A ticket that paid for all is gone. */
  const isTicketSpent = () =>
    untilKnown(async () => {
      const { success, data } = await new ServiceCreateOrder()
        .quietly()
        .callGetBalanceAccountAndTicket();
      // A failed read falls through to `undefined`, which keeps "not known" apart from "not
      // spent". An empty list gives true, which is right: when the last ticket has been used, it
      // is gone.
      if (success) return data.discount_data.every((one) => one.card_id !== ticket?.card_id);
    });

  function askPayWay(fen: number) {
    Keyboard.dismiss();
    setAsked(fen);
    payWayDialog.current?.show();
  }

  // Each call creates a new order, so callers go through `move.once`.
  async function recharge(way: PayWay) {
    const service = new PayService();
    const order = await service.pay(way, amount, ticket?.card_id);
    // Only an order that a ticket pays moves money by itself.
    if (mayHaveActed(order) && toPay === 0) return move.findOut(isTicketSpent, finish);
    // This must stay below the test above, or a ticket that may have been spent would go
    // unchecked.
    if (!order.success) return;
    const { order_id, pay_amount, advance_order_info, wx_order_info } = order.data;
    // The server's figure decides, not `toPay`: when it leaves nothing to pay, no channel is
    // opened.
    if (pay_amount <= 0) return finish();
    if (!move.isHere()) return;
    // `submit` passes this way when the ticket seems to cover everything. If the server still
    // wants money, the user has to choose a channel: with amount and ticket both 5000 but a
    // `pay_amount` of 1000, the dialog opens for 1000, and its answer starts `recharge` again.
    if (way === PayWay.PayWay_AppPay) return askPayWay(pay_amount);
    const result = await (way === PayWay.PayWay_AliPay
      ? service.payForAiLi(advance_order_info, order_id)
      : service.PayForWeiXi(wx_order_info, order_id));
    // A plain failure does nothing more here and leaves the form open. Only an unknown result is
    // followed up, by looking for the order's bill.
    if (result.success) finish();
    else if (result.isUnknown) await move.findOut(() => isPaid(order_id), finish);
  }

  function submit() {
    // Tested before the minimum, so a ticket that covers everything is exempt from it. The minimum
    // below is held against the amount before the discount, not against `toPay`.
    if (ticket && toPay === 0) void move.once(() => recharge(PayWay.PayWay_AppPay));
    else if (amount < rechargeLimits.least) toast('最低充值10元');
    else askPayWay(toPay);
  }

  // One ticket at most is in use: ticking another replaces it, and its checkbox clears because
  // `isChoice` compares ids. The chooser is told as well, since it is the one that reports the
  // amount.
  function tick(offered: Ticket, isTicked: boolean) {
    chooser.current?.initMoneySetWiget(isTicked, offered.discount);
    setTicket(isTicked ? offered : undefined);
  }

  // While `move.askAgain` is set, it takes over both the label and the action of the form, so
  // `submit` cannot start another order.
  const button = move.askAgain ?? { name: '立即充值', onPress: submit };
  return (
    <FormPage action={button.name} onSubmit={button.onPress}>
      <Block style={styles.block}>
        <ZText style={TextStyles.heading}>账户充值</ZText>
        <ZText style={TextStyles.body}>当前余额: {yuan(account.account_balance)}</ZText>
        <ZSplitLine />
        <ZText style={styles.hint}>选择金额 (您可以选择下列的金额或者输入任意金额)：</ZText>
        <MoneySetWidget ref={chooser} moneyChange={setAmount} />
      </Block>
      {/* With a ticket the marked amount is not always the one that counts. */}
      <Section note={ticket && `到账 ¥${yuan(amount)}，实付 ¥${yuan(toPay)}`}>
        {account.discount_data.map((offered) => (
          <Row
            key={offered.card_id}
            title={offered.ticket_name}
            value={yuan(offered.discount)}
            valueStyle={TextStyles.price}
            control={
              <CheckBox
                label={offered.ticket_name}
                isChoice={offered.card_id === ticket?.card_id}
                onValueChange={(isTicked) => tick(offered, isTicked)}
              />
            }
          />
        ))}
      </Section>
      <ChoosePayWayDialog
        ref={payWayDialog}
        money={asked}
        choiceFun={(way) => move.once(() => recharge(way))}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  block: { rowGap: 12 },
  hint: { ...TextStyles.detail, fontSize: 13 },
});
