import { gql } from '@apollo/client';

gql`
  query partnerMinimumPlan($partnerId: String!) {
    partnerMinimumPlan(partnerId: $partnerId) {
      id
      name
    }
  }
`;
