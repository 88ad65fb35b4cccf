import type { Resolvers } from '../../gateways/frontdoor.generated';

export const pushToken: Resolvers = {
  Mutation: {
    registerPushNotificationToken: (_, { sessionId }, { session, member }) => {
      if (sessionId !== session.id) {
        return { __typename: 'UserSessionFail', message: 'The session is not the one you are in.' };
      }
      // The member's next session says that their pushes have somewhere to go.
      member.claims.has_push_token = true;
      return { __typename: 'UserSessionSuccess', tokenId: `push-${session.id}` };
    },
  },
};
