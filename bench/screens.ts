/*
 * Builds the app, has the journeys write their drawing times to a temporary file, and sums them up
 * as a median and the five slowest screens. One worker does it all, so that no screens compete for
 * the machine.
 */
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, buildApp } from '../scripts/build';
import { budget, median } from '../scripts/statistics';

/** Sweeps the routes, one at a time, and reads how long each took from an answer to its drawing. */
export default async function measure(): Promise<string[]> {
  await buildApp();
  const folder = await mkdtemp(join(tmpdir(), 'lumo-'));
  const file = join(folder, 'times');
  await build(`TIMES='${file}' playwright test routes.journey -g plain: --workers=1`);
  const windows = (await readFile(file, 'utf8')).trim().split('\n');
  await rm(folder, { recursive: true });

  // Each line is an object from screen names to times. The slowest come first, which the cut to
  // five below relies on.
  const screens = windows
    .flatMap((line) => Object.entries<number>(JSON.parse(line)))
    .sort(([, one], [, other]) => other - one);
  const times = screens.map(([, time]) => time);
  const [middle, longest] = [median(times), Math.max(...times)];
  const slowest = screens.slice(0, 5).map(([name, time]) => `${name} ${Math.round(time)}`);
  return [
    `from an answer to the drawn screen, median of ${screens.length} screens: ${Math.round(middle)} ms ${budget(middle, 50)}`,
    `the slowest, in ms: ${slowest.join(', ')} ${budget(longest, 300)}`,
  ];
}
