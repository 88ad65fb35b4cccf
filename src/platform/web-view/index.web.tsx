import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { links } from '../links';
import { frameRights, listenToPage, originOf, type PageMessage } from '../page-messages';
import { notePress } from '../press-guard';
import { probe } from './probe';
import type { WebViewComponent, WebViewError } from './types';

export type * from './types';
export { probe };

const blank = { url: '', title: '', loading: true, canGoBack: false };

const pressOf = (key: string) => new KeyboardEvent('keydown', { key, bubbles: true });

export const WebView: WebViewComponent = (props) => {
  const { ref, source, geolocationEnabled, style, testID } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  /** The address that the page reported last. */
  const shown = useRef(blank);
  /** The page of the service that should be in the frame now, until it speaks. */
  const awaited = useRef<string>(undefined);
  /** The frame's title, which screen readers use as its name. */
  const [name, setName] = useState('');
  const [attempt, setAttempt] = useState(0);
  const loadedAttempt = useRef<number>(undefined);
  const [loaded, setLoaded] = useState<{ uri: string; attempt: number }>();
  const firstShown = useRef<typeof loaded>(undefined);

  useEffect(() => {
    const isReload = (loadedAttempt.current ?? attempt) !== attempt;
    // The page has gone to this address by itself, so there is nothing to load.
    if (!isReload && shown.current.url === source.uri) return;
    const uri = isReload ? (awaited.current ?? shown.current.url) : source.uri;
    loadedAttempt.current = attempt;
    const leaving = new AbortController();
    shown.current = { ...blank, url: uri };
    latest.current.onStateChange?.(shown.current);
    void probe(uri, leaving.signal).then((error) => {
      if (leaving.signal.aborted) return;
      if (!error) {
        awaited.current = originOf(uri) === window.location.origin ? uri : undefined;
        return setLoaded({ uri, attempt });
      }
      latest.current.onStateChange?.({ ...shown.current, loading: false });
      latest.current.onError?.(error);
      latest.current.onLoadEnd?.();
    });
    return () => leaving.abort();
  }, [source.uri, attempt]);

  useEffect(() => {
    function receive(message: PageMessage, origin: string) {
      const { onMessage, onStateChange, shouldLoad } = latest.current;
      if (message.type !== 'state') notePress();
      if (message.type === 'message') {
        const { url } = shown.current;
        onMessage?.({ data: message.data, url: originOf(url) === origin ? url : origin });
      } else if (message.type === 'state') {
        const { type: _, ...state } = message;
        awaited.current = undefined;
        shown.current = state;
        if (state.title) setName(state.title);
        onStateChange?.(state);
      } else if (message.type === 'leave') {
        awaited.current = originOf(message.url) === origin ? message.url : undefined;
      } else if (message.type === 'escape') {
        // Only while the page has the focus, as it can't have met the key otherwise.
        if (document.activeElement === frame.current)
          frame.current?.dispatchEvent(pressOf('Escape'));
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

  /**
   * Looks whether the page came. If not, the frame shows the server's raw answer or an error page of
   * the browser, which can't be read.
   */
  async function findFault(): Promise<WebViewError | undefined> {
    const url = awaited.current ?? shown.current.url;
    const fault = { code: -1, description: 'The page did not come', url };
    const page = frame.current?.contentDocument?.defaultView;
    if (page) return 'ReactNativeWebView' in page ? undefined : fault;
    if (awaited.current) {
      // The address may have led on to another site, whose page says nothing.
      const error = await probe(url, undefined, ({ type }) =>
        type === 'opaqueredirect' ? undefined : fault,
      );
      return awaited.current === url ? error : undefined;
    }
    // Neither can a page of another site be read, so only the connection is checked.
    if (firstShown.current === loaded) return probe(url);
  }

  function finishLoading() {
    // Without a title of its own, a page is called by the name of its site.
    setName((known) => known || new URL(frame.current?.src ?? source.uri).hostname);
    void findFault().then((error) => error && latest.current.onError?.(error));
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
