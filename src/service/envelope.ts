import { AESEncryption, md5 } from '@/core/cipher';
import { getFormatDateStr, getUTCTimestamp } from '@/core/dateFormat';
import { Util } from '@/core/Util';
import { randomBytes } from '@/platform/randomBytes';

/** Card numbers as they travel: all under one fresh key, which goes with them. No numbers, no key. */
export function sealCardNumbers(numbers: string[]) {
  if (numbers.length === 0) return { card_number: [], secret_key: '' };
  const vector = md5(getFormatDateStr(getUTCTimestamp()));
  const key = md5(randomBytes(16).join());
  return {
    card_number: numbers.map((number) => AESEncryption(number, key, vector)),
    secret_key: vector + key,
  };
}

interface Envelope {
  card_number: string;
  secret_key: string;
}

export function sealCardNumber(number: string): Envelope {
  const { card_number, secret_key } = sealCardNumbers(number ? [number] : []);
  return { card_number: card_number[0] ?? '', secret_key };
}

/** Empty for a card without a number; nothing when the envelope does not open. */
export function openCardNumber({ card_number, secret_key }: Envelope): string | undefined {
  if (!card_number) return '';
  try {
    return Util.getAESDecodeCardNumber(secret_key, card_number);
  } catch {
    console.warn('卡号解密失败');
    return undefined;
  }
}
