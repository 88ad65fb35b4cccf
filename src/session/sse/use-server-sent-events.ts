import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { appState } from '@/platform/app-state';
import type {
  EventStream,
  EventStreamOptions,
  StreamEvent,
  StreamListener,
} from '@/platform/event-stream';
import { execute } from '@/session/tokens';
import { buildEventSource } from './build-event-source';

export interface ServerSentEventsOptions {
  url?: string | null;
  /** A new object opens a new stream. */
  options?: EventStreamOptions;
  onOpen?: StreamListener;
  onClose?: StreamListener;
  onError: (failure: { type: string; message?: string }) => void;
  onMessage?: StreamListener;
  customListeners?: readonly { type: string; listener: StreamListener }[];
}

function shut(source: EventStream | undefined) {
  source?.close();
  source?.removeAllEventListeners();
}

/** Follows one stream as long as the screen is there and the app in sight. */
export function useServerSentEvents({
  url,
  options,
  onOpen,
  onClose,
  onError,
  onMessage,
  customListeners = [],
}: ServerSentEventsOptions) {
  const [source, setSource] = useState<EventStream>();
  /** The same, and there before the screen is drawn again: a quick server may have ended it by then. */
  const current = useRef<EventStream>(undefined);
  const [renewals, setRenewals] = useState(0);
  /** Tells a stream that is still wanted from one that arrives after its time. */
  const wanted = useRef<object>(undefined);
  /** A new token has been tried since the last connection; a server that refuses that one too means it. */
  const isRenewed = useRef(false);

  async function build(listen: (stream: EventStream) => void) {
    if (!url) return;
    const ticket = {};
    wanted.current = ticket;
    const next = await buildEventSource(url, options);
    if (wanted.current !== ticket) return shut(next);
    current.current = next;
    // At once: a quick server has spoken before the screen is drawn again.
    listen(next);
    setSource(next);
  }

  const handleError = useEffectEvent(async ({ type, message, status }: StreamEvent) => {
    onError(message === undefined ? { type } : { type, message });
    if (status !== 401 || !url || isRenewed.current) return;
    isRenewed.current = true;
    const ticket = wanted.current;
    try {
      await execute();
      if (wanted.current !== ticket) return;
      shut(source);
      setRenewals((count) => count + 1);
    } catch {
      // The session's own requests decide what a failed refresh means.
      isRenewed.current = false;
    }
  });

  const attach = useEffectEvent((stream: EventStream) => {
    stream.removeAllEventListeners();
    stream.addEventListener('open', () => {
      isRenewed.current = false;
    });
    if (onOpen) stream.addEventListener('open', onOpen);
    if (onClose) stream.addEventListener('close', onClose);
    stream.addEventListener('error', handleError);
    if (onMessage) stream.addEventListener('message', onMessage);
    for (const { type, listener } of customListeners) stream.addEventListener(type, listener);
  });

  const start = useEffectEvent(() => {
    build(attach).catch(() => {});
  });

  useEffect(() => {
    start();
  }, [url, options, renewals]);

  useEffect(
    () => () => {
      wanted.current = undefined;
    },
    [],
  );

  useEffect(() => {
    if (source) attach(source);
    return () => shut(source);
  }, [source]);

  useEffect(() => {
    let wasActive = appState.current() === 'active';
    return appState.onChange((state) => {
      const isActive = state === 'active';
      if (isActive === wasActive) return;
      wasActive = isActive;
      if (!source) return;
      if (isActive) {
        attach(source);
        source.open();
      } else {
        shut(source);
      }
    });
  }, [source]);

  return { closeAllConnections: () => shut(current.current) };
}
