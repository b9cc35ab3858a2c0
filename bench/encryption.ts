/*
 * Sends one text there and back through the app's AES code and through Node's own, and tells the
 * median of nine time ratios. Both ways must give the text back unchanged, or the measurement
 * fails.
 */
import { createCipheriv, createDecipheriv } from 'node:crypto';
import { AESDecode, AESEncryption } from '@/core/cipher';
import { median } from '../scripts/statistics';

const key = '0123456789abcdef0123456789abcdef';
const iv = '2024-01-01 12:00:00';
/**
 * Eight... four characters of three bytes each make 12 bytes. The count 4166.67 is cut to 4166
 * repeats, which is 49,992 bytes.
 */
const text = '会员权益'.repeat(50_000 / 12);

/** The same there and back with what the platform brings. */
function native() {
  // CFB takes exactly 16 bytes to start with, so of the 19 here '2024-01-01 12:00' is used.
  const start = Buffer.from(iv).subarray(0, 16);
  const encrypt = createCipheriv('aes-256-cfb', key, start);
  const base64 = Buffer.concat([encrypt.update(text), encrypt.final()]).toString('base64');
  const decrypt = createDecipheriv('aes-256-cfb', key, start);
  return Buffer.concat([decrypt.update(base64, 'base64'), decrypt.final()]).toString();
}

const ours = () => AESDecode(AESEncryption(text, key, iv), key, iv);

function time(work: () => string): number {
  const begin = performance.now();
  for (let round = 0; round < 50; round++) {
    if (work() !== text) throw new Error('the text changed on its way');
  }
  return performance.now() - begin;
}

export default function measure(): string[] {
  // Both run once unmeasured, so that the first ratio does not include the engine's warming up.
  time(ours);
  time(native);
  const ratio = median(Array.from({ length: 9 }, () => time(ours) / time(native)));
  return [`50 KB encrypted and decrypted: ${ratio.toFixed(1)} × the time of the platform's own`];
}
