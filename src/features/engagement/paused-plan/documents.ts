/*
 * Defines the query that reads a user's membership and the pause conditions of the orders, and the
 * mutation that resumes one order by its id.
 */
import { gql } from '@apollo/client';

gql`
  query userConditions @flow(name: "subscription-management") {
    user {
      membership { membershipId eligibility { eligibleItemId eligibilityType } }
      orders {
        id
        conditions { status cancelAllowRevert pauseStartDate pauseEndDate cancelExecutionDate }
      }
    }
  }
`;

gql`
  mutation reactivationSubscriptionFromPause($orderId: ID!) @flow(name: "subscription-management") {
    reactivationSubscription(orderId: $orderId) { orderId }
  }
`;
