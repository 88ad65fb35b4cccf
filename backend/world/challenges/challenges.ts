/*
 * Decides who can see, join, run and create challenges, and changes them in `world.challenges`.
 * Actions on an existing challenge first look it up with `openChallenge`, or with `ownChallenge`
 * if they are the owner's, and pass its refusal on. A person moves from `requests` to
 * `participants` through `admit`, while public challenges skip the request. The stored objects are
 * changed in place and returned, so callers hold live data. Joining, asking, answering and
 * creating can be repeated without a second effect, because a client may resend after a lost
 * answer.
 */
import { daysFromTo, isDay, now, startOfDay, today } from '../clock';
import { addDays, DAY, HOUR, MINUTE } from '../local-time';
import { fullName, type Member } from '../members/member';
import { done, type Outcome, refused } from '../outcome';
import type { World } from '../world';
import { findPerson } from './people';
import { openNextRounds } from './rounds';
import type { Challenge, ChallengeStatus, Entry, Person } from './types';

const MAX_TITLE_LENGTH = 100;
const MAX_DESCRIPTION_LENGTH = 2000;
/**
 * Counts both the first and the last day.
 */
const MAX_DAYS = 366;
const MAX_DAYS_AHEAD = 31;
const MAX_GOAL = 1_000_000_000;
const MAX_MULTIPLIER = 1_000_000;

const has = (entries: Entry[], id: string) => entries.some(({ personId }) => personId === id);
const without = (entries: Entry[], id: string) => entries.filter(({ personId }) => personId !== id);

export function isParticipant(challenge: Challenge, member: Member): boolean {
  return has(challenge.participants, member.id);
}

/**
 * Days are written as year, month and day with leading zeros, so comparing the strings compares
 * the dates. The last day still belongs to the running phase.
 */
export function phaseOf(
  world: World,
  { firstDay, lastDay }: Challenge,
): 'upcoming' | 'running' | 'ended' {
  const day = today(world);
  if (day > lastDay) return 'ended';
  return day < firstDay ? 'upcoming' : 'running';
}

/** A challenge that is "coming soon" can already be joined. */
export function challengeStatus(
  world: World,
  member: Member,
  challenge: Challenge,
): ChallengeStatus {
  const phase = phaseOf(world, challenge);
  if (phase === 'ended') return 'ended';
  // Has to come before the check for "upcoming", or a waiting request would show as "comingSoon".
  // Someone who has already joined an upcoming challenge gets "comingSoon" too, so use
  // `isParticipant` to tell whether they are in.
  if (has(challenge.requests, member.id)) return 'pendingApproval';
  if (phase === 'upcoming') return 'comingSoon';
  return isParticipant(challenge, member) ? 'participating' : 'available';
}

export function maySeeScores(challenge: Challenge, member: Member): boolean {
  return !challenge.isPrivate || isParticipant(challenge, member);
}

/** The time until the challenge starts or, if it is running, until it ends. */
export function timeLeft(world: World, challenge: Challenge): { days: number; hours: number } {
  const { firstDay, lastDay } = challenge;
  // A challenge runs through its last day, so its end is the start of the day after.
  const turn = phaseOf(world, challenge) === 'upcoming' ? firstDay : addDays(lastDay, 1);
  const left = Math.max(0, startOfDay(world, turn) - now(world));
  // Hours are rounded up: with 25 hours and 10 minutes left, the result is 1 day and 2 hours. With
  // 23 and a half hours left it is 0 days and 24 hours, so `hours` can reach 24. After the end,
  // both are 0.
  return { days: Math.floor(left / DAY), hours: Math.ceil((left % DAY) / HOUR) };
}

/**
 * Whether the member may see the challenge. Challenges belong to an employer, except for those that
 * members create.
 */
function isOpenTo({ ownerId, employerId }: Challenge, member: Member): boolean {
  if (ownerId === member.id) return true;
  // A challenge without an employer is compared with the member's own and so is open to whoever
  // has an employer. Members without one see just the challenges they own.
  return member.employerId !== null && (employerId ?? member.employerId) === member.employerId;
}

/**
 * The challenges for a member, those that they have joined first, then by their end. Ended ones are
 * listed only if the member took part.
 */
