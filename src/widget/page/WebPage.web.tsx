/*
 * Shows the address in an iframe and passes on the texts that it posts to the window. Messages
 * from other sources, and data that is not a string, are dropped.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import type * as phone from './WebPage';

export const WebPage: typeof phone.WebPage = ({ address, title, onMessage }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    // Added once, yet `receive` sees the newest `onMessage`.
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
  return <iframe ref={frame} src={address} title={title} style={{ flex: 1, border: 0 }} />;
};
