import { addControls } from '../control';
import { files } from '../world/files';
import { box, circle, colors, icon, mix, picture, text } from './draw';
import { encode } from './render';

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

/** Keeps photos of a thing as the library would have them, and answers the files' ids. */
export const addPhotos = (mark: string, color: string, name: string, count = 1, ownerId?: string) =>
  Promise.all(
    Array.from({ length: count }, async (_, at) => {
      const { type, body } = await encode(pack(mark, color, name, 0.85 - at * 0.25), 'a.png', 2);
      return files.add({ bytes: body, type, name: 'photo.png', ownerId });
    }),
  );

addControls({
  /** `{ name, count? }` answers the ids of photos of a package with this name. */
  photos: ({ name, count }: { name: string; count?: number }) =>
    addPhotos('package-fill', colors.orange, name, count),
});
