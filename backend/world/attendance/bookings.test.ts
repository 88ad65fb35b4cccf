/*
 * Tests how classes are booked, cancelled, lost with a plan and missed. A booking stores times and
 * at most an ending, and `bookingStatus` derives the rest from the clock and the member's plan. So
 * the tests change the time or the plan and then ask the same booking again, with no update in
 * between. `got` wraps the calls that must succeed, and `refusal` gives the reason of those that
 * must not.
 */
import { slotsOn } from '../catalogue/slots';
import { DAY, HOUR, MINUTE } from '../local-time';
import { createMember } from '../members/member';
import {
  cancelPlan,
  choosePlan,
  pausePlan,
  payNow,
  planOf,
  resumePlan,
} from '../members/subscription';
import { afterRestart, got, must, stillWorld } from '../testing';
import { bookingStatus, findBooking, upcomingBookings } from './booking-status';
import { book, cancelBooking, spotsLeft } from './bookings';
import { productUsage } from './limits';
import { payCheckout, startCheckout } from './missed-classes';

test('of fifty who ask at once for the last spot one gets it, and cancelling gives it back', async () => {
  const { world, who, slot } = stillWorld();
  const climb = slot('cadence-studio', '17:00');
  const riders = Array.from({ length: 50 }, (_, n) =>
    createMember({
      id: `rider-${n}`,
      email: `${n}@example.test`,
      firstName: 'Rider',
      lastName: `${n}`,
      employerId: 'harbour-rail',
    }),
  );
  for (const rider of riders) got(choosePlan(world, rider, 'plan-flow'));
  world.members.push(...riders);

  // `book` awaits nothing between counting the spots and adding the booking, so each call finishes
  // before the next begins. That makes the first rider the winner, which the cancellation below
  // relies on. An `await` inside `book` could let several riders see the same free spot.
  const outcomes = await Promise.all(riders.map(async (rider) => book(world, rider, climb.id)));
  expect(outcomes.filter((outcome) => !outcome.ok && outcome.reason === 'full')).toHaveLength(49);
  expect(world.bookings).toHaveLength(1);

  got(cancelBooking(world, must(riders[0]), must(world.bookings[0]).id));
  expect(spotsLeft(world, climb)).toBe(1);
  got(book(world, who('sub'), climb.id));
  expect(spotsLeft(world, climb)).toBe(0);
});

test('the same booking sent twice is one, also from another time zone; cancelled, it can be made anew', () => {
  const { world, who, slot } = stillWorld();
  const sub = who('sub');
  const core = slot('ironworks-gym', '09:30');
  const spots = spotsLeft(world, core);
  const booking = got(book(world, sub, core.id));
  // The same class at the same moment, but with the slot id of another time zone. `book` must
  // still find the earlier booking, because it compares class and start and not the id.
  const fromLisbon = must(
    slotsOn(core.partner, core.day, 'Europe/Lisbon').find(
      ({ startsAt }) => startsAt === core.startsAt,
    ),
  );
  expect(got(book(world, sub, core.id))).toBe(booking);
  expect(got(book(world, sub, fromLisbon.id))).toBe(booking);
  expect([bookingStatus(world, booking), spotsLeft(world, core)]).toEqual(['RESERVED', spots - 1]);

  got(cancelBooking(world, sub, booking.id));
  // The second cancellation returns the booking as it is, without a new ending.
  got(cancelBooking(world, sub, booking.id));
  expect([bookingStatus(world, booking), spotsLeft(world, core)]).toEqual(['CANCELED', spots]);
  expect(upcomingBookings(world, sub)).toEqual([]);
  // A cancelled booking holds no spot, so `bookingFor` passes over it and a new one is made.
  expect(got(book(world, sub, core.id)).id).not.toBe(booking.id);
});

// Each row is a member, a partner, a time, the days ahead and the first reason that applies. The
// order of the checks in `whyNotBookable` matters: the class 40 days ahead gets as far as
// `not-open-yet` only because the plan still covers that day. The world starts without bookings,
// so the class at 18:15 is full through `slot.taken` alone.
test.each([
  ['mem', 'ironworks-gym', '10:00', 0, 'no-plan'],
  ['pau', 'ironworks-gym', '10:00', 0, 'plan-paused'],
  ['sus', 'ironworks-gym', '10:00', 0, 'plan-suspended'],
  ['sub', 'willow-house', '11:00', 0, 'not-in-plan'],
  ['sub', 'ironworks-gym', '09:00', 0, 'window-closed'],
  ['sub', 'ironworks-gym', '10:00', 40, 'not-open-yet'],
  ['sub', 'cadence-studio', '18:15', 0, 'full'],
] as const)('%s at %s, %s in %i days: %s', (name, slug, time, inDays, reason) => {
  const { world, who, slot, refusal } = stillWorld();
  expect(refusal(() => book(world, who(name), slot(slug, time, inDays).id))).toBe(reason);
});

