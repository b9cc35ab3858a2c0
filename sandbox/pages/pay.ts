/*
 * Builds the payment dialogs of two channels from one template. A channel says where its fields
 * hold the trade number and what the app hears for each outcome; `payPage` uses the same number to
 * show the trade and later to pay it.
 */
import { yuan } from '@/core/money';
import { channels } from '../world/channels';
import { escapeHtml } from './shared/html';
import { addDialog, type Dialog, type Fields, show } from './shared/otherApps';

interface Channel {
  title: string;
  color?: string;
  tradeOf(fields: Fields): string;
  /** What its SDK tells the app. */
  answers: Record<'paid' | 'cancelled' | 'failed', object>;
}

const payPage = ({ title, color, tradeOf, answers }: Channel): Dialog => ({
  show(fields) {
    const trade = channels.open(tradeOf(fields));
    // The only button left here sends `fail`, so `answer` reports a failure without trying to pay.
    if (!trade) return show(title, '<div>订单不存在或已关闭</div>', { fail: '返回' }, color);
    const content = `<div class="goods">${escapeHtml(trade.title)}<small>模拟支付，不会真实扣款</small></div>
      <div class="amount">¥${yuan(trade.amount)}</div>`;
    return show(title, content, { pay: '立即支付', cancel: '取消', fail: '模拟支付失败' }, color);
  },
  answer(fields) {
    if (fields.choice === 'cancel') return answers.cancelled;
    // Payment is attempted only for `pay`, and a refusal by `channels.pay` counts as failed.
    return fields.choice === 'pay' && channels.pay(tradeOf(fields)) ? answers.paid : answers.failed;
  },
});

addDialog(
  '/alipay/pay',
  payPage({
    title: '支付宝',
    color: '#2f7bea',
    // `order` is itself a query string: `out_trade_no=A1&x=2` gives `A1`.
    tradeOf: ({ order }) => new URLSearchParams(order).get('out_trade_no') ?? '',
    answers: {
      paid: { resultStatus: '9000' },
      cancelled: { resultStatus: '6001' },
      failed: { resultStatus: '4000' },
    },
  }),
);

addDialog(
  '/wechat/pay',
  payPage({
    title: '微信支付',
    tradeOf: ({ prepayid = '' }) => prepayid,
    answers: { paid: { errCode: 0 }, cancelled: { errCode: -1 }, failed: { errCode: -3 } },
  }),
);
