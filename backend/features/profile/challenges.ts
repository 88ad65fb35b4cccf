/*
 * Builds the profile's challenges section from the member's challenges and the limits and switches
 * that the app sends. Challenges that ended too long ago are dropped first, and the rest are split
 * into those the member takes part in and those still open. One open challenge can be highlighted,
 * and it is then kept out of the other lists that could repeat it.
 */
import type { GatewayContext } from '../../gateways/context';
import { isRecord } from '../../json';
import { challengeStatus, challengesFor, isParticipant } from '../../world/challenges/challenges';
import type { Challenge } from '../../world/challenges/types';
import { today } from '../../world/clock';
import { addDays } from '../../world/local-time';
import { presentChallengeCard, presentEligibleChallenge } from '../challenges';
import { limitIn, type Shown } from './shared';

/**
 * Keeps the date arithmetic finite: a missing setting gives Infinity, which cannot be subtracted
 * from a day.
 */
const LONGEST_MEMORY_DAYS = 3650;

export function challengesSection(
  context: GatewayContext,
  size: number | null | undefined,
  settings: unknown,
): Shown<'ProfileChallengesResult'> | null {
  const { world, member } = context;
  if (!member.employerId) return null;
  const isOn = (name: string) => isRecord(settings) && settings[name] === true;
  const days = Math.min(limitIn(settings, 'maxDaysDiffForChallengesEnded'), LONGEST_MEMORY_DAYS);
  // Part days are rounded down: a setting of 30.9 keeps challenges whose last day is at most 30
  // days ago.
  const since = addDays(today(world), -Math.floor(days));
  const all = challengesFor(world, member).filter(({ lastDay }) => lastDay >= since);

  // A request that waits is neither: "See all" shows it as such.
  const isPending = (one: Challenge) => challengeStatus(world, member, one) === 'pendingApproval';
  const own = all.filter((one) => isParticipant(one, member));
  const open = all.filter((one) => !isParticipant(one, member) && !isPending(one));
  const highlighted = isOn('enableHighlightedChallenge') ? open[0] : undefined;
  // Compares by identity, so the lists must hold the same objects as `all`. Without a highlighted
  // challenge nothing is removed.
  const besides = (list: Challenge[]) => list.filter((one) => one !== highlighted);

  /**
   * A group of challenges. An empty one is left out, because the app would still draw its title.
   */
  function block(list: Challenge[], limit: string) {
    // A limit of 0 empties the group, which then becomes null like one without challenges.
    const shown = list.slice(0, limitIn(settings, limit));
    if (!isOn('enableChallengeProfileSections') || shown.length === 0) return null;
    return shown.map((challenge) => presentChallengeCard(context, challenge));
  }

  // "See all" compares the whole group with the limit: five challenges and a limit of 3 show it,
  // while a missing limit never does. The banner depends on `all`, so a pending request is enough
  // to hide it.
  return {
    __typename: 'ListEligibleChallengesSuccess',
    showBanner: all.length === 0,
    eligibleChallenges: besides(all)
      .slice(0, limitIn({ size }, 'size'))
      .map((challenge) => presentEligibleChallenge(context, challenge)),
    highlightedChallenge: highlighted && presentChallengeCard(context, highlighted),
    participatingChallenges: block(own, 'participatingMaxSize'),
    showParticipatingSeeAll: own.length > limitIn(settings, 'participatingMaxSize'),
    nextMovesChallenges: block(besides(open), 'nextMovesMaxSize'),
  };
}
