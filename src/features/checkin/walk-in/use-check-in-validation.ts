/*
 * Runs one walk-in check-in from finding the member's position to handing out the result.
 * `requestCheckIn` begins a task and locates the member, then either shows a location error or
 * lets `send` build the fingerprint and call the mutation. Results leave through the callbacks in
 * `Options`. The task is consulted after the waits, because the member may have left the screen or
 * the session by then.
 */
import { useNavigation } from '@react-navigation/native';
import { type Task, useTask } from '@/components/hooks';
import { errorReports } from '@/platform/error-reports';
import { useMutation } from '@/session/graphql';
import {
  LocationPermissionService,
  type PositionError,
  type PositionRecord,
} from '@/session/permissions';
import { NavigationService } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store/use-config';
import { composeAttendanceFingerprint } from '../core/fingerprint';
import { goToAttendance } from '../core/handle-feedback';
import {
  CHECK_IN_VALIDATION,
  isLocationRefused,
  judged,
  trackPosition,
  useCheckInLocation,
} from '../core/location';
import type { CheckInError } from '../core/server-records';
import { useFeedback } from '../core/use-feedback';
import { type CheckInWalkIn, useCheckIn, useStepsParams } from '../state/context';
import { CheckInWalkInDocument } from '../state/documents.generated';
import { noteTicket, SHOWING_TICKETS } from '../state/latest-ticket';
import { noteWalkIn } from '../state/provider';
import { useValidationParams } from '../tracking';
import { useNotification } from './plan-change-notices';

/**
 * `onCheckInSuccess` is called only while the task is wanted. The two error callbacks can also run
 * after the member has left, so they get the task and must check it themselves.
 */
interface Options {
  partnerId: string;
  productId: string;
  onCheckInSuccess(checkInWalkIn: CheckInWalkIn): void;
  onBusinessError(error: CheckInError, task: Task): void;
  onApolloError(error: unknown, task: Task): void;
}

const origin = CHECK_IN_VALIDATION;

/** Determines the member's position and sends the check-in. */
export function useCheckInValidation({
  partnerId,
  productId,
  onCheckInSuccess,
  onBusinessError,
  onApolloError,
}: Options) {
  const navigation = useNavigation();
  const { setScreenState } = useCheckIn();
  const { partner } = useStepsParams();
  const { locateAtDoor } = useCheckInLocation();
  const { handleErrorGetLocation } = useFeedback({ routeName: 'Attendance' });
  const { handleNotification } = useNotification();
  const validationParams = useValidationParams();
  // A config value of 0 or none becomes 1.
  const ttl = useConfig('checkInLocationTTL') || 1;
  const [mutate] = useMutation(CheckInWalkInDocument, { changes: SHOWING_TICKETS });
  const begin = useTask();
  const place = { partnerId, productId };

  // The listener is added before the check for being in front. A member who is already on another
  // screen sees no error page, but still finds the button instead of the loading state on return.
  function showLocationError(task: Task, error: Partial<PositionError> & Record<string, unknown>) {
    trackEvent('checkin_booking_position_error', { origin, ...error });
    // Shows the button again when the member returns, also with the back key.
    const stopListening = navigation.addListener('focus', () => {
      // Removes itself on the first focus, so later visits to the screen don't reset its state.
      stopListening();
      setScreenState({ state: 'REQUEST' });
    });
    if (!task.isInFront()) return;
    handleErrorGetLocation({
      error,
      handleCtaButtonPressLocation: () => NavigationService.goBack(),
    });
  }

  async function send(position: PositionRecord, task: Task) {
    // Reported here and thrown again, so that `requestCheckIn` catches it and passes it to
    // `onApolloError` like a failed request.
    const fingerprint = await composeAttendanceFingerprint(judged(position)).catch((error) => {
      errorReports.captureException(error);
      throw error;
    });
    // A check-in uses up a visit, so it isn't sent for a member who has left.
    if (!task.isWanted()) return;
    const { latitude, longitude } = position.coords;
    const input = { latitude, longitude, ...place, fingerprint, isMocked: position.mocked };
    const { data, error } = await mutate({ variables: { input } });
    // Thrown so that a returned error takes the same path as a rejected call, ending in
    // `onApolloError`.
    if (error) throw error;
    const answer = data?.checkInWalkIn;
    // A refusal arrives as ordinary data, not as an error. It has no ticket, so nothing below
    // applies to it.
    if (answer?.__typename === 'CheckInError') return onBusinessError(answer, task);
    if (!answer?.transaction) {
      // Not refused, so the visit may have begun, and must not be offered again. The tab knows.
      errorReports.captureException(new Error('checkInWalkIn answered no ticket'));
      if (task.isWanted()) goToAttendance();
      return;
    }
    // The visit has begun even if the member has left the screen, so storing the ticket depends
    // only on the session. Moving the screen on, below, needs a task that is still wanted.
    if (task.isSameSession()) {
      noteTicket({ id: answer.transaction.id, ticket: answer, partnerLogo: partner?.logo });
    }
    handleNotification(answer, task);
    if (task.isWanted()) onCheckInSuccess(answer);
  }

  async function requestCheckIn() {
    const task = begin();
    const { position, error } = await locateAtDoor(ttl);
    if (!task.isWanted()) return;
    trackEvent('request_checkin', {
      ...validationParams,
      screen: 'confirm_checkin',
      ...trackPosition(position),
    });

    // This branch brings the button back and asks for the permission, but doesn't return. A
    // refusal that carries a code goes on to the location error below.
    if (error && isLocationRefused(error)) {
      noteWalkIn('Location permission denied', { ...place, error });
      trackEvent('checkin_booking_position_permission_denied', {
        origin,
        data: { ...place, ...error },
      });
      setScreenState({ state: 'REQUEST' });
      LocationPermissionService.requestAuthorization(origin).catch((failure) =>
        errorReports.captureException(failure),
      );
    }
    if (error?.code) {
      noteWalkIn('Location Service unavailable', place);
      return showLocationError(task, {
        code: error.code,
        message: error.message,
        type: error.type,
      });
    }
    // Only the pair 0, 0 counts as no position. Latitude 0 with longitude 9.4 lies on the equator
    // and is sent. A missing position ends in the INVALID_LOCATION error below.
    if (position && (position.coords.latitude !== 0 || position.coords.longitude !== 0)) {
      return send(position, task).catch((failure) => onApolloError(failure, task));
    }
    noteWalkIn('Latitude or longitude is 0', { ...place, ...position });
    showLocationError(task, {
      coords: position?.coords,
      positionStatus: position?.status,
      type: 'INVALID_LOCATION',
    });
  }

  return [requestCheckIn] as const;
}
