/*
 * Declares the owner's two mutations. The export returns the mail address that its sheet shows
 * afterwards.
 */
import { gql } from '@apollo/client';

gql`
  mutation exportLeaderboard($input: ExportLeaderboardInput!) {
    exportLeaderboard(input: $input) {
      ... on ExportLeaderboardSuccess { challengeId userId userEmail }
    }
  }

  mutation deleteChallenge($input: DeleteChallengeInput!) @flow(name: "challenges") {
    deleteChallenge(input: $input) {
      ... on DeleteChallengeSuccess { userId }
    }
  }
`;
