/*
 * Answers the two queries for a challenge's details page. Both find the challenge with
 * `openChallenge` and hand it to `present`; they differ in how they report a failure, the first by
 * throwing and the second by returning a typed result. `present` works out the member's relation
 * to the challenge once, as status, participation and ownership, and derives the notices, buttons
 * and allowed features from it. It then merges in the facts, the sections and, for participants,
 * their standing.
 */
import type { GatewayContext } from '../../gateways/context';
import { forbidden, notFound } from '../../gateways/errors';
import type { Resolvers, ResolversTypes } from '../../gateways/frontdoor.generated';
import { isRecord } from '../../json';
import { pictures } from '../../pictures/names';
import {
  challengeStatus,
  isParticipant,
  openChallenge,
  phaseOf,
} from '../../world/challenges/challenges';
import type { Challenge } from '../../world/challenges/types';
import { now, startOfDay } from '../../world/clock';
import { addDays, HOUR } from '../../world/local-time';
import { addressOf, label } from '../base';
import { factsOf, sectionsOf } from './content';
import { policiesAddress } from './policies';
import { standingFields } from './standing';
import { STATUS_TAGS, shortDate, t } from './words';

/**
 * How long after its end a challenge still counts, because the last day ends later in other time
 * zones.
 */
const COUNTING_AFTER_END = 12 * HOUR;

/**
 * Used for members who have not joined. The address goes both into the disclaimer's text and into
 * its link entry, so the two must stay the same value.
 */
function joinAction(context: GatewayContext, isEnded: boolean) {
  if (isEnded) return { label: t('challenge_page.action.ended'), enabled: false };
  const url = policiesAddress(context);
  return {
    label: t('challenge_page.action.join'),
    enabled: true,
    disclaimer: {
      label: t('challenge_page.action.disclaimer', { url }),
      linkTexts: [{ url, label: t('challenge_page.action.policies') }],
    },
  };
}

function syncNotice(context: GatewayContext, challenge: Challenge) {
  const phase = phaseOf(context.world, challenge);
  // An ended challenge needs no notice, and neither does a running one that counts check-ins.
  // Before the start, a check-in challenge does get one.
  if (phase === 'ended' || (phase === 'running' && challenge.metric === 'check_ins')) return null;
  // A placeholder rather than a real address. It stands in the message where the start date
  // belongs, and the link entry with the same `url` carries the date and its bold style, so both
  // places must use the same mark.
  const mark = '//bold.message';
  // A running points challenge gives the key ending `ongoing.points`, an upcoming check-in
  // challenge `early_join.check_ins`. Each pair of kind and metric needs its own text.
  const kind = phase === 'running' ? 'ongoing' : 'early_join';
  return {
    icon: 'Info',
    variant: 'informative',
    message: {
      label: t(`challenge_page.user_data.notice.sync_data.${kind}.${challenge.metric}`, {
        startDate: mark,
      }),
      linkTexts: [{ url: mark, style: 'BOLD', label: shortDate(context, challenge.firstDay) }],
    },
  };
}

