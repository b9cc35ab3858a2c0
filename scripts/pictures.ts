/**
 * Draws the pictures that the app carries with it, from the same table as the picture host.
 *
 *   npx tsx scripts/pictures.ts [assets/icons/chat/more.png …]
 *
 * Without names it draws those again that are there.
 */
import { mkdir, readdir, writeFile } from 'node:fs/promises';
import { basename, dirname, join } from 'node:path';
import gifenc from 'gifenc';
import { burst } from '../sandbox/pictures/crystalBalls';
import type { Picture } from '../sandbox/pictures/draw';
import { encode, render } from '../sandbox/pictures/render';
import { appIcon, launchLogo, logo } from '../sandbox/pictures/scenes';
import { findShipped } from '../sandbox/pictures/table';

const { GIFEncoder, quantize, applyPalette } = gifenc;

/**
 * Each frame gets a palette of its own, of at most 64 colours. The palette and the pixels mapped
 * to it must use the same format, or colours would be matched wrongly.
 */
async function animation(frames: Picture[]): Promise<Uint8Array> {
  const gif = GIFEncoder();
  for (const frame of frames) {
    const { width, height, pixels } = await render(frame, 2);
    const options = { format: 'rgba4444', oneBitAlpha: true };
    const palette = quantize(pixels, 64, options);
    // The delay is in milliseconds, and a repeat of -1 plays the GIF once. Disposal 2 clears each
    // frame before the next; otherwise old pixels would show through the transparent ones.
    gif.writeFrame(applyPalette(pixels, palette, 'rgba4444'), width, height, {
      palette,
      delay: 70,
      repeat: -1,
      transparent: true,
      transparentIndex: palette.findIndex((color: number[]) => color[3] === 0),
      dispose: 2,
    });
  }
  gif.finish();
  return gif.bytes();
}

/** Launcher, launch screen and browser tab, in pixels. */
const appFiles: Record<string, [Picture, number]> = {
  'assets/icon.png': [appIcon, 1024],
  'assets/logo.png': [launchLogo, 1024],
  'assets/favicon.png': [logo, 96],
};

/**
 * Tries the numbered GIFs first, so `explodeV3.gif` takes `burst(2)`, then the exact paths in
 * `appFiles`, then the shipped table, which gives no size and so no scale.
 */
async function contents(file: string): Promise<Uint8Array> {
  const name = basename(file);
  const ball = /^explodeV(\d)\.gif$/.exec(name)?.[1];
  if (ball) return animation(burst(Number(ball) - 1));
  const [picture, size] = appFiles[file] ?? [findShipped(file)];
  if (!picture) throw new Error(`${file} is not in the table of pictures`);
  return (await encode(picture, name, size && size / picture.width)).body;
}

async function existing(): Promise<string[]> {
  const files = await readdir('assets', { recursive: true });
  return files
    .filter((file) => /\.(png|jpe?g|gif)$/.test(file))
    .map((file) => join('assets', file));
}

// Paths given as arguments and the keys of `appFiles` are both relative to the project's folder.
process.chdir(join(import.meta.dirname, '..'));
const named = process.argv.slice(2);
for (const file of named.length ? named : await existing()) {
  await mkdir(dirname(file), { recursive: true });
  // The picture is complete before the file is opened, so a failed drawing leaves the old file as
  // it was and ends the run.
  await writeFile(file, await contents(file));
}
