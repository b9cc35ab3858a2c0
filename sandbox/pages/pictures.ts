/*
 * Draws pictures by path and remembers each result, misses included, so a missing picture is
 * warned of once.
 */
import { addPages, type Page } from '../pages';
import { encode } from '../pictures/render';
import { findPicture } from '../pictures/table';

const drawn = new Map<string, Promise<Page | undefined>>();

async function draw(path: string): Promise<Page | undefined> {
  // The area is optional: `/mobile/shop/icon/a.png` gives `shop` and `a.png`, but
  // `/mobile/icon/a.png` gives the area `icon`.
  const [, area = '', name = ''] = /^\/mobile\/(?:(\w+)\/)?(?:icon\/)?([^/]+)$/.exec(path) ?? [];
  const picture = findPicture(area, name);
  if (picture) return { ...(await encode(picture, name)), keep: 86_400 };
  console.warn(`no picture is drawn for ${path}`);
}

addPages({
  /** The picture host: what the app asks for by name. */
  '/mobile': ({ pathname }) => {
    const path = decodeURIComponent(pathname);
    if (!drawn.has(path)) drawn.set(path, draw(path));
    return drawn.get(path);
  },
});
