import { renderAsync } from '@resvg/resvg-js';
import { encode as jpeg } from 'jpeg-js';
import type { Picture } from './draw';

/** Turns a drawing into pixels, on a thread of its own. */
export function render({ width, height, body }: Picture, scale: number) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${body}</svg>`;
  return renderAsync(svg, {
    // Looking through the fonts of the machine takes longer than most drawings, and no test reads one.
    font: {
      loadSystemFonts: body.includes('<text') && !process.env.VITEST,
      defaultFontFamily: 'Noto Sans CJK SC',
    },
  });
}

/** Phones show three pixels a point; a full screen does with two. */
const sharpness = ({ width, height }: Picture) => Math.min(3, 1700 / Math.max(width, height));

/** The file that a picture of this name is. */
export async function encode(picture: Picture, name: string, scale = sharpness(picture)) {
  const image = await render(picture, scale);
  if (name.endsWith('.png')) return { type: 'image/png', body: image.asPng() };
  const { width, height, pixels } = image;
  return { type: 'image/jpeg', body: jpeg({ width, height, data: pixels }, 88).data };
}