export function challengesFor(world: World, member: Member): Challenge[] {
  // Must run before the list is read, because it adds the new rounds to `world.challenges`.
  openNextRounds(world);
  const order: ChallengeStatus[] = [
    'participating',
    'pendingApproval',
    'available',
    'comingSoon',
    'ended',
  ];
  const place = (challenge: Challenge) => order.indexOf(challengeStatus(world, member, challenge));
  // Filtering makes a new array, so sorting it leaves the world's own order alone.
  return world.challenges
    .filter((challenge) => isOpenTo(challenge, member))
    .filter(
      (challenge) => phaseOf(world, challenge) !== 'ended' || isParticipant(challenge, member),
    )
    .sort((a, b) => place(a) - place(b) || a.lastDay.localeCompare(b.lastDay));
}

type Unseen = 'not-eligible' | 'not-found';

export function openChallenge(
  world: World,
  member: Member,
  id: string,
): Outcome<Challenge, Unseen> {
  const challenge = world.challenges.find((other) => other.id === id);
  if (challenge && isOpenTo(challenge, member)) return done(challenge);
  // A hidden challenge and an unknown id give the same reason, which depends on the member alone.
  return refused(member.employerId ? 'not-found' : 'not-eligible');
}

/**
 * Returns the challenge if it is the member's own. Everything that only owners may do begins with
 * this.
 */
export function ownChallenge(
  world: World,
  member: Member,
  id: string,
): Outcome<Challenge, Unseen | 'not-owner'> {
  const found = openChallenge(world, member, id);
  return found.ok && found.value.ownerId !== member.id ? refused('not-owner') : found;
}

/**
 * Both steps can be repeated: a person is never listed twice and keeps the time of their first
 * entry. Dropping the request matters, since `challengeStatus` looks at requests before
 * participants.
 */
function admit(world: World, challenge: Challenge, personId: string): void {
  challenge.requests = without(challenge.requests, personId);
  if (!has(challenge.participants, personId))
    challenge.participants.push({ personId, at: now(world) });
}

export function joinChallenge(
  world: World,
  member: Member,
  id: string,
): Outcome<Challenge, Unseen | 'ended' | 'private'> {
  const found = openChallenge(world, member, id);
  // Participants get the challenge back before the other checks, so a repeated join succeeds even
  // if the challenge is private or has ended.
  if (!found.ok || isParticipant(found.value, member)) return found;
  if (phaseOf(world, found.value) === 'ended') return refused('ended');
  if (found.value.isPrivate) return refused('private');
  admit(world, found.value, member.id);
  return found;
}

export function askToJoin(
  world: World,
  member: Member,
  id: string,
): Outcome<Challenge, Unseen | 'ended' | 'public'> {
  const found = openChallenge(world, member, id);
  if (!found.ok || isParticipant(found.value, member)) return found;
  const challenge = found.value;
  if (phaseOf(world, challenge) === 'ended') return refused('ended');
  if (!challenge.isPrivate) return refused('public');
  // A repeated request keeps its first time and place, and new ones go to the end, which gives
  // `joinRequests` its order.
  if (!has(challenge.requests, member.id))
    challenge.requests.push({ personId: member.id, at: now(world) });
  return found;
}

/** Requests to join, oldest first. */
export function joinRequests(
  world: World,
  owner: Member,
  id: string,
): Outcome<{ person: Person; at: number }[], Unseen | 'not-owner'> {
  const found = ownChallenge(world, owner, id);
  if (!found.ok) return found;
  return done(
    found.value.requests.flatMap(({ personId, at }) => {
      // A request is left out if its person can no longer be found.
      const person = findPerson(world, personId);
      return person ? [{ person, at }] : [];
    }),
  );
}

export function answerRequest(
  world: World,
  owner: Member,
  request: { challengeId: string; personId: string; accept: boolean },
): Outcome<Challenge, Unseen | 'not-owner' | 'no-request' | 'ended'> {
  const found = ownChallenge(world, owner, request.challengeId);
  if (!found.ok) return found;
  const challenge = found.value;
  if (!has(challenge.requests, request.personId)) {
    // A decision that was already carried out counts as done, because the owner may repeat it after
    // a lost answer.
    const isDone = has(challenge.participants, request.personId) === request.accept;
    // Accepting a participant and turning down someone who isn't one count as done. Accepting a
    // stranger, or turning down a participant, is refused.
    return isDone ? found : refused('no-request');
  }
  // Requests can still be turned down after the end, but not accepted.
  if (!request.accept) challenge.requests = without(challenge.requests, request.personId);
  else if (phaseOf(world, challenge) === 'ended') return refused('ended');
  else admit(world, challenge, request.personId);
  return found;
}

