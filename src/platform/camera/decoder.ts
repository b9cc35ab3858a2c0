import { type BarcodeScanningResult, scanFromURLAsync } from 'expo-camera';
import { ImageManipulator } from 'expo-image-manipulator';
import { Platform } from 'react-native';
import { deleteFile } from '../localFile';
import type { FoundCode } from './codes';

const areaOf = ({ bounds: { origin, size } }: BarcodeScanningResult) => ({ ...origin, ...size });

/** Of a contact or a network, Android's `data` is only the part that people would read. */
export const textOf = ({ raw, data }: BarcodeScanningResult) => raw ?? data;

/** The QR code in a picture. */
export async function findCode(uri: string): Promise<FoundCode | undefined> {
  if (Platform.OS === 'ios') return findTurned(uri);
  const [code] = await scanFromURLAsync(uri, ['qr']);
  return code && { text: textOf(code), area: areaOf(code) };
}

/** iPhones read a photo as it was taken, not as it is shown, and count from its lower edge. */
async function findTurned(uri: string): Promise<FoundCode | undefined> {
  const upright = await (await ImageManipulator.manipulate(uri).renderAsync()).saveAsync();
  const found = scanFromURLAsync(upright.uri, ['qr']);
  const [code] = await found.finally(() => deleteFile(upright.uri));
  if (!code) return undefined;
  const area = areaOf(code);
  return { text: code.data, area: { ...area, y: upright.height - area.y - area.height } };
}
