/*
 * Checks that long whole numbers pass through reading and writing digit for digit, and that
 * unusable texts give nothing instead of throwing.
 */
import { expect, test } from 'vitest';
import { parseJson, readList, readObject, writeJson } from './json';

// -9007199254740993 is past the safe range and becomes a LongNumber, while 9007199254740991 stays
// a plain number. Digits in fractions and strings are left alone.
test.each([
  '{"id":1545900000123456789,"others":[-9007199254740993,9007199254740991]}',
  '{"latitude":0.30000000000000004,"far":1.2345678901234566e+25,"id":1545900000123456789}',
  '{"text":"1545900000123456789 \\"1545900000123456789\\" \\\\","id":1545900000123456789}',
])('reads and writes %s without a change', (text) => {
  expect(writeJson(parseJson(text))).toBe(text);
});

test('a long number counts and sorts like a number', () => {
  const { older, newer } = parseJson(
    '{"older":1545900000123456789,"newer":1545900001123456789}',
  ) as Record<string, number>;
  expect(Number(newer) > Number(older)).toBe(true);
  expect((older as number) / 1_000_000).toBeCloseTo(1_545_900_000_123, -1);
  expect(`${older}`).toBe('1545900000123456789');
});

test('reads a text of many megabytes', () => {
  const picture = 'A'.repeat(20_000_000);
  // The id sends the text through the token pattern; without 16 digits in a row parseJson would go
  // straight to JSON.parse.
  const read = parseJson(`{"picture":"${picture}","id":1545900000123456789}`);
  expect((read as { picture: string }).picture).toHaveLength(picture.length);
});

// 'null' and '"text"' parse well but hold neither object nor list; '{"a":' throws inside and is
// caught.
test.each([undefined, null, 7, '', 'null', '{"a":', '"text"'])('finds nothing in %s', (text) => {
  expect(readObject(text)).toBeUndefined();
  expect(readList(text)).toEqual([]);
});
