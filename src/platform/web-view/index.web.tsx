import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { links } from '../links';
import { listenToPage, type PageMessage } from '../page-messages';
import { probe } from './probe';
import type { WebViewComponent } from './types';

export type * from './types';

const blank = { url: '', title: '', loading: true, canGoBack: false };

export const WebView: WebViewComponent = (props) => {
  const { ref, source, geolocationEnabled, style, testID } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  latest.current = props;
  /** The last address that the page reported, in a message whose origin was checked. */
  const shown = useRef(blank);
  const [attempt, setAttempt] = useState(0);
  const [loaded, setLoaded] = useState<{ uri: string; attempt: number }>();

  useEffect(() => {
    const leaving = new AbortController();
    shown.current = { ...blank, url: source.uri };
    latest.current.onStateChange?.(shown.current);
    void probe(source.uri, leaving.signal).then((error) => {
      if (leaving.signal.aborted) return;
      if (!error) return setLoaded({ uri: source.uri, attempt });
      latest.current.onStateChange?.({ ...shown.current, loading: false });
      latest.current.onError?.(error);
      latest.current.onLoadEnd?.();
    });
    return () => leaving.abort();
  }, [source.uri, attempt]);

  useEffect(() => {
    function receive(message: PageMessage) {
      const { onMessage, onStateChange, shouldLoad } = latest.current;
      if (message.type === 'message') {
        onMessage?.({ data: message.data, url: shown.current.url });
      } else if (message.type === 'state') {
        const { type: _, ...state } = message;
        shown.current = state;
        onStateChange?.(state);
      } else if (!shouldLoad || shouldLoad(message.url)) {
        links.open(message.url).catch(() => undefined);
      }
    }
    return listenToPage(() => frame.current?.contentWindow, receive);
  }, []);

  const post = (message: unknown) =>
    frame.current?.contentWindow?.postMessage(message, window.location.origin);

  useImperativeHandle(ref, () => ({
    goBack: () => post({ type: 'command', name: 'goBack' }),
    reload: () => setAttempt((count) => count + 1),
    postMessage: (data) => post(data),
  }));

  function finishLoading() {
    if (shown.current.loading) {
      shown.current = { ...shown.current, loading: false };
      latest.current.onStateChange?.(shown.current);
    }
    latest.current.onLoadEnd?.();
  }

  return (
    <View style={[styles.view, style]} testID={testID}>
      {loaded && (
        <iframe
          key={`${loaded.attempt} ${loaded.uri}`}
          ref={frame}
          src={loaded.uri}
          title={testID ?? 'Page'}
          allow={geolocationEnabled ? 'geolocation' : undefined}
          onLoad={finishLoading}
          style={{ border: 0, width: '100%', height: '100%', flex: 1 }}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ view: { flex: 1, overflow: 'hidden' } });