test('no booking for a class that does not exist, or that falls into a pause', () => {
  const { world, who, slot, refusal } = stillWorld();
  // `__proto__` is a key that a lookup in a plain object would find by inheritance. It must count
  // as unknown like other wrong ids.
  expect(refusal(() => book(world, who('sub'), '__proto__'))).toBe('not-found');
  // The pause still lies ahead: the member has access now but not when the class starts. Otherwise
  // the reason would be `plan-paused`.
  got(pausePlan(world, who('sub'), 7, 1));
  expect(refusal(() => book(world, who('sub'), slot('ironworks-gym', '10:00', 2).id))).toBe(
    'plan-ends-before',
  );
});

test('a partner that approves itself keeps a booking pending, through a restart too', () => {
  const { world, who, slot, wait } = stillWorld();
  const booking = got(book(world, who('sub'), slot('cadence-studio', '10:00').id));
  // The pending state survives because the booking stores `approvedAt`, and no timer has to be
  // started again.
  const restarted = afterRestart(world);
  const kept = must(findBooking(restarted, who('sub'), booking.id));
  expect(bookingStatus(restarted, kept)).toBe('PENDING');
  wait(3000);
  expect(bookingStatus(restarted, kept)).toBe('RESERVED');

  // Has to be set before booking, since `book` works out `approvedAt` from it once. The approval
  // now comes an hour later, after the start at 10:00. With the clock 50 minutes on, the class has
  // begun without approval, so the booking is `REJECTED` and not `NO_SHOW`.
  who('own').streamSeconds.booking = 3600;
  const unanswered = got(book(world, who('own'), booking.slotId));
  world.offsetMinutes = 50;
  expect(bookingStatus(world, unanswered)).toBe('REJECTED');
});

test('a partner’s weekly limit counts by the week of the class', () => {
  const { world, who, slot, refusal } = stillWorld();
  const ride = (inDays: number) =>
    book(world, who('sub'), slot('cadence-studio', '10:00', inDays).id);
  const first = got(ride(0));
  got(ride(1));
  // Two rides a week are allowed. Day 5 is in the same week as days 0 and 1, and day 6 is in the
  // next. A count over the last seven days would refuse day 6 as well.
  expect(refusal(() => ride(5))).toBe('limit-reached');
  got(ride(6));
  // The partner has not approved this ride yet, so cancelling it is never late and frees one of
  // the two visits.
  got(cancelBooking(world, who('sub'), first.id));
  got(ride(5));
});

test('cancelling late gives the spot back but uses up the visit; only one’s own booking can be cancelled', () => {
  const { world, who, slot, refusal } = stillWorld();
  const sub = who('sub');
  const tonight = slot('linden-yoga-loft', '18:00');
  const spots = spotsLeft(world, tonight);
  const late = got(book(world, sub, tonight.id));
  const early = got(book(world, sub, slot('linden-yoga-loft', '07:00', 1).id));
  // `findBooking` compares the member too, so another member's booking looks the same as one that
  // doesn't exist.
  expect(refusal(() => cancelBooking(world, who('fam'), late.id))).toBe('not-found');
  expect(
    [late, early].map(({ id }) => bookingStatus(world, got(cancelBooking(world, sub, id)))),
  ).toEqual(['LATE_CANCELED', 'CANCELED']);
  expect(spotsLeft(world, tonight)).toBe(spots);
  // Usage is asked for the time of each class: tonight's late cancellation counts as 1 there, and
  // doesn't show in tomorrow's count.
  expect(
    [late, early].map(
      ({ startsAt }) => productUsage(world, sub, tonight.product, startsAt)[0]?.used,
    ),
  ).toEqual([1, 0]);
});

