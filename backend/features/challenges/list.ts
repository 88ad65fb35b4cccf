/*
 * Presents challenges in short form, as an entry of the eligible list and as a card. Both forms
 * start from `summary` and add their own pictures, status and time. The query takes the challenges
 * meant for the member, filters them by status and maps them through `presentEligibleChallenge`.
 */
import type { GatewayContext } from '../../gateways/context';
import type { Resolvers, ResolversTypes } from '../../gateways/frontdoor.generated';
import { isRecord } from '../../json';
import { pictures } from '../../pictures/names';
import {
  challengeStatus,
  challengesFor,
  phaseOf,
  timeLeft,
} from '../../world/challenges/challenges';
import { participantCount } from '../../world/challenges/people';
import type { Challenge } from '../../world/challenges/types';
import { addressOf, label, textsOf } from '../base';
import { figuresOf, STATUS_TAGS, shortDate, timeUnit } from './words';

/**
 * These keys belong to the `profile` texts. The `t` exported by the words module reads the
 * `challenge` texts, so importing that one here would look in the wrong set.
 */
const t = textsOf('profile');

function dateStatus(context: GatewayContext, challenge: Challenge) {
  const phase = phaseOf(context.world, challenge);
  if (phase === 'ended') {
    return t('challenge_list.ended_on', { date: shortDate(context, challenge.lastDay) });
  }
  // The same call serves both phases, and only the key tells start from end. Upcoming with two
  // days gives `starts_in_days` with `days_left: 2`; running with one hour gives
  // `ends_in_one_hour`.
  const [unit, params] = timeUnit(timeLeft(context.world, challenge));
  return t(`challenge_list.${phase === 'upcoming' ? 'starts' : 'ends'}_in_${unit}`, params);
}

const summary = ({ id, title, promotedBy, creatorName }: Challenge) => ({
  challengeId: id,
  translatableTitle: label(title),
  promotedBy,
  creatorName,
});

export function presentEligibleChallenge(
  context: GatewayContext,
  challenge: Challenge,
): Awaited<ResolversTypes['EligibleChallenge']> {
  // Computed as in the query's filter, so an entry shows the status it was selected by.
  const value = challengeStatus(context.world, context.member, challenge);
  const { key, variant } = STATUS_TAGS[value];
  return {
    ...summary(challenge),
    imageUrl: addressOf(context, pictures.tile(challenge.motif)),
    dateStatus: { label: dateStatus(context, challenge) },
    status: { value, variant, label: t(`challenge_list.status.${key}`) },
  };
}

export function presentChallengeCard(
  context: GatewayContext,
  challenge: Challenge,
): Awaited<ResolversTypes['ChallengeCard']> {
  // The card sends days and hours as bare numbers, where the list entry sends a finished label.
  const { days, hours } = timeLeft(context.world, challenge);
  return {
    ...summary(challenge),
    avatarUrl: addressOf(context, pictures.tile(challenge.motif)),
    imageUrl: addressOf(context, pictures.banner(challenge.motif)),
    status: challengeStatus(context.world, context.member, challenge),
    dateStatus: { daysLeft: days, hoursLeft: hours },
    goal: challenge.goal,
    totalParticipants: figuresOf(context)(participantCount(challenge)),
    type: challenge.type,
    metric: challenge.metric,
  };
}

export const list: Resolvers = {
  Query: {
    listEligibleChallenges(_, { filters }, context) {
      const { world, member } = context;
      // The filter has no type of its own, so anything other than a record with an array under
      // `status` counts as no filter. An empty array also lists everything, while an array of
      // unknown values matches nothing.
      const wanted = isRecord(filters) && Array.isArray(filters.status) ? filters.status : [];
      return {
        __typename: 'ListEligibleChallengesSuccess',
        eligibleChallenges: challengesFor(world, member)
          .filter((one) => !wanted.length || wanted.includes(challengeStatus(world, member, one)))
          .map((challenge) => presentEligibleChallenge(context, challenge)),
      };
    },
  },
};
