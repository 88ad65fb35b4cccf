/*
 * Builds the tab's analytics events as plain pairs of action and params, and holds the hooks that
 * are typed for its route, navigation and location permission. useTrackings reads the user, the
 * plan, the origin and the permission on render, and its builders merge these with details of a
 * booking, partner or fast check-in. Nothing is reported until a caller passes a finished event to
 * `send`. An event therefore carries the values of the render in which its builder was created.
 */
import {
  type NavigationProp,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { usePermission } from '@/components/hooks';
import type { RouteParams } from '@/navigation/routes';
import { PERMISSION_TYPE_LOCATION } from '@/session/permissions';
import { getEligibilityType, PLAN_STATUS, useUser } from '@/session/user-provider';
import { trackEvent } from '@/shell/reporting';
import type { BookingFragment as Booking } from './bookings/documents.generated';
import type { FastCheckinFragment } from './fast-checkin/documents.generated';
import type { NearbyPartnerFragment } from './walk-in/documents.generated';

interface TabEvent {
  action: string;
  params: Record<string, unknown>;
}

/**
 * `more` is spread last, so a value known only at the moment of sending replaces one of the same
 * name. The event itself isn't changed and can be sent again with other extras.
 */
export const send = ({ action, params }: TabEvent, more?: object) =>
  trackEvent(action, { ...params, ...more });

/**
 * useRoute returns the route of the screen around the caller. The type argument isn't checked at
 * run time, so this belongs only in components of the Attendance screen.
 */
export const useTabParams = () => useRoute<RouteProp<RouteParams, 'Attendance'>>().params;
export const useTabNavigation = () => useNavigation<NavigationProp<RouteParams, 'Attendance'>>();
export const useLocationPermission = () => usePermission(PERMISSION_TYPE_LOCATION, 'Attendance');
export type LocationPermission = ReturnType<typeof useLocationPermission>;

/**
 * Where the events happen unless a builder says otherwise: eventsWith spreads this before the
 * builder's own values.
 */
const onTab = { feature: 'checkin', screen: 'checkin_attendance', label: 'checkin_attendance' };

const typeOf = (partner: Booking['partner']) => partner?.type?.toLowerCase() ?? '';

/**
 * Flattens a booking into event parameters. Status and partner type become lower case, or an empty
 * text when missing, while missing ids stay undefined. Readiness follows the action of the button,
 * not the status: a "RESERVED" booking whose button has another action gives ready_to_checkin
 * false.
 */
const aboutBooking = ({ status, button, information, partner, class: slot }: Booking) => ({
  has_booked_class: true,
  attendance_status: status?.toLowerCase() ?? '',
  ready_to_checkin: button?.action === 'CHECKIN',
  checkin_walkin: Boolean(information?.integrationCode),
  partner_id: partner?.id,
  partner_type: typeOf(partner),
  class_id: slot?.id,
  class_type: slot?.type,
  attendance_id: information?.promiseAttendanceId,
  class_slot_id: slot?.slotId,
  class_start_time: slot?.occurDate,
  class_duration: slot?.duration,
});

/** Creates the parameters of the tab's events. The caller sends them. */
export function useTrackings() {
  const { user, userHasPlan } = useUser();
  const origin = useTabParams()?.origin;
  const { allowed } = useLocationPermission();
  const plan = user?.planInformation;
  // Sent with each event below. String() makes the ids texts even when there is none: without a
  // plan, plan_id is the text "undefined", and the `??` gives a null id that same text instead of
  // "null".
  const defaults = {
    user_status: userHasPlan ? 'subscriber' : 'member',
    journey: userHasPlan ? 'enjoyment' : 'activation',
    user_id: String(user?.vantora_id),
    eligibility_type: getEligibilityType(user),
    client_id: user?.companyAssociations?.[0]?.clientId,
    plan_id: String(plan?.id ?? undefined),
    plan_title: plan?.title,
    has_free_trial: Boolean(plan?.inTrialPeriod),
  };
  // Takes the values shared by a group of events first, then the action and its own values. Later
  // spreads win, in the order defaults, onTab, base, own. For example, the "fast_checkin" feature
  // in a base replaces "checkin" from onTab, and a label in `own` replaces both earlier ones. A
  // key that is present but undefined also replaces.
  const eventsWith =
    (base: object) =>
    (action: string, own?: object): TabEvent => ({
      action,
      params: { ...defaults, ...onTab, ...base, ...own },
    });

  // The partner matters only for checkinPartnerSelected, so callers of the other events can leave
  // it out. Its product ids are joined into one text: ids 7 and 9 give "7,9", and an empty list
  // gives an empty text.
  function getWalkInTrackings(about: { partner?: NearbyPartnerFragment; hasBooking?: boolean }) {
    const event = eventsWith({ step: 'checkin', has_booked_class: Boolean(about.hasBooking) });
    return {
      partnersListRefreshed: event('partners_list_refreshed'),
      checkinPartnerSelected: event('checkin_partner_selected', {
        partner_id: about.partner?.id,
        partner_type: 'facilities',
        product_ids: about.partner?.walkInProducts?.products?.map(({ id }) => id).join(),
      }),
      checkinPartnerScrolled: event('checkin_partner_scrolled'),
      checkinShareLocationSelected: event('checkin_share_location_selected'),
      showPartnersNearby: event('show_partners_nearby'),
    };
  }

  // The page view takes its label from the route's origin, in place of the one in onTab.
  // zero_result is the opposite of hasWalkinPartners, so call this only once the nearby partners
  // are known.
  function getCheckinAttendanceTrackings(has: { hasBooking: boolean; hasWalkinPartners: boolean }) {
    return {
      pvCheckinAttendance: eventsWith({ step: 'checkin' })('PV_checkin_attendance', {
        label: origin?.toLowerCase(),
        has_booking_in_spotlight: has.hasBooking,
        user_location_shared: allowed,
        zero_result: !has.hasWalkinPartners,
        scheduled_cancellation: plan?.status === PLAN_STATUS.CANCELLATION_SCHEDULED,
        active_pause: plan?.status === PLAN_STATUS.PAUSED,
      }),
    };
  }

  // The scrolled event leaves out the details of the booking. The confirmed and details events
  // carry them together with the label of the spotlight.
  function getCheckInTicketTrackings({ booking }: { booking: Booking }) {
    const event = eventsWith({ step: 'booking' });
    const about = aboutBooking(booking);
    const labelled = { ...about, label: 'booking_in_spotlight' };
    return {
      bookingInSpotlightWidget: event('booking_in_spotlight_widget', about),
      bookingInSpotlightSelected: event('booking_in_spotlight_selected', about),
      bookingInSpotlightScrolled: event('booking_in_spotlight_scrolled'),
      checkinConfirmed: event('checkin_confirmed', labelled),
      bookingInSpotlightDetails: event('booking_in_spotlight_details', labelled),
    };
  }

  function getFastCheckInTrackings({ fastCheckin }: { fastCheckin: FastCheckinFragment }) {
    // Replaces feature, screen and label from onTab, since these events belong to the confirmation
    // modal and not to the tab.
    const event = eventsWith({
      step: 'checkin',
      feature: 'fast_checkin',
      screen: 'modal_confirm_fast_checkin',
      label: 'app_notification',
      has_the_class_started: Boolean(fastCheckin.liveTag),
      partner_id: fastCheckin.partner.id,
      partner_type: typeOf(fastCheckin.partner),
      class_id: fastCheckin.class?.id,
      class_type: fastCheckin.class?.type,
      class_start_time: fastCheckin.class?.occurDate,
      activity: fastCheckin.class?.name,
    });
    return {
      pvModalConfirmFastCheckin: event('PV_modal_confirm_fast_checkin'),
      confirmFastCheckin: event('confirm_fast_checkin'),
    };
  }

  function getNoBookingTrackings() {
    // Sets user_status and journey to those of a subscriber, whatever userHasPlan says, because a
    // base comes after the defaults.
    const event = eventsWith({
      user_status: 'subscriber',
      journey: 'enjoyment',
      step: 'booking',
      feature: 'booking',
    });
    return {
      bookingInSearchWidget: event('booking_in_search_widget'),
      exploreSelected: event('explore_selected', { label: 'booking_in_search_widget' }),
    };
  }

  return {
    getWalkInTrackings,
    getCheckinAttendanceTrackings,
    getCheckInTicketTrackings,
    getFastCheckInTrackings,
    getNoBookingTrackings,
  };
}
