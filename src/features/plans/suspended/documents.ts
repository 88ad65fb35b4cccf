import { gql } from '@apollo/client';

gql`
  query userConditions @flow(name: "subscription-management") {
    user {
      id
      planInformation {
        id
        eligibilityType
        isFamilyMember
        status
      }
    }
  }
`;
