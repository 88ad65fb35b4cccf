/*
 * Asks for the member's country, orders, plan and eligibility, from which the attributes for
 * experiment decisions are made.
 */
import { gql } from '@apollo/client';

gql`
  query optimizelyUserData {
    user {
      id
      country
      orders {
        id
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
