/*
 * Tells the app whether an employee may add family members and whether to point this out with a
 * notification. Showing it takes a free family place and a journey that the member has not seen
 * yet. The mutation adds to the same list of seen journeys that the query reads.
 */
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { familyOf } from '../../world/members/family';
import { markSeen } from '../../world/members/member';

/**
 * The mutation takes no journey from the app and marks this one, so queries for other journeys
 * stay as they were.
 */
const AFTER_BOOKING = 'FAMILY_MEMBER_AFTER_BOOKING';

export const familyMember: Resolvers = {
  Query: {
    familyMemberNewEntryPointAvailability: (_, __, { member }) => {
      return member.eligibility === 'ASSOCIATE'
        ? {
            __typename: 'FamilyMemberNewEntryPointAvailabilityResponse',
            newEntryPointAvailable: member.familyMemberEntryPoint,
          }
        : { __typename: 'FamilyMemberError', message: 'Only employees can add family members.' };
    },
    notificationConfig: (_, { journey }, { world, member }) => {
      if (member.eligibility !== 'ASSOCIATE') {
        // The refusal is an answer of its own type, not a thrown error, so it arrives as data.
        return {
          __typename: 'NotificationConfigError',
          code: '403',
          error: 'NOT_AN_EMPLOYEE',
          message: 'Only employees can add family members.',
        };
      }
      return {
        __typename: 'NotificationConfigResponse',
        actionRedirectURLId: 'family_member_home',
        showNotification: familyOf(world, member).free > 0 && !member.seen.includes(journey),
      };
    },
  },
  Mutation: {
    updateFamilyMemberNotification: (_, __, { member }) => {
      markSeen(member, AFTER_BOOKING);
      return { __typename: 'FamilyMemberUpdateNotification', success: true };
    },
  },
};
