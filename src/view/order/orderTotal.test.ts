/*
 * Checks `orderTotal`: 2 × 1000 + 800 gives 2800 without a ticket, and too large a discount stops
 * at 0.
 */
import { expect, test } from 'vitest';
import { orderTotal } from './orderTotal';

test.each([
  [undefined, 2800],
  [{ discount: 500, free_package: false }, 2300],
  [{ discount: 500, free_package: true }, 1500],
  [{ discount: 5000, free_package: false }, 0],
])('two pieces at 10 yuan and 8 yuan of postage, with the ticket %j', (ticket, total) =>
  expect(orderTotal(1000, 2, 800, ticket)).toBe(total),
);
