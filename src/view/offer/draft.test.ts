/*
 * Checks the rules of the offer draft and the conversion of time windows on plain data, with
 * nothing rendered. Two base drafts, a provider's and a demander's, are varied by one or a few
 * fields per case. The window cases pass in their own present moment, so the results do not depend
 * on the day of the run. An expected false means that nothing is refused.
 */
import { expect, test } from 'vitest';
import { type Draft, emptyDraft, offerOf, refusalOf, steps, ViewType, withStep } from './draft';
import { choiceOf, windowOf, windowRefusal } from './timeWindow';

const provided = { ...emptyDraft, POIId: ['1'], needTitle: '咖啡', concessional_discount: 850 };
/**
 * A demander's deposit is an amount, so this bill of 10,000 fen sets its limit at 5000.
 */
const demanded = { ...provided, provideType: 1, originalPrice: 10_000 };

// The provider's deposit is a percent: 50.5 is also above 50, but the test for whole numbers comes
// first and names the reason. A maximum of 0 means no upper limit, so a minimum of 2000 passes
// alone while 2000 to 2000 does not.
test.each<[Draft, string | false]>([
  [{ ...provided, margin: 50 }, false],
  [{ ...provided, margin: 50.5 }, '保证金请输入整数百分比'],
  [{ ...provided, margin: 51 }, '保证金不能大于50%'],
  [{ ...provided, minMoney: 2000, maxMoney: 2000 }, '最小金额不能大于最大金额'],
  [{ ...provided, minMoney: 2000 }, false],
  [{ ...demanded, margin: 5000 }, false],
  [{ ...demanded, margin: 5001 }, '保证金不能大于50%'],
  [{ ...provided, limit_start_time: '2028-03-05 9:30:00' }, '请输入正确的时间格式'],
])('the last step, case %#', (draft, refusal) => {
  expect(steps[ViewType.privateDetail].refusal?.(draft, false)).toBe(refusal);
});

// A zero means that this kind of concession is not given, so one of the two is enough. A discount
// that is given must still be valid: 85 is refused despite the money beside it, and 100 is just
// accepted.
test.each<[number, number, string | false]>([
  [0, 0, '请输入正确的优惠'],
  [85, 500, '请输入正确的折扣'],
  [100, 0, false],
  [0, 500, false],
])('a discount of %d with %d fen off', (concessional_discount, concessional_money, refusal) => {
  const draft = { ...provided, concessional_discount, concessional_money };
  expect(steps[ViewType.discountsDetail].refusal?.(draft, false)).toBe(refusal);
});

// 10,000 fen off a bill of 10,000 leaves nothing to pay. With the bill at 6000 the deposit may be
// 3000 at most, so 5000 no longer fits.
test.each<[Draft, string | false]>([
  [emptyDraft, '请填写正确的需求'],
  [{ ...demanded, concessional_discount: 0, concessional_money: 10_000 }, '请输入合适的价格'],
  // The bill was lowered after the deposit had passed.
  [{ ...demanded, margin: 5000, originalPrice: 6000 }, '保证金不能大于50%'],
  [{ ...demanded, originalPrice: 50 }, '商品原价不能低于1元'],
  [demanded, false],
])('publishing, case %#', (draft, refusal) => {
  expect(refusalOf(draft)).toBe(refusal);
});

test('a deposit does not pass from one role to the other', () => {
  const draft = { ...demanded, margin: 5000 };
  expect(withStep(draft, ViewType.publishNeed, { ...draft, paymentType: 1 }).margin).toBe(5000);
  // The step hands over no deposit of its own, so the change of role sets it to 0.
  expect(withStep(draft, ViewType.publishNeed, { ...draft, provideType: 0 }).margin).toBe(0);
});

test("a demand's concession travels as what it hopes for", () => {
  // A discount of 850 takes 10,000 fen to 8500, and 500 off leaves the 8000 in `accept_pay`.
  const offer = offerOf({ ...demanded, paymentType: 1, concessional_money: 500 });
  expect(offer).toMatchObject({
    user_market_payment_type: 4,
    min_concessional: 850,
    min_money: 500,
    accept_pay: 8000,
  });
  expect(offer).not.toHaveProperty('concessional_discount');
});

const newYear = new Date(2028, 0, 1);

// A day beyond the month falls back to its last one, 29 February in the leap year 2028. Month 0
// gives an empty window, which is not refused.
test.each([
  [{ month: 3, day: 1, from: '09:30', to: '18:00' }, newYear, '2028-03-01 18:00:00'],
  [{ month: 2, day: 31, from: '00:00', to: '23:59' }, newYear, '2028-02-29 23:59:00'],
  [{ month: 0, day: 5, from: '09:30', to: '18:00' }, newYear, ''],
  // A month that lies half a year back or further is one of the next year.
  [{ month: 6, day: 31, from: '09:30', to: '18:00' }, '2027-12-27T12:00', '2028-06-30 18:00:00'],
  [{ month: 1, day: 3, from: '09:30', to: '18:00' }, '2027-12-27T12:00', '2028-01-03 18:00:00'],
  [{ month: 2, day: 29, from: '09:30', to: '18:00' }, '2027-09-01T12:00', '2028-02-29 18:00:00'],
  [{ month: 12, day: 27, from: '09:30', to: '18:00' }, '2027-12-27T12:00', '2027-12-27 18:00:00'],
])('the window of %o, chosen on %s, ends at %s', (choice, at, end) => {
  // A text with a time but no zone is read as local time, so the cases hold in any time zone.
  const now = new Date(at);
  const window = windowOf(choice, now);
  expect([window.limit_end_time, windowRefusal(window, now)]).toEqual([end, false]);
});

// An end at the present moment, 08:00, already counts as past. Yesterday, the 4th, is refused too
// and not moved to the next year.
test.each([
  [{ from: '9:30', to: '18:00' }, '请输入正确的时间格式'],
  [{ from: '09:30', to: '99:99' }, '请输入正确的时间格式'],
  [{ from: '', to: '18:00' }, '请输入正确的时间格式'],
  [{ from: '09:30', to: '09:30' }, '结束时间需晚于开始时间'],
  [{ from: '00:00', to: '08:00' }, '结束时间已过，请重新设置时间'],
  [{ day: 4, from: '09:30', to: '18:00' }, '结束时间已过，请重新设置时间'],
])('the window of %o is refused, and keeps its day', (hours, refusal) => {
  const now = new Date('2028-03-05T08:00');
  const choice = { month: 3, day: 5, ...hours };
  const window = windowOf(choice, now);
  expect(windowRefusal(window, now)).toBe(refusal);
  // Even a time such as 99:99 or an empty one survives the way there and back, so the form can go
  // on showing what was typed.
  expect(choiceOf(window)).toEqual(choice);
});

test('a loaded window is shown as it was chosen', () => {
  const window = { limit_start_time: '2028-03-05 09:30:00', limit_end_time: '2028-03-05 18:00:00' };
  // The choice holds no year, so the moment passed in has to be one from which March falls in
  // 2028.
  expect(windowOf(choiceOf(window), newYear)).toEqual(window);
});
