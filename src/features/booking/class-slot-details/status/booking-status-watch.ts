import { errorReports } from '@/platform/error-reports';
import { EVENT_NAME, useServerSentEvents } from '@/session/sse';
import { currentConfig } from '@/shell/config';
import { trackEvent } from '@/shell/reporting';
import type { Tracked } from '../model';
import { useFallbackSSE } from './use-fallback-sse';

interface WatchProps extends Tracked {
  refetch: () => Promise<{ error?: unknown }>;
  uniqueAttendanceIdentifier?: string;
}

function useBookingStatusSSE({
  refetch,
  uniqueAttendanceIdentifier: id,
  defaultTrackData,
}: WatchProps) {
  const url =
    id &&
    `${currentConfig.API_SERVER_CHECKIN_BOOKING_NOTIFICATION}/booking/${encodeURIComponent(id)}/watch`;

  function report(status: string, breadcrumb: string, message?: string) {
    trackEvent(EVENT_NAME, { origin: 'booking', ...defaultTrackData, status, message });
    errorReports.addBreadcrumb({ category: 'booking-status-sse', message: breadcrumb });
  }

  useServerSentEvents({
    url,
    onOpen: () => report('open', `Connection OPENED with the url: ${url}`, url),
    onClose: () => report('close', `Connection CLOSED with the url: ${url}`),
    onError: ({ message }) =>
      report('error', `Connection ERROR with the url: ${url} and error ${message}`, message),
    customListeners: [
      {
        type: 'updated',
        listener({ data }) {
          report(
            'updated',
            `SSE Connection updated status message received with the url: ${url} and data: ${data}`,
          );
          refetch();
        },
      },
    ],
  });
}

/**
 * Follows a booking that waits for the partner's approval, as long as the component is mounted. It
 * is a component and not a hook, so that nothing is left that connects again when the app returns.
 */
export function BookingStatusWatch(props: WatchProps) {
  useBookingStatusSSE(props);
  useFallbackSSE(props.refetch);
  return null;
}
