import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { originOf } from './webAddress';

export interface WebFrameHandle {
  run(script: string): void;
}

interface WebFrameProps {
  address: string;
  title: string;
  takesScripts: boolean;
  userAgent?: string;
  onLoad(): void;
  onError(): void;
  onMessage(text: string): void;
  ref: Ref<WebFrameHandle>;
}

/** What `WebPage` draws its page with. A site that a link leads on to gets no script and is not heard. */
export function WebFrame({
  address,
  title,
  userAgent,
  onLoad,
  onError,
  onMessage,
  ref,
}: WebFrameProps): ReactNode {
  const view = useRef<WebView>(null);
  /** Where the address has led, redirects included, and where the view stands now. */
  const sites = useRef<{ own?: string; shown?: string }>({}).current;

  useImperativeHandle(ref, () => ({
    run: (script) => void (sites.shown === sites.own && view.current?.injectJavaScript(script)),
  }));

  return (
    <WebView
      ref={view}
      source={{ uri: address }}
      accessibilityLabel={title}
      userAgent={userAgent}
      mixedContentMode="always"
      saveFormDataDisabled
      // What this list refused would be handed to other apps.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => url === 'about:blank' || Boolean(originOf(url))}
      onLoad={({ nativeEvent }) => {
        sites.shown = originOf(nativeEvent.url);
        sites.own ??= sites.shown;
        onLoad();
      }}
      onError={onError}
      onHttpError={onError}
      onMessage={({ nativeEvent: { url, data } }) => {
        if (sites.own && originOf(url) === sites.own) onMessage(data);
      }}
    />
  );
}
