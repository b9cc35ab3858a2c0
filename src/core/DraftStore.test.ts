/*
 * Checks what DraftStore writes, partly by reading the store beneath it: drafts are kept apart by
 * user and from the app's own entries.
 */
import { expect, test, vi } from 'vitest';
import { DraftStore } from './DraftStore';
import { machine } from './machine';
import { StorageTokens, ZAsyncStorage } from './storage';

test("a draft is its user's own, until it is removed", async () => {
  await StorageTokens.setUserId('1024');
  await DraftStore.setData('emergency', '{"name":"妈妈"}');
  expect(await machine.store.getItem('1024.emergency')).toBe('{"name":"妈妈"}');
  await StorageTokens.setUserId('2048');
  expect(await DraftStore.getData('emergency')).toBe('');
  await StorageTokens.setUserId('1024');
  expect(await DraftStore.getData('emergency')).toBe('{"name":"妈妈"}');
  await DraftStore.removeData('emergency');
  expect(await DraftStore.getData('emergency')).toBe('');
});

// For 'emergency' keyOfCode gives code.emergency, which is filed as draft.code.emergency. Without
// the first prefix the scanned word would pass for the contact's draft, which is filed under its
// bare key, and would meet the entry set here.
test.each(['keyHostUrl', 'emergency'])(
  'a code that reads %s meets no other entry',
  async (code) => {
    await StorageTokens.setUserId('1024');
    await ZAsyncStorage.setItem(code, 'own');
    const key = DraftStore.keyOfCode(code);
    expect(await DraftStore.getData(key)).toBe('');
    await DraftStore.setData(key, 'draft');
    await DraftStore.removeData(key);
    expect(await ZAsyncStorage.getItem(code)).toBe('own');
  },
);

test('a draft that cannot be written says so', async () => {
  // Rejects once only, so the store works again afterwards.
  vi.spyOn(machine.store, 'setItem').mockRejectedValueOnce(new Error('full'));
  await expect(DraftStore.setData('emergency', '{}')).rejects.toThrow('full');
});
