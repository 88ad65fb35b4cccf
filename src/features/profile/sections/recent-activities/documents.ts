/*
 * Declares what a recent activity needs: the texts and icon of its row, the events it reports and
 * the ids that are handed to the rating screen.
 */
import { gql } from '@apollo/client';

// A fragment can't declare variables, so a query that spreads this one has to declare $variables.
gql`
  fragment RecentActivitiesFragment on RecentActivitiesProfilePerformance {
    title { key params }
    sectionData(variables: $variables) {
      ... on RecentActivitiesSuccess {
        recentItems: items {
          id
          type {
            attendanceType
            iconType
            description { key params }
          }
          avatarUrl
          partnerId
          title
          subtitle
          datetime
          events { clickstream { name params } }
          ratingLink {
            label { key }
            events { clickstream { name params } }
          }
          productId
          isPersonalTrainer
          partnerType
          transactionalId
        }
        recentEvents: events { pageview { name params } }
      }
    }
  }
`;
