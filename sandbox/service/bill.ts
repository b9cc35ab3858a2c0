/*
 * Lists a person's bills page by page and shows the details of one. Paging goes by the shown time
 * of the last row, with the place in the list deciding between bills of the same second. Details
 * are looked up first among the person's own bills and then among those of their merchant funds;
 * if both fail, `payments` tells an unpaid order from an unknown one.
 */
import { Bill_Type } from '@/core/money';
import { ListLength } from '@/core/Util';
import { ServiceBill } from '@/service/ServiceBill';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { type Bill, billsOf } from '../world/bills';
import { accounts } from '../world/ledger';
import { payments } from '../world/payments';

const kinds: Record<Bill_Type, string> = {
  [Bill_Type.Bill_Type_RechargeOther]: '生活缴费',
  [Bill_Type.Bill_Type_Recharge]: '充值',
  [Bill_Type.Bill_Type_Withdraw]: '提现',
  [Bill_Type.Bill_Type_Reward]: '奖励',
  [Bill_Type.Bill_Type_OnlineCost]: '线上交易',
  [Bill_Type.Bill_TYpe_OfflineCost]: '到店消费',
  [Bill_Type.Bill_Type_Transfer]: '转账',
  [Bill_Type.Bill_Type_Markets_Trade_Coupons]: '卡券交易',
  [Bill_Type.Bill_Type_PayOther]: '代付',
};

export default serve(ServiceBill, {
  // The index counts in the whole list, not in the page: the last row of a full first page stands
  // at ListLength - 1, fails the test and is not repeated on the next.
  GetBill: ({ user, request: { time } }) =>
    billsOf(user.id)
      // The time of a page's last row leaves that row out; a first page has the bill of this very second.
      .filter(
        ({ shownTime }, at) => shownTime < time || (shownTime === time && at < ListLength - 1),
      )
      .slice(0, ListLength)
      .map((bill) => ({
        id: bill.id,
        title: bill.title,
        info: kinds[bill.type],
        time: bill.shownTime,
        money: bill.amount,
        img: '',
        type: bill.type,
        is_income: bill.hasLeft,
      })),

  BillDetail({ user, request: { id } }) {
    // Takes a bill's own id or that of its order, and the last match wins. An empty id finds
    // nothing, even if a bill has an empty order id.
    const find = (bills: Bill[]) =>
      bills.findLast((bill) => id && [bill.id, bill.orderId].includes(id));
    // The message about a merchant's withdrawal leads here, too.
    const bill = find(billsOf(user.id)) ?? find(billsOf(user.id, accounts.funds(user.id)));
    if (!bill) {
      const isUnpaid = payments.ownerOf(id) === user.id && !payments.of(id);
      throw new Refusal(isUnpaid ? '订单尚未支付' : '账单不存在');
    }
    return {
      title: bill.title,
      order_number: bill.orderNumber,
      pay_money: bill.amount,
      bill_type: kinds[bill.type],
      pay_type: bill.way,
      description: bill.description,
      create_time: bill.shownTime,
      commodity_order_number: bill.orderNumber,
    };
  },
});
