import { gql } from '@apollo/client';

gql`
  query optimizelyUserData {
    user {
      id
      country
      orders {
        planId
      }
      planInformation {
        id
        title
        inTrialPeriod
      }
      membership {
        membershipId
        eligibility {
          eligibleItemId
          clientId
          formerClientId
          eligibilityType
        }
      }
    }
  }
`;
