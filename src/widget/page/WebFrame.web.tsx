import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import type * as phone from './WebFrame';

/**
 * Stands first in the page and gives it what a phone's web view gives. Its line to the app ends
 * with the page: a site that a link leads on to gets no script and is not heard.
 */
const bridge = `<script>{
  const { port1: line, port2 } = new MessageChannel();
  window.ReactNativeWebView = { postMessage: (text) => line.postMessage(String(text)) };
  line.onmessage = ({ data }) => (0, eval)(data);
  addEventListener('load', () => line.postMessage(true));
  parent.postMessage('', '*', [port2]);
  document.currentScript.remove();
}</script>`;

/** Browsers let nobody into a foreign frame, so the page is fetched and the frame made of its text. */
async function fetchPage(address: string, signal: AbortSignal): Promise<string> {
  const reply = await fetch(address, { signal, credentials: 'omit' });
  if (!reply.ok) throw new Error(`status ${reply.status}`);
  const base = Object.assign(document.createElement('base'), { href: reply.url });
  return base.outerHTML + bridge + (await reply.text());
}

export const WebFrame: typeof phone.WebFrame = (props) => {
  const { address, title, takesScripts, onLoad, onError, onMessage, ref } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const line = useRef<MessagePort>(undefined);
  const [page, setPage] = useState<string>();
  useImperativeHandle(ref, () => ({ run: (script) => line.current?.postMessage(script) }));

  const hear = useEffectEvent((data: unknown) =>
    typeof data === 'string' ? onMessage(data) : onLoad(),
  );
  const fail = useEffectEvent(onError);

  useEffect(() => {
    if (!takesScripts) return;
    const visit = new AbortController();
    const { signal } = visit;
    const connect = ({ source, ports: [port] }: MessageEvent) => {
      if (!port || line.current || source !== frame.current?.contentWindow) return;
      line.current = port;
      port.onmessage = ({ data }) => hear(data);
    };
    window.addEventListener('message', connect, { signal });
    fetchPage(address, signal).then(setPage, () => signal.aborted || fail());
    return () => {
      visit.abort();
      line.current?.close();
    };
  }, [address, takesScripts]);

  if (takesScripts && page === undefined) return null;
  return (
    <iframe
      ref={frame}
      title={title}
      // Without `allow-same-origin` the page cannot reach the app's storage.
      sandbox="allow-scripts allow-forms"
      style={{ flex: 1, border: 0 }}
      {...(takesScripts ? { srcDoc: page } : { src: address, onLoad })}
    />
  );
};
