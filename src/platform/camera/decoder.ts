import { scanFromURLAsync } from 'expo-camera';
import { ImageManipulator } from 'expo-image-manipulator';
import { Platform } from 'react-native';
import type { FoundCode } from './codes';

/** The QR code in a picture. */
export async function findCode(uri: string): Promise<FoundCode | undefined> {
  const [code] = await scanFromURLAsync(uri, ['qr']);
  if (!code) return undefined;
  const area = { ...code.bounds.origin, ...code.bounds.size };
  if (Platform.OS === 'ios') {
    // iPhones count from the picture's lower left corner.
    const picture = await ImageManipulator.manipulate(uri).renderAsync();
    area.y = picture.height - area.y - area.height;
  }
  return { text: code.data, area };
}
