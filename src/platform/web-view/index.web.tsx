import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { links } from '../links';
import { frameRights, listenToPage, originOf, type PageMessage } from '../page-messages';
import { probe } from './probe';
import type { WebViewComponent } from './types';

export type * from './types';

const blank = { url: '', title: '', loading: true, canGoBack: false };

export const WebView: WebViewComponent = (props) => {
  const { ref, source, geolocationEnabled, style, testID } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  /** The address that the page reported last. */
  const shown = useRef(blank);
  /** The frame's title, which screen readers use as its name. */
  const [name, setName] = useState('');
  const [attempt, setAttempt] = useState(0);
  const loadedAttempt = useRef<number>(undefined);
  const [loaded, setLoaded] = useState<{ uri: string; attempt: number }>();
  const firstShown = useRef<typeof loaded>(undefined);

  useEffect(() => {
    // The page has gone to this address by itself, so there is nothing to load.
    if (loadedAttempt.current === attempt && shown.current.url === source.uri) return;
    loadedAttempt.current = attempt;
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
    function receive(message: PageMessage, origin: string) {
      const { onMessage, onStateChange, shouldLoad } = latest.current;
      if (message.type === 'message') {
        const { url } = shown.current;
        onMessage?.({ data: message.data, url: originOf(url) === origin ? url : origin });
      } else if (message.type === 'state') {
        const { type: _, ...state } = message;
        shown.current = state;
        if (state.title) setName(state.title);
        onStateChange?.(state);
      } else if (!shouldLoad || shouldLoad(message.url)) {
        links.open(message.url).catch(() => undefined);
      }
    }
    return listenToPage(() => frame.current?.contentWindow, receive);
  }, []);

  /**
   * Sends a message to the page, but only if the frame still shows the one that was last reported.
   */
  function post(message: unknown) {
    const receiver = originOf(shown.current.url);
    if (receiver) frame.current?.contentWindow?.postMessage(message, receiver);
  }

  useImperativeHandle(ref, () => ({
    goBack: () => post({ type: 'command', name: 'goBack' }),
    reload: () => setAttempt((count) => count + 1),
    postMessage: (data) => post(data),
  }));

  function finishLoading() {
    // Without a title of its own, a page is called by the name of its site.
    setName((known) => known || new URL(frame.current?.src ?? source.uri).hostname);
    // If a link has failed, the frame shows an error page of the browser. That can't be read, and
    // neither can a page of another site, so the app checks the connection.
    if (firstShown.current === loaded && !frame.current?.contentDocument) {
      void probe(shown.current.url, new AbortController().signal).then(
        (error) => error && latest.current.onError?.(error),
      );
    }
    firstShown.current = loaded;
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
          title={name}
          sandbox={frameRights}
          allow={geolocationEnabled ? 'geolocation' : undefined}
          onLoad={finishLoading}
          style={{ border: 0, width: '100%', height: '100%', flex: 1 }}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ view: { flex: 1, overflow: 'hidden' } });
