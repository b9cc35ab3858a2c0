/*
 * Builds the web app only when something that goes into it has changed. `buildApp` compares a
 * checksum of sources and settings with the stamp that the last successful build left, and runs
 * the export through `build` if they differ.
 */
import { createHash } from 'node:crypto';
import { readdir, readFile, rm, stat, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { run } from './run';

export const appFolder = 'dist/web';

/** Holds the checksum of the sources that the app in the folder was built from. */
const stamp = `${appFolder}/.sources`;

const sources = [
  'src',
  'assets',
  'public',
  'index.ts',
  'app.json',
  'tsconfig.json',
  'babel.config.cjs',
  'metro.config.js',
  'scripts/sharedCode.js',
  'package-lock.json',
];

export async function build(command: string, onOutput?: (text: string) => void): Promise<void> {
  const { ok, output } = await run(command, {}, onOutput);
  if (!ok) throw new Error(output);
}

async function filesOf(path: string): Promise<string[]> {
  if (!(await stat(path)).isDirectory()) return [path];
  // Tests are left out, so editing one causes no rebuild. Sorting matters because the checksum
  // depends on the order of files.
  const names = (await readdir(path)).filter((name) => !/\.test\.tsx?$/.test(name)).sort();
  return (await Promise.all(names.map((name) => filesOf(join(path, name))))).flat();
}

/** By content: a checkout touches files that it does not change. */
async function checksum(): Promise<string> {
  // Expo writes these variables into the bundle, so a changed value needs a new build.
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const settingFiles = (await readdir('.')).filter((name) => name.startsWith('.env'));
  const hash = createHash('md5').update(JSON.stringify(settings.sort()));
  for (const file of (await Promise.all([...sources, ...settingFiles].map(filesOf))).flat()) {
    // The path counts too, so a renamed file changes the checksum.
    hash.update(file).update(await readFile(file));
  }
  return hash.digest('hex');
}

/** Builds the web app into its folder, unless it stands there as the sources have it. */
export async function buildApp(tell?: (progress: string) => void): Promise<void> {
  // Taken before the build: a source edited meanwhile no longer matches the stamp, and the next
  // call builds again.
  const current = await checksum();
  if (current === (await readFile(stamp, 'utf8').catch(() => ''))) return;
  // Gone before the export begins, so a build that fails halfway is not taken for a finished one.
  await rm(stamp, { force: true });

  const begin = Date.now();
  let share = '';
  tell?.('Building the app; the first time takes a minute …');
  const timer = setInterval(() => {
    tell?.(`  still building: ${share}${Math.round((Date.now() - begin) / 1000)} s`);
  }, 5000);
  await build(`expo export --platform web --output-dir ${appFolder}`, (text) => {
    // The last percentage in a piece of output counts: "12.5% 40.0%" gives 40. A piece without one
    // leaves the former share.
    const percent = [...text.matchAll(/(\d+)\.\d%/g)].at(-1)?.[1];
    if (percent) share = `${percent} %, `;
  }).finally(() => clearInterval(timer));
  await writeFile(stamp, current);
}
