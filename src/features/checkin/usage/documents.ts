/*
 * Defines the usage query, answered by a restriction group or an error; texts arrive as keys with
 * parameters, to be translated in the app.
 */
import { gql } from '@apollo/client';

gql`
  query checkInUsage {
    usages {
      ... on Usages { restrictionGroup { ...UsageGroup } }
      ... on UsagesError {
        title { key params }
        subtitle { key params }
        action { key params }
        type
      }
    }
  }

  fragment UsageGroup on UsageRestrictionGroup {
    title { key params }
    subtitle { key params }
    counters { frequency quantity limit }
    remaining { key params }
    tag { key params }
    icon
    type
  }
`;
