/*
 * Declares in GraphQL what the page asks of the server for its action buttons, and the two
 * mutations that book a class and cancel a booking. SlotAction selects the general fields of an
 * action and those special to certain kinds; the action handler later chooses by kind and reads
 * them. The answers of the mutations are read by the booking requests.
 */
import { gql } from '@apollo/client';

// The requests import their documents from documents.generated, so a change here has to be
// generated before they use it. Navigation and confirm fields are fragments of their own because
// the late-cancel sheet selects them again inside SlotAction, and GraphQL forbids a fragment that
// contains itself. The alias calendarParams keeps the calendar's params, which have subfields,
// apart from the plain params of other kinds: GraphQL doesn't let both shapes share one name in an
// answer.
gql`
  fragment SlotAction on ClassSlotDetailsAction {
    enabled
    icon
    label { ...TextFields }
    ...NavigationFields
    ...AddToCalendarFields
    ...CancelBookingFields
    ...ConfirmBookingFields
    ... on ClassSlotDetailsActionKeycloak { urlID params }
    ... on ClassSlotDetailsActionInviteAFriend { trackData { params } }
    ... on ClassSlotDetailsActionCheckinBooking { locationNeeded }
    ... on ClassSlotDetailsActionConfirmBooking {
      lateCancelNoShowBottomSheet {
        title { ...TextFields }
        description { ...TextFields }
        primaryAction { ...ConfirmBookingFields }
        secondaryAction { ...NavigationFields }
      }
    }
  }

  fragment NavigationFields on ClassSlotDetailsActionNavigation {
    enabled
    icon
    label { ...TextFields }
    methodType
    screenName
    params
    trackData { params }
  }

  fragment AddToCalendarFields on ClassSlotDetailsActionAddToCalendar {
    calendarParams: params {
      title { ...BookingText }
      startDate
      endDate
      location
      uniqueAttendanceIdentifier
    }
    trackData { params }
  }

  fragment CancelBookingFields on ClassSlotDetailsActionCancelBooking {
    info { bookingReferenceNumber }
    trackData { params }
    bottomSheet {
      title { ...TextFields }
      content {
        partnerName { ...TextFields }
        className { ...TextFields }
        occurDate { ...TextFields }
      }
      buttonLabel { ...TextFields }
      freeCancellationUntil { ...TextFields }
      lateCancelledWarning { variant title { ...TextFields } description { ...TextFields } }
    }
  }

  fragment ConfirmBookingFields on ClassSlotDetailsActionConfirmBooking {
    enabled
    icon
    label { ...TextFields }
    loadingLabels { ...TextFields }
    params
    trackData { params }
  }

  mutation bookingAttendance($input: BookingAttendanceRequest!) {
    bookingAttendance(input: $input) {
      uniqueAttendanceIdentifier
      restriction { ...BookingRestriction }
      checkinBookingNotifications { ...BookingReminderFields }
    }
  }

  mutation cancelBookedAttendance($uniqueAttendanceIdentifier: String!) {
    cancelBookedAttendance(uniqueAttendanceIdentifier: $uniqueAttendanceIdentifier) {
      variant
      title { value { ...BookingText } }
      description { value { ...BookingText } }
      button { label { ...BookingTranslation } enabled action type route { name params } }
      checkinBookingNotifications { ...BookingReminderFields }
    }
  }
`;
