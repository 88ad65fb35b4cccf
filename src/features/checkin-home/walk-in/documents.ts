/*
 * Declares the GraphQL operations for the member's country and the partners nearby.
 */
import { gql } from '@apollo/client';

// Both coordinates are required, so the walk-in query can't run before a position is known, while
// the country may be null. The feedback comes beside the partners, with its own texts and route.
gql`
  query userCountry { user { id country } }

  fragment NearbyPartner on NearbyPartner {
    id
    name
    address
    isInUserPlan
    logo
    distance
    walkInProducts { products { id name enabled } }
    cardButton { label { ...TabText } type }
  }

  fragment NearbyFeedback on NearbyFeedback {
    type
    title { ...TabText }
    description { ...TabText }
    button { label { ...TabText } route { name params } }
  }

  query attendanceCheckinWalkin($latitude: Float!, $longitude: Float!, $country: String) {
    attendanceCheckinWalkin(latitude: $latitude, longitude: $longitude, country: $country) {
      partners { ...NearbyPartner }
      feedbackAttendanceCheckinWalkin { ...NearbyFeedback }
    }
  }
`;
