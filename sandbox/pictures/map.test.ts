/*
 * Checks that map tiles join without a seam: a tile drawn alone has to match the right half of a
 * picture twice as wide.
 */
import { expect, test } from 'vitest';
import { drawMap, pixelsAt, type Spot, spotOf } from './map';
import { render } from './render';

test.each([6, 11, 14])('at zoom %i tiles continue each other', async (zoom) => {
  const [west, north] = spotOf(31.2304, 121.4737);
  const tile: Spot = [west + 256 / pixelsAt(zoom), north];
  const both = await render(drawMap([west, north], zoom, 512, 256), 1);
  const right = await render(drawMap(tile, zoom, 256, 256), 1);
  const [wide, narrow] = [both.pixels, right.pixels];
  let different = 0;
  for (let y = 0; y < 256; y++) {
    for (let x = 0; x < 256; x++) {
      // Compares the third of four bytes per pixel; the wide row is entered 256 pixels further on.
      const off = (wide[(y * 512 + 256 + x) * 4 + 2] ?? 0) - (narrow[(y * 256 + x) * 4 + 2] ?? 0);
      if (Math.abs(off) > 24) different++;
    }
  }
  expect(different).toBeLessThan(20);
});
