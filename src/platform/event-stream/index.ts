import { createParser } from 'eventsource-parser';
import { request } from '../http';
import type { OpenEventStream, StreamEvent, StreamListener } from './types';

export type * from './types';

const defaultRetryMs = 3000;
const longestRetryMs = 60_000;

async function read(body: ReadableStream<Uint8Array>, onText: (text: string) => void) {
  const reader = body.getReader();
  const decoder = new TextDecoder();
  for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
    onText(decoder.decode(piece.value, { stream: true }));
  }
}

/**
 * Opens a stream of server-sent events. When the server ends it or fails, or the connection breaks,
 * it connects again after a pause and tells the server the last event. A stream that the
 * server refuses stays closed; its "error" event carries the status.
 */
export const openEventStream: OpenEventStream = (url, { headers } = {}) => {
  const listeners = new Map<string, Set<StreamListener>>();
  let connection: AbortController | undefined;
  let lastEventId = '';
  let retryMs = defaultRetryMs;
  /** Grows while the server can be reached, but fails or ends the stream at once. */
  let pauseMs = 0;

  const tell = (event: StreamEvent) => {
    for (const listener of [...(listeners.get(event.type) ?? [])]) listener(event);
  };

  async function connect(controller: AbortController) {
    const isCurrent = () => connection === controller;
    const parser = createParser({
      onEvent({ id, event = 'message', data }) {
        lastEventId = id ?? lastEventId;
        if (isCurrent()) tell({ type: event, data, lastEventId });
      },
      onRetry(milliseconds) {
        retryMs = milliseconds;
      },
    });
    try {
      const response = await request(url, {
        headers: {
          accept: 'text/event-stream',
          ...headers,
          ...(lastEventId && { 'last-event-id': lastEventId }),
        },
        cache: 'no-store',
        signal: controller.signal,
      });
      if (!isCurrent()) return;
      const { status, body } = response;
      if (status === 200 && body) {
        const openedAt = Date.now();
        tell({ type: 'open' });
        await read(body, parser.feed);
        // Many networks end a stream that has been silent for half a minute.
        if (Date.now() - openedAt > pauseMs) pauseMs = 0;
        if (isCurrent()) tell({ type: 'close' });
      } else {
        if (status < 500) connection = undefined;
        tell({ type: 'error', status, message: `The stream answered ${status}` });
      }
    } catch (error) {
      if (!isCurrent()) return;
      pauseMs = 0;
      tell({ type: 'error', message: error instanceof Error ? error.message : String(error) });
    }
    if (!isCurrent()) return;
    pauseMs = Math.min(Math.max(retryMs, pauseMs * 2), longestRetryMs);
    await new Promise((resolve) => setTimeout(resolve, pauseMs));
    if (isCurrent()) await connect(controller);
  }

  function open() {
    connection?.abort();
    pauseMs = 0;
    connection = new AbortController();
    void connect(connection);
  }

  open();
  return {
    addEventListener(type, listener) {
      listeners.set(type, (listeners.get(type) ?? new Set()).add(listener));
    },
    removeAllEventListeners: () => listeners.clear(),
    open,
    close() {
      connection?.abort();
      connection = undefined;
    },
  };
};
