import type { Resolvers } from '../context';

export const notifications: Resolvers = {
  Mutation: {
    registerPushNotificationToken: (_, { sessionId }, { session }) =>
      sessionId === session.id
        ? { __typename: 'UserSessionSuccess', tokenId: `push-${session.id}` }
        : { __typename: 'UserSessionFail', message: 'The session is not the one you are in.' },
  },
};
