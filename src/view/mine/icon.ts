import { ImageRoots } from '@/core/config';

/** A picture of the user's own pages, as an image's source. */
export const icon = (name: string) => ({ uri: `${ImageRoots.MINE_ICON}${name}.png` });
