/*
 * Gives the app what depends on the phone: its model, ids, plain and secret storage, and files to
 * upload. The device id is read from the keychain once and then held in memory.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { randomUUID } from 'expo-crypto';
import { modelName } from 'expo-device';
import { File, Paths } from 'expo-file-system';
import * as SecureStore from 'expo-secure-store';

/** The keychain takes letters, digits, full stops, hyphens and underscores. */
const secretKey = (key: string) => key.replace(/[^\w.-]/g, (other) => `_${other.charCodeAt(0)}_`);

const deviceIdKey = 'device.id';
let deviceId = '';

/** Kept in the keychain, so that it outlives the app's own data. */
async function uniqueId(): Promise<string> {
  deviceId ||= SecureStore.getItem(deviceIdKey) ?? '';
  if (!deviceId) {
    deviceId = randomUUID();
    // Stored before it is handed out, so the next launch finds the same id.
    SecureStore.setItem(deviceIdKey, deviceId);
  }
  return deviceId;
}

export const phone = {
  isBrowser: false,
  model: modelName ?? '',
  uniqueId,
  newId: randomUUID,
  store: AsyncStorage,
  secretStore: {
    // All three calls must rewrite the key alike, or a stored value is not found again: `a:b`
    // becomes `a_58_b`.
    getItem: (key: string) => SecureStore.getItemAsync(secretKey(key)),
    setItem: (key: string, value: string) => SecureStore.setItemAsync(secretKey(key), value),
    removeItem: (key: string) => SecureStore.deleteItemAsync(secretKey(key)),
  },
  // A web address is downloaded into the cache first; any other path is taken as a local file.
  filePart: async (path: string): Promise<Blob> =>
    path.startsWith('http')
      ? File.downloadFileAsync(path, new File(Paths.cache, `${Date.now()}.jpg`))
      : new File(path),
};
