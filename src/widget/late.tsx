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
 * A component whose code is loaded when it is first shown: `late(() => import('./map/LeafletMap'))`.
 * React's own `lazy` would hold it back for a third of a second.
 */
export function late<Props extends object>(load: Load<Props>) {
  let Loaded: ComponentType<Props> | undefined;

  /** Loads the code ahead: the component then shows without a blank moment. */
  const prepare = async () => {
    Loaded ??= (await patiently(load)).default;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: made once, where a module is read
  function Late(props: Props) {
    const [isLoaded, setIsLoaded] = useState(Loaded !== undefined);
    const [error, setError] = useState<unknown>();
    useEffect(() => {
      if (!isLoaded) prepare().then(() => setIsLoaded(true), setError);
    }, [isLoaded]);

    if (error) throw error;
    return Loaded ? <Loaded {...props} /> : null;
  }
  return Object.assign(Late, { prepare });
}
