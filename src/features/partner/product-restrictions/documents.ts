/*
 * Declares one query for a partner's products with their plans and limits, and a lighter one for
 * its name, which labels and announcements need without the products.
 */
import { gql } from '@apollo/client';

gql`
  fragment PartnerProductRestrictionsFragment on PartnerProductWithRestrictions {
    id
    name
    available
    availableFrom { id name }
    restrictions {
      type
      limit { type value }
    }
  }

  query partnerProductRestriction($filters: PartnerFiltersInput!) {
    partner(filters: $filters) {
      id
      slug
      products { ...PartnerProductRestrictionsFragment }
    }
  }

  query partnerBasicData($filters: PartnerFiltersInput!) {
    partner(filters: $filters) { id slug name }
  }
`;
