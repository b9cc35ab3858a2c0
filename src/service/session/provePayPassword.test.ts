/*
 * Changes a pay password on a local sandbox server while the connection breaks once, then checks
 * which password the server takes. The helpers go through the real proving and sending code, which
 * shares the list of times in StorageTokens. Each case signs in first, as that stores the time
 * belonging to the starting password.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { md5 } from '@/core/cipher';
import { LQUrl } from '@/core/config';
import { StorageTokens } from '@/core/storage';
import { startSandbox } from '../../../sandbox/server';
import { logins, type Person, people } from '../../../sandbox/world/people';
import { ServiceAppPay } from '../ServiceAppPay';
import { ServiceUser } from '../ServiceUser';
import { provePayPassword, sendPayPassword } from './provePayPassword';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
  // The port is known only once the sandbox runs, so both hosts are set here, before the first
  // request.
  LQUrl.urlHost = LQUrl.defHost = `http://127.0.0.1:${sandbox.port}`;
});
afterAll(() => sandbox.close());
afterEach(() => vi.unstubAllGlobals());

async function signIn(person: Person) {
  await StorageTokens.setUserId(person.id);
  await StorageTokens.setLoginToken(logins.open(person));
  await StorageTokens.setPayPaswordTime(person.payPassword.time);
}

/**
 * One time goes into both the proof of the old password and the digest of the new one.
 * sendPayPassword must get that same time, since later proofs are computed from what it stores.
 */
async function change(old: string, fresh: string) {
  const { digest, time } = await provePayPassword(old);
  const request = { old_password: digest, new_password: md5(fresh + time), time };
  return sendPayPassword(time, () => new ServiceUser().callUpdatePayPassword(request));
}

async function isAccepted(digits: string) {
  const { digest: pay_password, time: verify_time } = await provePayPassword(digits);
  const request = { exemption_state: true, pay_password, verify_time };
  return (await new ServiceAppPay().callExemptionState(request)).success;
}

/** The line breaks before the next request arrives, or before its answer does. */
function breakLine(hasArrived: boolean) {
  const { fetch } = globalThis;
  // The stub removes itself at its first call, so just one request fails and the later ones reach
  // the sandbox again.
  vi.stubGlobal('fetch', async (address: string, init: RequestInit) => {
    vi.unstubAllGlobals();
    if (hasArrived) await fetch(address, init);
    throw new Error('the line is gone');
  });
}

test.each([
  [true, '222222', '111111'],
  [false, '111111', '222222'],
])(
  'after a change without an answer that has arrived: %s, %s pays',
  async (hasArrived, right, wrong) => {
    await signIn(people.settle({ payPassword: '111111' }));
    breakLine(hasArrived);
    expect((await change('111111', '222222')).success).toBe(false);
    expect(await isAccepted(wrong)).toBe(false);
    expect(await isAccepted(right)).toBe(true);

    // A refused change must take back only its own time: the password that holds can still be
    // proved afterwards.
    expect((await change(wrong, '333333')).success).toBe(false);
    expect(await isAccepted(right)).toBe(true);
    expect((await change(right, '333333')).success).toBe(true);
    expect(await isAccepted('333333')).toBe(true);
    // Digits without a comma mean that the answered change has cut the list of possible times down
    // to one.
    expect(await StorageTokens.getPayPaswordTime()).toMatch(/^\d+$/);
  },
);