export function deleteChallenge(
  world: World,
  owner: Member,
  id: string,
): Outcome<Challenge, Unseen | 'not-owner'> {
  const found = ownChallenge(world, owner, id);
  // Puts a new array in the world, so a list taken from it earlier still holds the deleted
  // challenge.
  if (found.ok) world.challenges = world.challenges.filter((other) => other !== found.value);
  return found;
}

/**
 * The input as it was sent: `type` is any string and the dates are unchecked until
 * `createChallenge` has tested them.
 */
export interface ChallengeDraft {
  title: string;
  description: string;
  firstDay: string;
  lastDay: string;
  type: string;
  goal: number;
  isPrivate: boolean;
  checkInMultiplier?: number | null;
  stepMultiplier?: number | null;
}

type DraftRefusal = 'bad-text' | 'bad-period' | 'bad-type' | 'bad-goal';

/**
 * Within this time an equal challenge counts as the same one, since an owner who got no answer
 * sends it again.
 */
const JUST_CREATED = 5 * MINUTE;

/**
 * Leaves out what differs between two equal requests or changes after creation. The comparison
 * depends on the order of the keys, which is the same for challenges built by `createChallenge`.
 */
const contentOf = (challenge: Challenge) =>
  JSON.stringify({ ...challenge, id: null, participants: null, requests: null });

/**
 * A challenge has no creation time of its own, so the time at which its owner joined stands for
 * it. After exactly five minutes it no longer counts as the same.
 */
function justCreated(world: World, created: Challenge): Challenge | undefined {
  return world.challenges.find(
    (challenge) =>
      challenge.participants.some(
        ({ personId, at }) => personId === created.ownerId && at > now(world) - JUST_CREATED,
      ) && contentOf(challenge) === contentOf(created),
  );
}

/**
 * Both limits are included, and NaN is never within them.
 */
const isWithin = (n: number, least: number, most: number) => n >= least && n <= most;

/**
 * Creates a member's challenge, which counts points, and in which its owner takes part. A repeated
 * request returns the existing challenge.
 */
export function createChallenge(
  world: World,
  owner: Member,
  draft: ChallengeDraft,
): Outcome<Challenge, DraftRefusal> {
  const { firstDay, lastDay, type, goal, isPrivate } = draft;
  const title = draft.title.trim();
  const description = draft.description.trim();
  // With these defaults a check-in is worth 5000 steps: 8000 steps and 2 check-ins make 18,000
  // points. A multiplier of 0 is kept, as only null and undefined are replaced.
  const multipliers = { checkIn: draft.checkInMultiplier ?? 5000, step: draft.stepMultiplier ?? 1 };
  if (
    !isWithin(title.length, 1, MAX_TITLE_LENGTH) ||
    !isWithin(description.length, 1, MAX_DESCRIPTION_LENGTH)
  ) {
    return refused('bad-text');
  }
  // May begin yesterday, because the form may have been filled in before midnight.
  const isPeriod =
    isDay(firstDay) &&
    isDay(lastDay) &&
    isWithin(daysFromTo(today(world), firstDay), -1, MAX_DAYS_AHEAD) &&
    isWithin(daysFromTo(firstDay, lastDay) + 1, 1, MAX_DAYS);
  // `isDay` is tested first so that days are counted between real dates only. A challenge of a
  // single day has length 1.
  if (!isPeriod) return refused('bad-period');
  if (type !== 'solo' && type !== 'group') return refused('bad-type');
  // A group may have the goal 0, which `progressOf` treats as no goal.
  const isGoal = Number.isInteger(goal) && isWithin(goal, type === 'solo' ? 1 : 0, MAX_GOAL);
  if (!isGoal || !Object.values(multipliers).every((n) => isWithin(n, 0, MAX_MULTIPLIER))) {
    return refused('bad-goal');
  }
  const challenge: Challenge = {
    id: crypto.randomUUID(),
    title,
    description,
    motif: 'trophy',
    type,
    metric: 'points',
    goal,
    multipliers,
    firstDay,
    lastDay,
    isPrivate,
    promotedBy: 'teams',
    creatorName: fullName(owner),
    ownerId: owner.id,
    employerId: null,
    partnerId: null,
    crowd: { first: 0, count: 0 },
    participants: [{ personId: owner.id, at: now(world) }],
    requests: [],
  };
  // Has to happen before the new challenge is stored, or it would find itself.
  const earlier = justCreated(world, challenge);
  if (earlier) return done(earlier);
  world.challenges.push(challenge);
  return done(challenge);
}
