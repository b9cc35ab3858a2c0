import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { fileUri } from './fileUri';

/** Puts a picture, given by its path or address, among the phone's own. False when that is refused. */
export async function saveToGallery(picture: string): Promise<boolean> {
  const { granted } = await requestPermissionsAsync(true);
  if (!granted) return false;
  const isRemote = /^https?:/.test(picture);
  const file = isRemote
    ? await File.downloadFileAsync(picture, new File(Paths.cache, `${Date.now()}.jpg`))
    : new File(fileUri(picture));
  await Asset.create(file.uri);
  if (isRemote) file.delete();
  return true;
}
