/*
 * Declares the GraphQL operations of the slot screen: one query for the class slot, built from a
 * fragment for each part of the screen, and one for the user's plan and membership. Both
 * identifiers of the slot query are nullable, so a slot can be asked for by either of them, while
 * the banners flag must be given.
 */
import { gql } from '@apollo/client';

// Fragment names have to be unique in the whole app, since gql warns when a name returns with
// another body. Some fields exist for one type only: restriction comes with ClassSlotDetailsError,
// and countdownInSeconds with the basic tag, so an outlined tag has no countdown.
gql`
  query classSlotDetailsQuery(
    $slotId: String
    $uniqueAttendanceIdentifier: String
    $enableClassSlotDetailsBannersSection: Boolean!
  ) {
    classSlotDetails(input: { slotId: $slotId, uniqueAttendanceIdentifier: $uniqueAttendanceIdentifier }) {
      ...ClassSlotDetailsFields
      ... on ClassSlotDetailsError { restriction { ...SlotRestriction } }
    }
  }

  fragment ClassSlotDetailsFields on ClassSlotDetails {
    ...ClassSlotDetailsHeadingFragment
    ...ClassSlotDetailsTagFragment
    ...ClassSlotDetailsSectionsFragment
    ...ClassSlotDetailsFooterFragment
    bookingStatus
    showFamilyMemberNotification
    shareParams { message { ...BookingTranslation } urlQueryParams }
    trackData { params }
  }

  query classSlotDetailsUserQuery {
    user {
      id
      hasPlan
      membership { membershipId eligibility { eligibleItemId eligibilityType } }
    }
  }

  fragment ClassSlotDetailsHeadingFragment on ClassSlotDetails {
    heading {
      header { title { ...TextFields } subtitle { ...TextFields } }
      navigationHeader {
        icon
        partnerId
        title { ...TextFields }
        shareIcon {
          message { ...BookingTranslation }
          accessibilityLabel { ...BookingTranslation }
          accessibilityHint { ...BookingTranslation }
          trackData { params }
        }
      }
    }
  }

  fragment ClassSlotDetailsTagFragment on ClassSlotDetails {
    tag {
      ... on ClassSlotDetailsBasicTag {
        icon { type variant }
        title { ...TextFields }
        countdownInSeconds
        variant
        trackData { params }
      }
      ... on ClassSlotDetailsOutlinedTag {
        icon { type variant }
        title { ...TextFields }
        trackData { params }
      }
    }
  }

  fragment ClassSlotDetailsFooterFragment on ClassSlotDetails {
    footer {
      primaryAction { ...SlotAction }
      secondaryAction { ...SlotAction }
    }
  }
`;
