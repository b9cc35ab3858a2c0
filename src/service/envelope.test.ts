/*
 * Checks that sealed card numbers open with Node's own AES, independently of the app's cipher
 * code, and that an empty number and a broken envelope give different results.
 */
import { createDecipheriv } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { openCardNumber, sealCardNumber, sealCardNumbers } from './envelope';

test('numbers share one fresh key, and open with the platform’s own cipher', () => {
  // Lengths around the 16-byte block: 15 bytes get one byte of padding, 16 get a whole further
  // block. The last number has multi-byte characters.
  const numbers = ['1', '1'.repeat(15), '1'.repeat(16), '1'.repeat(30), '会员 01'];
  const { card_number, secret_key } = sealCardNumbers(numbers);
  expect(secret_key).toMatch(/^[\da-f]{64}$/);
  const opened = card_number.map((sealed) => {
    // The key is the second half, used as 32 characters of text and not decoded from hex; the
    // vector is the first 16 characters.
    const cipher = createDecipheriv('aes-256-cfb', secret_key.slice(32), secret_key.slice(0, 16));
    const padded = cipher.update(sealed, 'base64');
    return padded.subarray(0, -(padded.at(-1) ?? 0)).toString();
  });
  expect(opened).toEqual(numbers);
  expect(sealCardNumber('1').card_number).not.toBe(card_number[0]);
});

test('no number is no envelope, and a broken one is told from it', () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  expect(sealCardNumber('')).toEqual({ card_number: '', secret_key: '' });
  expect(openCardNumber(sealCardNumber(''))).toBe('');
  expect(openCardNumber({ ...sealCardNumber('8820'), secret_key: '' })).toBeUndefined();
});
