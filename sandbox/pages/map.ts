/*
 * Serves map pictures: square tiles by zoom, column and row, and single pictures around a
 * coordinate. Both use `pixelsAt` to turn pixels into the map's own units, give `drawMap` the top
 * left corner and encode what it draws. Tiles are remembered by path, while single pictures are
 * drawn anew for each request.
 */
import { addPages, type Page } from '../pages';
import { drawMap, pixelsAt, spotOf } from '../pictures/map';
import { encode } from '../pictures/render';

const tileSize = 256;
const day = 86_400;

const tiles = new Map<string, Promise<Page>>();

async function drawTile(zoom: number, column: number, row: number): Promise<Page> {
  const size = tileSize / pixelsAt(zoom);
  const map = drawMap([column * size - 180, row * size - 180], zoom, tileSize, tileSize);
  return { ...(await encode(map, 'tile.png', 2)), keep: day };
}

/**
 * A missing, unreadable or zero value becomes `otherwise` before the limits apply: for zoom, 25
 * gives 19 and 0 gives 11.
 */
const within = (value: string | null, least: number, most: number, otherwise: number) =>
  Math.min(Math.max(Number(value) || otherwise, least), most);

addPages({
  '/tiles': ({ pathname }) => {
    const [zoom = 0, column = 0, row = 0] = (pathname.match(/\d+/g) ?? []).map(Number);
    if (!/^\/tiles\/\d+\/\d+\/\d+\.png$/.test(pathname) || zoom > 20) return;
    // Zoom 3 has columns and rows 0 to 7.
    if (Math.max(column, row) >= 2 ** zoom) return;
    // The promise is stored before the drawing is done, so simultaneous requests share one
    // drawing.
    if (!tiles.has(pathname)) tiles.set(pathname, drawTile(zoom, column, row));
    return tiles.get(pathname);
  },

  /** One picture of a place, which lies in its middle: `center` is longitude, latitude. */
  '/staticimage': async ({ searchParams }) => {
    const [longitude = Number.NaN, latitude = Number.NaN] = (searchParams.get('center') ?? '')
      .split(',')
      .map(Number);
    if (!searchParams.get('ak') || !(Math.abs(latitude) < 85 && Math.abs(longitude) <= 180)) {
      return {
        status: 400,
        type: 'text/plain',
        body: 'ak and center=longitude,latitude are needed',
      };
    }
    const zoom = within(searchParams.get('zoom'), 3, 19, 11);
    const width = within(searchParams.get('width'), 1, 1024, 400);
    const height = within(searchParams.get('height'), 1, 1024, 300);
    const [x, y] = spotOf(latitude, longitude);
    // Half a pixel in map units: a width of 400 puts the left edge 200 pixels before the centre.
    const half = 0.5 / pixelsAt(zoom);
    const map = drawMap([x - width * half, y - height * half], zoom, width, height);
    const scale = searchParams.get('scale') === '2' ? 2 : 1;
    return { ...(await encode(map, 'place.png', scale)), keep: day };
  },
});
