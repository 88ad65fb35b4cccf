/*
 * Declares the query that loads the member's bookings and the spotlight section in one request,
 * built from fragments so that texts and reminder data are selected the same way wherever they
 * occur. The template's value isn't kept here: the neighbouring files import the types and the
 * query document from documents.generated.
 */
import { gql } from '@apollo/client';

// `bookingSpotlight` is either data or an error with a code, so a reader has to check `__typename`
// first, as `spotlightOf` does. `uniqueAttendanceIdentifier` keys the carousel's slides and
// matches a ticket with news of its check-in. A field added to `Booking` also concerns `walkInOf`,
// which builds such a ticket by hand.
gql`
  fragment TabText on Translation { key namespace params }

  fragment TabReminderData on CheckinBookingLocalNotificationData {
    ... on CheckinBookingLocalNotificationActionNavigation { params screenName methodType }
    ... on CheckinBookingLocalNotificationActionKeycloak { urlID }
  }

  fragment Booking on AttendanceTicket {
    uniqueAttendanceIdentifier
    status
    locationNeeded
    occurDate { key params }
    partner { name id type logo }
    class { name id slotId type occurDate duration }
    type { isVirtual label { key params } }
    tag { variant label { key params } }
    button { enabled action type label { key params } }
    action
    information {
      id
      type
      date { key params }
      title { key params }
      shareWithFriendsLabel { key params }
      validateCodeLabel { key params }
      partner { id isPersonalTrainer title logo }
      product { id name }
      bookingVirtualUrl { url buttonLabel { key params } }
      integrationCode { type code description { key params } }
      promiseAttendanceId
    }
  }

  fragment BookingCard on BookingCardSection {
    title { value { ...TabText } }
    card {
      icon
      title { value { ...TabText } }
      button {
        ... on BookingCardButtonNavigation {
          enabled
          methodType
          params
          routeName
          trackEvent
          label { value { ...TabText } accessibilityHint { ...TabText } }
        }
      }
    }
  }

  query attendanceCheckinBooking($input: AttendanceCheckinBookingInput) {
    attendanceCheckinBooking(input: $input) { ...Booking }
    bookingSpotlight {
      ... on BookingSpotlightData {
        bookingCard { ...BookingCard }
        notifications {
          id
          categoryId
          date
          title { ...TabText }
          message { ...TabText }
          data { ...TabReminderData }
          actions { action data { ...TabReminderData } }
          trackData { params }
        }
      }
      ... on BookingSpotlightError { code }
    }
  }
`;
