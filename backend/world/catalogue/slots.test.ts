/*
 * Checks how timetables in local time become slots with instants, and how an id leads back to its
 * slot. The cases concentrate on changes of the clocks and unusual offsets, where a local time may
 * occur twice or not at all.
 */
import { MINUTE } from '../local-time';
import { must } from '../testing';
import { partnerOf } from './partners';
import { findSlot, slotsOf, slotsOn } from './slots';

const ironworks = partnerOf('ironworks-gym');
const linden = partnerOf('linden-yoga-loft');

// The clocks change within the first four spans, in Lord Howe by only half an hour. The last two
// cover an offset of 5:45 and the largest one that `findSlot` accepts, 14 hours.
it.each([
  ['Europe/Madrid', '2026-03-28T23:10:00+01:00', '2026-03-28', '2026-04-12'],
  ['Europe/Madrid', '2026-10-20T00:00:00+02:00', '2026-10-20', '2026-11-04'],
  ['America/Santiago', '2026-09-05T12:00:00-04:00', '2026-09-05', '2026-09-20'],
  ['Australia/Lord_Howe', '2026-04-01T12:00:00+11:00', '2026-04-01', '2026-04-16'],
  ['Asia/Kathmandu', '2026-12-24T12:00:00+05:45', '2026-12-24', '2027-01-08'],
  ['Pacific/Kiritimati', '2026-06-01T00:10:00+14:00', '2026-06-01', '2026-06-16'],
])('Ironworks has a class every half hour in %s from %s', (timeZone, time, today, lastDay) => {
  const now = Date.parse(time);
  const slots = slotsOf(ironworks, { now, timeZone });
  const gaps = slots.slice(1).map((slot, place) => slot.startsAt - must(slots[place]).startsAt);

  expect([slots[0]?.day, slots.at(-1)?.day]).toEqual([today, lastDay]);
  expect(must(slots[0]).startsAt - now).toBeLessThan(30 * MINUTE);
  // Gaps are measured between instants. A repeated local hour must yield its classes twice, or one
  // gap would grow to 90 minutes.
  expect(new Set(gaps)).toEqual(new Set([30 * MINUTE]));
  expect(slots.every((slot) => slot.bookingOpensAt <= now && slot.taken < slot.capacity)).toBe(
    true,
  );
  expect(slots.map(({ id }) => findSlot(id)?.startsAt)).toEqual(slots.map((slot) => slot.startsAt));
});

it('keeps a class at its hour when the clocks change', () => {
  const first = (day: string) => new Date(must(slotsOn(linden, day, 'Europe/Madrid')[0]).startsAt);
  expect(first('2026-03-28')).toEqual(new Date('2026-03-28T07:00:00+01:00'));
  // Both begin at 07:00 local time, though only 23 hours apart.
  expect(first('2026-03-29')).toEqual(new Date('2026-03-29T07:00:00+02:00'));
});

it('knows a slot by an id that stored bookings can keep, and no invented one', () => {
  const slot = must(slotsOn(linden, '2026-06-09', 'Europe/Madrid')[0]);
  // Class 10101, then minute 29683020 since 1970, then 208, which is 200 plus eight quarters of an
  // hour for +02:00.
  expect(slot.id).toBe('1010129683020208');
  expect(findSlot(slot.id)).toEqual(slot);
  // In turn: two texts of the wrong form, a start at 07:01 that isn't in the timetable, an unknown
  // class and an offset out of range.
  for (const id of ['', 'slot', '1010129683021208', '9999929683020208', '1010129683020999']) {
    expect(findSlot(id)).toBeUndefined();
  }
});

it('has no classes on a holiday', () => {
  // `slotsOn` remembers its results by `legacyId`, day and zone, so the copy needs its own number
  // to not share entries with the original.
  const resting = { ...linden, legacyId: 1, holidays: ['12-25'] };
  expect(slotsOn(resting, '2026-12-25', 'UTC')).toEqual([]);
  expect(slotsOn(resting, '2026-12-26', 'UTC')).not.toEqual([]);
});

it('has a full class, a last spot and free ones at Cadence Studio', () => {
  // Two or more free spots count as 2, so the set shows just full, last spot and free.
  const free = slotsOn(partnerOf('cadence-studio'), '2026-06-09', 'UTC').map(
    ({ capacity, taken }) => Math.min(2, capacity - taken),
  );
  expect(new Set(free)).toEqual(new Set([0, 1, 2]));
});
