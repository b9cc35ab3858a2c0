import { type ChildProcess, type SpawnOptions, spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';

const root = new URL('..', import.meta.url).pathname;
const running = new Set<ChildProcess>();

/** Starts a command in the project's folder; it ends with this process at the latest. */
export function start(
  command: string,
  env: Record<string, string> = {},
  options: SpawnOptions = {},
) {
  const child = spawn(command, {
    cwd: root,
    shell: true,
    detached: true,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: {
      ...process.env,
      PATH: `${root}node_modules/.bin:${process.env.PATH}`,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      ...env,
    },
    ...options,
  });
  running.add(child);
  child.once('exit', () => running.delete(child));
  return child;
}

/** Runs a command to its end and collects what it prints. */
export async function run(
  command: string,
  env?: Record<string, string>,
  onOutput?: (text: string) => void,
) {
  const child = start(command, env);
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream?.setEncoding('utf8').on('data', (text: string) => {
      output += text;
      onOutput?.(text);
    });
  }
  const [code] = (await once(child, 'close')) as [number | null];
  return { ok: code === 0, output };
}

function endAll() {
  for (const { pid } of running) {
    try {
      // A command started through a shell is a group of processes.
      if (pid) process.kill(-pid, 'SIGTERM');
    } catch {
      // It ended by itself.
    }
  }
}

process.on('exit', endAll);
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
  process.on(signal, () => process.exit(signal === 'SIGINT' ? 130 : 143));
}

/** The wanted port, or the next one that nothing listens on. */
export async function freePort(wanted: number): Promise<number> {
  const server = createServer().listen(wanted, '127.0.0.1');
  try {
    await once(server, 'listening');
  } catch {
    return freePort(wanted + 1);
  }
  server.close();
  await once(server, 'close');
  return wanted;
}
