/*
 * Defines the mutation that sends a rating and the query for the tags that fit a score.
 */
import { gql } from '@apollo/client';

// Names fields for the success type alone; other results are told apart by `__typename`.
gql`
  mutation ratePartner($input: RatePartnerInput!) @flow(name: "ratings") {
    ratePartner(input: $input) {
      ... on RatePartnerSuccess { userId userName }
    }
  }
`;

gql`
  query ratingTags($score: Int!, $attendanceType: String) @flow(name: "ratings") {
    ratingTags(score: $score, attendanceType: $attendanceType) {
      id
      defaultValue
      priority
      sentiment
      translationKey
    }
  }
`;
