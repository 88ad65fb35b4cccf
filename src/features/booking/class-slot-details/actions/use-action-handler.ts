/*
 * Turns an action sent by the server into what happens when its button is pressed. The hook
 * gathers the handlers for booking, cancelling, check-in, calendar and sharing, and press picks
 * one by the type name of the action after reporting the press. Booking, cancelling and check-in
 * go through useWork, which lets one run at a time and supplies the loading state; the others
 * start at once and don't affect it.
 */
import { useRef, useState } from 'react';
import {
  CHECK_IN_BOOKING_ORIGIN,
  useCheckInBooking,
  useCheckInRequirementsValidation,
} from '@/features/checkin';
import { errorReports } from '@/platform/error-reports';
import { keycloak } from '@/session/identity';
import { TRACES } from '@/shell/constants';
import { fieldsOf, PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { follow, openPartner } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { goBack } from '../../navigation';
import { type Fields, ownWordsOf, trackParamsOf } from '../../server-records';
import { useBookingCalendarEvents } from '../calendar/use-booking-calendar-events';
import type { SlotAction, SlotFacts } from '../model';
import { useCancelBooking, useConfirmBooking } from './booking-requests';
import { useSlotShare } from './use-slot-share';

interface Options extends SlotFacts {
  onConfirmBookingCompleted?: (uniqueAttendanceIdentifier: string) => unknown;
  defaultTrackData?: Fields;
  shareTracking?: Fields;
}

export type ActionHandler = ReturnType<typeof useClassSlotDetailsActionHandler>;

/**
 * Makes a text of each value, and an empty text of null or undefined: a class_id of 42 becomes
 * '42', and a partner_id of null becomes ''.
 */
const asTexts = (params: unknown): Partial<Record<string, string>> =>
  Object.fromEntries(
    Object.entries(fieldsOf(params)).map(([name, value]) => [name, String(value ?? '')]),
  );

/**
 * Runs one task at a time, because the quiet buttons stay beside the one whose task runs. `isLoading`
 * is false again when it has ended, failed or not.
 */
function useWork() {
  const [isLoading, setIsLoading] = useState(false);
  // The ref changes at once, while the state changes with the next render. Two quick presses would
  // both pass a check of the state.
  const isRunning = useRef(false);

  function run(work: () => Promise<unknown>) {
    // A press during a running task is dropped, not queued.
    if (isRunning.current) return;
    isRunning.current = true;
    setIsLoading(true);
    // The failure is caught before the last step, so the lock is released after a rejected task as
    // well. Without that the buttons would stay blocked.
    work()
      .catch((error) => errorReports.captureException(error))
      .then(() => {
        isRunning.current = false;
        setIsLoading(false);
      });
  }

  return [isLoading, run] as const;
}

/** Returns a press handler for each action that the server sends. */
export function useClassSlotDetailsActionHandler(options: Options) {
  const { slotId, uniqueAttendanceIdentifier, origin, partnerName, defaultTrackData } = options;
  const { t } = useTranslation('booking');
  const [isLoading, run] = useWork();
  const { cancelBookingHandler } = useCancelBooking(options);
  const { confirmBookingValidation } = useConfirmBooking(options);
  const { handleBookingCalendarEvents } = useBookingCalendarEvents();
  const { shouldValidateCheckInRequirements, validateRequirements } =
    useCheckInRequirementsValidation();
  const { onPressShare } = useSlotShare(options, {
    label: 'class_slot_details',
    ...options.shareTracking,
  });
  // The first item of the result is left out, because the loading state shown here comes from
  // useWork. An origin that check-in doesn't know is replaced by that of this page.
  const [, checkIn] = useCheckInBooking({
    uniqueAttendanceIdentifier: uniqueAttendanceIdentifier ?? '',
    origin:
      Object.values(CHECK_IN_BOOKING_ORIGIN).find((known) => known === origin) ??
      CHECK_IN_BOOKING_ORIGIN.ClassSlotDetails,
  });

  // Later fields win: those of the action replace the defaults, and the defaults replace the
  // fields given here.
  const track = (own: Fields, action?: Parameters<typeof trackParamsOf>[0]) =>
    trackEvent('PV_class_slot_details', { ...own, ...defaultTrackData, ...trackParamsOf(action) });

  // Books directly, or after the check-in requirements have been validated. In the second case the
  // ids come from the validation and not from the parameters of the action.
  async function book(params: unknown) {
    const { class_id = '', partner_id = '', product_id = '' } = asTexts(params);
    const ids = { slotId, classId: class_id, partnerId: partner_id, productId: product_id };
    if (!shouldValidateCheckInRequirements) return confirmBookingValidation(ids);
    // The validation reports success through a callback, so the promise of the booking is
    // collected here. Awaiting it below keeps the button loading until the booking has ended and
    // passes a failure on to useWork. If the callback never ran, the list is empty and the wait
    // ends at once.
    const bookings: Promise<void>[] = [];
    await validateRequirements(
      { slotId: slotId ?? '', partner_id, class_id, product_id },
      partnerName ?? '',
      'ClassSlotDetails',
      'Explore',
      undefined,
      (valid) => bookings.push(confirmBookingValidation(valid)),
    );
    await Promise.all(bookings);
  }

  const openGym = () => openPartner(options.partnerId);

  // Tracking of the tasks sits inside run, so a press that is dropped isn't reported either. The
  // other kinds report before they act.
  function press(action: SlotAction) {
    switch (action.__typename) {
      case 'ClassSlotDetailsActionNavigation': {
        track({ action_type: 'navigation' }, action);
        const { screenName: name, params, methodType: method } = action;
        // The way to the gym page goes along as a second argument; it is the same one that unknown
        // actions take.
        return follow({ name, params, method }, openGym);
      }
      case 'ClassSlotDetailsActionKeycloak':
        track({ action_type: 'keycloak', url_id: action.urlID });
        return void keycloak.openUrl({ url_id: action.urlID, ...asTexts(action.params) });
      case 'ClassSlotDetailsActionNavigationGoBack':
        track({ action_type: 'go_back' });
        return goBack();
      case 'ClassSlotDetailsActionInviteAFriend':
        track({ action_type: 'invite_a_friend' });
        return onPressShare();
      case 'ClassSlotDetailsActionAddToCalendar': {
        track({ action_type: 'add_to_calendar' }, action);
        const event = action.calendarParams;
        // Without calendar data the press is reported but nothing opens.
        if (event)
          handleBookingCalendarEvents({ ...event, title: ownWordsOf(t, event.title) ?? '' });
        return;
      }
      case 'ClassSlotDetailsActionCancelBooking':
        return run(() => {
          track({ action_type: 'cancel_booking' }, action);
          // Tells the cancellation whether the action on the page carries the late warning. If
          // not, the page is read again before anything is cancelled.
          return cancelBookingHandler({
            hasWarned: Boolean(action.bottomSheet?.lateCancelledWarning),
          });
        });
      case 'ClassSlotDetailsActionCheckinBooking':
        return run(() => {
          PerformanceTraces.startTracing(TRACES.CLASS_SLOT_DETAILS_CHECKIN_BOOKING);
          track({ action_type: 'checkin_booking' });
          return checkIn({ locationNeeded: action.locationNeeded });
        });
      case 'ClassSlotDetailsActionConfirmBooking':
        return run(() => {
          PerformanceTraces.startTracing(TRACES.CLASS_SLOT_DETAILS_CONFIRM_BOOKING);
          track({ action_type: 'confirm_booking' }, action);
          return book(action.params);
        });
      // A kind that is newer than this version of the app.
      default:
        return openGym();
    }
  }

  // The handler takes the action first and returns the function for the press, so it can be called
  // while rendering without starting anything.
  return { isLoading, classSlotDetailsActionHandler: (action: SlotAction) => () => press(action) };
}
