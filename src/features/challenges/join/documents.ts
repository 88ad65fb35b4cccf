/*
 * Declares the two mutations behind the join button: one joins a challenge directly, the other
 * files a request to be let in.
 */
import { gql } from '@apollo/client';

gql`
  mutation joinInChallenge($challengeId: ID!, $eligibilityId: ID!) @flow(name: "challenges") {
    joinInChallenge(challengeId: $challengeId, eligibilityId: $eligibilityId) { userId }
  }

  mutation createChallengeURAEligibility($input: CreateChallengeURAEligibilityInput!) @flow(name: "challenges") {
    createChallengeURAEligibility(input: $input) {
      ... on CreateChallengeURAEligibilitySuccess { challengeId userId }
    }
  }
`;
