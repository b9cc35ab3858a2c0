import { getRandomValues } from 'expo-crypto';

/** From the system's secure source: good for keys. */
export const randomBytes = (count: number) => getRandomValues(new Uint8Array(count));
