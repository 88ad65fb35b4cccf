/*
 * Asks for the member's performance in a challenge. The fragment defines the type of the chart's
 * data, so changing its fields affects `Chart` as well.
 */
import { gql } from '@apollo/client';

gql`
  fragment PerformanceChart on ChallengePerformanceChart {
    userScore
    items { score count percentile percentage }
  }

  query challengePerformance($challengeId: ID!, $settings: JSONObject) @flow(name: "challenges") {
    challengeUserPerformance(challengeId: $challengeId, settings: $settings) {
      ... on ChallengeUserPerformanceSuccess {
        chartData { ...PerformanceChart }
        showEmptyState
        insightMessage { params }
      }
    }
  }
`;
