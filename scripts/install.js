// Runs before the other scripts, so it may use nothing but Node itself.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync, utimesSync } from 'node:fs';

const installed = 'node_modules/.package-lock.json';
const changed = (file) => statSync(file).mtimeMs;

if (!existsSync(installed) || changed(installed) < changed('package-lock.json')) {
  console.log('Installing packages: some minutes the first time …');
  const { status } = spawnSync('npm install --no-audit --no-fund --loglevel=error', {
    shell: true,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  if (status !== 0) process.exit(status ?? 1);
  utimesSync(installed, new Date(), new Date());
}
