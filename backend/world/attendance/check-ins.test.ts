/*
 * Tests check-ins from the door to the rating: who is let in, when a visit counts, and what it
 * changes in statistics, limits, badges, challenges and reviews. `door` builds the request of a
 * member standing at a partner, and the tests alter single fields of it. A check-in begins as
 * pending and is confirmed, cancelled or expired later. As that follows from the clock, `wait` and
 * `offsetMinutes` are enough to bring it about.
 */
import { partnerOf } from '../catalogue/partners';
import { joinChallenge } from '../challenges/challenges';
import { leaderboard, standingOf } from '../challenges/scores';
import { DAY, HOUR, MINUTE } from '../local-time';
import { badgesOf } from '../members/badges';
import { seededChallenges } from '../seed/challenges';
import { afterRestart, got, must, stillWorld } from '../testing';
import { DEFAULT_CENTRE } from '../town/geo';
import { placeTown } from '../world';
import { bookingStatus } from './booking-status';
import { book, cancelBooking } from './bookings';
import { cancelCheckIn, checkInBooking, type Whereabouts, walkIn } from './check-ins';
import { entryCodeOf } from './codes';
import { fillInForm } from './forms';
import { planUsage } from './limits';
import { noteRatingPrompt, partnerReviews, rateVisit, ratingOf, visitToRate } from './ratings';
import { checkInStatus, findCheckIn, statisticsOf, tellActivities } from './visits';

/**
 * Milliseconds to wait until the desk has confirmed a check-in.
 */
const DESK = 8000;

test('a walk-in is pending until the desk confirms; then it counts everywhere, once', () => {
  const { world, who, door, wait, refusal } = stillWorld();
  const sub = who('sub');
  const challenge = got(joinChallenge(world, sub, seededChallenges.partner));
  // Takes the world as a parameter, so that the restarted copy can be measured in the same way.
  const tally = (of = world) => ({
    visits: statisticsOf(of, sub).checkInCount,
    newestBadge: badgesOf(of, sub)[0]?.stem,
    score: standingOf(leaderboard(of, challenge), sub)?.score,
  });
  const before = tally();
  const checkIn = got(walkIn(world, sub, door('ironworks-gym', 'Gym floor', 490)));
  // While the first check-in is pending, a second request returns it, so tapping twice doesn't
  // make two visits.
  expect(got(walkIn(world, sub, door('ironworks-gym', 'Gym floor')))).toBe(checkIn);
  expect(checkInStatus(world, checkIn)).toBe('PENDING');
  expect(tally()).toEqual(before);

  // Copied while the check-in is pending. The copy must confirm it by itself, which takes the
  // visits from 49 to 50.
  const restarted = afterRestart(world);
  wait(DESK);
  expect(tally(restarted)).toEqual({ visits: 50, newestBadge: 'lifetime.50_check_ins', score: 1 });
  expect(planUsage(world, sub).map(({ used }) => used)).toEqual([1, 0, 0]);
  expect(refusal(() => cancelCheckIn(world, sub, checkIn.id))).toBe('confirmed');

  got(walkIn(world, sub, door('linden-yoga-loft', 'Open practice')));
  wait(DESK);
  // The second visit raises the number of visits to 51 but leaves the score of the challenge at 1.
  expect(tally()).toMatchObject({ visits: 51, score: 1 });
});

// In the first three rows the member's plan is the obstacle. In the others the member is `sub`,
// who may enter the gym floor, so the reason lies in the product or the partner.
test.each([
  ['mem', 'ironworks-gym', 'Gym floor', 'no-plan'],
  ['pau', 'ironworks-gym', 'Gym floor', 'plan-paused'],
  ['sus', 'ironworks-gym', 'Gym floor', 'plan-suspended'],
  ['sub', 'ironworks-gym', 'Recovery zone', 'not-in-plan'],
  ['sub', 'ironworks-gym', 'Group classes', 'needs-booking'],
  ['sub', 'mill-street-strength', 'Open gym', 'closed'],
  ['sub', 'harbour-baths', 'Lane swimming', 'form-needed'],
] as const)('%s at %s, %s: %s', (name, slug, product, reason) => {
  const { world, who, door, refusal } = stillWorld();
  expect(refusal(() => walkIn(world, who(name), door(slug, product)))).toBe(reason);
});

