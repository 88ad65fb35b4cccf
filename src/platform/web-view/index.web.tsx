import {
  type CSSProperties,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import { keepGuard } from '../back-button/index.web';
import { links } from '../links';
import { frameRights, listenToPage, originOf, type PageMessage } from '../page-messages';
import { notePress } from '../press-guard';
import { probe } from './probe';
import type { WebViewComponent, WebViewError } from './types';

export type * from './types';
export { probe };

const blank = { url: '', title: '', loading: true };

const lookEveryMs = 3000;
/** By then a page has begun to come, or never will. */
const patientLooks = 3;

const pressOf = (key: string) => new KeyboardEvent('keydown', { key, bubbles: true });

interface Visited {
  url: string;
  /** How far it was scrolled. */
  top: number;
  /** In which it stays in sight until the next page comes. */
  frame: HTMLIFrameElement | null;
}

/**
 * Each page has a frame of its own: one that goes on to another page adds an entry to the history,
 * which belongs to the app.
 */
export const WebView: WebViewComponent = (props) => {
  const { ref, source, geolocationEnabled, style, testID } = props;
  /** The newest frame. */
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  /** The address that the page reported last. */
  const shown = useRef(blank);
  /** The pages before that one, to which the member can go back. */
  const visited = useRef<Visited[]>([]);
  /** How far the page that comes was scrolled before. */
  const top = useRef(0);
  /** The page of the service that should be in the frame now, until it speaks. */
  const awaited = useRef<string>(undefined);
  /** The frame's title, which screen readers use as its name. */
  const [name, setName] = useState('');
  /** The page in sight, and the one that takes its place once it has come. */
  const [pages, setPages] = useState<{ id: number; uri: string }[]>([]);
  const [attempt, setAttempt] = useState(0);
  const loadedAttempt = useRef<number>(undefined);

  /**
   * Sends a message to the page, but only if the frame still shows the one that was last reported.
   */
  function post(message: unknown) {
    const receiver = originOf(shown.current.url);
    if (receiver) frame.current?.contentWindow?.postMessage(message, receiver);
  }

  const tellState = () =>
    latest.current.onStateChange?.({ ...shown.current, canGoBack: visited.current.length > 0 });

  function startLoading(url: string) {
    shown.current = { ...blank, url };
    tellState();
  }

  /** At once, so that a second press in the page before isn't heard any more. */
  function openFrame(uri: string) {
    awaited.current = originOf(uri) === window.location.origin ? uri : undefined;
    flushSync(() =>
      setPages((known) => [...known.slice(0, 1), { id: (known.at(-1)?.id ?? 0) + 1, uri }]),
    );
  }

  /** Leads to another page, which was scrolled so far when the member left it. */
  function lead(url: string, offset = 0) {
    top.current = offset;
    startLoading(url);
    openFrame(url);
  }

  /** Gives up the page that comes. */
  function stay(url: string) {
    awaited.current = undefined;
    shown.current = { url, title: name, loading: false };
    flushSync(() => setPages((known) => known.slice(0, 1)));
    tellState();
  }

  function goBack(otherwise?: string) {
    const page = visited.current.pop();
    if (page?.frame?.isConnected) return stay(page.url);
    const url = page?.url ?? otherwise;
    if (url) lead(url, page?.top);
  }

  /** The frame before goes, and gives on the focus. */
  function arrive() {
    const before = frame.current?.previousElementSibling;
    if (!before) return;
    if (before === document.activeElement) frame.current?.focus();
    setPages((known) => known.slice(-1));
  }

  function fail(error: WebViewError) {
    shown.current = { ...shown.current, loading: false };
    tellState();
    latest.current.onError?.(error);
    latest.current.onLoadEnd?.();
  }

  const load = useEffectEvent(() => {
    const isReload = (loadedAttempt.current ?? attempt) !== attempt;
    // The page has gone to this address by itself, so there is nothing to load.
    if (!isReload && shown.current.url === source.uri) return;
    const uri = isReload ? shown.current.url : source.uri;
    loadedAttempt.current = attempt;
    const leaving = new AbortController();
    startLoading(uri);
    void probe(uri, leaving.signal).then((error) => {
      if (leaving.signal.aborted) return;
      if (error) fail(error);
      else openFrame(uri);
    });
    return () => leaving.abort();
  });
  useEffect(() => load(), [source.uri, attempt]);

  const receive = useEffectEvent((message: PageMessage, origin: string) => {
    const { onMessage, shouldLoad } = latest.current;
    if (message.type !== 'state') notePress();
    if (message.type === 'message') {
      const { url } = shown.current;
      onMessage?.({ data: message.data, url: originOf(url) === origin ? url : origin });
    } else if (message.type === 'state') {
      const { type: _, ...state } = message;
      awaited.current = undefined;
      shown.current = state;
      if (state.title) setName(state.title);
      tellState();
      arrive();
      if (top.current) post({ type: 'scroll', top: top.current });
      top.current = 0;
    } else if (message.type === 'press') {
      keepGuard();
    } else if (message.type === 'follow') {
      if (message.top !== undefined)
        visited.current.push({
          url: shown.current.url,
          top: message.top,
          frame: frame.current,
        });
      lead(message.url);
    } else if (message.type === 'back') {
      goBack(message.url);
    } else if (message.type === 'escape') {
      // Only while the page has the focus, as it can't have met the key otherwise.
      if (document.activeElement === frame.current) frame.current?.dispatchEvent(pressOf('Escape'));
    } else if (!shouldLoad || shouldLoad(message.url)) {
      links.open(message.url).catch(() => undefined);
    }
  });
  useEffect(
    () =>
      listenToPage(
        () => frame.current?.contentWindow,
        (message, origin) => receive(message, origin),
      ),
    [],
  );

  useImperativeHandle(ref, () => ({
    goBack: () => goBack(),
    reload: () => setAttempt((count) => count + 1),
    postMessage: (data) => post(data),
  }));

  /**
   * Looks whether the page came. If not, the frame shows the server's raw answer or an error page of
   * the browser, which can't be read.
   */
  async function findFault(): Promise<WebViewError | undefined> {
    const { url } = shown.current;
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
    return probe(url);
  }

  /**
   * Firefox and Safari don't tell of a frame whose page could not be reached. If it was only for a
   * moment, the page comes with a second frame.
   */
  const look = useEffectEvent(async (isLate: boolean) => {
    const coming = shown.current;
    const { current: opened } = frame;
    if (!coming.loading || !opened) return;
    // A frame that waits is empty, and in Safari one that has failed is, too.
    const isEmpty = opened.contentDocument?.URL === 'about:blank';
    if (opened.contentDocument && !isEmpty) return;
    const error = await probe(coming.url);
    const isLost = !error && (isLate || !isEmpty) && (await findFault()) !== undefined;
    if (shown.current !== coming || frame.current !== opened) return;
    if (error) fail(error);
    else if (isLost) openFrame(coming.url);
  });
  const newest = pages.at(-1)?.id;
  useEffect(() => {
    let looks = 0;
    const timer = setInterval(() => {
      looks += 1;
      void look(looks >= patientLooks);
    }, lookEveryMs);
    return () => clearInterval(timer);
  }, [newest]);

  function finishLoading() {
    // Without a title of its own, a page is called by the name of its site.
    setName((known) => known || new URL(frame.current?.src ?? source.uri).hostname);
    void findFault().then((error) => (error ? latest.current.onError?.(error) : arrive()));
    if (shown.current.loading) {
      shown.current = { ...shown.current, loading: false };
      tellState();
    }
    latest.current.onLoadEnd?.();
  }

  return (
    <View style={[styles.view, style]} testID={testID}>
      {pages.map((page, index) => {
        const isNewest = index === pages.length - 1;
        return (
          <iframe
            key={page.id}
            ref={isNewest ? frame : undefined}
            src={page.uri}
            title={name}
            sandbox={frameRights}
            allow={geolocationEnabled ? 'geolocation' : undefined}
            onLoad={isNewest ? finishLoading : undefined}
            style={index === 0 ? inSight : coming}
          />
        );
      })}
    </View>
  );
};

const inSight: CSSProperties = { border: 0, width: '100%', height: '100%', flex: 1 };
/** It may take the focus already. */
const coming: CSSProperties = {
  ...inSight,
  position: 'absolute',
  opacity: 0,
  pointerEvents: 'none',
};
const styles = StyleSheet.create({ view: { flex: 1, overflow: 'hidden' } });
