/*
 * Declares the check-in count with its click event, and the section's page view.
 */
import { gql } from '@apollo/client';

gql`
  fragment StatisticsFragment on StatisticsProfilePerformance {
    title { key params }
    sectionData {
      checkInCount {
        value
        events { clickstream { name params } }
      }
      statisticsEvents: events { pageview { name params } }
    }
  }
`;
