/*
 * Declares the query that asks for an explanation of similar partners and its search id;
 * use-explanation.ts runs the document imported from documents.generated.
 */
import { gql } from '@apollo/client';

gql`
  query exploreSimilarPartnersLLM(
    $lastVisitedPartnerID: String!
    $planId: String!
    $latitude: Float!
    $longitude: Float!
  ) @flow(name: "explore") {
    similarPartnersLLM(
      lastVisitedPartnerID: $lastVisitedPartnerID
      planId: $planId
      latitude: $latitude
      longitude: $longitude
    ) {
      searchId
      explain
    }
  }
`;
