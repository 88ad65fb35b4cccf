import type { Resolvers } from '../context';

export const notifications: Resolvers = {
  Mutation: {
    registerPushNotificationToken: (_, { sessionId }, { state, session, member }) => {
      if (sessionId !== session.id) {
        return { __typename: 'UserSessionFail', message: 'The session is not the one you are in.' };
      }
      // The member's next session says that their pushes have somewhere to go.
      const claims = { ...member.claims, has_push_token: true };
      state.members.set(session.memberName, { ...member, claims });
      return { __typename: 'UserSessionSuccess', tokenId: `push-${session.id}` };
    },
  },
};
