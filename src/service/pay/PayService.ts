import { toast, withLoading } from '@/core/events';
import { PayErrorCode, PayWay } from '@/core/money';
import { EntityCheck, mayHaveActed, ResultCode } from '@/core/records';
import { StringInfo } from '@/core/StringInfo';
import { UnifyOrderServiceResponse } from '@/core/UnifyOrderServiceResponse';
import { waits } from '@/core/waits';
import { AliPayNative } from '@/platform/AliPayNative';
import { WeChatService } from '@/platform/WeChatService';
import { ServiceAppPay } from '../ServiceAppPay';
import { ServiceCreateOrder } from '../ServiceCreateOrder';
import { provePayPassword } from '../session/provePayPassword';
import { isPaid } from './isPaid';

export interface PayResult {
  success: boolean;
  orderID: string;
  /** Of a payment from the balance: a `PayErrorCode`, or the transport's code. */
  errorCode?: number;
  /** The answer is lost, and the money may have moved. */
  isUnknown?: boolean;
}

export class WeChatPayResult {
  errCode = 1;
  transaction = '';
  openId = '';
}

const paid = (orderID: string): PayResult => ({ success: true, orderID });

function failed(orderID: string, text?: string, isUnknown = false): PayResult {
  toast(text);
  return { success: false, orderID, isUnknown };
}

/** Where the channel does not tell how it ended, the bill does: the person may have paid there. */
async function lookedUp(orderID: string, text: string): Promise<PayResult> {
  const isDone = await withLoading(() => isPaid(orderID));
  if (isDone === undefined) return failed(orderID, '网络连接错误', true);
  return isDone ? paid(orderID) : failed(orderID, text);
}

/** The latest payment of an order. It goes on when its cashier is left. */
let latest: Promise<PayResult> | undefined;

/** The one place where the app meets the ways to pay. It tells the user of every failure at a channel. */
export class PayService {
  private readonly weChat = new WeChatService();

  async registerApp(appId: string): Promise<void> {
    const failure = await this.weChat.registerApp(appId);
    if (failure) console.log('PayService.registerApp = ', failure);
  }

  /** Orders a recharge of so many fen; `payForAiLi` or `PayForWeiXi` pays what is left of it. */
  pay(payWay: PayWay, price: number, cardBagId = '') {
    const request = { pay_type: payWay, price, card_bag_id: cardBagId };
    return withLoading(() => new ServiceCreateOrder().callCreateRechargeOrder(request));
  }

  async payForAiLi(orderString: string, orderID = ''): Promise<PayResult> {
    const { resultStatus } = await AliPayNative.aliPay(orderString);
    switch (resultStatus) {
      // With the last two Alipay has the order and is still at work on it.
      case '9000':
      case '8000':
      case '6004':
        return paid(orderID);
      case '6001':
        return failed(orderID, '取消支付');
      case '6002':
        return lookedUp(orderID, '网络连接错误');
      case undefined:
        return lookedUp(orderID, '支付失败');
      default:
        return failed(orderID, '支付失败');
    }
  }

  async PayForWeiXi(wxOrder: UnifyOrderServiceResponse, orderID = ''): Promise<PayResult> {
    if (!(await this.weChat.isSupported())) return failed(orderID, StringInfo.not_support_weChat);
    return this.handToWeChat(wxOrder, orderID);
  }

  /** The order whose payment `paySuccess` has told last: the event names none. */
  static lastPaid = '';

  /** Whether an order has a bill, once no payment is on its way any more. */
  static async hasPaid(orderId: string) {
    await latest;
    return isPaid(orderId);
  }

  /** `password` is the six digits, or empty to try without them. */
  payForOrder(payWay: number, orderId: string, password = ''): Promise<PayResult> {
    latest = this.payBy(payWay, orderId, password);
    return latest;
  }

  private async payBy(payWay: number, orderId: string, password: string): Promise<PayResult> {
    try {
      switch (payWay) {
        case PayWay.PayWay_AppPay:
          return await withLoading(() => this.byBalance(orderId, password));
        case PayWay.PayWay_AliPay:
          return await withLoading(() => this.byAlipay(orderId));
        case PayWay.PayWay_WxPay:
          return await this.byWeChat(orderId);
        default:
          return failed(orderId);
      }
    } catch (error) {
      console.log('PayService.payForOrder:', error);
      return failed(orderId, StringInfo.get_order_info_error);
    }
  }

  private async byBalance(order_id: string, password: string): Promise<PayResult> {
    const proof = password ? await provePayPassword(password) : undefined;
    const request = { order_id, password: proof?.digest, time: proof?.time };
    const reply = await new ServiceAppPay().callPay(request);
    // A refusal without a code must not read as "no error".
    const errorCode = reply.success ? reply.code : reply.code || ResultCode.Error_Code_OperateFail;
    const success = errorCode === PayErrorCode.No_Error;
    return { success, orderID: order_id, errorCode, isUnknown: mayHaveActed(reply) };
  }

  private async byAlipay(order_id: string): Promise<PayResult> {
    const order = await this.orderAt(PayWay.PayWay_AliPay, order_id);
    return order ? this.payForAiLi(order.order_info, order_id) : failed(order_id);
  }

  private async byWeChat(order_id: string): Promise<PayResult> {
    if (!(await this.weChat.isSupported())) return failed(order_id, StringInfo.not_support_weChat);
    const order = await withLoading(() => this.orderAt(PayWay.PayWay_WxPay, order_id));
    return order ? this.handToWeChat(order.wx_order_info, order_id) : failed(order_id);
  }

  /** Nothing for whoever has left the cashier meanwhile: the channel would open over another screen. */
  private async orderAt(pay_way: PayWay, order_id: string) {
    const cashier = waits.screenInFront();
    const { success, data } = await new ServiceAppPay().callCreatePay({ order_id, pay_way });
    return success && waits.screenInFront() === cashier ? data : undefined;
  }

  private async handToWeChat(wxOrder: object, orderID: string): Promise<PayResult> {
    const order = EntityCheck.check(
      UnifyOrderServiceResponse,
      wxOrder,
      'UnifyOrderServiceResponse',
    );
    const answer = await this.weChat.weChatPay(order);
    // Only a payment that was made has a transaction.
    const given = { ...new WeChatPayResult(), ...answer };
    const { errCode } = EntityCheck.check(WeChatPayResult, given, 'weChatPayResult');
    if (String(errCode) === '0') return paid(orderID);
    if (String(errCode) === '-1') return failed(orderID, '取消支付');
    return 'errCode' in answer ? failed(orderID, '支付失败') : lookedUp(orderID, '支付失败');
  }
}
