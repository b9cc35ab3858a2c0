import { type ComponentType, useEffect, useState } from 'react';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/** A network that fails for a moment shall not cost the user the screen. */
const patiently = async <Props,>(load: Load<Props>, tries = 5): ReturnType<Load<Props>> => {
  try {
    return await load();
  } catch (error) {
    if (tries === 1) throw error;
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return patiently(load, tries - 1);
  }
};

/**
 * A component whose code is loaded when it is first shown: `late(() => import('./LeafletMap'))`.
 * React's own `lazy` would hold it back for a third of a second.
 */
export function late<Props extends object>(load: Load<Props>): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: made once, where a module is read
  return function Late(props: Props) {
    const [state, setState] = useState({ Component: Loaded, error: undefined as unknown });
    useEffect(() => {
      if (Loaded) return;
      patiently(load).then(
        (module) => {
          Loaded = module.default;
          setState({ Component: Loaded, error: undefined });
        },
        (error: unknown) => setState({ Component: undefined, error }),
      );
    }, []);

    if (state.error) throw state.error;
    return state.Component ? <state.Component {...props} /> : null;
  };
}
