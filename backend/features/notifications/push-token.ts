import type { Resolvers } from '../../gateways/frontdoor.generated';

export const pushToken: Resolvers = {
  Mutation: {
    registerPushNotificationToken: (_, { sessionId }, { session, member }) => {
      if (sessionId !== session.id) {
        return { __typename: 'UserSessionFail', message: 'The session is not the one you are in.' };
      }
      // From the next session on, the member's token tells that pushes can be sent.
      member.claims.has_push_token = true;
      return { __typename: 'UserSessionSuccess', tokenId: `push-${session.id}` };
    },
  },
};
