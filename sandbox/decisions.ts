import { EventEmitter, once } from 'node:events';
import { addPages } from './pages';

/** Kept for good: an answer may be lost on its way, and is then asked for again. */
const made = new Map<string, unknown>();
const decisions = new EventEmitter().setMaxListeners(0);
const nameOf = (question: string) => `decided: ${question}`;
/** Shorter than the patience of any browser or proxy on the way. */
const patience = 25_000;

/** A person has decided on a page of another app what Lumo asked there. */
export function decide(question: string, answer: unknown): void {
  made.set(question, answer);
  decisions.emit(nameOf(question));
}

addPages({
  /** Answers once the person has decided; with nothing when it is time to ask again. */
  '/decision': async (url) => {
    const question = url.searchParams.get('of') ?? '';
    if (!made.has(question)) {
      const signal = AbortSignal.timeout(patience);
      await once(decisions, nameOf(question), { signal }).catch(() => undefined);
    }
    if (!made.has(question)) return { status: 204, type: 'text/plain', body: '' };
    return { type: 'application/json', body: JSON.stringify(made.get(question)) };
  },
});
