/*
 * Declares the two product queries that the check-in steps run, for restrictions and for peak
 * hours.
 */
import { gql } from '@apollo/client';

// CheckInSpokenText pairs each visible text with its accessibility label and hint. A value may be
// a plain Label or a translation, so both shapes are requested for all three.
gql`
  fragment CheckInSpokenText on Text {
    value { ...CheckInText ... on Label { value } }
    accessibilityLabel { ...CheckInText ... on Label { value } }
    accessibilityHint { ...CheckInText ... on Label { value } }
  }

  query checkInWalkInProductRestrictions($input: CheckInWalkInProductRestrictionsInput!) {
    checkInWalkInProductRestrictions(input: $input) {
      feedback {
        title { ...CheckInSpokenText }
        message { ...CheckInSpokenText }
        primaryAction { label { ...CheckInSpokenText } }
        type
      }
      ...CheckInProductUsage
    }
  }

  fragment CheckInProductUsage on CheckInWalkInProductRestrictions {
    usageTag { ...CheckInSpokenText }
    extraInfo { ...CheckInSpokenText }
  }

  query checkInWalkInPeakHours($input: CheckInWalkInPeakHoursInput!) {
    checkInWalkInPeakHours(input: $input) { ...CheckInWalkInPeakHours }
  }
`;