test('a walk-in needs a genuine position near the partner, also after the town was moved', () => {
  const { world, who, door, refusal } = stillWorld();
  placeTown(world, { latitude: 91, longitude: 0 });
  placeTown(world, { latitude: -33.87, longitude: 151.21 });
  placeTown(world, DEFAULT_CENTRE);
  // Lays the given fields over a request that is otherwise in order, so each case fails for one
  // reason.
  const from = (whereabouts: Whereabouts & { partnerId?: string }) =>
    refusal(() =>
      walkIn(world, who('sub'), { ...door('ironworks-gym', 'Gym floor'), ...whereabouts }),
    );
  expect(from(DEFAULT_CENTRE)).toBe('too-far');
  // 510 is just too far, while the walk-in from 490 in the first test is accepted.
  expect(from(door('ironworks-gym', 'Gym floor', 510))).toBe('too-far');
  expect(from({ isMocked: true })).toBe('mocked-position');
  expect(from({ latitude: null })).toBe('no-position');
  expect(from({ latitude: Number.NaN })).toBe('bad-position');
  expect(from({ partnerId: 'linden-yoga-loft' })).toBe('not-found');
  // The place the town was moved away from is still accepted. This is the one case that leaves a
  // check-in behind, so the cases before it can't be given an existing one.
  expect(from({ latitude: -33.87, longitude: 151.21 })).toBe('not refused');
});

test('a check-in that is cancelled or expires is no visit and doesn’t count towards the limits', () => {
  const { world, who, door, wait, refusal } = stillWorld();
  const sub = who('sub');
  const enter = () => walkIn(world, sub, door('ironworks-gym', 'Gym floor'));
  const cancelled = got(enter());
  expect(findCheckIn(world, who('fam'), cancelled.id)).toBeUndefined();
  expect(refusal(() => cancelCheckIn(world, who('fam'), cancelled.id))).toBe('not-found');
  got(cancelCheckIn(world, sub, cancelled.id));

  // Puts the desk's answer an hour off. With the clock two hours on, the check-in has expired
  // without it.
  sub.streamSeconds.checkin = 3600;
  const unanswered = got(enter());
  world.offsetMinutes = 120;
  expect([cancelled, unanswered].map((each) => checkInStatus(world, each))).toEqual([
    'CANCELED',
    'EXPIRED',
  ]);
  // 49 is the number of visits the member starts with, so neither of the two has counted.
  expect(statisticsOf(world, sub).checkInCount).toBe(49);

  // Check-ins are now confirmed at once, so each call makes a new visit and doesn't return a
  // pending one. Three are allowed, and the fourth is refused. Had the cancelled or the expired
  // one counted, the limit would have come sooner.
  sub.streamSeconds.checkin = 0;
  for (let n = 0; n < 3; n += 1) got(enter());
  expect(refusal(enter)).toBe('limit-reached');
  wait(13 * HOUR);
  got(enter());
});

test('a partner with a form accepts only members who filled it in, and its entry code changes', () => {
  const { world, who, door, wait, refusal } = stillWorld();
  const sub = who('sub');
  got(fillInForm(world, sub, 'harbour-baths'));
  expect(refusal(() => walkIn(world, who('fam'), door('harbour-baths', 'Lane swimming')))).toBe(
    'form-needed',
  );
  const swim = got(walkIn(world, sub, door('harbour-baths', 'Lane swimming')));
  const lift = got(walkIn(world, sub, door('ironworks-gym', 'Gym floor')));
  // Reads both codes anew on each call, to compare them before and after the wait.
  const codes = () => [swim, lift].map((checkIn) => must(entryCodeOf(world, sub, checkIn)).code);
  const [barCode, number] = codes();
  wait(30_000);
  // After 30 seconds the code for `harbour-baths` must be another one, while the code for the gym
  // stays the same.
  expect(codes()).toEqual([expect.not.stringMatching(must(barCode)), number]);
});

