/*
 * Declares the query for the policies link and the mutation that creates a challenge, each
 * selecting fields only for its success type.
 */
import { gql } from '@apollo/client';

gql`
  query individualChallengePolicies @flow(name: "challenges") {
    individualChallengePolicies { ... on IndividualChallengePoliciesSuccess { url } }
  }

  mutation createChallenge($input: CreateChallengeInput!) @flow(name: "challenges") {
    createChallenge(input: $input) { ... on CreateChallengeSuccess { challengeId } }
  }
`;
