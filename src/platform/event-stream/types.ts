export interface StreamEvent {
  type: string;
  data?: string;
  lastEventId?: string;
  message?: string;
  /** The status that the server answered, on "error" events. */
  status?: number;
}

export type StreamListener = (event: StreamEvent) => void;

/** A stream of server-sent events with request headers. Creating it connects. */
export interface EventStream {
  addEventListener(type: string, listener: StreamListener): void;
  removeAllEventListeners(): void;
  /** Connects a closed stream again, same address and headers. */
  open(): void;
  close(): void;
}

export interface EventStreamOptions {
  headers?: Record<string, string>;
}

export type OpenEventStream = (url: string, options?: EventStreamOptions) => EventStream;
