import { AppEvents, ServiceEvents } from './events';
import { mayHaveActed } from './records';
import { waits } from './waits';

/**
 * The latest attempt of each account and method to store, order or publish something, whatever it
 * says: a corrected form is the same attempt. It promises whether it stays open, which means that it
 * may have worked without its person knowing.
 */
const latest = new Map<string, Promise<boolean>>();

let endedSessions = 0;
AppEvents.addListener(ServiceEvents.sessionEnded, () => {
  endedSessions += 1;
});

/** Lets a new attempt begin once the earlier one has ended, if that is settled or the person says so. */
async function mayFollow(key: string): Promise<boolean> {
  const session = endedSessions;
  const isOpen = await latest.get(key);
  // Nobody is asked about, or sends, what somebody has left who has signed out since.
  if (session !== endedSessions) return false;
  return !isOpen || attempts.mayRepeat(key);
}

export const attempts = {
  /** Asks the person whether to send again what may have worked. */
  mayRepeat: async (_key: string): Promise<boolean> => true,

  /** For a form with questions of its own: asks before them what `run` would ask after them. */
  async mayBegin(key: string): Promise<boolean> {
    const form = waits.screenInFront();
    await latest.get(key);
    // Those questions are of no use over another screen.
    const isFree = waits.screenInFront() === form && (await mayFollow(key));
    if (isFree) latest.delete(key);
    return isFree;
  },

  /** An answer came, but it does not tell how the attempt has ended. */
  reopen: (key: string) => void latest.set(key, Promise.resolve(true)),

  /** Sends, one at a time; answers nothing when the person has called it off. */
  async run<Reply extends { success: boolean }>(
    key: string,
    send: () => Promise<Reply>,
  ): Promise<Reply | undefined> {
    const form = waits.screenInFront();
    const earlier = latest.get(key);
    const running = mayFollow(key).then((isFree) => (isFree ? send() : undefined));
    const staysOpen = (reply: Reply | undefined) =>
      reply
        ? mayHaveActed(reply) || (reply.success && waits.screenInFront() !== form)
        : (earlier ?? false);
    latest.set(key, running.then(staysOpen));
    return running;
  },
};