function present(
  context: GatewayContext,
  challenge: Challenge,
  settings: unknown,
): Awaited<ResolversTypes['ChallengeDetails']> {
  const { world, member } = context;
  const { id, type, metric, promotedBy, creatorName, isPrivate } = challenge;
  const status = challengeStatus(world, member, challenge);
  const isEnded = status === 'ended';
  const isPending = status === 'pendingApproval';
  const hasJoined = isParticipant(challenge, member);
  const isOwner = challenge.ownerId === member.id;
  // The settings come from the client without a type, so only a record with exactly `true`
  // switches this on; a missing or odd value leaves it off.
  const managesRequests = isRecord(settings) && settings.enableManageParticipantsRequests === true;
  // Step data is asked for only while it can still count: not for check-in challenges and not
  // after the end.
  const needs = metric === 'check_ins' || isEnded ? [] : ['steps'];
  // Measured from the start of the day after the last one, so it is negative until then. With the
  // 10th as last day, five hours into the 11th the time zone notice shows, and thirteen hours into
  // it the notice is gone.
  const sinceEnd = now(world) - startOfDay(world, addDays(challenge.lastDay, 1));

  // `ownerEntityId` prefers the partner, then the employer, then the owner, whereas the owner's
  // rights compare `ownerId` alone. Deleting and exporting stay open to the owner after the end;
  // managing requests does not. The standing is spread last, and for someone who has not joined
  // the spread value is `false`, which adds no fields.
  return {
    type,
    metric,
    promotedBy,
    creatorName,
    eligibilityId: member.id,
    ownerEntityId: challenge.partnerId ?? challenge.employerId ?? challenge.ownerId,
    headerTitle: t('challenge_page.header'),
    coverUrl: addressOf(context, pictures.banner(challenge.motif)),
    translatableTitle: label(challenge.title),
    shortStartDate: shortDate(context, challenge.firstDay),
    status: {
      value: status,
      variant: STATUS_TAGS[status].variant,
      label: t(`challenge_page.status.${STATUS_TAGS[status].key}`),
    },
    healthDataPermissions: {
      android: needs,
      ios: needs,
      notSharingDataNotice: hasJoined ? { icon: 'AlertTriangle', variant: 'attention' } : null,
    },
    syncDataNotice: hasJoined ? syncNotice(context, challenge) : null,
    pendingApprovalNotice: isPending ? { icon: 'Time', variant: 'attention' } : null,
    timezoneNotice:
      isEnded && sinceEnd < COUNTING_AFTER_END
        ? { icon: 'Time', variant: 'informative', message: t('challenge_page.timezone_banner') }
        : null,
    action: hasJoined ? null : joinAction(context, isEnded),
    allowedFeatures: {
      inviteCTA: hasJoined && !isEnded,
      askToJoinCTA: isPrivate && !hasJoined && !isPending && !isEnded,
      pendingRequestCTA: isPending,
      deleteChallenge: isOwner,
      exportLeaderboard: isOwner,
      manageRequests: isOwner && isPrivate && !isEnded && managesRequests,
    },
    pageViewEvent: {
      name: 'PV_challenges',
      params: {
        journey: 'challenges',
        step: 'challenges',
        feature: 'challenges',
        screen: 'challenges_page',
        label: 'PV_challenges',
        challenge_id: id,
        challenge_status: status,
      },
    },
    sections: sectionsOf(context, challenge),
    ...factsOf(context, challenge),
    ...(hasJoined && standingFields(context, challenge)),
  };
}

/**
 * Keyed by the reasons of `openChallenge`, so both queries report the same code for the same
 * failure.
 */
const EXCEPTIONS = {
  'not-eligible': 'USER_WITHOUT_KESTOVA_ELIGIBILITY',
  'not-found': 'CHALLENGE_NOT_FOUND',
};

export const details: Resolvers = {
  Query: {
    challengeDetails(_, { challengeId, settings }, context) {
      const found = openChallenge(context.world, context.member, challengeId);
      if (found.ok) return present(context, found.value, settings);
      // The result type has no failure case here, so the code travels as the error's argument:
      // `not-found` through `notFound`, `not-eligible` through `forbidden`.
      throw (found.reason === 'not-found' ? notFound : forbidden)(EXCEPTIONS[found.reason]);
    },
    // Failures are returned as data, so each result has to name its type for GraphQL to tell them
    // apart.
    challengeDetailsV2(_, { challengeId, settings }, context) {
      const found = openChallenge(context.world, context.member, challengeId);
      return found.ok
        ? { ...present(context, found.value, settings), __typename: 'ChallengeDetails' }
        : { __typename: 'ChallengeDetailsFail', exception: EXCEPTIONS[found.reason] };
    },
  },
};
