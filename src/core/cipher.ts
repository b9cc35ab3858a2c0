import { cfb } from '@noble/ciphers/aes.js';
import { md5 as digest } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

const block = 16;

/** MD5 of the UTF-8 text as 32 lower-case hexadecimal digits. */
export const md5 = (text: string) => bytesToHex(digest(utf8ToBytes(text)));

/** AES-CFB over the padded UTF-8 text, as Base64. Key and IV are the bytes of their texts. */
export function AESEncryption(text: string, key: string, iv: string): string {
  const plain = utf8ToBytes(text);
  const padding = block - (plain.length % block);
  const padded = new Uint8Array(plain.length + padding).fill(padding);
  padded.set(plain);
  return toBase64(cipher(key, iv).encrypt(padded));
}

/** The reverse of `AESEncryption`; throws when the text was not encrypted with this key. */
export function AESDecode(base64: string, key: string, iv: string): string {
  const padded = cipher(key, iv).decrypt(fromBase64(base64));
  const padding = padded[padded.length - 1] ?? 0;
  const isPadded =
    padded.length % block === 0 &&
    padding >= 1 &&
    padding <= block &&
    padded.subarray(-padding).every((byte) => byte === padding);
  if (!isPadded) throw new Error('the text does not decrypt with this key');
  return new TextDecoder('utf-8', { fatal: true }).decode(padded.subarray(0, -padding));
}

const cipher = (key: string, iv: string) =>
  cfb(utf8ToBytes(key), utf8ToBytes(iv).subarray(0, block));

export function toBase64(bytes: Uint8Array): string {
  let text = '';
  // Hermes takes no more arguments than this in one call.
  for (let at = 0; at < bytes.length; at += 4096) {
    const part = bytes.subarray(at, at + 4096) as unknown as number[];
    text += String.fromCharCode.apply(null, part);
  }
  return btoa(text);
}

function fromBase64(base64: string): Uint8Array {
  const text = atob(base64);
  const bytes = new Uint8Array(text.length);
  for (let at = 0; at < text.length; at++) bytes[at] = text.charCodeAt(at);
  return bytes;
}
