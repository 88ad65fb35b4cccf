/*
 * Opens two server-sent event streams for a check-in: one for the desk's decision and one for the
 * partner's changing code. Both run through useTrackedStream, which reports opening, closing,
 * errors and the awaited event before it hands that event on. A stream has no url until the caller
 * uses a setter, and the caller ends it with the returned close function.
 */
import { useState } from 'react';
import { errorReports } from '@/platform/error-reports';
import type { EventStreamOptions, StreamEvent } from '@/platform/event-stream';
import { EVENT_NAME, useServerSentEvents } from '@/session/sse';
import { currentConfig } from '@/shell/config';
import { addParams } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import type { IntegrationCode } from './context';

const STREAMS = currentConfig.API_SERVER_CHECKIN_BOOKING_NOTIFICATION;

interface TrackedStream {
  url: string | undefined;
  options?: EventStreamOptions;
  /** The category of its breadcrumbs. */
  category: string;
  event: string;
  onEvent(event: StreamEvent): void;
}

/**
 * Shared by both hooks, which differ in url, event name and what they do with the event. The event
 * name serves both as the listener's type and as the tracked status.
 */
function useTrackedStream({ url, options, category, event, onEvent }: TrackedStream) {
  function report(status: string, breadcrumb: string, message?: string) {
    trackEvent(EVENT_NAME, { origin: 'checkin', status, message });
    errorReports.addBreadcrumb({ category, message: breadcrumb });
  }

  const { closeAllConnections } = useServerSentEvents({
    url,
    options,
    onOpen: () => report('open', `Connection OPENED with the url: ${url}`, url),
    onClose: () => report('close', `Connection CLOSED with the url: ${url}`),
    onError: ({ message }) =>
      report('error', `Connection ERROR with the url: ${url} and error ${message}`, message),
    customListeners: [
      {
        type: event,
        listener(news) {
          report(
            event,
            `SSE Connection ${event.toUpperCase()} with the url: ${url} and data: ${news.data}`,
          );
          onEvent(news);
        },
      },
    ],
  });
  return closeAllConnections;
}

/** Listens for the desk's decision, and then loads the check-in again by `refetch`. */
export function useCheckInSSE({ refetch }: { refetch: () => void }) {
  const [transactionId, setTransactionId] = useState<string>();
  const closeAllConnections = useTrackedStream({
    url: transactionId && `${STREAMS}/checkin/${encodeURIComponent(transactionId)}/watch`,
    category: 'check-in-walk-in-sse',
    event: 'completed',
    // One decision is enough, so the stream is closed after it. The reload fetches the new record,
    // because the event's own data is not read here.
    onEvent() {
      refetch();
      closeAllConnections();
    },
  });
  return { setTransactionId, closeAllConnections };
}

interface Codes {
  ofRecord?: string;
  lastCustomCode?: string;
  options?: EventStreamOptions;
}

/**
 * Last-Event-ID is the standard header by which a client tells the server where to resume a
 * stream. It can carry a code because the codes are the event ids.
 */
const resumeAfter = (code: string) => ({ headers: { 'last-event-id': code } });

/** Listens for the partner's changing code, which is the id of each event. */
export function useDynamicCodesSSE() {
  const [url, setUrl] = useState<string>();
  const [{ lastCustomCode, options }, setCodes] = useState<Codes>({});

  const closeDynamicCodesSSEConnections = useTrackedStream({
    url,
    options,
    category: 'dynamic-codes-sse',
    event: 'new custom code',
    onEvent({ lastEventId }) {
      // Without an id there is no code to show, so the last one stays.
      if (!lastEventId) return;
      setCodes((codes) => ({
        ...codes,
        lastCustomCode: lastEventId,
        options: resumeAfter(lastEventId),
      }));
    },
  });

  // Suppose the record has code A and the stream has since sent B. A reload that still brings A
  // keeps B on show, while a reload that brings C drops B.
  function setCustomCodeOptionHeaders({ code }: IntegrationCode) {
    const ofRecord = code ?? '';
    setCodes((codes) => ({
      ofRecord,
      // If the record has a new code, the last code of the stream is older and must go.
      lastCustomCode: codes.ofRecord === ofRecord ? codes.lastCustomCode : undefined,
      options: resumeAfter(ofRecord),
    }));
  }

  function setCustomCodesSSEURL(kestovaId: string, partnerId: string) {
    setUrl(addParams(`${STREAMS}/custom-code/checkin/watch`, { kestovaId, partnerId }));
  }

  return {
    lastCustomCode,
    setCustomCodesSSEURL,
    setCustomCodeOptionHeaders,
    closeDynamicCodesSSEConnections,
  };
}
