/*
 * Declares the GraphQL operations whose typed documents the other modules import from
 * `documents.generated`.
 */
import { gql } from '@apollo/client';

// `rememberAnswer` writes exactly these fields. A field added here must be written there too, or
// the cached answer is incomplete and a request follows.
gql`
  query LastAttendance($input: LastAttendanceInput!) {
    lastAttendance(input: $input) { __typename id source transactionalId partnerId }
  }
`;

gql`
  query getActivitySuggestions($partnerId: ID!, $productId: ID!, $limit: Int) {
    activitiesSuggestions(partnerId: $partnerId, productId: $productId, limit: $limit) {
      id
      defaultValue
      translationKey
    }
  }
`;

gql`
  query ActivityTags {
    allActivitiesTags { id defaultValue translationKey }
  }
`;

gql`
  mutation submitPartnerActivities($input: SubmitPartnerActivitiesInput!) {
    submitPartnerActivities(input: $input) { userId }
  }
`;
