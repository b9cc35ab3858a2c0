import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { ListLoading } from './list/ListLoading';
import { LoadFailure } from './list/ListNotice';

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

/** Code that comes at once shows no wheel: it would only flash. */
function Waiting() {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), 150);
    return () => clearTimeout(timer);
  }, []);
  return isSlow ? <ListLoading /> : <View style={{ flex: 1 }} />;
}

export const PageFailure = ({ retry }: { retry: () => void }) => (
  <LoadFailure text="页面加载失败，请检查您的网络！" onRetry={retry} />
);

/**
 * A component whose code is loaded when it is first shown: `late(() => import('./map/LeafletMap'))`.
 * Until then a wheel fills its place. React's own `lazy` would hold it back for a third of a second.
 */
export function late<Props extends object>(load: Load<Props>) {
  let Loaded: ComponentType<Props> | undefined;

  /** Loads the code ahead: the component then shows without a blank moment. */
  const prepare = async () => {
    Loaded ??= (await patiently(load)).default;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: made once, where a module is read
  function Late(props: Props) {
    const [state, setState] = useState<'waiting' | 'failed' | 'loaded'>(
      Loaded ? 'loaded' : 'waiting',
    );
    useEffect(() => {
      if (state !== 'waiting') return;
      prepare().then(
        () => setState('loaded'),
        (error) => {
          console.error(error);
          setState('failed');
        },
      );
    }, [state]);

    if (Loaded) return <Loaded {...props} />;
    return state === 'failed' ? <PageFailure retry={() => setState('waiting')} /> : <Waiting />;
  }
  return Object.assign(Late, { prepare });
}
