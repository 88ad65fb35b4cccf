/*
 * Declares the GraphQL queries for the member's profile, the plans, the older filter groups and
 * the offer that belongs to an eligibility type. Each query stands alone and its `gql` result
 * isn't assigned to anything, so other code can't import it from here and uses generated documents
 * instead.
 */
import { gql } from '@apollo/client';

// `membershipId` is aliased to `id`, the field by which Apollo's cache identifies an object by
// default.
gql`
  query exploreUserData @flow(name: "explore") {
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
  query plans {
    plans {
      id
      name
      currencyId
      uniqueIdentifier
    }
  }
`;

gql`
  query exploreFilters($includeFilters: [String!]) {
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

// The type is required, so a caller without one has to skip the query or choose a fallback.
gql`
  query exploreEligibilityOffer($eligibilityType: EligibilityType!) {
    eligibilityOffer(eligibilityType: $eligibilityType) {
      plans {
        id
        currencyId
        name
        color
        isBillable
        freeTrialDays
        totalPriceWithDiscount
        currency {
          suffix
          preffix
        }
      }
    }
  }
`;
