import { gql } from '@apollo/client';

// One request fills the cache for the four queries that share these fragments.
gql`
  query combineQueries($includeFilters: [String!], $withActivities: Boolean! = false) {
    ...QueryExploreActivities @include(if: $withActivities)
    ...QueryUserData
    ...QueryPlans
    ...QueryExploreFilters
  }
`;
