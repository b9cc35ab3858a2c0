import { useEffect, useState } from 'react';
import type { RouteEntry, Screen } from '../../navigation/stack';

/** Route names with their screens. `null` keeps the place of a screen that is still to be written. */
export type RouteTable = Record<string, RouteEntry | null>;

type Load = () => Promise<{ default: Screen }>;

/** A network that fails for a moment shall not cost the user the screen. */
const patiently = async (load: Load, tries = 5): Promise<Screen> => {
  try {
    return (await load()).default;
  } catch (error) {
    if (tries === 1) throw error;
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return patiently(load, tries - 1);
  }
};

/**
 * A screen whose code is loaded when it is first opened. React's own `lazy` would hold every such
 * screen back for a third of a second.
 */
export function page(load: Load): RouteEntry {
  let loaded: Screen | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: a route is found by its component
  function Page(props: object) {
    const [state, setState] = useState<{ screen?: Screen; error?: unknown }>({ screen: loaded });
    useEffect(() => {
      if (loaded) return;
      patiently(load).then(
        (screen) => {
          loaded = screen;
          setState({ screen });
        },
        (error: unknown) => setState({ error }),
      );
    }, []);

    if (state.error) throw state.error;
    return state.screen ? <state.screen {...props} /> : null;
  }

  return { screen: Page };
}
