import { gql } from '@apollo/client';

gql`
  query badgesList @flow(name: "badges") {
    badgesList {
      ... on BadgesListSuccess { badges { id imageUrl title } }
      ... on BadgesListFail { exception }
    }
  }

  query badgeDetails($badgeId: ID!) @flow(name: "badges") {
    badgeDetails(badgeId: $badgeId) {
      ... on BadgeDetails { imageUrl title yearEarnedAt description createdAt }
      ... on BadgeDetailsFail { exception }
    }
  }
`;
