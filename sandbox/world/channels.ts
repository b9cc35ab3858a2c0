import { randomUUID } from 'node:crypto';
import { PayWay } from '@/core/money';
import { UnifyOrderServiceResponse } from '@/core/UnifyOrderServiceResponse';

/** A payment that waits for a person at Alipay or WeChat Pay. */
interface Trade {
  title: string;
  /** In fen. */
  amount: number;
  /** False once the shop no longer wants this money. */
  isOpen(): boolean;
  /** The channel tells the shop that the money has come. */
  paid(): void;
}

const trades = new Map<string, Trade>();

const weChatOrder = (prepayid: string): UnifyOrderServiceResponse => ({
  appid: 'wx0000000000000000',
  partnerid: 'lumo',
  prepayid,
  package: 'Sign=WXPay',
  noncestr: randomUUID(),
  timestamp: String(Math.floor(Date.now() / 1000)),
  sign: randomUUID(),
});

/** The side of Alipay and WeChat Pay. */
export const channels = {
  /** The app hands the result to the channel, where the person pays or doesn't. */
  prepare(way: PayWay, trade: Trade) {
    const id = randomUUID();
    trades.set(id, trade);
    return way === PayWay.PayWay_AliPay
      ? { order_info: `out_trade_no=${id}`, wx_order_info: new UnifyOrderServiceResponse() }
      : { order_info: '', wx_order_info: weChatOrder(id) };
  },

  /** The trade, as long as it can be paid. */
  open(id: string): Trade | undefined {
    const trade = trades.get(id);
    return trade?.isOpen() ? trade : undefined;
  },

  /** Whether money was taken. */
  pay(id: string): boolean {
    const trade = channels.open(id);
    trades.delete(id);
    trade?.paid();
    return trade !== undefined;
  },
};
