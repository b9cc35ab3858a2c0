interface Wait {
  /** The key of the screen that was in front when the wait began. */
  screen: string | undefined;
  since: number;
}

/** By whom they were begun, the newest last. */
const running = new Map<object, Wait>();
const listeners = new Set<() => void>();
let moment = 0;

/** Counts up, to tell whether a wait or a dialog came first. */
export const nextMoment = () => ++moment;

function tell() {
  for (const listener of listeners) listener();
}

/** What the loading overlay is shown for. */
export const waits = {
  /** Set by the navigator. */
  screenInFront: (): string | undefined => undefined,

  begin(owner: object): void {
    running.delete(owner);
    running.set(owner, { screen: waits.screenInFront(), since: nextMoment() });
    tell();
  },

  /** Answers whether that was the last one. */
  end(owner: object): boolean {
    const wasRunning = running.delete(owner);
    tell();
    return wasRunning && running.size === 0;
  },

  /** Nobody waits for a screen that has closed. Answers whether the last wait has ended so. */
  keepFor(openScreens: string[]): boolean {
    return [...running]
      .filter(([, { screen }]) => screen && !openScreens.includes(screen))
      .some(([owner]) => waits.end(owner));
  },

  newestSince: () => [...running.values()].at(-1)?.since,

  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
