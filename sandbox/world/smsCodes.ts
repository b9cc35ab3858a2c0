import { randomInt } from 'node:crypto';
import { addControls } from '../control';
import { Refusal } from '../refusal';

interface SentCode {
  code: string;
  until: number;
  triesLeft: number;
}

const lifetime = 10 * 60_000;
const sent = new Map<string, SentCode>();
const key = (phone: string, purpose: number) => `${phone} ${purpose}`;

/** The codes that text messages carry: one per phone and purpose, good for one use. */
export const smsCodes = {
  send(phone: string, purpose: number): void {
    const code = String(randomInt(100_000, 1_000_000));
    sent.set(key(phone, purpose), { code, until: Date.now() + lifetime, triesLeft: 5 });
    console.log(`短信 ${phone}: ${code}`);
  },

  use(phone: string, purpose: number, code: string): void {
    const known = sent.get(key(phone, purpose));
    if (!known || known.until < Date.now() || known.triesLeft === 0) {
      throw new Refusal('请先获取验证码');
    }
    known.triesLeft -= 1;
    if (known.code !== code) throw new Refusal('验证码错误');
    sent.delete(key(phone, purpose));
  },
};

addControls({
  /** The last code sent to a phone, for whatever purpose. */
  smsCode: ({ phone }: { phone: string }) =>
    [...sent].filter(([to]) => to.startsWith(`${phone} `)).pop()?.[1].code,
});
