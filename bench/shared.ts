/*
 * Measures the script files of the web build that screens share, and holds the common one against
 * a budget. The build must come first, as the sizes are read from its folder.
 */
import { readdir, stat } from 'node:fs/promises';
import { appFolder, buildApp } from '../scripts/build';
import { budget } from '../scripts/statistics';

const folder = `${appFolder}/_expo/static/js/web`;

/** What a late screen waits for besides its own code. */
export default async function measure(): Promise<string[]> {
  await buildApp();
  const files = [];
  for (const file of await readdir(folder)) {
    // '__common-' with 32 word characters and '.js' gives 'common'. Files of another form are left
    // out.
    const name = /^__(\w+)-\w{32}\.js$/.exec(file)?.[1];
    if (name) files.push({ name, size: Math.round((await stat(`${folder}/${file}`)).size / 1000) });
  }
  const common = files.find(({ name }) => name === 'common');
  if (!common) throw new Error('The build has no shared file.');
  const largest = files
    .filter((file) => file !== common)
    .sort((one, other) => other.size - one.size)
    .slice(0, 3)
    .map(({ name, size }) => `${name} ${size} KB`);
  return [
    `code that all late screens share: ${common.size} KB ${budget(common.size, 600)}`,
    `most code that one feature's screens share: ${largest.join(', ')}`,
  ];
}
