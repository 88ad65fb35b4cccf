/*
 * Builds the challenges that a world starts with. Each one is first sketched with just what sets
 * it apart; a last step turns its day offsets into dates and fills in the defaults. The offsets
 * count from the world's present day, so a running challenge is running whenever this is called.
 * Ids come from fixed names and stay the same each time. The list is only returned, and the caller
 * has to put it into the world.
 */
import { neighbours } from '../challenges/people';
import type { Challenge } from '../challenges/types';
import { now, startOfDay, today } from '../clock';
import { addDays, HOUR } from '../local-time';
import { fullName, type Member } from '../members/member';
import { uuidOf } from '../random';
import type { World } from '../world';
import type { SeededName } from './members';

/** Ids of the built-in challenges, for links and tests. */
export const seededChallenges = {
  /** Steps, solo, running. `sub` and `fam` take part. */
  steps: uuidOf('challenge/steps'),
  /** Private, owned by `own`, with 25 participants and two requests, one of them from `pau`. */
  owned: uuidOf('challenge/owned'),
  /** Check-ins, solo, running, open to all. */
  checkIns: uuidOf('challenge/check-ins'),
  /** Steps, one goal for a group of 1,000, running, open to all. */
  thousand: uuidOf('challenge/thousand'),
  /** Check-ins at Ironworks Gym, which promotes it. */
  partner: uuidOf('challenge/partner'),
  /** Points, starts in five days; only for the people of Harbour Rail. */
  upcoming: uuidOf('challenge/upcoming'),
  /** Points, ended; `sub` took part. */
  ended: uuidOf('challenge/ended'),
};

/**
 * What has no default has to be given here; the rest of a challenge may be left out, because the
 * mapping at the end supplies it.
 */
type Sketch = Partial<Challenge> &
  Pick<
    Challenge,
    'id' | 'title' | 'description' | 'motif' | 'type' | 'metric' | 'goal' | 'crowd'
  > & {
    /** The first and last day, relative to today. */
    days: [number, number];
    /**
     * Those who take part by name, in addition to the number in `crowd`: 24 there and `own` here
     * make the 25 participants of the owned challenge.
     */
    members?: Member[];
  };

/**
 * The members have to exist before this runs, since their ids, a name and an employer are copied
 * into the challenges.
 */
export function seedChallenges(
  world: World,
  members: Record<SeededName, Member>,
  ironworksId: string,
): Challenge[] {
  const { sub, fam, own, pau } = members;
  // A slice gives an empty list rather than undefined if there are too few neighbours. Index 1400
  // lies outside the number ranges of the crowds below, which end at 1399 and go on at 1410. The
  // order matters for the request times: the first asked 26 hours ago, the second 26 - 23 = 3
  // hours ago, and a third would land in the future.
  const asking = [...neighbours().slice(1400, 1401), pau];
  // Both days count, so -9 to 11 makes 21 days, and 21 times 8,000 steps is the goal of 168,000.
  // Texts name such lengths and goals too, so change them together.
  const sketches: Sketch[] = [
    {
      id: seededChallenges.steps,
      title: 'Walk it off',
      description:
        'Three weeks, 8,000 steps a day. Take the stairs, get off one stop early, turn a call into a walk: it all counts.',
      motif: 'footprints',
      type: 'solo',
      metric: 'steps',
      goal: 168_000,
      days: [-9, 11],
      crowd: { first: 0, count: 146 },
      members: [sub, fam],
    },
    {
      id: seededChallenges.owned,
      title: 'Platform 9 pacers',
      description:
        'The timetable team against the winter sofa. Every step is a point, every check-in is 5,000. Last place brings the pastries.',
      motif: 'runner',
      type: 'group',
      metric: 'points',
      goal: 0,
      days: [-6, 23],
      isPrivate: true,
      promotedBy: 'teams',
      creatorName: fullName(own),
      ownerId: own.id,
      crowd: { first: 150, count: 24 },
      members: [own],
      requests: asking.map(({ id }, n) => ({
        personId: id,
        at: now(world) - (26 - n * 23) * HOUR,
      })),
    },
    {
      id: seededChallenges.checkIns,
      title: 'Twelve in thirty',
      description:
        'Three visits a week is where a habit starts. Check in twelve times in thirty days, at any partner you like.',
      motif: 'calendar',
      type: 'solo',
      metric: 'check_ins',
      goal: 12,
      days: [-4, 25],
      crowd: { first: 180, count: 311 },
    },
    {
      id: seededChallenges.thousand,
      title: 'Together to the moon',
      description:
        'The moon is about 500 million steps away. Nobody walks that alone, but a whole town can. Add yours.',
      motif: 'moon',
      type: 'group',
      metric: 'steps',
      goal: 500_000_000,
      days: [-20, 49],
      crowd: { first: 400, count: 1000 },
    },
    {
      id: seededChallenges.partner,
      title: 'Ironworks regulars',
      description:
        'Come by eight times in four weeks and your name goes on the chalk wall by the door.',
      motif: 'lifter',
      type: 'solo',
      metric: 'check_ins',
      goal: 8,
      days: [-2, 25],
      promotedBy: 'partners',
      creatorName: 'Ironworks Gym',
      partnerId: ironworksId,
      crowd: { first: 1410, count: 58 },
    },
    {
      id: seededChallenges.upcoming,
      title: 'Full steam ahead',
      description:
        'Depot, office and everybody on board: two weeks to collect five million points together. If we make it, Harbour Rail plants 500 trees along the line.',
      motif: 'rocket',
      type: 'group',
      metric: 'points',
      goal: 5_000_000,
      days: [5, 18],
      promotedBy: 'companies',
      creatorName: 'Harbour Rail',
      employerId: sub.employerId,
      crowd: { first: 90, count: 41 },
    },
    {
      id: seededChallenges.ended,
      title: 'Seven strong days',
      description: 'One week, 60,000 points. Steps count, and a check-in counts for 5,000 more.',
      motif: 'fire',
      type: 'solo',
      metric: 'points',
      goal: 60_000,
      days: [-24, -18],
      crowd: { first: 700, count: 212 },
      members: [sub],
    },
  ];
  // `days` and `members` exist only in sketches. Taking them out here keeps them from being spread
  // into the finished challenge.
  return sketches.map(({ days, members: joined = [], ...sketch }) => {
    const firstDay = addDays(today(world), days[0]);
    // The defaults come before the spread, so whatever a sketch sets wins, such as `isPrivate` or
    // `requests`. A key that is present but undefined would also replace its default. `repeats` is
    // true only without an owner and if the last day isn't over: the challenge that ended at -18
    // doesn't repeat, nor does the one owned by `own`. Named members join at the start of the
    // first day, which would be in the future for a challenge that hasn't begun.
    return {
      firstDay,
      lastDay: addDays(today(world), days[1]),
      multipliers: { checkIn: 5000, step: 1 },
      repeats: !sketch.ownerId && days[1] >= 0,
      isPrivate: false,
      promotedBy: 'kestova',
      creatorName: 'Kestova',
      ownerId: null,
      employerId: null,
      partnerId: null,
      participants: joined.map(({ id }) => ({ personId: id, at: startOfDay(world, firstDay) })),
      requests: [],
      ...sketch,
    };
  });
}
