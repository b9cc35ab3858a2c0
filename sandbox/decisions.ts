import { setTimeout as pause } from 'node:timers/promises';
import { addPages } from './pages';

const made = new Map<string, unknown>();
const awaited = new Map<string, () => void>();
/** Shorter than the patience of any browser or proxy on the way. */
const patience = 25_000;

/** A person has decided on a page of another app what Lumo asked there. */
export function decide(question: string, answer: unknown): void {
  made.set(question, answer);
  awaited.get(question)?.();
}

addPages({
  /** Answers once the person has decided; with nothing when it is time to ask again. */
  '/decision': async (url) => {
    const question = url.searchParams.get('of') ?? '';
    if (!made.has(question)) {
      const decided = new Promise<void>((resolve) => awaited.set(question, resolve));
      await Promise.race([decided, pause(patience, undefined, { ref: false })]);
      awaited.delete(question);
    }
    if (!made.has(question)) return { status: 204, type: 'text/plain', body: '' };
    const answer = made.get(question);
    made.delete(question);
    return { type: 'application/json', body: JSON.stringify(answer) };
  },
});
