/*
 * Declares the queries for the short leaderboard and for the complete, paged one. Both select the
 * same row fields, but the short query spells them out instead of using the `UserRanking`
 * fragment, so a field that both lists need must be added in two places.
 */
import { gql } from '@apollo/client';

gql`
  fragment UserRanking on ChallengeUserRankingPosition {
    avatarImageUrl position score userName isCurrentUser label { key params } goalAchieved
  }

  query challengeLeaderboard($challengeId: ID!) @flow(name: "challenges") {
    challengeUserRanking(challengeId: $challengeId) {
      betweenRankingsParticipants
      showSeeAllParticipants
      # Not the fragment: the cache would drop the fields of a kind that is newer than the app.
      rankings {
        avatarImageUrl position score userName isCurrentUser label { key params } goalAchieved
      }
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
