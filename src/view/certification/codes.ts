import { ImageRoots } from '@/core/config';

/** A move-car or band code is a link that ends in its id. */
export const codeId = (link: string) => link.slice(link.lastIndexOf('/') + 1);

export const icon = (name: string) => ({ uri: ImageRoots.EXPLORE_ICON + name });
