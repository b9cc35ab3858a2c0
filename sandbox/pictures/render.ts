import { spawnSync } from 'node:child_process';
import { renderAsync } from '@resvg/resvg-js';
import { encode as jpeg } from 'jpeg-js';
import type { Picture } from './draw';

const defaultFontFamily = 'Noto Sans CJK SC';

/** Where the machine has the font for a weight. Looking through all its fonts takes longer than most drawings. */
const fontFiles = new Map<string, string>();

function fontFile(weight: string): string {
  let file = fontFiles.get(weight);
  if (file === undefined) {
    const pattern = `${defaultFontFamily}:lang=zh-cn:${weight === '700' ? 'bold' : 'medium'}`;
    file = spawnSync('fc-match', ['-f', '%{file}', pattern], { encoding: 'utf8' }).stdout ?? '';
    fontFiles.set(weight, file);
  }
  return file;
}

function fontsFor(body: string) {
  const weights = new Set(
    Array.from(body.matchAll(/font-weight="(\d+)"/g), ([, weight = '']) => weight),
  );
  const files = [...weights].map(fontFile);
  return {
    fontFiles: files.filter(Boolean),
    loadSystemFonts: !files.every(Boolean),
    defaultFontFamily,
  };
}

/** Turns a drawing into pixels, on a thread of its own. */
export function render({ width, height, body }: Picture, scale: number) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${body}</svg>`;
  return renderAsync(svg, { font: fontsFor(body) });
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
