/*
 * Tables of inputs and results pin down the two pure rules of the profile: which text is a bare
 * domain, and which number a birthday becomes.
 */
import { expect, test } from 'vitest';
import { birthdayNumber, isPlainDomain } from './profileRules';

// 'lumo.example' fails on its ending alone: the last label may have 2 to 6 letters, and this one
// has 7.
test.each([
  ['lumo.example.cn', true],
  ['a-1.CO', true],
  ['https://lumo.cn', false],
  ['lumo.cn/me', false],
  ['lumo.cn:80', false],
  ['lumo.cn.', false],
  ['-lumo.cn', false],
  ['lumo', false],
  ['lumo.example', false],
])('%s is a plain domain: %s', (text, isPlain) => expect(isPlainDomain(text)).toBe(isPlain));

test.each([
  ['1996-04-02', 19960402],
  ['1996-04-02 00:00:00', 19960402],
  ['', 0],
  ['春天', 0],
])('the birthday "%s" is %i in the chat', (text, number) => {
  expect(birthdayNumber(text)).toBe(number);
});
