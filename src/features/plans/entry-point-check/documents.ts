/*
 * Declares the query for the availability of a new family member entry point. The answer is either
 * that flag or an error with a message, told apart by `__typename`.
 */
import { gql } from '@apollo/client';

gql`
  query familyMemberNewEntryPointAvailability {
    familyMemberNewEntryPointAvailability {
      ... on FamilyMemberNewEntryPointAvailabilityResponse {
        __typename
        newEntryPointAvailable
      }
      ... on FamilyMemberError {
        __typename
        message
      }
    }
  }
`;
