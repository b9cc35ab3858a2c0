import { existsSync } from 'node:fs';
import { createInterface } from 'node:readline';
import { run, start } from '../scripts/run';

const app = 'dist/web';

/** One sandbox for the whole run, which also serves the built app. */
export default async function startWorld() {
  if (!process.env.APP && !existsSync(`${app}/index.html`)) {
    const { ok, output } = await run('npm run --silent web');
    if (!ok) throw new Error(output);
  }
  const sandbox = start(
    `exec tsx sandbox/main.ts --port 0 --app ${app}`,
    {},
    {
      stdio: ['ignore', 'pipe', 'inherit'],
    },
  );
  process.env.SANDBOX = await addressOf(sandbox.stdout);
  return () => void sandbox.kill();
}

async function addressOf(output: NodeJS.ReadableStream | null): Promise<string> {
  if (output) {
    for await (const line of createInterface({ input: output })) {
      const address = /^sandbox: (\S+)/.exec(line)?.[1];
      if (address) return address;
    }
  }
  throw new Error('The sandbox did not start.');
}
