import { bytesToHex, randomBytes } from '@noble/hashes/utils.js';

/** A store of texts that outlives the app's run. */
export interface KeyValueStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

export function memoryStore(): KeyValueStore {
  const entries = new Map<string, string>();
  return {
    getItem: async (key) => entries.get(key) ?? null,
    setItem: async (key, value) => void entries.set(key, value),
    removeItem: async (key) => void entries.delete(key),
  };
}

/**
 * What the core must know of the machine it runs on. The platform layer fills
 * this in before anything else runs; the values here serve logic tests and the sandbox.
 */
export const machine = {
  /** The browser counts as Android. */
  os: 'android' as 'android' | 'ios',
  /** Browsers refuse to set some headers and take files as blobs. */
  isBrowser: false,
  /** True only while it is sure that there is no network of any kind. */
  isOffline: false,
  model: '',
  pixelRatio: 2,
  fontScale: 1,
  window: () => ({ width: 375, height: 667 }),
  uniqueId: async () => 'unknown device',
  /** An id that nobody else makes. Phones lack the generator that browsers have. */
  newId: () => bytesToHex(randomBytes(16)),
  dismissKeyboard: () => {},
  store: memoryStore(),
  /** Tokens and signatures: the phone's keychain where there is one. */
  secretStore: memoryStore(),
  /** One file as a part of a multipart body. */
  filePart: async (path: string): Promise<Blob> => new Blob([path]),
};
