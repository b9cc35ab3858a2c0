import { readdir } from 'node:fs/promises';

// Only ratios of what was measured side by side: times alone say more about the machine.
const folder = new URL('../bench/', import.meta.url);
const chosen = process.argv.slice(2);
for (const file of (await readdir(folder)).sort()) {
  if (!file.endsWith('.ts') || (chosen.length && !chosen.includes(file.slice(0, -3)))) continue;
  const { default: measure } = await import(new URL(file, folder).href);
  for (const line of await measure()) console.log(line);
}
process.exit();
