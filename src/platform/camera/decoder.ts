import { scanFromURLAsync } from 'expo-camera';
import type { FoundCode } from './codes';

/** The QR code in a picture. */
export async function findCode(uri: string): Promise<FoundCode | undefined> {
  const [code] = await scanFromURLAsync(uri, ['qr']);
  // iPhones do not tell where in a picture the code is.
  const area = { x: 0, y: 0, width: 0, height: 0, ...code?.bounds?.origin, ...code?.bounds?.size };
  return code && { text: code.data, area };
}
