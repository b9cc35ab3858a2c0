import { randomBytes } from 'node:crypto';
import { TIMError } from '@/platform/imModule/kinds';
import { refuse } from './refuse';

interface Signature {
  personId: string;
  deviceId: string;
  /** Opens the files of the person's messages; it stands in addresses, so it is not the signature. */
  key: string;
}

const valid = new Map<string, Signature>();
/** The phone that each person signed in on last: chats are open on one phone at a time. */
const phones = new Map<string, string>();

/** Signatures of sessions that a newer login has ended: their phones are told why. */
const replaced = new Set<string>();

export const signedInElsewhere = () =>
  refuse(TIMError.signedInElsewhere, '您的账号已经在其他终端登录');
export const signatureInvalid = () => refuse(TIMError.signatureInvalid, '签名无效或已过期');

const secret = () => randomBytes(24).toString('base64url');

/** What people sign in to the chat with. The backend issues them to those who are logged in. */
export const signatures = {
  issue(personId: string, deviceId: string): string {
    const text = secret();
    valid.set(text, { personId, deviceId, key: secret() });
    phones.set(personId, deviceId);
    return text;
  },

  check(personId: string, text: string): Signature {
    const signature = valid.get(text);
    if (replaced.has(text)) throw signedInElsewhere();
    if (signature?.personId !== personId) throw signatureInvalid();
    if (signature.deviceId !== phones.get(personId)) throw signedInElsewhere();
    return signature;
  },

  revoke: (text: string) => valid.delete(text),

  revokeAll(personId: string, isReplaced = false): void {
    for (const [text, signature] of valid) {
      if (signature.personId !== personId) continue;
      valid.delete(text);
      if (isReplaced) replaced.add(text);
    }
  },

  /** Whose files a key opens. */
  ownerOf: (key: string) =>
    [...valid.values()].find((signature) => signature.key === key)?.personId,
};
