import { isAmount, shortYuan } from '@/core/money';
import { OrderState } from '@/core/orderStates';
import { OrderStatusInterface } from '@/service/OrderStatusInterface';
import { ServiceAppPay } from '@/service/ServiceAppPay';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { payments } from '../world/payments';

/** In fen. */
const highestLimit = 50_000;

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
      if (!isAmount(limit) || limit === 0) throw new Refusal('请输入正确的额度');
      if (limit > highestLimit) throw new Refusal(`免密额度最高为${shortYuan(highestLimit)}元`);
      user.passwordFree = { isOn: true, limit, used: 0 };
      return '';
    },

    ExemptionState({ user, request: { exemption_state: isOn, pay_password, verify_time } }) {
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
