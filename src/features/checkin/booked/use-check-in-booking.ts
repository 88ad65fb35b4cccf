/*
 * Checks a member in for a booked class and leads to the check-in steps or a failure screen. The
 * returned function begins a task, finds the position if one is needed and calls checkIn, which
 * composes the fingerprint, sends the mutation and passes the answer to succeed or fail. The task
 * is asked again after waits, because the member may have left: isWanted guards the sending and
 * the failure screen, isInFront the navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { useFailureScreen } from '@/components/feedback';
import { type Task, useTask } from '@/components/hooks';
import { errorReports } from '@/platform/error-reports';
import { localNotifications } from '@/platform/local-notifications';
import { useMutation } from '@/session/graphql';
import { isNetworkErrorOrTimeout } from '@/session/network';
import type { PositionRecord } from '@/session/permissions';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { breadcrumbsOf, trackEvent } from '@/shell/reporting';
import { composeAttendanceFingerprint } from '../core/fingerprint';
import { handleFeedback, toTab } from '../core/handle-feedback';
import { judged, useCheckInLocation } from '../core/location';
import { CHECK_IN_STEPS_ORIGIN, ROUTE_NAME_BY_ORIGIN } from '../core/origins';
import { isCheckInError } from '../core/server-records';
import { useDefaultTrackings } from '../core/tracker-data';
import { SHOWING_TICKETS } from '../state/latest-ticket';
import { CheckInBookingDocument, type CheckInBookingResultFragment } from './documents.generated';
import { useCheckInBookingLocationValidation } from './use-location-validation';

interface CheckInBookingOptions {
  uniqueAttendanceIdentifier: string;
  origin: string;
  extraTrackingParams?: Record<string, unknown>;
  /** False once the sheet with the button is closed, which ends the check-in. */
  isOpen?: boolean;
  onCheckInSuccess?: () => void;
  onBusinessError?: () => void;
  onGenericError?: () => void;
}

const note = breadcrumbsOf('check-in-booking');

/**
 * Checks in for a booked class. Buttons wrap this in `useDebouncedPress` against double presses.
 */
