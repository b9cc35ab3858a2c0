/*
 * Runs `PayService.payForOrder` against a fake backend and replaced payment channels, and checks
 * both the result and the text the user is told. The bill lookup `isPaid` is a mock that answers
 * false unless a test says otherwise. Most tests go through the helper `pay`, which sets up the
 * backend's reply and the channel's answer and then starts the payment.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { AppEvents, FeedbackEvents } from '@/core/events';
import { machine } from '@/core/machine';
import { PayWay } from '@/core/money';
import { type Envelope, fakeBackend } from '@/core/testing/fakeBackend';
import { waits } from '@/core/waits';
import { AliPayNative } from '@/platform/AliPayNative';
import { WeChatService } from '@/platform/WeChatService';
import { PayService } from './PayService';

const { PayWay_AppPay, PayWay_AliPay, PayWay_WxPay } = PayWay;
const isPaid = vi.hoisted(() => vi.fn());
vi.mock('./isPaid', () => ({ isPaid }));

/**
 * One listener serves the whole file and keeps only the latest text, so it is cleared before each
 * test.
 */
let told: string | undefined;
AppEvents.addListener(FeedbackEvents.eventCommonError, (text) => {
  told = text;
});

beforeEach(() => {
  told = undefined;
  isPaid.mockResolvedValue(false);
});
afterEach(() => {
  machine.isOffline = false;
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/**
 * Not async: it hands back the running payment with the recorded requests and the spies. Await
 * `result` before looking at either. `reply` may be a function, for tests that change something
 * while the request is under way.
 */
function pay(way: PayWay, reply: Envelope | (() => Envelope), sdkAnswer: object = {}) {
  const requests = fakeBackend(() => (typeof reply === 'function' ? reply() : reply));
  const sdks = [
    vi.spyOn(AliPayNative, 'aliPay').mockResolvedValue(sdkAnswer),
    vi.spyOn(WeChatService.prototype, 'weChatPay').mockResolvedValue(sdkAnswer as never),
  ];
  return { result: new PayService().payForOrder(way, 'order'), requests, sdks };
}

// The text column is undefined where the payment counts as made. Alipay's status is compared as a
// string, so the number 9000 falls to the default, while WeChat's code is turned into a string
// first and -1 matches. Answers '6002' and {} ask for the bill, which is false here, and so keep
// their failure text.
test.each([
  [PayWay_AliPay, { resultStatus: '9000' }, undefined],
  [PayWay_AliPay, { resultStatus: '8000' }, undefined],
  [PayWay_AliPay, { resultStatus: '6004' }, undefined],
  [PayWay_AliPay, { resultStatus: '6001' }, '取消支付'],
  [PayWay_AliPay, { resultStatus: '6002' }, '网络连接错误'],
  [PayWay_AliPay, { resultStatus: 9000 }, '支付失败'],
  [PayWay_WxPay, { errCode: '0' }, undefined],
  [PayWay_WxPay, { errCode: -1 }, '取消支付'],
  [PayWay_WxPay, { errCode: '' }, '支付失败'],
  [PayWay_WxPay, {}, '支付失败'],
])('channel %i answers %j: %s', async (way, answer, text) => {
  const { success } = await pay(way, { data: '{"order_info":"signed"}' }, answer).result;
  expect([success, told]).toEqual([text === undefined, text]);
});

test.each([
  [true, undefined],
  [undefined, '网络连接错误'],
])(
  'who comes back before the channel tells has paid if there is a bill: %s',
  async (isBilled, text) => {
    // True turns an empty channel answer into a paid order; undefined means that the lookup itself
    // gave no answer, which is told as a network error.
    isPaid.mockResolvedValue(isBilled);
    for (const way of [PayWay_AliPay, PayWay_WxPay]) {
      const { success } = await pay(way, { data: '{"order_info":"signed"}' }, {}).result;
      expect([success, told]).toEqual([text === undefined, text]);
    }
  },
);

test.each([PayWay_AliPay, PayWay_WxPay])(
  'a refused order never reaches channel %i',
  async (way) => {
    const { result, sdks } = pay(way, { success: false, code: 1, code_message: '订单已取消' });
    expect([(await result).success, told]).toEqual([false, '订单已取消']);
    for (const sdk of sdks) expect(sdk).not.toHaveBeenCalled();
  },
);

test('without WeChat no order is made', async () => {
  // Spied on the prototype, because `PayService` makes its own instance.
  vi.spyOn(WeChatService.prototype, 'isSupported').mockResolvedValue(false);
  const { result, requests } = pay(PayWay_WxPay, {});
  // The empty request list shows that support is checked before the backend is asked for an order.
  expect([(await result).success, requests]).toEqual([false, []]);
  expect(told).toContain('不支持微信支付');
});

// Code 7010 fails despite `success: true`, as only the no-error code counts as paid. A refusal
// with code 0 becomes 1, or it would read as paid.
test.each([
  [{ success: false, code: 7005 }, 7005],
  [{ success: true, code: 7010 }, 7010],
  [{ success: false, code: 0 }, 1],
])('from the balance, %j is not paid', async (reply, errorCode) => {
  const { result, requests } = pay(PayWay_AppPay, reply);
  expect(await result).toMatchObject({ success: false, errorCode });
  expect(requests[0]?.body).toBe('{"order_id":"order","password":"","time":""}');
});

test.each([
  [false, true],
  [true, false],
])(
  'a payment that fails with the phone offline: %s, leaves its outcome open: %s',
  async (isOffline, isUnknown) => {
    machine.isOffline = isOffline;
    // The same failed fetch serves both rows, so only the offline flag decides whether the outcome
    // is unknown.
    fakeBackend(() => Promise.reject(new TypeError('Failed to fetch')));
    expect(await new PayService().payForOrder(PayWay_AppPay, 'order')).toMatchObject({
      success: false,
      isUnknown,
    });
  },
);

test.each([PayWay_AliPay, PayWay_WxPay])(
  'channel %i does not open for whoever has left the cashier',
  async (way) => {
    // The screen changes while the reply is made, after the cashier was noted and before the two
    // are compared.
    const { result, sdks } = pay(way, () => {
      vi.spyOn(waits, 'screenInFront').mockReturnValue('another');
      return { data: '{"order_info":"signed"}' };
    });
    // The payment fails without a text, so nothing is told on the screen now in front.
    expect([(await result).success, told]).toEqual([false, undefined]);
    for (const sdk of sdks) expect(sdk).not.toHaveBeenCalled();
  },
);
