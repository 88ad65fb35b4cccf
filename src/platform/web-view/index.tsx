import { useImperativeHandle, useRef } from 'react';
import { WebView as KitWebView } from 'react-native-webview';
import { exchangeWithin } from '../http';
import { links } from '../links';
import { notePress } from '../press-guard';
import type { Probe, WebViewComponent } from './types';

export type * from './types';

/** Keeps the pages on members' phones from being inspected by a connected computer. */
const isWebViewDebuggingEnabled = false;

const PATIENCE_MS = 15_000;

export const probe: Probe = async (url) => {
  try {
    const status = await exchangeWithin(
      url,
      {},
      async (answer) => {
        await answer.text();
        return answer.status;
      },
      PATIENCE_MS,
    );
    return status >= 500 ? { code: status, description: 'The server failed', url } : undefined;
  } catch {
    return { code: -2, description: 'The address could not be reached', url };
  }
};

const isWebPage = (url: string) => /^(https?|about|blob|data):/i.test(url);

export const WebView: WebViewComponent = ({
  ref,
  source,
  injectedScript,
  onMessage,
  onStateChange,
  onLoadEnd,
  onError,
  shouldLoad,
  geolocationEnabled,
  style,
  testID,
}) => {
  const view = useRef<KitWebView>(null);

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    postMessage: (data) => view.current?.postMessage(data),
  }));

  function startLoad(url: string): boolean {
    if (!isWebPage(url)) notePress();
    if (shouldLoad && !shouldLoad(url)) return false;
    if (isWebPage(url)) return true;
    links.open(url).catch(() => undefined);
    return false;
  }

  return (
    <KitWebView
      ref={view}
      testID={testID}
      style={style}
      source={source}
      injectedJavaScript={injectedScript}
      originWhitelist={['*']}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      domStorageEnabled
      geolocationEnabled={geolocationEnabled}
      webviewDebuggingEnabled={isWebViewDebuggingEnabled}
      onMessage={({ nativeEvent: { data, url } }) => {
        notePress();
        onMessage?.({ data, url });
      }}
      onNavigationStateChange={({ url, title, loading, canGoBack }) =>
        onStateChange?.({ url, title, loading, canGoBack })
      }
      onLoadEnd={() => onLoadEnd?.()}
      onError={({ nativeEvent: { code, description, url } }) =>
        onError?.({ code, description, url })
      }
      onHttpError={({ nativeEvent: { statusCode, description, url } }) => {
        // Answers below 500 contain a page that tells the member what is wrong.
        if (statusCode >= 500) onError?.({ code: statusCode, description, url });
      }}
      onShouldStartLoadWithRequest={({ url }) => startLoad(url)}
    />
  );
};