describe('classes that the plan no longer covers', () => {
  const times = ['09:30', '10:00', '10:30'];

  test('are given back when it pauses, and stay so when it goes on', () => {
    const { world, who, slot, wait } = stillWorld();
    const sub = who('sub');
    const tomorrow = times.map((time) => slot('ironworks-gym', time, 1));
    const spots = tomorrow.map((each) => spotsLeft(world, each));
    const booked = tomorrow.map(({ id }) => got(book(world, sub, id)));
    got(pausePlan(world, sub, 30));
    expect(upcomingBookings(world, sub)).toEqual([]);
    expect(tomorrow.map((each) => spotsLeft(world, each))).toEqual(spots);
    got(resumePlan(world, sub));
    // Without a stored ending, the status would be derived from the resumed plan and the classes
    // would come back as `RESERVED`.
    expect(booked.map((each) => bookingStatus(world, each))).toEqual(times.map(() => 'CANCELED'));
    wait(2 * DAY);
    got(book(world, sub, slot('ironworks-gym', '09:30', 1).id));
  });

  test('are given back when it ends or becomes a smaller one, and not before', () => {
    const { world, who, slot, wait } = stillWorld();
    const [sub, own] = [who('sub'), who('own')];
    wait(10 * DAY);
    const daysLeft = (must(planOf(world, sub)).renewsAt - Date.now()) / DAY;
    // All three classes lie a day after the renewal, so what counts is the plan that holds from
    // then on.
    const after = slot('willow-house', '11:00', daysLeft + 1);
    const yoga = slot('linden-yoga-loft', '07:00', daysLeft + 1);
    const gym = slot('ironworks-gym', '10:00', daysLeft + 1);
    const ofOwn = [after, gym].map(({ id }) => got(book(world, own, id)));
    const ofSub = got(book(world, sub, yoga.id));
    const statuses = () => [...ofOwn, ofSub].map((booking) => bookingStatus(world, booking));
    got(choosePlan(world, own, 'plan-peak'));
    got(cancelPlan(world, sub));
    // Both changes wait for the renewal, so nothing is lost yet.
    expect(statuses()).toEqual(['RESERVED', 'RESERVED', 'RESERVED']);
    wait(daysLeft * DAY);
    // In the order of `statuses`: the smaller plan drops the class at `willow-house` but covers
    // the gym, and the cancelled plan covers nothing. Taking a larger plan afterwards must not
    // bring the lost ones back.
    expect(statuses()).toEqual(['CANCELED', 'RESERVED', 'CANCELED']);
    got(choosePlan(world, sub, 'plan-summit'));
    got(choosePlan(world, own, 'plan-summit'));
    expect(statuses()).toEqual(['CANCELED', 'RESERVED', 'CANCELED']);
  });

  test('are kept under a suspension until they begin, and not missed after it', () => {
    const { world, who, slot, wait } = stillWorld();
    const sub = who('sub');
    const today = times.map((time) => slot('ironworks-gym', time).id);
    const ids = [...today, slot('ironworks-gym', '20:00', 1).id];
    const booked = ids.map((id) => got(book(world, sub, id)));
    must(sub.subscription).suspension = { at: Date.now(), reason: 'PAYMENT_FAIL' };
    // Three hours take the clock past all of today's classes, while the one tomorrow is still to
    // come.
    wait(3 * HOUR);
    got(payNow(world, sub));
    expect(booked.map((each) => bookingStatus(world, each))).toEqual([
      ...times.map(() => 'CANCELED'),
      'RESERVED',
    ]);
    // Also shows that the three classes are not counted as missed, since three of those would
    // block this booking.
    got(book(world, sub, slot('ironworks-gym', '20:00', 2).id));
  });
});

test('three missed classes block booking, until the member pays or a month has gone by', () => {
  const { world, who, slot, wait, refusal } = stillWorld();
  const [sub, fam] = [who('sub'), who('fam')];
  // A function, because the slot is looked up from the current day. After the 30 days below it has
  // to be a new class.
  const next = () => slot('ironworks-gym', '20:00', 1).id;
  for (const time of ['09:30', '10:00', '10:30']) {
    for (const member of [sub, fam]) got(book(world, member, slot('ironworks-gym', time).id));
  }
  // The three classes are still to come, and a booking counts as missed only once its class has
  // ended.
  expect(refusal(() => startCheckout(world, sub, null))).toBe('not-blocked');
  wait(3 * HOUR);
  expect(refusal(() => cancelBooking(world, sub, must(world.bookings[0]).id))).toBe('over');
  expect(refusal(() => book(world, sub, next()))).toBe('too-many-missed');

  const checkout = got(startCheckout(world, sub, next()));
  // Asking again returns the open checkout, so the member doesn't get a second one to pay.
  expect(got(startCheckout(world, sub, next()))).toBe(checkout);
  expect(refusal(() => payCheckout(world, fam, checkout.id))).toBe('not-found');
  got(payCheckout(world, sub, checkout.id));
  got(book(world, sub, next()));

  // The payment lifted the block for `sub` alone.
  expect(refusal(() => book(world, fam, next()))).toBe('too-many-missed');
  const unpaid = got(startCheckout(world, fam, next()));
  // Once the missed classes are a month old, the block ends without payment, and the unpaid
  // checkout can't be paid any more.
  wait(30 * DAY + MINUTE);
  expect(refusal(() => payCheckout(world, fam, unpaid.id))).toBe('not-found');
  got(book(world, fam, next()));
});
