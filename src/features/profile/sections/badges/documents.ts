/*
 * Declares the GraphQL fragment that fetches badge availability, ids, titles and images.
 */
import { gql } from '@apollo/client';

gql`
  fragment BadgesFragment on BadgesProfilePerformance {
    title { key }
    sectionData(badgesSettings: $badgesSettings) {
      isAvailable
      badges { id title imageUrl }
    }
  }
`;
