import { addControls } from '../control';
import { files } from '../world/files';
import { box, circle, colors, icon, mix, type Picture, picture, text } from './draw';
import { drawGoods } from './goods';
import { encode } from './render';
import { type Line, slip } from './slip';

const { white, dark } = colors;

/** A package with its mark and name, standing on a pale ground. */
const pack = (mark: string, color: string, name: string, tint: number) =>
  picture(
    300,
    300,
    box(0, 0, 300, 300, { fill: mix(color, white, tint) }) +
      circle(150, 150, 128, white, 0.4) +
      box(92, 62, 124, 184, { fill: mix(color, dark, 0.25), radius: 10 }) +
      box(84, 56, 124, 184, { fill: color, radius: 10 }) +
      icon(mark, white, 72, 110, 84) +
      text(name, 146, 202, { size: Math.min(20, 108 / name.length), weight: 700 }),
  );

/** A thing out of its package, large enough to be known in a list. */
const unpacked = (mark: string, color: string) =>
  picture(
    300,
    300,
    box(0, 0, 300, 300, { fill: mix(color, white, 0.88) }) +
      circle(150, 150, 134, white, 0.55) +
      `<g transform="translate(50 50)">${drawGoods(mark, color)}</g>`,
  );

/** Keeps a picture as if it had been uploaded, and answers the file's id. */
export async function addPicture(photo: Picture, ownerId?: string) {
  const { type, body } = await encode(photo, 'a.png', 2);
  return files.add({ bytes: body, type, name: 'photo.png', ownerId });
}

/** Keeps a photo of the thing itself, and answers the file's id. */
export const addPhoto = (mark: string, color: string, ownerId?: string) =>
  addPicture(unpacked(mark, color), ownerId);

/** Keeps photos of a package as the library would have them, and answers the files' ids. */
export const addPhotos = (mark: string, color: string, name: string, count = 1, ownerId?: string) =>
  Promise.all(
    Array.from({ length: count }, (_, at) =>
      addPicture(pack(mark, color, name, 0.85 - at * 0.25), ownerId),
    ),
  );

addControls({
  /** `{ owner, shop, lines }` answers the id of a photo of a till's slip. */
  slip: ({ owner, shop, lines }: { owner: string; shop: string; lines: Line[] }) =>
    addPicture(slip(shop, lines), owner),

  /** `{ name, count? }` answers the ids of photos of a package with this name. */
  photos: ({ name, count }: { name: string; count?: number }) =>
    addPhotos('package-fill', colors.orange, name, count),
});
