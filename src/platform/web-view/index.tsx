import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as KitWebView } from 'react-native-webview';
import { exchangeWithin } from '../http';
import { links } from '../links';
import { os } from '../os';
import { notePress } from '../press-guard';
import type { Probe, WebViewComponent, WebViewState } from './types';

export type * from './types';

/** Keeps the pages on members' phones from being inspected by a connected computer. */
const isWebViewDebuggingEnabled = false;

const PATIENCE_MS = 15_000;

/**
 * Whether a page stays until another one has come. On Android, one about the failure takes its place,
 * so that going back leads to it.
 */
const keepsPage = os === 'ios';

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
  /** The page that is still there after another one could not be had. */
  const kept = useRef<WebViewState>(undefined);

  function tellState(state: WebViewState) {
    kept.current = undefined;
    onStateChange?.(state);
  }

  useImperativeHandle(ref, () => ({
    goBack() {
      if (kept.current) tellState(kept.current);
      else view.current?.goBack();
    },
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
        tellState({ url, title, loading, canGoBack })
      }
      onLoadEnd={() => onLoadEnd?.()}
      // The screen itself tells of it.
      renderError={() => <View style={!keepsPage && styles.blank} />}
      onError={({ nativeEvent: { code, description, url, title, canGoBack } }) => {
        if (keepsPage && url) {
          tellState({ url, title, loading: false, canGoBack: true });
          kept.current = { url, title, loading: false, canGoBack };
        }
        onError?.({ code, description, url });
      }}
      onHttpError={({ nativeEvent: { statusCode, description, url } }) => {
        // Answers below 500 contain a page that tells the member what is wrong.
        if (statusCode >= 500) onError?.({ code: statusCode, description, url });
      }}
      onShouldStartLoadWithRequest={({ url }) => startLoad(url)}
    />
  );
};

const styles = StyleSheet.create({
  blank: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
});
