/*
 * Declares the query for the invitation's configuration and the mutation that updates the
 * notification. The hooks import both from the generated documents, not from here.
 */
import { gql } from '@apollo/client';

gql`
  query NotificationConfig($journey: Journey!, $input: NotificationConfigInput!) {
    notificationConfig(journey: $journey, input: $input) {
      ... on NotificationConfigResponse {
        actionRedirectURLId
        showNotification
        experiment { name variant }
      }
      ... on NotificationConfigError { code error message }
    }
  }
`;

gql`
  mutation updateFamilyMemberNotification {
    updateFamilyMemberNotification {
      ... on FamilyMemberUpdateNotification { success }
    }
  }
`;
