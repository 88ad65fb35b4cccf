/*
 * Declares the GraphQL operations for listing, accepting and refusing requests to join a
 * challenge. The list query returns one page with its `endReached` mark, and both mutations select
 * fields only from their success type, so callers recognise success by `__typename`.
 */
import { gql } from '@apollo/client';

gql`
  fragment JoinRequest on ChallengeJoinRequest { id challengeId createdAt eligibilityId eligibilityType userName }

  fragment JoinRequestsPage on ListChallengeRequestsSuccess {
    requests { ...JoinRequest }
    metadata { endReached }
  }

  query listChallengeRequests($input: ListChallengeRequestsInput!) @flow(name: "challenges") {
    listChallengeRequests(input: $input) { ...JoinRequestsPage }
  }

  mutation AcceptJoinRequest($input: AcceptJoinRequestInput!) @flow(name: "challenges") {
    acceptJoinRequest(input: $input) { ... on AcceptJoinRequestSuccess { userId challengeId } }
  }

  mutation DeleteJoinRequest($input: DeleteJoinRequestInput!) @flow(name: "challenges") {
    deleteJoinRequest(input: $input) { ... on DeleteJoinRequestSuccess { userId challengeId } }
  }
`;
