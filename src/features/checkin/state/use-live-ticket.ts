/*
 * Keeps an open check-in current from three sides: the transaction query, the stream for the
 * desk's decision and the stream for changing codes. A new screen state connects the streams, and
 * their news comes back as a reload or as the latest code. When the countdown ends, the streams
 * are closed and polling asks on until the check-in is confirmed. Failures of the query end in
 * handleError, which picks the way out by whether there is a ticket to show.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFailureScreen, type WaysOut } from '@/components/feedback';
import { useWhen } from '@/components/hooks';
import { errorReports } from '@/platform/error-reports';
import { isNetworkError, isNetworkErrorOrTimeout } from '@/session/network';
import { useUser } from '@/session/user-provider';
import { messageOf, startPolling } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store/use-config';
import { handleFeedback } from '../core/handle-feedback';
import { isTicketDead } from '../core/server-records';
import { GENERIC_ERROR_VIEW, useValidationParams } from '../tracking';
import { codeOf, useCheckIn, useStepsParams } from './context';
import { useCheckInSSE, useDynamicCodesSSE } from './streams';
import { useCheckInWalkInTransactionQuery } from './use-transaction-query';

/** The first wait for the next try when the countdown is over and the check-in still pending. */
const ASK_AGAIN_MS = 1000;

/** Keeps the ticket up to date while it is open, by streams and polling. */
export function useLiveTicket() {
  const navigation = useNavigation();
  const showFailure = useFailureScreen();
  const { t } = useTranslation(['attendance', 'walkin', 'code_cross'], { nsMode: 'fallback' });
  const { user } = useUser();
  const { partner } = useStepsParams();
  const { screenState } = useCheckIn();
  const validationParams = useValidationParams();
  const followsCodes = useConfig('enableNewSseCheckinCustomCode');
  const { state, checkInWalkIn } = screenState;
  const [hasRunOut, setRunOut] = useState(false);
  // Holds the ways out of a failure that was shown while there was no ticket, so that the failure
  // can be closed once a ticket comes.
  const missing = useRef<WaysOut>(undefined);

  // The tracking params of the caller come last and win, so a failed request is tracked with
  // screen 'checkin_pending'. It may use refetch, which is declared further down, because it runs
  // only after the render.
  function handleError(error: unknown, trackingParams?: Record<string, unknown>) {
    const feedback = handleFeedback({ navigation, t }).getFeedback(error);
    const params = {
      ...validationParams,
      screen: 'checkin_validation_generic_error',
      checkin_status: state.toLowerCase(),
      isNetworkError: isNetworkError(error),
      errorMessage: messageOf(error),
      ...trackingParams,
    };
    // Read once when the error occurs. If a ticket comes later, this failure still counts as one
    // without a ticket.
    const isMissing = !checkInWalkIn;
    showFailure(
      (ways) => {
        if (isMissing) missing.current = ways;
        return {
          ...feedback,
          // Without a ticket there is nothing to see under the failure.
          onClose: isMissing ? feedback.onClose && (() => ways.leave()) : feedback.onClose,
          refresh: isMissing && isNetworkErrorOrTimeout(error) ? refetch : undefined,
          trackEvent: { name: GENERIC_ERROR_VIEW, params },
        };
      },
      { replaces: isTicketDead(error) },
    );
  }

  // The ticket has come while the failure was still open.
  useWhen(Boolean(checkInWalkIn), () => {
    missing.current?.close();
    missing.current = undefined;
  });

  const { refetch, isOffline } = useCheckInWalkInTransactionQuery({ handleError });
  const status = useCheckInSSE({ refetch });
  const codes = useDynamicCodesSSE();

  // An effect event reads the latest user, partner and config, while only a new screen state makes
  // it run. A confirmed check-in needs no stream, and without a record there is no id to watch.
  const connect = useEffectEvent(() => {
    if (state === 'CONFIRMED' || !checkInWalkIn) return;
    const code = codeOf(checkInWalkIn);
    if (code?.isCustomCode && followsCodes) {
      codes.setCustomCodeOptionHeaders(code);
      codes.setCustomCodesSSEURL(
        user?.vantoraId ?? '',
        partner?.id ?? checkInWalkIn.partner?.id ?? '',
      );
    }
    // Setting the same id again changes nothing, so a reload that is still pending keeps the url
    // of the stream.
    status.setTransactionId(checkInWalkIn.transaction.id);
  });
  useEffect(() => connect(), [screenState]);

  function onCountdownExpire() {
    errorReports.addBreadcrumb({
      category: 'check-in-walkin',
      message: 'Checkin walkin countdown expired',
    });
    // Both streams are closed before the last regular reload; from here on, polling takes over
    // their work.
    codes.closeDynamicCodesSSEConnections();
    status.closeAllConnections();
    refetch();
    setRunOut(true);
  }

  // The service may still call it pending, because its clock is not ours. Nothing else would ask.
  const isOver = hasRunOut || checkInWalkIn?.transaction.timeUntilExpires === 0;
  const isUnsettled = isOver && state !== 'CONFIRMED';
  const askAgain = useEffectEvent(async () => refetch());
  useEffect(
    () => (isUnsettled ? startPolling(ASK_AGAIN_MS, () => askAgain()) : undefined),
    [isUnsettled],
  );

  return { lastCustomCode: codes.lastCustomCode, isOffline, onCountdownExpire };
}
