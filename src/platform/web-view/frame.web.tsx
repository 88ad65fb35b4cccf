import { type CSSProperties, type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { frameRights, listenToPage, originOf, type PageMessage } from '../page-messages';
import { probe } from './probe';
import type { WebViewError, WebViewState } from './types';

export interface Page extends Omit<WebViewState, 'canGoBack'> {
  id: number;
  /** The address that was asked for. */
  uri: string;
  frame: RefObject<HTMLIFrameElement | null>;
  /** What it shows may have changed since, so it is loaded again when the member comes back to it. */
  isOutdated?: boolean;
}

interface FrameProps {
  page: Page;
  hasCome: boolean;
  isInSight: boolean;
  geolocationEnabled?: boolean;
  onMessage: (message: PageMessage, origin: string) => void;
  onLoad: () => void;
  onError: (error: WebViewError) => void;
}

const LOOK_AFTER_MS = 3000;
/** By then a page has begun to come, or never will. */
const PATIENT_LOOKS = 3;

/** All that is found out about a page late ends with its frame. */
export function Frame({ page, hasCome, isInSight, geolocationEnabled, ...tell }: FrameProps) {
  const { uri, frame, title } = page;
  const [attempt, setAttempt] = useState(0);
  const isOwn = originOf(uri) === window.location.origin;

  const receive = useEffectEvent(tell.onMessage);
  useEffect(
    () =>
      listenToPage(
        () => frame.current?.contentWindow,
        (message, origin) => receive(message, origin),
      ),
    [frame],
  );

  /**
   * Looks whether the page came, and answers what is to be done. If it didn't, the frame shows the
   * server's raw answer, or an error page of the browser, which can't be read. Neither can a page of
   * another site.
   */
  async function look(hasLoaded: boolean, isPatient = false) {
    const fault = { code: -1, description: 'The page did not come', url: uri };
    const content = frame.current?.contentDocument;
    // A frame that waits is empty, and in Safari one that has failed is, too.
    const isEmpty = content?.URL === 'about:blank';
    if (content && !isEmpty) {
      const isPage = content.defaultView && 'ReactNativeWebView' in content.defaultView;
      return hasLoaded ? () => (isPage ? tell.onLoad() : tell.onError(fault)) : undefined;
    }
    const error = await probe(uri, ({ type }) =>
      // The address may have led on to another site.
      hasLoaded && !hasCome && type === 'basic' ? fault : undefined,
    );
    if (error) return () => tell.onError(error);
    if (hasLoaded) return tell.onLoad;
    return isPatient || !isEmpty ? () => setAttempt(attempt + 1) : undefined;
  }

  /**
   * Firefox and Safari don't tell of a frame whose page could not be reached. If it was only for a
   * moment, the page comes with a second frame.
   */
  const lookAgain = useEffectEvent((isPatient: boolean) => look(false, isPatient));
  useEffect(() => {
    if (hasCome) return;
    let isComing = true;
    async function watch() {
      for (let looks = 1; isComing; looks += 1) {
        await new Promise((resolve) => setTimeout(resolve, LOOK_AFTER_MS));
        const act = isComing ? await lookAgain(looks >= PATIENT_LOOKS) : undefined;
        if (isComing) act?.();
      }
    }
    void watch();
    return () => {
      isComing = false;
    };
  }, [hasCome, attempt]);

  async function finish() {
    const { current: opened } = frame;
    const act = await look(true);
    if (frame.current === opened) act?.();
  }

  return (
    <iframe
      key={attempt}
      ref={frame}
      src={uri}
      // Without a title of its own, a page is called by the name of its site.
      title={title || new URL(uri, window.location.href).hostname}
      sandbox={frameRights}
      allow={geolocationEnabled ? 'geolocation' : undefined}
      onLoad={finish}
      // Or it would be taken for the screen's title.
      inert={!isInSight}
      // A server's raw answer is for nobody to see.
      style={{ ...(isInSight ? inSight : aside), opacity: hasCome || !isOwn ? 1 : 0 }}
    />
  );
}

const inSight: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  border: 0,
};
/** It keeps its size, and so its place. The page notices when it comes into sight. */
const aside: CSSProperties = { ...inSight, left: '200%', visibility: 'hidden' };