export function useCheckInBooking(options: CheckInBookingOptions) {
  const { uniqueAttendanceIdentifier, origin, extraTrackingParams } = options;
  // Identifies the attempt in notes and error reports, and serves as the route params for the
  // location feedback.
  const attempt = { uniqueAttendanceIdentifier, origin };
  const navigation = useNavigation();
  const showFailure = useFailureScreen();
  const { t } = useTranslation(['booking', 'walkin', 'code_cross'], { nsMode: 'fallback' });
  const { getDefaultTrackings } = useDefaultTrackings();
  const { locateAtDoor } = useCheckInLocation();
  const { isLocationValidated } = useCheckInBookingLocationValidation({
    feedbackParams: {
      routeName: ROUTE_NAME_BY_ORIGIN[origin] ?? 'Attendance',
      routeParams: attempt,
    },
    trackData: {
      category: 'check-in-booking-walk-in',
      message: 'Location permission denied',
      origin,
    },
  });
  const [mutate, { loading }] = useMutation(CheckInBookingDocument, { changes: SHOWING_TICKETS });
  const begin = useTask(options.isOpen);

  // Later spreads win: the params of a call override the default trackings, and these override the
  // caller's extras.
  const track = (name: string, params: object) =>
    trackEvent(name, { ...extraTrackingParams, ...getDefaultTrackings(), ...params });

  async function succeed({ partner, product }: CheckInBookingResultFragment, task: Task) {
    // A reminder that cannot be cancelled is reported, but must not turn a check-in that has
    // succeeded into a failure.
    await localNotifications
      .cancel(`booking-check-in-reminder-${uniqueAttendanceIdentifier}`)
      .catch((error) => errorReports.captureException(error, { data: attempt }));
    note('Check-in booking success', attempt);
    // The check-in is already made by now, so only the navigation depends on where the member is.
    // onCheckInSuccess is called either way.
    if (task.isInFront()) {
      NavigationService.navigate({
        name: 'CheckInSteps',
        params: {
          uniqueAttendanceIdentifier,
          origin: origin in CHECK_IN_STEPS_ORIGIN ? origin : CHECK_IN_STEPS_ORIGIN.BookingSteps,
          partner: partner && {
            id: partner.id,
            name: partner.name,
            logo: partner.logo,
            product: product && { id: product.id, name: product.name },
          },
        },
      });
    }
    options.onCheckInSuccess?.();
  }

  function fail(error: unknown, task: Task) {
    const isBusinessError = isCheckInError(error);
    note('Check-in booking error', {
      ...attempt,
      isBusinessError,
      error: isBusinessError
        ? { type: error.type, extraEventParams: error.extraEventParams }
        : error,
    });
    // The error has been noted by now, but for a member who has left there is neither a failure
    // screen nor a callback.
    if (!task.isWanted()) return;
    const feedback = handleFeedback({ navigation, t }).getFeedback(
      error,
      'PV_checkin_booking_validation_generic_error',
      'checkin_booking',
      'confirm_checkin',
    );
    // For a network error or timeout the fields of toTab override those of the feedback. Otherwise
    // false is spread, which adds nothing.
    showFailure(() => ({ ...feedback, ...(isNetworkErrorOrTimeout(error) && toTab) }), { error });
    (isBusinessError ? options.onBusinessError : options.onGenericError)?.();
  }

  // Network errors and timeouts are shown to the member but not reported. An error the server
  // answers with goes to fail directly and is not reported either.
  function reportAndFail(error: unknown, task: Task, data?: Record<string, unknown>) {
    if (!isNetworkErrorOrTimeout(error)) errorReports.captureException(error, { data });
    fail(error, task);
  }

  async function checkIn(task: Task, position?: PositionRecord) {
    // If this fails, the catch has already handled the error and yields undefined, which ends the
    // attempt at the check below.
    const fingerprint = await composeAttendanceFingerprint(position && judged(position)).catch(
      (error) => reportAndFail(error, task),
    );
    // Not sent if the member has left, because a check-in uses up a visit.
    if (!fingerprint || !task.isWanted()) return;
    // Without a position the coordinates are undefined and isMocked is false.
    const input = {
      latitude: position?.coords.latitude,
      longitude: position?.coords.longitude,
      fingerprint,
      uniqueAttendanceIdentifier,
      isMocked: position?.mocked ?? false,
    };
    note('Making check-in booking mutation', { input });
    // The default error stands in when mutate gives none, so that an answer without data still has
    // something to report.
    const { data, error = new Error('checkInBooking answered nothing') } = await mutate({
      variables: { input },
    });
    const answer = data?.checkInBooking;
    // No answer at all is treated as a technical failure. An answer of another type than
    // CheckInBooking is the server's refusal and gets its own feedback.
    if (!answer) reportAndFail(error, task, { input });
    else if (answer.__typename === 'CheckInBooking') await succeed(answer, task);
    else fail(answer, task);
  }

  async function handleCheckInBooking({ locationNeeded }: { locationNeeded?: boolean | null }) {
    // Begun before the position is requested, so that leaving during that wait is noticed.
    const task = begin();
    if (locationNeeded) {
      const { position, error } = await locateAtDoor();
      // Ends the attempt before the click event and the location validation, whose feedback would
      // otherwise reach a member who has moved on.
      if (!task.isInFront()) return;
      track('checkin_booking_clicked', { position });
      const shouldCheckIn = await isLocationValidated({ error });
      note('Check-in booking location permission', { shouldCheckIn, error, locationNeeded });
      // Passing the validation is not enough: without a position nothing is sent.
      if (shouldCheckIn && position) await checkIn(task, position);
    } else {
      await checkIn(task);
    }
    track('checkin_confirmed', { feature: 'checkin', screen: 'confirm_checkin', label: origin });
  }

  // as const makes this a tuple, so a caller can destructure the loading state and the function
  // with their own types.
  return [{ loading }, handleCheckInBooking] as const;
}
