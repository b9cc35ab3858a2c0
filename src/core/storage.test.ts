/*
 * Checks the stored entries through their real modules, with in-memory stores in place of the
 * phone's. Each test gets its own copy of these modules from `start`, and a second `start` over
 * the same two stores plays a restart of the app. The entries go through `ZAsyncStorage`, which
 * puts the current user's id before the key, so `setUserId` decides whose values the later calls
 * find.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { memoryStore } from './machine';

let errors: ReturnType<typeof vi.spyOn>;

beforeEach(() => {
  errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

/** The storage as a freshly started app has it, on a phone with these stores. */
async function start(store = memoryStore(), secretStore = memoryStore()) {
  // The storage module keeps the current user in module variables. Without this reset a second
  // `start` would still know him, and the restart would prove nothing.
  vi.resetModules();
  const { machine } = await import('./machine');
  // The storage looks up `machine.store` at every call, so it is enough to swap the stores on the
  // newly imported machine.
  Object.assign(machine, { store, secretStore });
  const { FriendStorage, MineStorage } = await import('./featureStorage');
  const { StorageTokens, ZAsyncStorage } = await import('./storage');
  return { store, secretStore, FriendStorage, MineStorage, StorageTokens, ZAsyncStorage };
}

test('a fresh install has nothing stored', async () => {
  const { StorageTokens, MineStorage, FriendStorage } = await start();
  expect(await StorageTokens.getLoginToken()).toBe('unknown token');
  expect(await StorageTokens.getUserId()).toBe('');
  expect(await MineStorage.getFirstFriend()).toBe(false);
  expect(await FriendStorage.getFriendListFromStorage()).toEqual([]);
  expect(errors).toHaveBeenCalledWith('ZAsyncStorage userID 未初始化!用户已注销或从未登录。');
});

test('each user finds his own entries, also after a restart', async () => {
  const { store, secretStore, StorageTokens, MineStorage } = await start();
  await StorageTokens.setUserId('u1');
  await StorageTokens.setLoginToken('token-1');
  await MineStorage.setFirstFriend(true);
  // With an empty id the token is looked for under `.login.token`, while the one of u1 stays at
  // `u1.login.token` for his return.
  await StorageTokens.setUserId('');
  expect(await StorageTokens.getLoginToken()).toBe('unknown token');

  await StorageTokens.setUserId('u2');
  expect(await StorageTokens.getLoginToken()).toBe('unknown token');
  expect(await MineStorage.getFirstFriend()).toBe(false);

  await StorageTokens.setUserId('u1');
  const restarted = await start(store, secretStore);
  expect(await restarted.StorageTokens.getUserId()).toBe('u1');
  expect(await restarted.StorageTokens.getLoginToken()).toBe('token-1');
  expect(await secretStore.getItem('u1.login.token')).toBe('token-1');
});

test('somebody who has just logged out does not come back with a slow write', async () => {
  const { store, StorageTokens } = await start();
  await StorageTokens.setUserId('u1');
  await StorageTokens.setLoginToken('token-1');
  let finishWrite = () => {};
  const slow = new Promise<void>((written) => {
    finishWrite = written;
  });
  const setItem = store.setItem;
  // Writes now hang until `finishWrite` is called, so the store still names u1 as the current
  // user.
  store.setItem = (key, value) => slow.then(() => setItem(key, value));
  const loggedOut = StorageTokens.setUserId('');
  // The id in memory is already empty and counts as set, so the old id is not fetched from the
  // store again.
  expect(await StorageTokens.getLoginToken()).toBe('unknown token');
  finishWrite();
  await loggedOut;
  expect(await StorageTokens.getUserId()).toBe('');
});

test('an entry that cannot be read or understood counts as absent', async () => {
  const { store, FriendStorage, StorageTokens } = await start();
  await StorageTokens.setUserId('u1');
  await store.setItem('u1.FriendList', '[{"friend_id":');
  expect(await FriendStorage.getFriendListFromStorage()).toEqual([]);
  // The rejection is caught where the entry is read and becomes null, which a text entry turns
  // into its absent value.
  store.getItem = () => Promise.reject(new Error('the store is broken'));
  expect(await StorageTokens.getUserPhone()).toBe('');
});
