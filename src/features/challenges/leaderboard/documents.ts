import { gql } from '@apollo/client';

gql`
  fragment UserRanking on ChallengeUserRankingPosition {
    avatarImageUrl position score userName isCurrentUser label { key params } goalAchieved
  }

  query challengeLeaderboard($challengeId: ID!) @flow(name: "challenges") {
    challengeUserRanking(challengeId: $challengeId) {
      betweenRankingsParticipants
      showSeeAllParticipants
      rankings { ...UserRanking }
    }
  }

  query challengeUserRankingComplete($input: ChallengeUserRankingCompleteInput!) @flow(name: "challenges") {
    challengeUserRankingComplete(input: $input) {
      ... on ChallengeUserRankingCompleteSuccess {
        pagination { currentPage pageSize totalCount totalPages }
        rankings { ...UserRanking }
      }
    }
  }
`;
