/*
 * Handles joining, join requests and the owner's actions on a challenge. Each resolver passes the
 * member and the input to a function of the world, which decides and returns either a value or a
 * reason. The resolvers check the form of the input where needed and translate the outcome. Most
 * reasons become a `ChallengeFail`; `joinInChallenge` throws instead.
 */
import type { GatewayContext } from '../../gateways/context';
import { badInput, forbidden } from '../../gateways/errors';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import {
  answerRequest,
  askToJoin,
  createChallenge,
  deleteChallenge,
  joinChallenge,
  joinRequests,
  ownChallenge,
} from '../../world/challenges/challenges';
import { isoTime } from '../base';
import { fail } from './words';

/**
 * Makes the resolvers for accepting and for deleting a request, which differ only in the type they
 * return and the flag they pass on. Spreading the input back gives the answer its `challengeId`
 * and `userId`.
 */
const answer =
  <Name extends string>(__typename: Name, accept: boolean) =>
  (
    _: unknown,
    { input }: { input: { challengeId: string; userId: string } },
    { world, member }: GatewayContext,
  ) => {
    const { challengeId, userId: personId } = input;
    const answered = answerRequest(world, member, { challengeId, personId, accept });
    return answered.ok ? { __typename, ...input } : fail(answered.reason);
  };

export const membership: Resolvers = {
  Query: {
    listChallengeRequests(_, { input: { challengeId, offset, limit } }, { world, member }) {
      // Runs before the ownership check, so a bad page is an error for everyone. A negative offset
      // would otherwise make `slice` count from the end.
      if (offset < 0 || limit < 1) throw badInput('There is no such page.');
      const found = joinRequests(world, member, challengeId);
      if (!found.ok) return fail(found.reason);
      // With 12 requests and a limit of 9, offset 0 gives nine rows and `endReached` false, since
      // 9 is below 12. Offset 9 gives the last three and true, since 18 is not. An offset past the
      // end gives an empty page that is also the last. Each id joins challenge and person, because
      // one person may ask in several challenges.
      return {
        __typename: 'ListChallengeRequestsSuccess',
        metadata: { endReached: offset + limit >= found.value.length },
        requests: found.value.slice(offset, offset + limit).map(({ person, at }) => ({
          id: `${challengeId}/${person.id}`,
          challengeId,
          createdAt: isoTime(at),
          eligibilityId: person.id,
          eligibilityType: 'USER',
          userName: person.name,
        })),
      };
    },
  },
  Mutation: {
    joinInChallenge(_, { challengeId, eligibilityId }, { world, member }) {
      // The id comes from the client and must be the member's own, the one the details page hands
      // out as `eligibilityId`. Without this check the call would seem to join someone else while
      // joining the caller.
      if (eligibilityId !== member.id) throw forbidden('Members join only for themselves.');
      const joined = joinChallenge(world, member, challengeId);
      // The reason goes into the message because this result has no failure type.
      if (!joined.ok) throw forbidden(`This challenge cannot be joined: ${joined.reason}.`);
      return { userId: member.id };
    },
    createChallengeURAEligibility(_, { input: { challengeId } }, { world, member }) {
      const asked = askToJoin(world, member, challengeId);
      if (!asked.ok) return fail(asked.reason);
      return { __typename: 'CreateChallengeURAEligibilitySuccess', challengeId, userId: member.id };
    },
    acceptJoinRequest: answer('AcceptJoinRequestSuccess', true),
    deleteJoinRequest: answer('DeleteJoinRequestSuccess', false),
    createChallenge(_, { input }, { world, member }) {
      // The world uses other names for three of the fields, so they are added after the spread:
      // `startDate` becomes `firstDay`, `endDate` becomes `lastDay`, and the multiplier changes
      // its spelling.
      const created = createChallenge(world, member, {
        ...input,
        firstDay: input.startDate,
        lastDay: input.endDate,
        checkInMultiplier: input.checkinMultiplier,
      });
      if (!created.ok) return fail(created.reason);
      return { __typename: 'CreateChallengeSuccess', challengeId: created.value.id };
    },
    deleteChallenge(_, { input: { challengeId } }, { world, member }) {
      const deleted = deleteChallenge(world, member, challengeId);
      // An owner may ask again because the first answer was lost, so a challenge that is gone
      // counts as deleted.
      if (!deleted.ok && deleted.reason !== 'not-found') return fail(deleted.reason);
      return { __typename: 'DeleteChallengeSuccess', userId: member.id };
    },
    // Checks that the member may export the ranking, and returns the address. No mail is sent.
    exportLeaderboard(_, { input: { challengeId } }, { world, member }) {
      // Ownership is settled first, so a refusal carries no mail address.
      const found = ownChallenge(world, member, challengeId);
      if (!found.ok) return fail(found.reason);
      return {
        __typename: 'ExportLeaderboardSuccess',
        challengeId,
        userId: member.id,
        userEmail: member.email,
      };
    },
  },
};
