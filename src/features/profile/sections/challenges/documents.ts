/*
 * Declares the GraphQL fragments of the challenges section. The first one gathers the others, so a
 * single query feeds the highlighted card and both blocks, while each component types its props
 * from its own fragment.
 */
import { gql } from '@apollo/client';

// ProfileChallengeCard is shared by three lists or cards, so a field added there is fetched for
// all of them. A title is either a Label with ready text or a Translation with a key.
gql`
  fragment EligibleChallengesFragment on ListEligibleChallengesProfilePerformance {
    title { key params }
    sectionData(maxChallengesSize: $maxChallengesSize, challengesSettings: $challengesSettings) {
      ... on ListEligibleChallengesSuccess {
        eligibleChallenges { ...DefaultChallengeItem }
        showBanner
        ...HighlightedChallengeFragment
        ...ParticipatingChallengesFragment
        ...NextMovesChallengesFragment
      }
    }
  }

  fragment HighlightedChallengeFragment on ListEligibleChallengesSuccess {
    highlightedChallenge {
      ...ProfileChallengeCard
      imageUrl
      goal
      totalParticipants
      type
      metric
    }
  }

  fragment ParticipatingChallengesFragment on ListEligibleChallengesSuccess {
    participatingChallenges { ...ProfileChallengeCard }
    showParticipatingSeeAll
  }

  fragment NextMovesChallengesFragment on ListEligibleChallengesSuccess {
    nextMovesChallenges { ...ProfileChallengeCard }
  }

  fragment ProfileChallengeCard on ChallengeCard {
    challengeId
    translatableTitle {
      ... on Label { value }
      ... on Translation { key }
    }
    avatarUrl
    promotedBy
    creatorName
    status
    dateStatus { daysLeft hoursLeft }
  }
`;
