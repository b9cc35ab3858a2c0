import { afterAll, beforeAll, vi } from 'vitest';
import { WebSocket } from 'ws';
import { LQUrl } from '@/core/config';
import { StorageTokens } from '@/core/storage';
import { startSandbox } from './server';
import { logins, type Person } from './world/people';

let token = '';

/** Starts a sandbox that the app's own clients talk to while a test file runs. */
export function withSandbox(): void {
  let sandbox: Awaited<ReturnType<typeof startSandbox>>;
  beforeAll(async () => {
    // Node has one of its own only from version 22 on.
    vi.stubGlobal('WebSocket', WebSocket);
    for (const level of ['log', 'warn'] as const) vi.spyOn(console, level).mockReturnValue();
    vi.spyOn(StorageTokens, 'getLoginToken').mockImplementation(async () => token);
    sandbox = await startSandbox();
    LQUrl.urlHost = `http://127.0.0.1:${sandbox.port}`;
  });
  afterAll(() => sandbox.close());
}

/** Calls in the name of a person, who stays the one that calls until the next takes over. */
export function as<T>(person: Person, call: () => T): T {
  token = logins.tokenOf(person) ?? logins.open(person);
  return call();
}
