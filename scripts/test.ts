import { stripVTControlCharacters } from 'node:util';
import { installChromium } from './chromium';
import { run } from './run';

const begin = Date.now();
const seconds = (since: number) => `${((Date.now() - since) / 1000).toFixed(1)} s`;
const chosen = process.argv.slice(2);
const counts = { passed: 0, failed: 0, skipped: 0 };
const failures: string[] = [];
const unsteady: string[] = [];

async function step(name: string, command: string, showsProgress = false) {
  const since = Date.now();
  const watch = showsProgress ? (text: string) => process.stdout.write(text) : undefined;
  const result = await run(command, {}, watch);
  const { ok } = result;
  const output = stripVTControlCharacters(result.output);
  const failedTests = count(output);
  // A step that runs no tests counts as one.
  if (!ok && failedTests === 0) counts.failed += 1;
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds(since)})`);
  unsteady.push(...secondTries(output));
  if (!ok) failures.push(showsProgress ? name : `\n── ${name}: ${command}\n${output.trim()}`);
  return ok;
}

/**
 * Adds up what the runners close with, as "12 passed", "Tests  1 failed | 11 passed (12)" and
 * "Tests:  1 failed, 11 passed, 12 total"; answers how many failed.
 */
function count(output: string): number {
  const before = counts.failed;
  for (const line of output.split('\n')) {
    if (!/^\s*(Tests:?\s+)?\d+ (passed|failed|skipped|flaky)/.test(line)) continue;
    for (const [, number, result] of line.matchAll(/(\d+) (passed|failed|skipped|flaky)/g)) {
      counts[result === 'flaky' ? 'passed' : (result as keyof typeof counts)] += Number(number);
    }
  }
  return counts.failed - before;
}

/** The journeys that the runner lists below its "2 flaky". */
function secondTries(output: string): string[] {
  const list = /^ *\d+ flaky\n((?: {4}.*\n)+)/m.exec(output)?.[1] ?? '';
  return list.split('\n').flatMap((line) => line.replace(/[ ─]+$/, '').trim() || []);
}

async function everything() {
  const [isBuilt] = await Promise.all([
    step('web build', 'npm run --silent web'),
    step('lint', 'npm run --silent lint'),
    step('types', 'npm run --silent types'),
    step('logic', 'npm run --silent logic'),
    prepareBrowser(),
  ]);
  if (isBuilt) await step('journeys', 'playwright test --reporter=dot', true);
  await step('phones', 'npm run --silent phones');
  await step('Android bundle', 'npm run --silent android');
  await step('iOS bundle', 'npm run --silent ios');
}

/** `npm test -- chat wallet` runs only the journeys with these names, on a fresh build. */
async function journeysOnly() {
  const [isBuilt] = await Promise.all([
    step('web build', 'npm run --silent web'),
    prepareBrowser(),
  ]);
  if (isBuilt)
    await step(
      'journeys',
      `playwright test --reporter=dot ${chosen.map(toArgument).join(' ')}`,
      true,
    );
}

/** The runner looks for a name in a file's whole path, where the clone's folder may have it, too. */
function toArgument(given: string, at: number): string {
  const isName = /^\w[\w-]*$/.test(given) && !/^-[^=]*$/.test(chosen[at - 1] ?? '');
  return `'${(isName ? `${given}[^/]*$` : given).replaceAll("'", "'\\''")}'`;
}

async function prepareBrowser() {
  const problem = await installChromium();
  if (problem) failures.push(`\n── Chromium could not be installed\n${problem}`);
}

await (chosen.length ? journeysOnly() : everything());
for (const failure of failures) console.error(failure);
for (const journey of unsteady) console.log(`! passed only at its second try: ${journey}`);
console.log(`\n${seconds(begin)}`);
console.log(`${counts.passed} passed, ${counts.failed} failed, ${counts.skipped} skipped`);
process.exitCode = failures.length ? 1 : 0;
