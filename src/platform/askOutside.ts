import { AppState, Linking } from 'react-native';
import { toast } from '@/core/events';
import { onBackKey } from '@/core/layers';
import { machine } from '@/core/machine';

/** Time for a decision to come in after the person has returned to the app. */
const grace = 2000;

/** Before the vendor is asked again. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 200));

/**
 * Nothing while there is no decision, or no way to hear of it. In a browser without a network
 * the person is told so, and the call ends.
 */
async function ask<T>(
  address: string,
  signal: AbortSignal,
  hasNoPage: boolean,
): Promise<T | undefined> {
  try {
    const answer = await fetch(address, { signal });
    return answer.status === 200 ? await answer.json() : undefined;
  } catch (error) {
    if (!hasNoPage || signal.aborted) return undefined;
    toast('网络请求失败，请检查您的网络！');
    throw error;
  }
}

interface Person {
  onBack(): void;
  /** Back, and whatever was decided has had its time to come in. */
  onLeft(): void;
}

/** Covers the app with a page of another one. The result takes it away again. */
async function showPage(
  address: string,
  title: string,
  { onBack, onLeft }: Person,
): Promise<() => void> {
  if (machine.isBrowser) {
    const frame = document.createElement('iframe');
    frame.title = title;
    frame.src = address;
    frame.style.cssText = 'position:fixed;inset:0;width:100%;height:100%;border:0;z-index:10000';
    document.body.append(frame);
    const backKey = onBackKey(onLeft);
    return () => {
      backKey.remove();
      frame.remove();
    };
  }
  const states = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    onBack();
    setTimeout(onLeft, grace);
  });
  try {
    await Linking.openURL(address);
  } catch (error) {
    states.remove();
    throw error;
  }
  return () => states.remove();
}

/**
 * Stands in for a vendor's app: opens its page and waits for what the person decides there.
 * No answer means that the person came back without a choice.
 */
export async function askOutside<T>(
  title: string,
  host: string,
  path: string,
  fields: object = {},
): Promise<T | undefined> {
  const question = `${Date.now()}${Math.random().toString(36).slice(2)}`;
  const query = Object.entries({ ...fields, question })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  // What a frame asks for without a network never comes, and the frame would stay over the app.
  const hasNoPage = machine.isBrowser && machine.isOffline;
  let hasLeft = false;
  let request = new AbortController();
  const hidePage = await showPage(`${host}/${path}?${query}`, title, {
    // A phone may have dropped, without a word, what waited while another app was in front.
    onBack: () => request.abort(),
    onLeft: () => {
      hasLeft = true;
      request.abort();
    },
  });
  try {
    while (!hasLeft) {
      request = new AbortController();
      const address = `${host}/decision?of=${question}`;
      const decision = await ask<T>(address, request.signal, hasNoPage);
      if (decision !== undefined) return decision;
      await pause();
    }
  } finally {
    hidePage();
  }
}
