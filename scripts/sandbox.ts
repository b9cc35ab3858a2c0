import { createInterface } from 'node:readline';
import { controlOf } from './control';
import { position } from './launch';
import { start } from './run';

interface RunningSandbox {
  url: string;
  control: ReturnType<typeof controlOf>;
  stop(): void;
}

/** Starts a sandbox in a process of its own, which also serves a built app: seeded, as `npm start` does. */
export function runSandbox(app: string, { isSeeded = false } = {}): Promise<RunningSandbox> {
  const seed = isSeeded ? `--seed --position ${position}` : '';
  const command = `exec node --import tsx sandbox/main.ts --port 0 --app ${app} ${seed}`;
  const sandbox = start(command, {}, { stdio: ['ignore', 'pipe', 'inherit'] });
  return new Promise((resolve, reject) => {
    sandbox.once('exit', () => reject(new Error('The sandbox did not start.')));
    if (!sandbox.stdout) return;
    // Read to its end: the sandbox goes on telling what happens in it.
    createInterface({ input: sandbox.stdout }).on('line', (line) => {
      const url = /^sandbox: (\S+)/.exec(line)?.[1];
      if (url) resolve({ url, control: controlOf(url), stop: () => void sandbox.kill() });
    });
  });
}
