import { type KeyValueStore, machine } from './machine';

const currentUserKey = 'global.LoginUserKey';

/** From then on the stored id is only a copy, which a slow write may leave behind. */
let isUserSet = false;

/**
 * The phone's key-value store with every key under the current user's id, so that
 * two accounts on one phone never see each other's entries. An entry that cannot be
 * read counts as absent.
 */
export const ZAsyncStorage = {
  userID: '',

  async _getUserKey(key: string): Promise<string> {
    if (!ZAsyncStorage.userID && !isUserSet) {
      const stored = await read(machine.store, currentUserKey);
      if (!isUserSet) ZAsyncStorage.userID = stored ?? '';
    }
    if (!ZAsyncStorage.userID) {
      console.error('ZAsyncStorage userID 未初始化!用户已注销或从未登录。');
    }
    return `${ZAsyncStorage.userID}.${key}`;
  },

  async setGlobalLoginUserId(userId: string): Promise<void> {
    isUserSet = true;
    ZAsyncStorage.userID = userId;
    await write(machine.store, currentUserKey, userId);
  },

  /** The next start finds nobody signed in, while this run still reads the user's entries. */
  async leaveUser(): Promise<void> {
    await write(machine.store, currentUserKey, '');
  },

  async getItem(key: string): Promise<string | null> {
    return read(machine.store, await ZAsyncStorage._getUserKey(key));
  },

  async setItem(key: string, value: string): Promise<void> {
    await write(machine.store, await ZAsyncStorage._getUserKey(key), value);
  },

  async removeItem(key: string): Promise<void> {
    await machine.store.removeItem(await ZAsyncStorage._getUserKey(key));
  },
};

async function read(store: KeyValueStore, key: string): Promise<string | null> {
  try {
    return await store.getItem(key);
  } catch (error) {
    console.warn('storage cannot read', key, error);
    return null;
  }
}

async function write(store: KeyValueStore, key: string, value: string): Promise<void> {
  try {
    await store.setItem(key, value);
  } catch (error) {
    console.warn('storage cannot write', key, error);
  }
}

interface Entry<T> {
  get(): Promise<T>;
  set(value: T): Promise<void>;
}

/** A stored text; `absent` is what an empty or missing entry reads as. */
export function textEntry(key: string, absent = ''): Entry<string> {
  return {
    get: async () => (await ZAsyncStorage.getItem(key)) || absent,
    set: (value) => ZAsyncStorage.setItem(key, String(value)),
  };
}

export function flagEntry(key: string): Entry<boolean> {
  return {
    get: async () => (await ZAsyncStorage.getItem(key)) === 'true',
    set: (value) => ZAsyncStorage.setItem(key, String(value)),
  };
}

/** A text that nobody else may read: it goes to the keychain where the phone has one. */
function secretEntry(key: string, absent = ''): Entry<string> {
  return {
    get: async () =>
      (await read(machine.secretStore, await ZAsyncStorage._getUserKey(key))) || absent,
    set: async (value) =>
      write(machine.secretStore, await ZAsyncStorage._getUserKey(key), String(value)),
  };
}

// biome-ignore lint/suspicious/noExplicitAny: entries of different types share a table
type EntryTable = Record<string, Entry<any>>;

type Pairs<T extends EntryTable> = {
  [K in keyof T & string as `get${K}`]: T[K]['get'];
} & {
  [K in keyof T & string as `set${K}`]: T[K]['set'];
};

/** `{ UserPhone: textEntry('user.Phone') }` becomes `getUserPhone` and `setUserPhone`. */
export function entries<T extends EntryTable>(table: T): Pairs<T> {
  const pairs: Record<string, unknown> = {};
  for (const [name, entry] of Object.entries(table)) {
    pairs[`get${name}`] = entry.get;
    pairs[`set${name}`] = entry.set;
  }
  return pairs as Pairs<T>;
}

const storedUserId = textEntry('device.user.id');

export const StorageTokens = entries({
  LoginToken: secretEntry('login.token', 'unknown token'),
  UserId: {
    get: storedUserId.get,
    /** Also makes this user the one whose entries are read from now on. */
    set: async (userId: string) => {
      await ZAsyncStorage.setGlobalLoginUserId(userId);
      await storedUserId.set(userId);
    },
  },
  TIMSig: secretEntry('device.user.sig'),
  TIMSigTime: textEntry('device.user.sig.time'),
  PayPaswordTime: textEntry('user.passwordTime'),
  UserPhone: textEntry('user.Phone'),
  IsDisableOrderReceivedHint: flagEntry('order.IsDisableOrderReveivedHint'),
  keyHostUrl: textEntry('keyHostUrl'),
  KeyDebugShow: flagEntry('keyDebugShow'),
  Development: flagEntry('Development'),
  AppUpdateInfo: textEntry('AppUpdateInfo'),
});
