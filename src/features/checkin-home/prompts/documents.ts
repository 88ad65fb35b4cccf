import { gql } from '@apollo/client';

gql`
  query paymentStatus @flow(name: "subscription-management") { paymentStatus { isPending redirectUrlId } }

  query familyMemberOrderSuspended { familyMemberOrderSuspended { isOrderSuspended } }

  query ratingsStimulus($settings: JSONObject!) @flow(name: "ratings") {
    ratingsStimulus(settings: $settings) {
      ... on RatingsStimulusSuccess {
        partnerId partnerType partnerName isPersonalTrainer avatarUrl productId transactionalId attendanceType
      }
    }
  }

  query pushPartnerDetails($input: PushPartnerDetailsInput!) @flow(name: "ratings") {
    pushPartnerDetails(input: $input) {
      ... on PushPartnerDetailsSuccess { partnerId partnerType partnerName avatarUrl isPersonalTrainer }
    }
  }

  query partnerCheckIn($input: PartnerCheckInInput!) @flow(name: "ratings") {
    partnerCheckIn(input: $input) { attendanceType }
  }

  mutation registerNotification($input: RegisterNotificationInput!) @flow(name: "ratings") {
    registerNotification(input: $input) { ... on RegisterNotificationSuccess { userId type } }
  }

  query fesAnnoucementUserData @flow(name: "fes") {
    user { membership { membershipId eligibility { eligibleItemId eligibilityType } } }
  }

  query updateEmailClaimUserData @flow(name: "fes") {
    user { membership { membershipId eligibility { eligibleItemId eligibilityType } } }
  }

  query fesAnnouncement($settings: JSONObject) @flow(name: "fes") {
    fesAnnouncement(settings: $settings) {
      ... on FesAnnouncementSuccess {
        title { key params }
        description { label { key params } linkTexts { url label { key params } clickstream { name params } style enabled } }
        accessibilityLabels { closeWindow { key params } titleScreen { key params } }
        action {
          label { key params }
          events { clickstream { name params } }
          ... on InvalidMethodFesAnnouncementAction { param }
        }
        events { pageview { name params } }
      }
    }
  }

  query updateEmailClaim($settings: JSONObject) @flow(name: "fes") {
    updateEmailClaim(settings: $settings) {
      ... on UpdateEmailClaimSuccess {
        title { key params }
        description { key params }
        action { label { key params } events { clickstream { name params } } param }
        secondaryAction { label { key params } events { clickstream { name params } } }
        events { pageview { name params } }
      }
    }
  }

  query partnerDetails($partnerId: String!) @flow(name: "declining-usage") {
    partnerDetails(partnerId: $partnerId) { ... on PartnerPage { details { id slug header { title logo } } } }
  }

  fragment DecliningUsagePress on DecliningUsageEvent { label action screen feature journey step }

  query decliningUsageStructure($variant: String!) @flow(name: "declining-usage") {
    decliningUsageStructure {
      partnerDetailsStructure(variant: $variant) {
        translations { heading title primaryButtons }
        events {
          pageView { pv label screen feature journey step }
          clickLogo { ...DecliningUsagePress }
          clickDetails { ...DecliningUsagePress }
          close { ...DecliningUsagePress }
        }
      }
    }
  }
`;
