/*
 * Asks for the challenges that match the filters, each with the fields of the row's fragment.
 */
import { gql } from '@apollo/client';

gql`
  query eligibleChallenges($filters: JSONObject) @flow(name: "challengeListComplete") {
    listEligibleChallenges(filters: $filters) {
      ... on ListEligibleChallengesSuccess {
        eligibleChallenges { ...DefaultChallengeItem }
      }
    }
  }
`;
