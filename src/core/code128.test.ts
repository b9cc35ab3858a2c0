/*
 * Pins the bar widths of a one-letter barcode.
 */
import { expect, test } from 'vitest';
import { code128 } from './code128';

test('a text stands between start, check symbol and end', () => {
  // The check symbol is (104 + 33) % 103 = 34.
  expect(code128('A').join('')).toBe(`${'211214'}${'111323'}${'131123'}${'2331112'}`);
});
