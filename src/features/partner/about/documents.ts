/*
 * Declares the query for a partner's about page. Two flags let the caller leave out the texts, and
 * a failure arrives in place of the page, told apart by its type.
 */
import { gql } from '@apollo/client';

gql`
  query aboutPartner(
    $id: String!
    $includeDescription: Boolean!
    $includeImportantInformation: Boolean!
  ) {
    aboutPartner(id: $id) {
      ... on AboutPartnerPage {
        title { ...PartnerText }
        description @include(if: $includeDescription)
        importantInformation @include(if: $includeImportantInformation) {
          label { ...PartnerText }
          content
        }
        amenities {
          label { ...PartnerText }
          content { ...PartnerText }
        }
      }
      ...PartnerFailure
    }
  }
`;
