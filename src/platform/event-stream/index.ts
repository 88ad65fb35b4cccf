import { createParser } from 'eventsource-parser';
import { request } from '../http';
import type { OpenEventStream, StreamEvent, StreamListener } from './types';

export type * from './types';

const defaultRetryMs = 3000;

async function read(body: ReadableStream<Uint8Array>, onText: (text: string) => void) {
  const reader = body.getReader();
  const decoder = new TextDecoder();
  for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
    onText(decoder.decode(piece.value, { stream: true }));
  }
}

/**
 * Opens a stream of server-sent events. When the server ends it, or the connection breaks, it
 * connects again and tells the server the last event. A stream that the server refuses stays
 * closed; its "error" event carries the status.
 */
export const openEventStream: OpenEventStream = (url, { headers } = {}) => {
  const listeners = new Map<string, Set<StreamListener>>();
  let connection: AbortController | undefined;
  let lastEventId = '';
  let retryMs = defaultRetryMs;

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
      if (response.status !== 200 || !response.body) {
        connection = undefined;
        tell({
          type: 'error',
          status: response.status,
          message: `The stream answered ${response.status}`,
        });
        return;
      }
      tell({ type: 'open' });
      await read(response.body, parser.feed);
      if (isCurrent()) tell({ type: 'close' });
    } catch (error) {
      if (!isCurrent()) return;
      tell({ type: 'error', message: error instanceof Error ? error.message : String(error) });
    }
    if (!isCurrent()) return;
    await new Promise((resolve) => setTimeout(resolve, retryMs));
    if (isCurrent()) await connect(controller);
  }

  function open() {
    connection?.abort();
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
