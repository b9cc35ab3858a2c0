import { files } from '../world/files';
import { box, circle, colors, gradient, icon, mix, picture } from './draw';
import { encode } from './render';

const { white, dark } = colors;

/** The picture over an article: an icon on a wide coloured ground. */
const cover = (name: string, color: string) =>
  picture(
    360,
    180,
    gradient('ground', mix(color, white, 0.25), mix(color, dark, 0.1)) +
      box(0, 0, 360, 180, { fill: 'url(#ground)' }) +
      circle(60, 170, 90, white, 0.12) +
      circle(310, 20, 70, white, 0.12) +
      icon(name, white, 84, 138, 32),
  );

/** Keeps a cover as if it had been uploaded with its article, and answers the file's id. */
export async function addCover(name: string, color: string): Promise<string> {
  const { type, body } = await encode(cover(name, color), 'cover.png');
  return files.add({ bytes: body, type, name: 'cover.png' });
}
