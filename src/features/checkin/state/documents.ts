/*
 * Declares the GraphQL operations for creating, loading and cancelling a walk-in check-in.
 * Creating and loading spread the same CheckInWalkIn fragment, so a screen can treat a fresh
 * record and a reloaded one alike. All three can answer with CheckInError in place of a result, so
 * callers have to look at __typename before they use the answer.
 */
import { gql } from '@apollo/client';

// The value of this literal is not kept; hooks import the typed documents from
// documents.generated. The state code relies on transaction id, status and timeUntilExpires, so
// they must stay in the CheckInWalkIn fragment.
gql`
  mutation checkInWalkIn($input: CheckInWalkInInput!) {
    checkInWalkIn(input: $input) { ...CheckInWalkIn ...CheckInError }
  }

  query checkInWalkInTransaction($input: WalkInTransactionInput!) {
    checkInWalkInTransaction(input: $input) { ...CheckInWalkIn ...CheckInError }
  }

  mutation checkInCancellation($input: CheckInCancellationInput!) {
    checkInCancellation(input: $input) {
      ... on CheckInCancellation {
        title { ...CheckInText }
        subtitle { ...CheckInText }
        primaryButton { key params }
        feedbackType
      }
      ...CheckInError
    }
  }

  fragment CheckInCode on CheckInWalkInIntegrationCode { code type isCustomCode }

  fragment CheckInWalkIn on CheckInWalkIn {
    partner { id name address }
    product { id name }
    transaction { id validatedAt occurDate expiresAt status timeUntilExpires }
    header { title { key params } }
    cancellation {
      button { key params }
      explanation { key params }
      modal {
        title { key params }
        description { key params }
        buttonLabel { key params }
      }
    }
    integrationCodeV2 {
      ...CheckInCode
      ... on CheckInWalkInIntegrationCodeFeedback {
        title { key }
        message { key params }
      }
    }
    share { label { key params } }
    caption { label { key params } }
    joinLiveClassButton { label { key params } url }
    checkInNotifications { ...CheckInNotification }
    extraInfo {
      icon
      label {
        ... on Label { value }
        ... on Translation { key params }
      }
    }
  }
`;
