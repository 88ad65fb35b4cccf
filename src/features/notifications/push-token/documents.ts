import { gql } from '@apollo/client';

gql`
  mutation registerPushNotificationToken($token: String!, $sessionId: ID!, $appData: AppDataInput)
  @flow(name: "user-session") {
    registerPushNotificationToken(token: $token, sessionId: $sessionId, appData: $appData) {
      ... on UserSessionSuccess {
        tokenId
      }
    }
  }
`;
