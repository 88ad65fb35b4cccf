/*
 * Answers whether the member may use the new entry point for family members. The plan is searched
 * as JSON text, so the quoted value "ASSOCIATE" counts at whatever depth it stands.
 */
import type { Resolvers } from '../context';

export const familyMember: Resolvers = {
  Query: {
    familyMemberNewEntryPointAvailability: (_, __, { member }) => {
      const plan = member.user.planInformation;
      const isAssociate = JSON.stringify(plan).includes('"ASSOCIATE"');
      return isAssociate
        ? {
            __typename: 'FamilyMemberNewEntryPointAvailabilityResponse',
            newEntryPointAvailable: member.familyMemberEntryPoint,
          }
        : { __typename: 'FamilyMemberError', message: 'Only employees can add family members.' };
    },
  },
};
