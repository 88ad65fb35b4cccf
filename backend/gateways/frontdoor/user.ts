/*
 * Answers the user and the check-in count from the caller's member record.
 */
import type { Resolvers } from '../context';

export const user: Resolvers = {
  Query: {
    user: (_, __, { member }) => member.user,
    statistics: (_, __, { member }) => ({ checkInCount: { rawValue: member.checkInCount } }),
  },
};
