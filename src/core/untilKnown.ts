/**
 * Races a polling loop against a single timer, so even an `ask` that never settles cannot hold the
 * caller longer than `patience`.
 */
const longestPause = 2000;

/** Asks until there is an answer; nothing when none has come in ten seconds. */
export async function untilKnown<T>(
  ask: () => Promise<T | undefined>,
  patience = 10_000,
): Promise<T | undefined> {
  let isOver = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), patience);
  });
  const answer = async () => {
    // Pauses run 250, 500, 1000, 2000 and then stay at 2000 ms.
    for (let pause = 250; !isOver; pause = Math.min(2 * pause, longestPause)) {
      const answer = await ask();
      if (answer !== undefined) return answer;
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  };
  try {
    return await Promise.race([answer(), end]);
  } finally {
    // Stops the loop after a timeout; an `ask` still under way is not cancelled, but its result no
    // longer counts.
    isOver = true;
    clearTimeout(timer);
  }
}
