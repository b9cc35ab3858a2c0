/*
 * Takes payments for orders, keeps each person's password-free settings, and tells whether an
 * order is paid. Paying and asking for the state meet in `payments`: what the first service
 * records there is what the second reads. The settings live on the user, and the password check
 * runs before they change, except when the feature is merely switched off.
 */
import { isAmount, shortYuan } from '@/core/money';
import { OrderState } from '@/core/orderStates';
import { OrderStatusInterface } from '@/service/OrderStatusInterface';
import { ServiceAppPay } from '@/service/ServiceAppPay';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { payments } from '../world/payments';

/** Of a password-free limit, in fen. */
const [lowest, highest] = [1000, 50_000];

export default [
  serve(ServiceAppPay, {
    CreatePay: ({ user, request }) => payments.byChannel(user, request.order_id, request.pay_way),

    Pay({ user, request: { order_id, password, time } }) {
      payments.byBalance(user, order_id, password, time);
      return { order_id };
    },

    GetSecretPayment: ({ user: { passwordFree, hasPayPassword } }) => ({
      exemption_limit: passwordFree.limit,
      used_exemption: passwordFree.used,
      is_set_pay_password: hasPayPassword,
      is_exemption: passwordFree.isOn,
    }),

    NonSecretPayment({ user, request: { exemption_limit: limit, pay_password, verify_time } }) {
      user.checkPayPassword(pay_password, verify_time);
      if (!isAmount(limit)) throw new Refusal('请输入正确的额度');
      // Both ends are allowed: 1000 and 50000 pass, 999 and 50001 do not.
      if (limit < lowest || limit > highest) {
        throw new Refusal(`免密额度在${shortYuan(lowest)}-${shortYuan(highest)}元之间`);
      }
      // A new limit also switches the feature on and starts its use again from 0.
      user.passwordFree = { isOn: true, limit, used: 0 };
      return '';
    },

    ExemptionState({ user, request: { exemption_state: isOn, pay_password, verify_time } }) {
      // Switching on needs the password; switching off checks it only if one was sent.
      if (isOn || pay_password) user.checkPayPassword(pay_password, verify_time);
      user.passwordFree.isOn = isOn;
      return '';
    },
  }),

  serve(OrderStatusInterface, {
    GetOrderStatus({ user, request: { order_id } }) {
      if (payments.ownerOf(order_id) !== user.id) throw new Refusal('订单不存在');
      return payments.of(order_id) ? OrderState.BuyerRecharge : OrderState.OrderToBePay;
    },
  }),
];
