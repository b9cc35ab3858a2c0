import { existsSync } from 'node:fs';
import { run } from '../scripts/run';
import { startSandbox } from '../scripts/sandbox';

const app = 'dist/web';

/** One sandbox for the whole run, which also serves the built app. `SANDBOX` names a running one. */
export default async function startWorld() {
  if (process.env.SANDBOX) return;
  if (!process.env.APP && !existsSync(`${app}/index.html`)) {
    const { ok, output } = await run('npm run --silent web');
    if (!ok) throw new Error(output);
  }
  const { url, stop } = await startSandbox(app);
  process.env.SANDBOX = url;
  return stop;
}
