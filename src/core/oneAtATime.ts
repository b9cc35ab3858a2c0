/** An action that never runs twice at once: asked for meanwhile, it runs once more at the end. */
export function oneAtATime(action: () => Promise<unknown>): () => Promise<void> {
  let running: Promise<void> | undefined;
  let isDue = false;
  const run = async () => {
    try {
      while (isDue) {
        isDue = false;
        await action();
      }
    } finally {
      running = undefined;
    }
  };
  return () => {
    isDue = true;
    running ??= run();
    return running;
  };
}
