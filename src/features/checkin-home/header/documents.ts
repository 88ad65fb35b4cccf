/*
 * Declares the two queries behind the plan alert: the state of the member's plan and orders, and a
 * scheduled downgrade with its text key and parameters. The pause and cancellation dates are read
 * plain for the texts and as yyyy-MM-dd for event parameters. For the downgrade it is the
 * formatted date that goes into the text.
 */
import { gql } from '@apollo/client';

// One selection can't hold the same field twice with different arguments under one name, so the
// formatted dates need aliases.
gql`
  query userConditions @flow(name: "subscription-management") {
    user {
      id
      membership { membershipId eligibility { eligibleItemId eligibilityType nesCampaignId } }
      planInformation { id eligibilityType isFamilyMember status title }
      orders {
        id
        conditions {
          status
          actionType
          cancelAllowRevert
          pauseStartDate
          pauseEndDate
          cancelExecutionDate
          formattedPauseStartDate: pauseStartDate(format: "yyyy-MM-dd")
          formattedPauseEndDate: pauseEndDate(format: "yyyy-MM-dd")
          formattedCancelExecutionDate: cancelExecutionDate(format: "yyyy-MM-dd")
          formattedDowngradeExecutionDate: downgradeExecutionDate(format: "yyyy-MM-dd")
          downgradeExecutionDate
        }
      }
    }
  }

  query scheduledDowngrade @flow(name: "subscription-management") {
    scheduledDowngrade { label { key params } action { key } }
  }
`;
