/*
 * Declares the fields that a challenge row reads. Its labels are either a finished text or a key
 * to translate.
 */
import { gql } from '@apollo/client';

gql`
  fragment DefaultChallengeItem on EligibleChallenge {
    challengeId
    imageUrl
    promotedBy
    creatorName
    dateStatus {
      label {
        ... on Label { value }
        ... on Translation { key params }
      }
    }
    translatableTitle {
      ... on Label { value }
      ... on Translation { key }
    }
    status {
      label { key params }
      value
      variant
    }
  }
`;
