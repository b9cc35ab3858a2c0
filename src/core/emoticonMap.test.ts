/*
 * Checks that deleting removes a known code whole, otherwise one code point.
 */
import { expect, test } from 'vitest';
import { deleteLast } from './emoticonMap';

// 😃 takes two UTF-16 units; spreading the text keeps them together, so no half remains.
test.each([
  ['a known code goes at once', 'a[:D]', 'a'],
  ['typed words in brackets go letter by letter', '[你好]', '[你好'],
  ['a lone bracket', 'a]', 'a'],
  ['an emoji of the keyboard is one character', 'a😃', 'a'],
  ['an empty text', '', ''],
])('deleting at the end: %s', (_, text, rest) => {
  expect(deleteLast(text)).toBe(rest);
});
