/*
 * Asks for the member and the check-in count from which the survey traits are built.
 */
import { gql } from '@apollo/client';

gql`
  query survicateUserData {
    user {
      id
      country
      orders {
        id
        planId
      }
      membership {
        membershipId
        eligibility {
          eligibleItemId
          clientId
          formerClientId
        }
      }
    }
    statistics {
      checkInCount {
        rawValue
      }
    }
  }
`;
