/*
 * These tests run challenges and step counts in a world whose clock moves when a test calls
 * `wait`. It starts on 9 June 2026, the day before the draft's first day, so a new challenge is
 * still upcoming. `got` unwraps an outcome that must succeed, and `refusal` gives the reason of
 * one that must not. Members differ in their employer, which decides what they can see: "ine" has
 * none, and "mem" isn't with the employer of the seeded upcoming challenge.
 */
import { DAY, MINUTE } from '../local-time';
import { seededChallenges } from '../seed/challenges';
import { afterRestart, got, must, stillWorld } from '../testing';
import {
  answerRequest,
  askToJoin,
  type ChallengeDraft,
  challengeStatus,
  challengesFor,
  createChallenge,
  deleteChallenge,
  joinChallenge,
  joinRequests,
  openChallenge,
} from './challenges';
import { participantCount } from './people';
import { leaderboard, progressOf, scoreBands } from './scores';
import { saveSteps, stepDaysWanted } from './steps';

const draft: ChallengeDraft = {
  title: ' Lunch walks ',
  description: 'Round the block.',
  firstDay: '2026-06-10',
  lastDay: '2026-06-16',
  type: 'solo',
  goal: 10_000,
  isPrivate: false,
};

test('steps replace a day, in the town’s time, and never add up', () => {
  const { world, who, refusal } = stillWorld();
  const mem = who('mem');
  // Half past ten in the evening in UTC is already 8 June in the town, so both entries fall on one
  // day: 1000 + 2500 = 3500.
  const day = [
    { startDate: '2026-06-07T22:30:00Z', value: 1000 },
    { startDate: '2026-06-08T15:00:00Z', value: 2500 },
  ];
  // The same day is sent twice; if saving added to what is stored, the result would be 7000.
  got(saveSteps(world, mem, day));
  got(saveSteps(world, mem, day));
  expect(mem.steps).toEqual({ '2026-06-08': 3500 });
  got(saveSteps(world, mem, [{ startDate: '2026-06-08', value: 900 }]));
  expect(mem.steps).toEqual({ '2026-06-08': 900 });

  for (const bad of [
    { startDate: 'soon', value: 1 },
    { startDate: '2026-06-09', value: -1 },
    { startDate: '2027-01-01', value: 1 },
  ]) {
    // The valid entries go along with the bad one, so a single bad entry is enough to refuse them
    // together.
    expect(refusal(() => saveSteps(world, mem, [...day, bad]))).toBe('bad-steps');
  }
  // Nothing more is wanted from a member who has just sent steps, while one who sent none is asked
  // for ten days, today included.
  expect(stepDaysWanted(world, mem)).toBeNull();
  expect(stepDaysWanted(world, who('sub'))).toEqual({
    firstDay: '2026-05-31',
    lastDay: '2026-06-09',
  });
});

test('a challenge from its making to its end: only its own days count, and ties share a rank', () => {
  const { world, who, wait, refusal } = stillWorld();
  const [mem, nut, old, late] = [who('mem'), who('nut'), who('old'), who('sub')];
  const challenge = got(createChallenge(world, mem, draft));
  // The second join of "nut" succeeds but adds nobody: with the owner, there are three
  // participants.
  for (const member of [nut, nut, old]) got(joinChallenge(world, member, challenge.id));
  expect(participantCount(challenge)).toBe(3);
  expect(challengeStatus(world, mem, challenge)).toBe('comingSoon');

  // It is now 11 June, the challenge's second day. The 50,000 steps of 9 June lie before its
  // start, so the owner's score is 4000, which is 40 percent of the goal.
  wait(2 * DAY);
  got(
    saveSteps(world, mem, [
      { startDate: '2026-06-09', value: 50_000 },
      { startDate: '2026-06-10', value: 4000 },
    ]),
  );
  for (const member of [nut, old])
    got(saveSteps(world, member, [{ startDate: '2026-06-11', value: 12_000 }]));
  const board = leaderboard(world, challenge);
  expect(board.map(({ rank, score, goalAchieved }) => [rank, score, goalAchieved])).toEqual([
    [1, 12_000, true],
    [1, 12_000, true],
    [3, 4000, false],
  ]);
  expect(progressOf(challenge, board, mem)?.percentage).toBe(40);

  // This leads to 17 June, the first day after the challenge's last.
  wait(6 * DAY);
  expect(refusal(() => joinChallenge(world, late, challenge.id))).toBe('ended');
  expect(challengesFor(world, nut)).toContain(challenge);
  expect(challengesFor(world, late)).not.toContain(challenge);
});

// Each case spoils one field, so the reason shows which check refused it. A last day before the
// first gives a length of 0 days, 31 June doesn't exist, and 1 May is further back than yesterday.
test.each<[Partial<ChallengeDraft>, string]>([
  [{ title: '  ' }, 'bad-text'],
  [{ lastDay: '2026-06-09' }, 'bad-period'],
  [{ lastDay: '2026-06-31' }, 'bad-period'],
  [{ firstDay: '2026-05-01' }, 'bad-period'],
  [{ type: 'duel' }, 'bad-type'],
  [{ goal: 0 }, 'bad-goal'],
  [{ stepMultiplier: -1 }, 'bad-goal'],
])('a draft with %j is refused', (change, reason) => {
  const { world, who, refusal } = stillWorld();
  expect(refusal(() => createChallenge(world, who('sub'), { ...draft, ...change }))).toBe(reason);
});

