import {
  createRef,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { keepGuard } from '../back-button/index.web';
import { links } from '../links';
import { originOf, type PageMessage } from '../page-messages';
import { notePress } from '../press-guard';
import { Frame, type Page } from './frame.web';
import { probe } from './probe';
import type { WebViewComponent, WebViewError } from './types';

export type * from './types';
export { probe };

/**
 * The pages lie on each other, as the app's screens do. The topmost one that has come is in sight,
 * and only that one is heard.
 */
interface Pages {
  come: Page[];
  /** Waits above them. Once it has come, it lies on so many of them, and the others are gone. */
  next?: { page: Page; below: number };
}

let opened = 0;

function openPage(uri: string, below: number): Pages['next'] {
  opened += 1;
  const page = {
    id: opened,
    uri,
    url: uri,
    title: '',
    loading: true,
    frame: createRef<HTMLIFrameElement>(),
  };
  return { page, below };
}

/** The first page is seen coming. */
const inSight = ({ come, next }: Pages) => come.at(-1) ?? next?.page;
const topOf = ({ come, next }: Pages) => next?.page ?? come.at(-1);
/** How many are left once the member goes back. */
const belowOf = ({ come, next }: Pages) => next?.below ?? come.length - 1;

function uncover(come: Page[]): Pages {
  const top = come.at(-1);
  return { come, next: top?.isOutdated ? openPage(top.url, come.length - 1) : undefined };
}

const pressOf = (key: string) => new KeyboardEvent('keydown', { key, bubbles: true });

/**
 * Each page has a frame of its own: one that goes on to another page adds an entry to the history,
 * which belongs to the app.
 */
export const WebView: WebViewComponent = (props) => {
  const { ref, source, geolocationEnabled, style, testID } = props;
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  const [drawn, setDrawn] = useState<Pages>(() => ({ come: [], next: openPage(source.uri, 0) }));
  /** Messages may come faster than pages are drawn. */
  const pages = useRef(drawn);
  const hadFocus = useRef(false);

  function change(next: Pages) {
    const frame = inSight(pages.current)?.frame.current;
    if (frame && frame === document.activeElement) hadFocus.current = true;
    pages.current = next;
    setDrawn(next);
    const { url = '', title = '', loading = false } = topOf(next) ?? {};
    latest.current.onStateChange?.({ url, title, loading, canGoBack: belowOf(next) > 0 });
  }

  /** The focus stays with the page in sight. */
  useLayoutEffect(() => {
    const frame = inSight(drawn)?.frame.current;
    if (hadFocus.current && frame !== document.activeElement) frame?.focus();
    hadFocus.current = false;
  }, [drawn]);

  const lead = (uri: string, below: number) =>
    change({ come: pages.current.come, next: openPage(uri, below) });

  const load = useEffectEvent(() => {
    // The page may have gone to this address by itself.
    if (topOf(pages.current)?.url !== source.uri) lead(source.uri, belowOf(pages.current));
  });
  useEffect(() => load(), [source.uri]);

  function arrive({ id }: Page, state: Partial<Page>) {
    const { come, next } = pages.current;
    if (next?.page.id === id)
      change({ come: [...come.slice(0, next.below), { ...next.page, ...state }] });
    else
      change({ come: come.map((page) => (page.id === id ? { ...page, ...state } : page)), next });
  }

  function fail({ id }: Page, error: WebViewError) {
    const { come, next } = pages.current;
    if (topOf(pages.current)?.id !== id) return;
    if (next) change({ come, next: { ...next, page: { ...next.page, loading: false } } });
    latest.current.onError?.(error);
    latest.current.onLoadEnd?.();
  }

  function receive(sender: Page, message: PageMessage, origin: string) {
    if (message.type === 'state') {
      const { type: _, ...state } = message;
      return arrive(sender, state);
    }
    const { come, next } = pages.current;
    const { onMessage, shouldLoad } = latest.current;
    const page = inSight(pages.current);
    if (page?.id !== sender.id) return;
    notePress();
    if (message.type === 'message') {
      onMessage?.({ data: message.data, url: originOf(page.url) === origin ? page.url : origin });
    } else if (message.type === 'press') {
      keepGuard();
    } else if (message.type === 'escape') {
      // Only while the page has the focus, as it can't have met the key otherwise.
      const { current: frame } = page.frame;
      if (document.activeElement === frame) frame?.dispatchEvent(pressOf('Escape'));
    } else if (message.type === 'follow') {
      // Who presses again while the page comes still waits for the same one.
      if (next?.page.uri !== message.url || !next.page.loading) lead(message.url, come.length);
    } else if (message.type === 'replace') {
      const outdated = come.map((one) => ({ ...one, isOutdated: true }));
      change({ come: outdated, next: openPage(message.url, come.length - 1) });
    } else if (message.type === 'back') {
      if (come.length > 1) change(uncover(come.slice(0, -1)));
      else lead(message.url, 0);
    } else {
      if (come.length > 0) change({ come });
      if (!shouldLoad || shouldLoad(message.url)) links.open(message.url).catch(() => undefined);
    }
  }

  useImperativeHandle(ref, () => ({
    goBack() {
      const below = belowOf(pages.current);
      if (below > 0) change(uncover(pages.current.come.slice(0, below)));
    },
    reload: () => lead(topOf(pages.current)?.url ?? source.uri, belowOf(pages.current)),
    postMessage(data) {
      // Another site may have taken the place of the page that was last reported.
      const receiver = originOf(topOf(pages.current)?.url ?? '');
      const frame = inSight(pages.current)?.frame.current;
      if (receiver) frame?.contentWindow?.postMessage(data, receiver);
    },
  }));

  const { come, next } = drawn;
  // One that has failed comes no more.
  const frames = next?.page.loading ? [...come, next.page] : come;
  return (
    <View style={[styles.view, style]} testID={testID}>
      {frames.map((page) => (
        <Frame
          key={page.id}
          page={page}
          hasCome={page !== next?.page}
          isInSight={page === inSight(drawn)}
          geolocationEnabled={geolocationEnabled}
          onMessage={(message, origin) => receive(page, message, origin)}
          onLoad={() => {
            if (page.loading) arrive(page, { loading: false });
            latest.current.onLoadEnd?.();
          }}
          onError={(error) => fail(page, error)}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ view: { flex: 1, overflow: 'hidden' } });
