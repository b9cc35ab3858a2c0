/*
 * Checks the arithmetic of margins, deposits and prices, and the texts and kinds that go with
 * them.
 */
import { expect, test } from 'vitest';
import {
  concessionOf,
  concessionText,
  depositOf,
  kindOf,
  marginFromField,
  marginInField,
  priceOf,
} from './offerTerms';

// Kinds 1 and 2 are provided: 2000 hundredths are 20 percent, and 8999 × 20 / 100 = 1799.8 is cut
// to 1799. Kinds 3 and 4 are demanded, so the margin is fen and the price plays no part.
test.each([
  // kind, what the field reports, margin, the field's text, deposit on a price of 8999 fen
  [1, 2000, 20, '20', 1799],
  [2, 5000, 50, '50', 4499],
  [3, 2000, 2000, '20', 2000],
  [4, 1250, 1250, '12.5', 1250],
  [1, 0, 0, '', 0],
])('the margin of kind %d typed as %d', (kind, typed, margin, text, deposit) => {
  expect(marginFromField(kind, typed)).toBe(margin);
  expect(marginInField(kind, margin)).toBe(text);
  expect(depositOf(kind, margin, 8999)).toBe(deposit);
});

// 10001 × 850 / 1000 = 8500.85 rounds to 8501. A discount of 0 means the full price, and 300 − 500
// stops at 0.
test.each([
  [10_000, 850, 500, 8000],
  [10_001, 850, 0, 8501],
  [10_000, 0, 300, 9700],
  [300, 0, 500, 0],
  [0, 850, 500, 0],
])('a bill of %d at %d less %d costs %d', (total, discount, money, price) => {
  expect(priceOf(total, concessionOf(discount, money))).toBe(price);
});

test.each([
  ['usual', ['8.50折再减5.00元', '8.50折', '5.00￥', '']],
  ['applying', ['8.50折再减5.00元', '8.50折起', '5.00￥', '']],
  ['publishing', ['8.50折后再减5.00', '8.50折', '直减5.00元', '']],
  ['pooledAtShop', ['8.50 折再减5.00 元', '拼单折扣8.50折', '拼单最高优惠￥5.00', '']],
] as const)('a concession in the wording %s', (wording, texts) => {
  // In the order of the expected texts: both, discount alone, money alone, none.
  const all = [
    concessionOf(850, 500),
    concessionOf(850, 0),
    concessionOf(0, 500),
    concessionOf(0, 0),
  ];
  expect(all.map((concession) => concessionText(concession, wording))).toEqual(texts);
});

test('trade and role give the kind', () => {
  // A trade of -1 finds no row and gives the unset kind, 0.
  expect([kindOf(0, 0), kindOf(1, 0), kindOf(0, 1), kindOf(1, 1), kindOf(-1, 0)]).toEqual([
    1, 2, 3, 4, 0,
  ]);
});