test('the same create sent twice makes one challenge; a changed or a later one makes another', () => {
  const { world, who, wait } = stillWorld();
  const create = (name: 'ine' | 'mem', change = {}) =>
    got(createChallenge(world, who(name), { ...draft, isPrivate: true, ...change })).id;
  // The request to join changes the stored challenge, and the repeated create must still recognize
  // it.
  const first = create('ine');
  got(askToJoin(world, who('mem'), first));

  wait(2 * MINUTE);
  expect(create('ine')).toBe(first);
  // Another owner or another goal makes a different challenge, even within the time for repeats.
  expect(new Set([first, create('mem'), create('ine', { goal: 9 })]).size).toBe(3);
  // Without an employer, "ine" sees just her own two challenges, not the one of "mem".
  expect(challengesFor(world, who('ine'))).toHaveLength(2);
  // A deleted challenge can't be found as an earlier copy, so an equal one may be made at once.
  got(deleteChallenge(world, who('ine'), first));
  const anew = create('ine');
  expect(anew).not.toBe(first);
  wait(10 * MINUTE);
  expect(create('ine')).not.toBe(anew);
});

test('only its owner lets people into a private challenge, or deletes it', () => {
  const { world, who, refusal } = stillWorld();
  const [sub, own] = [who('sub'), who('own')];
  const challengeId = seededChallenges.owned;
  const request = { challengeId, personId: sub.id, accept: true };
  expect(refusal(() => joinChallenge(world, sub, challengeId))).toBe('private');
  // Accepting someone who neither asked nor takes part is refused, unlike repeating a decision
  // that was carried out.
  expect(refusal(() => answerRequest(world, own, request))).toBe('no-request');
  got(askToJoin(world, sub, challengeId));
  // Asking twice leaves one request, next to the two seeded ones. The returned object is the
  // stored one, so the checks below see the later answers in it.
  const challenge = got(askToJoin(world, sub, challengeId));
  expect(challengeStatus(world, sub, challenge)).toBe('pendingApproval');
  expect(got(joinRequests(world, own, challengeId))).toHaveLength(3);

  expect(refusal(() => joinRequests(world, sub, challengeId))).toBe('not-owner');
  expect(refusal(() => answerRequest(world, sub, request))).toBe('not-owner');
  expect(refusal(() => deleteChallenge(world, sub, challengeId))).toBe('not-owner');

  for (const { person } of got(joinRequests(world, own, challengeId))) {
    got(
      answerRequest(world, own, {
        challengeId,
        personId: person.id,
        accept: person.id !== who('pau').id,
      }),
    );
  }
  expect(leaderboard(world, challenge)).toHaveLength(27);
  expect(challengeStatus(world, sub, challenge)).toBe('participating');
  // A turned-down person is back to "available" and could ask again.
  expect(challengeStatus(world, who('pau'), challenge)).toBe('available');
  got(deleteChallenge(world, own, challengeId));
  expect(refusal(() => openChallenge(world, sub, challengeId))).toBe('not-found');
});

test('only a company’s employees can join its challenges, and members without a company none', () => {
  const { world, who, refusal } = stillWorld();
  expect(joinChallenge(world, who('fam'), seededChallenges.upcoming).ok).toBe(true);
  // Members with another employer get the same answer as for an unknown id, so it doesn't tell
  // them that the challenge exists.
  expect(refusal(() => joinChallenge(world, who('mem'), seededChallenges.upcoming))).toBe(
    'not-found',
  );
  expect(refusal(() => joinChallenge(world, who('ine'), seededChallenges.steps))).toBe(
    'not-eligible',
  );
});

test('a leaderboard of a thousand is the same after a restart, and nobody’s score falls', () => {
  const { world, who, wait } = stillWorld();
  const challenge = got(openChallenge(world, who('sub'), seededChallenges.thousand));
  const board = leaderboard(world, challenge);
  // Distinct names show that nobody is listed twice and that no two people share a name.
  expect(new Set(board.map(({ person }) => person.name)).size).toBe(1000);
  expect(scoreBands(board).reduce((sum, { count }) => sum + count, 0)).toBe(1000);
  // Made-up scores aren't stored but computed anew from a seed, so they must come out equal.
  expect(leaderboard(afterRestart(world), challenge)).toEqual(board);

  wait(DAY);
  const later = new Map(
    leaderboard(world, challenge).map(({ person, score }) => [person.id, score]),
  );
  // The filter keeps equal scores too, so the list is empty only if everyone's score has risen
  // after a day.
  expect(board.filter(({ person, score }) => must(later.get(person.id)) <= score)).toEqual([]);
});
