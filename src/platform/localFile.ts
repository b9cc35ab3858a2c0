import { File } from 'expo-file-system';

/** Deletes a file that the app itself has made. */
export const deleteFile = (uri: string): void => new File(uri).delete();
