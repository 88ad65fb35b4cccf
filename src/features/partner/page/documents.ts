/*
 * Holds the GraphQL operations of the partner page: the main query, the favourite mutations, the
 * feedback on review summaries, and separate queries for activities and peak hours. The main query
 * reads from three roots. One describes the schedule button, one gives the partner's newer fields
 * behind switches, and one gives the page itself or a failure. Components don't use the value of
 * this template; they import typed documents from the generated module, so a change here takes
 * effect there only after generating again.
 */
import { gql } from '@apollo/client';

gql`
  fragment PartnerTranslatedFieldFragment on PartnerTranslatedField {
    original { languageCode value }
    translations { languageCode value }
  }

  query partnerDetails(
    $id: String
    $slug: String
    $planId: String
    $selectedPlanId: String
    $returnProfessionalPhotos: Boolean
    $enablePartnerSummary: Boolean!
    $enableTranslatedPartnerAbout: Boolean!
    $enablePartnerIncludedInYourPlanTag: Boolean!
    $enablePartnerPageProductRestrictions: Boolean!
    $filters: PartnerFiltersInput!
  ) {
    classScheduleButton(input: { partnerId: $id, slug: $slug }) {
      primaryAction {
        label { key }
        route { name params }
      }
      shouldDisplayButton
    }
    partner(filters: $filters) {
      id
      name
      slug
      type
      description @include(if: $enableTranslatedPartnerAbout) {
        ...PartnerTranslatedFieldFragment
      }
      importantInformation @include(if: $enableTranslatedPartnerAbout) {
        ...PartnerTranslatedFieldFragment
      }
      about { description goodToKnow }
      tags { id slug translationKey defaultValue }
      rating { ...PartnerRatingDetails }
      reviews @include(if: $enablePartnerSummary) {
        reviewsSummary {
          id
          summary
          language
          userFeedback { id isPositive }
        }
      }
      userPlanAvailability @include(if: $enablePartnerIncludedInYourPlanTag) {
        status
        availableFrom { id name }
      }
      products @include(if: $enablePartnerPageProductRestrictions) {
        ...PartnerProductRestrictionsFragment
      }
    }
    partnerDetails(
      partnerId: $id
      slug: $slug
      planId: $planId
      exploreSelectedPlanId: $selectedPlanId
      returnProfessionalPhotos: $returnProfessionalPhotos
    ) {
      ... on PartnerPage {
        favorited
        details {
          id
          slug
          shareUrl
          location { latitude longitude }
          header {
            title
            type
            logo
            exclusivity {
              label { ...PartnerText }
              type
            }
            rating { count average }
          }
          contact {
            address { fullAddress mapsUrl }
            phone { mask number }
            website { authority link }
          }
          gallery { id uri }
          options {
            about {
              title { ...PartnerText }
              subtitle
              defaultSubtitle { ...PartnerText }
            }
            openingHour {
              type
              title { ...PartnerText }
              subtitle { ...PartnerText }
            }
            partnerProducts { availability productsAvailableIds }
          }
        }
        activitiesLabel { ...PartnerText }
        planCTA { id name }
      }
      ...PartnerFailure
    }
  }

  mutation favorite($id: ID!, $type: FavoriteType!) @flow(name: "favorites") {
    favorite(id: $id, type: $type) { userId }
  }

  mutation unfavorite($id: ID!, $type: FavoriteType!) @flow(name: "favorites") {
    unfavorite(id: $id, type: $type) { userId }
  }

  mutation FeedbackOnReviewsSummary($input: FeedbackOnPartnerReviewsSummaryInput!) {
    giveFeedbackOnPartnerReviewsSummary(input: $input) { summaryId userId isPositive }
  }

  query PartnerActivities($id: ID!) {
    partner(filters: { id: $id }) {
      id
      activities {
        id
        productId
        translationKey
        defaultValue
        category { id translationKey defaultValue }
      }
    }
  }

  query PartnerPeakHours($filters: PartnerFiltersInput!) {
    partner(filters: $filters) {
      id
      openingHours {
        dayOfWeek
        formattedDayOfWeek
        hoursRange { openHour formattedOpenHour closeHour formattedCloseHour }
      }
      peakHours {
        highestAttendance
        breakdown {
          dayOfWeek
          formattedDayOfWeek
          hours { hour formattedHour attendanceCount }
        }
      }
    }
  }
`;
