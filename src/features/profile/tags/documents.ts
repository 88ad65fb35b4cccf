/*
 * Asks whether family members can be added; the answer may be an error type.
 */
import { gql } from '@apollo/client';

gql`
  query familyMemberAvailable {
    familyMemberAvailable {
      ... on FamilyMemberAvailableResponse { __typename inUse fmSubscriptionsAvailable hasAvailable }
      ... on FamilyMemberError { __typename message }
    }
  }
`;
