/*
 * Declares the fields of the activated apps section. The aliases for items and events give them
 * names of their own, so they can't clash with fields of other sections that are selected in the
 * same query.
 */
import { gql } from '@apollo/client';

gql`
  fragment ActivatedAppsFragment on ActivatedAppsProfilePerformance {
    title { key params }
    sectionData {
      title { key params __typename }
      description { key params __typename }
      activatedAppsItems: items {
        id
        name
        slug
        logoUrl
        mainCategory
        events { clickstream { name params } }
      }
      action {
        label { key params __typename }
        events { clickstream { name params } }
      }
      activatedAppsEvents: events { pageview { name params } }
    }
  }
`;