test('a booked class is checked in around its start, by who booked it; a streamed one from anywhere', () => {
  const { world, who, door, slot, wait, refusal } = stillWorld();
  const sub = who('sub');
  const booking = got(book(world, sub, slot('linden-yoga-loft', '10:00').id));
  const streamed = got(book(world, sub, slot('linden-yoga-loft', '13:00').id));
  const request = { ...door('linden-yoga-loft', 'Yoga classes'), bookingId: booking.id };
  // The class is at 10:00, and check-in opens some time before it. Twenty minutes later the same
  // request is accepted.
  expect(refusal(() => checkInBooking(world, sub, request))).toBe('too-early');
  wait(20 * MINUTE);
  expect(refusal(() => checkInBooking(world, who('fam'), request))).toBe('not-found');
  expect(refusal(() => checkInBooking(world, sub, { bookingId: booking.id }))).toBe('no-position');

  got(checkInBooking(world, sub, request));
  // A check-in for a class can be found and cancelled by the id of its booking too. After that the
  // booking has no live check-in, so the next request makes a new one.
  got(cancelCheckIn(world, sub, booking.id));
  const checkIn = got(checkInBooking(world, sub, request));
  expect(got(checkInBooking(world, sub, request))).toBe(checkIn);
  expect(findCheckIn(world, sub, booking.id)).toBe(checkIn);
  // A booking with a live check-in can't be cancelled; the check-in would have to be cancelled
  // first.
  expect(refusal(() => cancelBooking(world, sub, booking.id))).toBe('checked-in');

  // Brings the clock to the streamed class at 13:00, which needs no position. The class at 10:00
  // has a confirmed check-in by now and is `COMPLETED`.
  wait(3.5 * HOUR);
  expect(bookingStatus(world, booking)).toBe('COMPLETED');
  got(checkInBooking(world, sub, { bookingId: streamed.id }));
  // Each class counts once, though it has both a booking and a check-in, and the cancelled
  // check-in adds nothing.
  expect(planUsage(world, sub)[0]?.used).toBe(2);
});

test('a visit is asked about once and rated once, by who made it, and moves the partner’s rating', () => {
  const { world, who, door, wait, refusal } = stillWorld();
  const sub = who('sub');
  const linden = partnerOf('linden-yoga-loft');
  const before = ratingOf(world, linden);
  expect(world.members.filter((member) => visitToRate(world, member))).toEqual([]);
  const visit = got(walkIn(world, sub, door('linden-yoga-loft', 'Open practice')));
  const draft = { partnerId: linden.id, visitId: visit.id, score: 1 };
  // A pending check-in can't be rated yet.
  expect(refusal(() => rateVisit(world, sub, draft))).toBe('no-visit');

  wait(DESK);
  expect(visitToRate(world, sub)).toBe(visit);
  // Stops the question but not the rating, which is still accepted a day later.
  noteRatingPrompt(world, sub, linden.id);
  expect(visitToRate(world, sub)).toBeUndefined();

  wait(DAY);
  // Custom activities are trimmed, and empty ones are dropped.
  const answer = { ids: ['yoga'], custom: [' Tea ', ''] };
  expect(refusal(() => tellActivities(world, who('fam'), visit.id, answer))).toBe('not-found');
  expect(got(tellActivities(world, sub, visit.id, answer)).activities).toEqual({
    ids: ['yoga'],
    custom: ['Tea'],
  });
  // The refused ratings come before the valid one, because a visit can be rated only once.
  expect(refusal(() => rateVisit(world, who('fam'), draft))).toBe('no-visit');
  expect(refusal(() => rateVisit(world, sub, { ...draft, partnerId: 'willow-house' }))).toBe(
    'no-visit',
  );
  expect(refusal(() => rateVisit(world, sub, { ...draft, score: 6 }))).toBe('bad-score');
  expect(refusal(() => rateVisit(world, sub, { ...draft, review: 'x'.repeat(301) }))).toBe(
    'too-long',
  );
  got(rateVisit(world, sub, { ...draft, review: ' Too cold. ' }));
  expect(partnerReviews(world, linden)[0]).toMatchObject({ score: 1, text: 'Too cold.' });
  expect(refusal(() => rateVisit(world, sub, draft))).toBe('already-rated');

  const after = ratingOf(world, linden);
  // The first entry of the histogram counts the ratings with score 1. It goes from 0 to 1 and the
  // total rises by one, so the refused attempts left no trace.
  expect(after.histogram).toEqual([1, ...before.histogram.slice(1)]);
  expect(after.count).toBe(before.count + 1);
  expect(after.average).toBeLessThan(before.average);
});

test('past visits stay closed when the clock is set back', () => {
  const { world, who, door } = stillWorld();
  // Thirty days back, in minutes. Visits that were confirmed must not turn pending again, or they
  // would drop out of the 49.
  world.offsetMinutes = -60 * 24 * 30;
  expect(statisticsOf(world, who('sub')).checkInCount).toBe(49);
  expect(visitToRate(world, who('sub'))).toBeUndefined();
  // Having no activities yet shows that this is a new check-in and not a past visit returned
  // again.
  expect(got(walkIn(world, who('sub'), door('ironworks-gym', 'Gym floor'))).activities).toBeNull();
});
