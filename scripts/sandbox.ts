import { createInterface } from 'node:readline';
import { start } from './run';

/** Starts an empty sandbox that also serves a built app, and tells its address. */
export function startSandbox(app: string): Promise<{ url: string; stop(): void }> {
  const command = `exec node --import tsx sandbox/main.ts --port 0 --app ${app}`;
  const sandbox = start(command, {}, { stdio: ['ignore', 'pipe', 'inherit'] });
  return new Promise((resolve, reject) => {
    sandbox.once('exit', () => reject(new Error('The sandbox did not start.')));
    if (!sandbox.stdout) return;
    // Read to its end: the sandbox goes on telling what happens in it.
    createInterface({ input: sandbox.stdout }).on('line', (line) => {
      const url = /^sandbox: (\S+)/.exec(line)?.[1];
      if (url) resolve({ url, stop: () => void sandbox.kill() });
    });
  });
}
