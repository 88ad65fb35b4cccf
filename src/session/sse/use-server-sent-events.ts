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

/** The pause after a failure to renew the token, without which there is no stream. */
const RENEWAL_PAUSE_MS = 10_000;

function shut(source: EventStream | undefined) {
  source?.close();
  source?.removeAllEventListeners();
}

/** Keeps one event stream open while the component is mounted and the app is in the foreground. */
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
  /**
   * The stream of `source`, available before the next render: a quick server may have ended it by
   * then.
   */
  const current = useRef<EventStream>(undefined);
  const [renewals, setRenewals] = useState(0);
  /** Replaced with each new request for a stream; one that opens for an older request is closed. */
  const wanted = useRef<object>(undefined);
  /**
   * Whether the token was renewed since the last connection. If the new token is refused too, the
   * hook gives up.
   */
  const isRenewed = useRef(false);

  function renewLater() {
    const ticket = wanted.current;
    setTimeout(() => {
      if (wanted.current === ticket) setRenewals((count) => count + 1);
    }, RENEWAL_PAUSE_MS);
  }

  async function build(listen: (stream: EventStream) => void) {
    if (!url) return;
    const ticket = {};
    wanted.current = ticket;
    const next = await buildEventSource(url, options);
    if (wanted.current !== ticket) return shut(next);
    current.current = next;
    // Listens before the next render, since a quick server may send its first event before it.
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
      // Signing out after a failed refresh is decided where the session's own requests are sent.
      isRenewed.current = false;
      renewLater();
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
    build(attach).catch(renewLater);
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
