/*
 * Declares the GraphQL operations for recommendations and for checking the month's check-ins. The
 * tagged templates stand as bare statements, since the hook imports its document from
 * `documents.generated`, so an edit here takes effect once it is in that module too.
 */
import { gql } from '@apollo/client';

gql`
  fragment WhatsNextRecommendationFields on WhatsNextResult {
    items {
      __typename
      imageUrl
      ... on WhatsNextRecommendationAppItem { slug name }
      ... on WhatsNextRecommendationPartnerItem { id name }
    }
    title { key params }
    message { key params }
    infoTitle { key params }
    infoTag { key params }
    action { label { key params } }
    event { name params }
  }
`;

// Adds the error's fields to the shared ones, so one selection covers a result and an error.
gql`
  fragment WhatsNextOutcome on WhatsNextRecommendation {
    __typename
    ...WhatsNextRecommendationFields
    ... on WhatsNextError { errorMessage { value } settings type }
  }
`;

// `apps` and `facilities` are selected here, one level deep, because a GraphQL fragment may not
// spread itself.
gql`
  query whatsNextRecommendation($settings: JSONObject) @flow(name: "whats-next") {
    whatsNextRecommendation(settings: $settings) {
      ...WhatsNextOutcome
      ... on WhatsNextResult { apps { ...WhatsNextOutcome } facilities { ...WhatsNextOutcome } }
      ... on WhatsNextError { apps { ...WhatsNextOutcome } facilities { ...WhatsNextOutcome } }
    }
  }
`;

gql`
  query whatsNextRecommendationV2(
    $entity: String!
    $radius: Int!
    $deviceLocation: [Float!]!
    $recommendationIndex: Int!
  ) @flow(name: "whats-next") {
    whatsNextRecommendationV2(
      entity: $entity
      radius: $radius
      deviceLocation: $deviceLocation
      recommendationIndex: $recommendationIndex
    ) {
      ...WhatsNextRecommendationFields
    }
  }
`;

// For an outcome other than success, the dates are simply absent from the answer.
gql`
  query whatsNextValidation @flow(name: "whats-next") {
    whatsNextValidation { ... on WhatsNextValidationSuccess { checkInsInCurrentMonth } }
  }
`;

gql`
  query whatsNextValidationV2($amountOfCheckInsToReturn: Int!) @flow(name: "whats-next-validation-v2") {
    whatsNextValidationV2(amountOfCheckInsToReturn: $amountOfCheckInsToReturn) { checkInsInCurrentMonth }
  }
`;
