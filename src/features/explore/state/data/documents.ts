/*
 * Declares the GraphQL operations that load the member, the plan list and explore's filter groups.
 * No result of `gql` is kept here: the hooks and the preload import typed documents from
 * `documents.generated`, so an edit takes effect through that module.
 */
import { gql } from '@apollo/client';

// What explore's combined preload asks for too stands in fragments, so both fill one cache entry.

gql`
  fragment QueryUserData on Query {
    user {
      id
      hasPlan
      slug
      membership {
        id: membershipId
        eligibility {
          eligibleItemId
          eligibilityType
        }
      }
      orders {
        id
        planId
      }
    }
  }
`;

gql`
  query exploreUserData @flow(name: "explore") {
    ...QueryUserData
  }
`;

gql`
  fragment QueryPlans on Query {
    plans {
      id
      name
      currencyId
      uniqueIdentifier
    }
  }
`;

gql`
  query plans {
    ...QueryPlans
  }
`;

// The fragment uses `$includeFilters` without declaring it, so an operation that spreads it must
// declare that variable itself, as `exploreFilters` does.
gql`
  fragment QueryExploreFilters on Query {
    exploreFilterGroups(settingsVersion: 1.3, includeFilters: $includeFilters) {
      entity
      filters {
        component
        label
        key
        type
        value
        useResultsWidget
        defaultValue
        description
        icon
        options {
          key
          value
          title
        }
        shouldApplyDefaultValue
        hourFormat {
          moment
          dateFns
        }
      }
    }
  }
`;

gql`
  query exploreFilters($includeFilters: [String!]) {
    ...QueryExploreFilters
  }
`;
