import { gql } from '@apollo/client';

gql`
  query recommendationPreview($partnerIds: [ID!]!) {
    partners: partnersPreview(partnerIds: $partnerIds) { id name logoURL }
    minimumPlan: partnersMinimumPlan(partnerIds: $partnerIds) { id name }
  }
`;

gql`
  query getUserOfferProductStandard {
    offer: userOffer { id isProductStandard }
    user { id hasPlan }
  }
`;
