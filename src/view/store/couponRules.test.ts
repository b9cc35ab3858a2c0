/*
 * Checks `refusalOfPrice` around the limits of both kinds of price, and with text that is no
 * number.
 */
import { expect, test } from 'vitest';
import { refusalOfPrice } from './couponRules';

// A discount is judged in tenths: 0.04 rounds to 0 and 10.1 gives 101, both outside 1 to 100.
test.each([
  ['0.004', '0', '请至少输入0.01元'],
  ['十元', '0', '请至少输入0.01元'],
  ['100000', '0', false],
  ['100000.01', '0', '请输入100000以下'],
  ['0.04', '1', '请至少输入正确折扣'],
  ['10', '1', false],
  ['10.1', '1', '请至少输入正确折扣'],
])('the price %s of a coupon of kind %s', (price, kind, refusal) => {
  expect(refusalOfPrice(price, kind)).toBe(refusal);
});
