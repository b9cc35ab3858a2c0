import { ImageRoots } from '@/core/config';

/** A picture of the games, as an image view takes it. */
export const gamePicture = (name: string) => ({ uri: ImageRoots.BARGAIN_ICON + name });
