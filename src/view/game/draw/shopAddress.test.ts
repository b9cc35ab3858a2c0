/*
 * Checks that `shopAddress` adds the visitor to https addresses only, joins with "?" or "&" as
 * needed, and escapes the values.
 */
import { expect, test } from 'vitest';
import { shopAddress } from './shopAddress';

test.each([
  ['https://shop.example/a', 'https://shop.example/a?token=a%26b&token_type=ios'],
  ['https://shop.example/?from=1', 'https://shop.example/?from=1&token=a%26b&token_type=ios'],
  ['http://shop.example/a', 'http://shop.example/a'],
])('%s is opened as %s', (shop, address) => {
  expect(shopAddress(shop, { token: 'a&b', token_type: 'ios' })).toBe(address);
});
