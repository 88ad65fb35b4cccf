/*
 * Declares the two queries that load a challenge and the fragments they are built from. Both
 * spread the same ChallengeDetails fragment, so code typed by that fragment works with either
 * answer. Its TypeScript types are imported elsewhere from documents.generated.
 */
import { gql } from '@apollo/client';

// The second query returns a union: either the details with shortStartDate, or a
// ChallengeDetailsFail that carries an exception, so its result has to be told apart before use.
// The first query also asks for the status label and variant, while the shared fragment has just
// the status value; code that serves both must derive the label from that value, as
// getStatusByValue does. A field needed by both versions belongs in the fragment. ChallengeText
// selects a translation key with params, whereas ChallengeOwnersText holds either a literal value
// or a key.
gql`
  query challengeDetails($challengeId: ID!, $settings: JSONObject) @flow(name: "challenges") {
    challengeDetails(challengeId: $challengeId, settings: $settings) {
      ...ChallengeDetails
      status { label { key } variant }
    }
  }

  query challengeDetailsV2($challengeId: ID!, $settings: JSONObject) @flow(name: "challenges") {
    challengeDetailsV2(challengeId: $challengeId, settings: $settings) {
      ... on ChallengeDetails { ...ChallengeDetails shortStartDate }
      ... on ChallengeDetailsFail { exception }
    }
  }

  fragment ChallengeDetails on ChallengeDetails {
    eligibilityId
    ownerEntityId
    headerTitle { ...ChallengeText }
    coverUrl
    type
    promotedBy
    creatorName
    translatableTitle { ...ChallengeOwnersText }
    metric
    healthDataPermissions { android ios notSharingDataNotice { ...ChallengeNotice } }
    syncDataNotice { icon variant message { label { ...ChallengeText } linkTexts { url style label } } }
    status { value }
    options { icon label { ...ChallengeText } }
    sections {
      ... on ChallengeDetailsAboutSection { title { ...ChallengeText } translatableDescription { ...ChallengeOwnersText } }
      ... on ChallengeDetailsPointsTutorialSection { title { ...ChallengeText } description { key } topics { icon label { ...ChallengeText } } }
      ... on ChallengeDetailsUserRankingSection { title { ...ChallengeText } }
      ... on ChallengeDetailsUserPerformanceSection { title { ...ChallengeText } }
    }
    action {
      label { ...ChallengeText }
      enabled
      disclaimer { label { ...ChallengeText } linkTexts { url label { key } } }
    }
    pageViewEvent { name params }
    userData { score ranking notice { ...ChallengeNotice } }
    userDataWidgets { list { type value icon iconColor iconBgColor } showEmptyState }
    progress { percentage progressTitle { key } progressAchieved { ...ChallengeText } percentageComplete { ...ChallengeText } }
    timezoneNotice { icon variant message { ...ChallengeText } }
    allowedFeatures { inviteCTA deleteChallenge askToJoinCTA pendingRequestCTA manageRequests exportLeaderboard }
    pendingApprovalNotice { ...ChallengeNotice }
    fragmentSections { ...PartnerDetailsFragment ...InfoOptionsFragment }
  }

  fragment ChallengeText on Translation { key params }
  fragment ChallengeOwnersText on ServerText { ... on Label { value } ... on Translation { key } }
  fragment ChallengeNotice on ChallengeNotice { icon variant }
  fragment PartnerDetailsFragment on PartnerDetailsChallengeSection { sectionData { name imageUrl id } }
  fragment InfoOptionsFragment on InfoOptionsChallengeSection {
    sectionData {
      date { icon startDate endDate }
      timeLeft { icon daysLeft hoursLeft }
      goal { icon value }
      participants { icon value }
    }
  }
`;
