/*
 * Declares the GraphQL fragment for the class schedule: the cards with their type, dates and
 * booking identifier, plus the tracking events that the server supplies per card and per section.
 */
import { gql } from '@apollo/client';

gql`
  fragment ClassScheduleFragment on ClassScheduleProfilePerformance {
    title { key params }
    sectionData {
      ... on ClassScheduleSuccess {
        cards {
          small
          details { name place time }
          date { day dayOfWeek month }
          exploreRedirect { startDate endDate }
          link { label { key params } }
          uniqueAttendanceIdentifier
          type
          events { clickstream { name params } }
        }
        events { pageview { name params } }
      }
    }
  }
`;
