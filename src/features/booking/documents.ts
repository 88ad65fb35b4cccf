/*
 * Declares the GraphQL fragments for texts of the server and for booking reminders, which build on
 * each other by name.
 */
import { gql } from '@apollo/client';

// The parsed result is assigned to nothing, so the names are what counts: a new name for
// `BookingReminderData` has to reach both of its spreads below.
gql`
  fragment BookingTranslation on Translation { key params namespace }

  fragment BookingText on ServerText {
    ... on Translation { key params namespace }
    ... on Label { value }
  }

  fragment TextFields on Text {
    value { ...BookingText }
    accessibilityLabel { ...BookingText }
    accessibilityHint { ...BookingText }
  }

  fragment BookingReminderFields on CheckinBookingLocalNotification {
    id
    categoryId
    date
    title { ...BookingTranslation }
    message { ...BookingTranslation }
    data { ...BookingReminderData }
    actions { action data { ...BookingReminderData } }
    trackData { params }
  }

  fragment BookingReminderData on CheckinBookingLocalNotificationData {
    ... on CheckinBookingLocalNotificationActionKeycloak { urlID }
    ... on CheckinBookingLocalNotificationActionNavigation { params screenName methodType }
  }
`;
