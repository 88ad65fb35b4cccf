/*
 * Declares the GraphQL query for local search trends, whose typed document useLocalTrendsSearch
 * imports from './documents.generated'.
 */
import { gql } from '@apollo/client';

gql`
  query exploreLocalSearchTrends($deviceLocation: DeviceLocationV2, $searchLocation: [Float!]) {
    exploreLocalSearchTrends(deviceLocation: $deviceLocation, searchLocation: $searchLocation) {
      metadata {
        searchId
      }
      id
      title
      component
      widgetItems {
        ...ExploreWidgetTrendingSearchFields
      }
    }
  }
`;
