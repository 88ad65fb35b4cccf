import { gql } from '@apollo/client';

// Fragments, so that one preloading request fills the cache for all four queries.
gql`
  query combineQueries($includeFilters: [String!], $withActivities: Boolean! = false) {
    ...QueryExploreActivities @include(if: $withActivities)
    ...QueryUserData
    ...QueryPlans
    ...QueryExploreFilters
  }
`;
