import { createInterface } from 'node:readline';
import { start } from './run';

export const controlOf =
  (url: string) =>
  async <T>(name: string, body: object = {}): Promise<T> => {
    const reply = await fetch(`${url}/control/${name}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    if (!reply.ok) throw new Error(`control ${name}: ${reply.status} ${await reply.text()}`);
    return reply.json() as Promise<T>;
  };

interface RunningSandbox {
  url: string;
  /** Makes it do what no person can do in the app. */
  control<T>(name: string, body: object): Promise<T>;
  stop(): void;
}

/** Starts an empty sandbox that also serves a built app. */
export function startSandbox(app: string): Promise<RunningSandbox> {
  const command = `exec node --import tsx sandbox/main.ts --port 0 --app ${app}`;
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
