/*
 * Declares the queries for the newer filters and for the activities. They take their fields from
 * fragments, which are spread by name, so renaming a fragment means renaming its spreads too.
 */
import { gql } from '@apollo/client';

gql`
  fragment FilterGroupsV2Fields on ExploreFilterGroupsV2 {
    filters {
      component
      key
      type
      label
      icon
      value
      defaultValue
      useResultsWidget
      description
      options {
        key
        title
        value
      }
      hourFormat {
        moment
        dateFns
      }
    }
    order {
      key
      value
    }
  }
`;

gql`
  query exploreFiltersV2($includeFilters: [String!]) {
    exploreFilterGroupsV2(includeFilters: $includeFilters) {
      ...FilterGroupsV2Fields
    }
  }
`;

gql`
  fragment activityFields on ExploreActivity {
    name
    searchTexts
  }
`;

// On the root type, so that one request brings both lists.
gql`
  fragment QueryExploreActivities on Query {
    exploreAllActivities {
      ...activityFields
    }
    explorePopularActivityGroups {
      entity
      activities {
        ...activityFields
      }
    }
  }
`;

gql`
  query exploreActivities {
    ...QueryExploreActivities
  }
`;
