import { AppState, Linking } from 'react-native';
import { onBackKey } from '@/core/layers';
import { machine } from '@/core/machine';

/** Time for a decision to come in after the person has returned to the app. */
const grace = 2000;

/** Covers the app with a page of another one. The result takes it away again. */
function showPage(address: string, title: string, onLeft: () => void): () => void {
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
    if (state === 'active') setTimeout(onLeft, grace);
  });
  void Linking.openURL(address);
  return () => states.remove();
}

async function decision<T>(address: string, signal: AbortSignal): Promise<T> {
  for (;;) {
    const answer = await fetch(address, { signal });
    if (answer.status !== 204) return answer.json();
  }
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
  const left = new AbortController();
  const hidePage = showPage(`${host}/${path}?${query}`, title, () => left.abort());
  try {
    return await decision<T>(`${host}/decision?of=${question}`, left.signal);
  } catch (error) {
    if (left.signal.aborted) return undefined;
    throw error;
  } finally {
    hidePage();
  }
}
