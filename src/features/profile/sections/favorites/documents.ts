/*
 * Declares the fields that the favorites section reads. The list and its page view come only with
 * a ListFavoritesSuccess.
 */
import { gql } from '@apollo/client';

gql`
  fragment FavoritesFragment on FavoritesProfilePerformance {
    title { key params }
    sectionData {
      ... on ListFavoritesSuccess {
        favorites {
          partnerId
          name
          logo
          variant
          events { clickstream { name params } }
        }
        favoritesEvents: events { pageview { name params } }
      }
    }
  }
`;
