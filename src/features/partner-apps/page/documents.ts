/*
 * Declares the query for an app's page, which also fetches the member's eligibility and orders in
 * the same request.
 */
import { gql } from '@apollo/client';

// useAppPage reads the status of the first order to detect a suspended member, and uses the
// eligibility type when the session's user has none.
gql`
  fragment UserOrderConditions on User {
    eligibility { eligibilityType }
    orders { conditions { status actionType } }
  }
`;

// The alias userOrders keeps the member's part apart from appPage, so one can be null while the
// other has data.
gql`
  query appPage($slug: String!) {
    appPage(slug: $slug) {
      app { id slug name title description logo activities shareUrl gallery { id uri } }
      moreInformation {
        title
        content {
          ... on Translation { params key }
          ... on Label { __typename value }
        }
      }
      aboutScreenTitle { key params }
      aboutLabel { key params }
      activitiesLabel { key params }
      howToActivateLabel { key params }
      moreInformationLabel { key params }
      activationDescription
      activationKey
      button { label { key params } enabled action route { name params } }
    }
    userOrders: user { ...UserOrderConditions }
  }
`;
