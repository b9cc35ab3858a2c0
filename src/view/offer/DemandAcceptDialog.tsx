/*
 * Shows a provider the amounts of a demand and, on the button, accepts it. `send` reads the demand
 * again and compares it with what is on the sheet before it makes the accepting call, and
 * `submitOnce` sorts the reply into the handlers of `accept`. A lack of balance is treated apart
 * from the other replies: it leads to a question about recharging instead of the success message.
 */
import { StyleSheet } from 'react-native';

import { EventNames, toast } from '@/core/events';
import { shortYuan } from '@/core/money';
import { calledOff, mayHaveActed } from '@/core/records';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type GetDemandDetailByPaymentId,
  ServiceMarketPayment,
} from '@/service/ServiceMarketPayment';
import { ServiceMarketPaymentProvide } from '@/service/ServiceMarketPaymentProvide';
import { Button } from '@/widget/Button';
import { ask } from '@/widget/dialog/ask';
import { Sheet } from '@/widget/dialog/Sheet';
import { refused, submitOnce } from '@/widget/form/submitOnce';
import { InfoRows } from '@/widget/record/InfoRows';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { isShortOfMoney } from './orderActions';

interface DemandAcceptDialogProps {
  paymentId: string;
  /**
   * The reading that the user sees. It stays the reference for the comparison in `send`, so it
   * must not be refreshed behind the sheet.
   */
  demand: GetDemandDetailByPaymentId;
  close: () => void;
}

const money = (fen: number) => `￥${shortYuan(fen)}`;

/**
 * The amounts whose change blocks an acceptance. An amount newly shown on the sheet belongs in
 * this list too, or it could change unnoticed.
 */
const figures = ['total_amount', 'margin', 'service_charge', 'accept_pay'] as const;

/** After an acceptance without an answer: the deposit may be frozen, and the demander waiting. */
async function offerOrders() {
  if (await ask('接单可能已成功，请查看订单确认', { positiveText: '查看订单' })) {
    NavigationService.gotoPaymentManager({ tab: 'PaymentOrderList' });
  }
}

/** What taking on a demand costs now and earns in the end. Its button takes the money. */
export function DemandAcceptDialog({ paymentId, demand, close }: DemandAcceptDialogProps) {
  // With a margin of 5000 fen, a service charge of 200 and an `accept_pay` of 9000, the sheet asks
  // for 5200 now and promises 8800 in the end.
  const { total_amount, margin, service_charge, accept_pay } = demand;

  /** The request names no amount, and a demander may change it: what is taken must stand here. */
  async function send() {
    const request = { payment_id: paymentId };
    const now = await new ServiceMarketPayment().callGetDemandDetailByPaymentId(request);
    // A failed reading is returned as the result, so nothing is accepted on unchecked amounts.
    if (!now.success) return now;
    // One difference is enough: a margin shown as 5000 that now reads 6000 ends in a refusal,
    // before the accepting call.
    if (figures.some((name) => now.data[name] !== demand[name])) {
      return refused('该需求的金额已变更，请重新确认');
    }
    const reply = await new ServiceMarketPaymentProvide().callAcceptMarketPayment(request);
    // Whoever looks up the orders first would find them under this sheet.
    if (reply.code === calledOff) close();
    // Not awaited, so the reply goes back to `submitOnce` without waiting for the user's answer.
    if (mayHaveActed(reply)) void offerOrders();
    return reply;
  }

  const accept = () =>
    submitOnce(send, {
      onSuccess(reply) {
        // A reply about missing money reaches this handler as well. Without this check it would be
        // announced as an acceptance.
        if (isShortOfMoney(reply)) return;
        toast('成功接单');
        close();
      },
      onRefused: close,
      onUnknown: close,
      event: EventNames.paymentRelease,
      payload: '',
      async next(reply) {
        if (!isShortOfMoney(reply)) return;
        const recharges = await ask('余额不足，无法冻结保证金，请充值');
        // The sheet closes whatever the answer, and before the recharge page is opened.
        close();
        if (recharges) NavigationService.gotoRecharge();
      },
    });

  return (
    <Sheet>
      <InfoRows
        style={styles.total}
        rows={[['订单总金额', money(total_amount), TextStyles.heading]]}
      />
      <ZSplitLine />
      <InfoRows
        rows={[
          ['保证金', money(margin)],
          ['服务费', money(service_charge)],
          ['现需要支付', money(service_charge + margin), TextStyles.price],
          ['实际收益', money(accept_pay - service_charge), TextStyles.price],
        ]}
      />
      <ZText style={styles.note}>(您在未违约的情况下)</ZText>
      <Button size="wide" name={'提\u2003交'} style={styles.submit} onPress={accept} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  total: { marginTop: 10 },
  note: { ...TextStyles.note, marginTop: -12, paddingHorizontal: 15 },
  submit: { marginHorizontal: 15 },
});
