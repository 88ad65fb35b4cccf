/*
 * Holds the GraphQL selections behind the peak-hours notice and its sheet. The components take
 * their types from `documents.generated`, so a field they read has to be selected here. The
 * primary action comes in two shapes, one with a screen and one with a `urlID`, and the sheet
 * tells them apart by `__typename`.
 */
import { gql } from '@apollo/client';

gql`
  fragment CheckInWalkInPeakHours on CheckInWalkInPeakHours {
    extraInfo {
      label { ...CheckInText }
      linkTexts { url label { ...CheckInSpokenText } action }
    }
    bottomSheet { ...CheckInPeakHoursSheet }
  }

  fragment CheckInPeakHoursSheet on CheckInWalkInPeakHoursSheet {
    title { ...CheckInSpokenText }
    peakSection { ...CheckInPeakHoursSection }
    offPeakSection {
      ...CheckInPeakHoursSection
      viewOpeningHoursAction { label { ...CheckInSpokenText } }
    }
    primaryAction {
      ... on CheckInWalkInPeakHoursNavigationAction {
        label { ...CheckInSpokenText }
        methodType
        screenName
        params
        trackData { name params }
      }
      ... on CheckInWalkInPeakHoursKeycloakAction {
        label { ...CheckInSpokenText }
        urlID
        trackData { name params }
      }
    }
  }

  fragment CheckInPeakHoursSection on CheckInWalkInPeakHoursSection {
    title { ...CheckInSpokenText }
    tag { label { ...CheckInSpokenText } variant }
    details { iconName message { ...CheckInSpokenText } }
  }
`;
