/*
 * Declares the GraphQL fragment for family member availability and subscriptions.
 */
import { gql } from '@apollo/client';

gql`
  fragment FamilyMemberFragment on FamilyMemberProfilePerformance {
    title { key params }
    sectionData { hasAvailable fmSubscriptionsAvailable }
  }
`;
