/*
 * Declares one query for a partner's rating, histogram and review summary, and a paged one for the
 * written reviews, so that a further page does not ask for the figures again.
 */
import { gql } from '@apollo/client';

gql`
  fragment PartnerRatingDetails on PartnerRating {
    count
    average
    histogram { score count }
  }

  fragment PartnerWrittenReview on PartnerReview {
    id
    createdAt
    review
    score
  }

  query partnerRating($filters: PartnerFiltersInput!) {
    partner(filters: $filters) {
      id
      name
      rating { ...PartnerRatingDetails }
      reviews {
        reviewsSummary { summary }
      }
    }
  }

  query partnerReviews($filters: PartnerReviewsFiltersInput!, $page: Int!, $perPage: Int!) {
    partnerReviews(filters: $filters, page: $page, perPage: $perPage) {
      ...PartnerWrittenReview
    }
  }
`;
