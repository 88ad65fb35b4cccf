import type { Resolvers } from '../../gateways/frontdoor.generated';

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
  },
};
