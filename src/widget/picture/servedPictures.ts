import { ImageRoots } from '@/core/config';

// Pictures of the picture host by their file names, as an image's source.

export const explorePicture = (name: string) => ({ uri: ImageRoots.EXPLORE_ICON + name });
export const minePicture = (name: string) => ({ uri: ImageRoots.MINE_ICON + name });
