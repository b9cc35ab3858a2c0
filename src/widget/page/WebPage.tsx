import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Endpoints } from '@/core/config';
import { PageFailure } from '../late';
import { ListLoading } from '../list/ListLoading';
import { Colors } from '../theme';
import { WebFrame, type WebFrameHandle } from './WebFrame';
import { originOf } from './webAddress';

export interface WebPageHandle {
  /** Runs one more script in the page. Nothing happens while no page stands. */
  inject(script: string): void;
}

interface WebPageProps {
  /** Only `http(s)` addresses load. With a script, a browser needs the site's consent (CORS). */
  address: string;
  title: string;
  /** Runs in the page each time it has loaded. `WebViewPostShim` lets it answer. */
  script?: string;
  /** Out of sight and only read: each script must answer in time, or the page has failed. */
  hidden?: boolean;
  /** Phones only: browsers keep their own. */
  userAgent?: string;
  /** Told of every text that this page hands out. It comes from outside: check it. */
  onMessage?: (text: string) => void;
  /** The page did not load, or not in time. */
  onFail?: () => void;
  ref?: Ref<WebPageHandle>;
}

/** A page of the web that fills its place. Another address, or another `key`, loads anew. */
export function WebPage(props: WebPageProps) {
  const [tries, setTries] = useState(0);
  return <Visit key={`${tries} ${props.address}`} {...props} retry={() => setTries(tries + 1)} />;
}

/** In a scope of its own, so that a script may run twice. iOS wants a plain value at the end. */
const enclose = (script: string) => `(function () {\n${script}\n})(); true;`;

function Visit(props: WebPageProps & { retry: () => void }) {
  const { address, title, script, hidden, userAgent, onMessage, onFail, retry, ref } = props;
  const frame = useRef<WebFrameHandle>(null);
  const [state, setState] = useState<'loading' | 'shown' | 'asked' | 'failed'>(
    originOf(address) ? 'loading' : 'failed',
  );
  const enter = (next: typeof state) => setState((now) => (now === 'failed' ? now : next));

  const [scripts, setScripts] = useState(0);

  const tellFailure = useEffectEvent(() => onFail?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each script has its own time to answer
  useEffect(() => {
    if (state === 'failed') tellFailure();
    if (state !== 'loading' && state !== 'asked') return;
    const timer = setTimeout(() => setState('failed'), Endpoints.requestTimeout);
    return () => clearTimeout(timer);
  }, [state, scripts]);

  const run = (text?: string) => {
    enter(hidden && text ? 'asked' : 'shown');
    if (state !== 'failed') setScripts((count) => count + 1);
    if (text) frame.current?.run(enclose(text));
  };
  useImperativeHandle(ref, () => ({
    inject: (text) => void (state !== 'loading' && run(text)),
  }));

  if (state === 'failed') return hidden ? null : <PageFailure retry={retry} />;
  return (
    <View style={hidden ? styles.hidden : styles.page} aria-hidden={hidden}>
      <WebFrame
        ref={frame}
        address={address}
        title={title}
        takesScripts={script !== undefined}
        userAgent={userAgent}
        onLoad={() => run(script)}
        onError={() => setState('failed')}
        onMessage={(text) => {
          setState((now) => (now === 'asked' ? 'shown' : now));
          onMessage?.(text);
        }}
      />
      {state === 'loading' && !hidden ? (
        <View style={styles.cover}>
          <ListLoading />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Phones do not run a page that has no size at all.
  hidden: {
    position: 'absolute',
    width: '100%',
    height: 1,
    opacity: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Colors.surface },
});
