export { buildEventSource } from './build-event-source';
export { type ServerSentEventsOptions, useServerSentEvents } from './use-server-sent-events';

/** The event that reports the life of a stream. */
export const EVENT_NAME = 'sse_status';
