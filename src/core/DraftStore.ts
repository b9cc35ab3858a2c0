import { machine } from './machine';
import { ZAsyncStorage } from './storage';

/** The draft of an emergency contact, which phones hold under this very key. */
const emergency = 'emergency';

/** A key may come from a scanned code, and must never name one of the app's own entries. */
const entryOf = (key: string) =>
  ZAsyncStorage._getUserKey(key === emergency ? key : `draft.${key}`);

/**
 * The unsent input of long forms, as text, for each user. Unlike the app's other entries a draft
 * that cannot be written rejects: its form has to stay open.
 */
export const DraftStore = {
  /** The key for a form about a scanned code, which may read like any other key. */
  keyOfCode: (code: string) => `code.${code}`,

  async setData(key: string, value: string | number): Promise<void> {
    await machine.store.setItem(await entryOf(key), String(value));
  },

  /** The empty text where there is no draft. */
  async getData(key: string): Promise<string> {
    return (await machine.store.getItem(await entryOf(key))) ?? '';
  },

  async removeData(key: string): Promise<void> {
    await machine.store.removeItem(await entryOf(key));
  },
};
