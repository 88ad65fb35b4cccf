/*
 * Books and cancels classes through the running backend, to show that spots, repeated requests and
 * time zones are counted correctly. Before each test, fifty riders with a plan are written to a
 * store in a temporary folder, and the backend starts from that store with its clock set to a
 * fixed morning. The tests then compare the answers with the world the backend holds afterwards.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createState } from '../../state/state';
import { openStore } from '../../state/store';
import { startBackend } from '../../testing';
import { spotsLeft } from '../../world/attendance/bookings';
import { partnerOf } from '../../world/catalogue/partners';
import { slotsOn } from '../../world/catalogue/slots';
import type { Slot } from '../../world/catalogue/types';
import { MINUTE } from '../../world/local-time';
import { createMember } from '../../world/members/member';
import { choosePlan } from '../../world/members/subscription';
import { got, must } from '../../world/testing';
import { DEFAULT_CENTRE } from '../../world/town/geo';
import { placeTown } from '../../world/world';

const BOOK = `mutation($input: BookingAttendanceRequest!) {
  bookingAttendance(input: $input) { uniqueAttendanceIdentifier restriction { metadata } }
}`;
const CANCEL = `mutation($id: String!) { cancelBookedAttendance(uniqueAttendanceIdentifier: $id) { variant } }`;

/**
 * 09:10 in Madrid, an hour ahead of UTC on this date. Only classes after it are used, since the
 * backend's clock is set to the same moment.
 */
const MORNING = Date.parse('2031-03-11T09:10:00+01:00');
const RIDERS = Array.from({ length: 50 }, (_, n) => `rider-${n}`);
const classes = slotsOn(partnerOf('cadence-studio'), '2031-03-11', 'Europe/Madrid').filter(
  ({ startsAt }) => startsAt > MORNING,
);

let folder: string;
let backend: Awaited<ReturnType<typeof startBackend>>;

// Nobody can sign up, so the riders come by way of the store.
beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'bookings-'));
  const state = createState({ password: 'kestova', showcase: false });
  placeTown(state.world, DEFAULT_CENTRE);
  // Moves the world's clock by the whole minutes between the real time and `MORNING`. Rounding
  // leaves it up to half a minute off, and `choosePlan` below already gets the moved world.
  state.world.offsetMinutes = Math.round((MORNING - Date.now()) / MINUTE);
  for (const id of RIDERS) {
    const email = `${id}@kestova.test`;
    const rider = createMember({
      id,
      email,
      firstName: 'Rider',
      lastName: id,
      employerId: 'harbour-rail',
    });
    // `got` unwraps the result, so a plan that can't be chosen stops the setup here and not in a
    // later test.
    got(choosePlan(state.world, rider, 'plan-flow'));
    state.world.members.push(rider);
  }
  // Must come before the backend starts, because the backend reads the riders from this folder.
  openStore(state, folder).save();
  backend = await startBackend({ storeFolder: folder });
});

afterEach(async () => {
  // The backend closes before its folder is removed, so that it no longer uses the store.
  await backend.close();
  rmSync(folder, { recursive: true });
});

/**
 * `slotId` can be replaced by another while class, partner and product stay those of the slot.
 */
const inputFor = (slot: Slot, slotId = slot.id) => ({
  slotId,
  classId: String(slot.gymClass.id),
  partnerId: slot.partner.id,
  productId: slot.product.id,
  fingerprint: {},
});

/**
 * Sends one booking per entry of `members`, all for the first class whose number of free spots
 * suits the test. The answers are in the order of `members`, whichever request finishes first.
 */
async function bookAtOnce(members: string[], spots: (free: number) => boolean) {
  const slot = must(classes.find(({ capacity, taken }) => spots(capacity - taken)));
  const input = inputFor(slot);
  // Everyone signs in before the first booking is sent, so the bookings really overlap instead of
  // waiting for sign-ins.
  const sessions = await Promise.all(members.map(backend.signIn));
  const answers = await Promise.all(
    sessions.map(({ bearer }) =>
      backend.query('frontdoor', { query: BOOK, variables: { input } }, bearer),
    ),
  );
  return { slot, answers: answers.map(({ body }) => body), world: await backend.world() };
}

/**
 * The expected response: an id and no restriction for a booking, or a null id and a code for a
 * refusal.
 */
const answer = (uniqueAttendanceIdentifier: string | null, code?: string) => ({
  data: {
    bookingAttendance: {
      uniqueAttendanceIdentifier,
      restriction: code ? { metadata: { code } } : null,
    },
  },
});

test('of fifty requests at once for the last spot one is booked, and the others hear why not', async () => {
  const { answers, world } = await bookAtOnce(RIDERS, (free) => free === 1);

  expect(world.bookings).toHaveLength(1);
  const { id, memberId } = must(world.bookings[0]);
  // Which rider wins isn't fixed, so the stored booking tells. Its member must have received its
  // id, and the other 49 the code for a full class.
  expect(answers).toEqual(
    RIDERS.map((rider) => (rider === memberId ? answer(id) : answer(null, 'BOOKING_FULL'))),
  );
}, 60_000);

test('a booking sent twice takes one spot, and only its member can give that back', async () => {
  // More than one spot must be free: with a single one, the second request could not take another
  // spot, and the test would prove nothing.
  const { slot, answers, world } = await bookAtOnce(['sub', 'sub'], (free) => free > 1);
  const free = slot.capacity - slot.taken;
  const { id } = must(world.bookings[0]);
  // The repeated request isn't refused but answered with the id of the existing booking.
  expect(answers).toEqual([answer(id), answer(id)]);

  // Another member's attempt gives an error, and the count after it shows that the spot is still
  // taken. With 6 spots free at first, there are 5 now and 6 again once the member cancels.
  expect(await backend.ask('rider-0', CANCEL, { id })).toHaveProperty('errors');
  expect(spotsLeft(await backend.world(), slot)).toBe(free - 1);
  await backend.ask('sub', CANCEL, { id });
  expect(spotsLeft(await backend.world(), slot)).toBe(free);
});

test('a request from another time zone brings no second day of visits, and no other timetable', async () => {
  const gym = slotsOn(partnerOf('ironworks-gym'), '2031-03-11', 'Europe/Madrid');
  // Slots count their start in minutes of the day, so 11 o'clock is 660.
  const from = (hour: number) => must(gym.find(({ startMinutes }) => startMinutes === hour * 60));
  const book = (timezone: string, input: object) =>
    backend.ask('rider-0', BOOK, { input }, { timezone });
  const id = expect.any(String);

  // Three visits use up the day. The fourth slot is at 17:00 in Madrid, which is 01:00 on 12 March
  // in Tokyo, so a limit counted by the caller's time zone would let it through.
  for (const hour of [11, 12, 13]) {
    expect(await book('Europe/Madrid', inputFor(from(hour)))).toMatchObject(answer(id));
  }
  // In Tokyo, the next day has begun.
  expect(await book('Asia/Tokyo', inputFor(from(17)))).toMatchObject(answer(null, 'BOOKING_DAILY'));

  // The studio's first class begins at this hour by the clocks of London.
  const slot = must(classes[0]);
  // The same class at the same clock time, but in London, which is an hour behind: 10:00 there is
  // 11:00 in Madrid. It is therefore another moment than the one in the town's timetable.
  const inLondon = slotsOn(slot.partner, slot.day, 'Europe/London').find(
    ({ gymClass, startMinutes }) =>
      gymClass === slot.gymClass && startMinutes === slot.startMinutes,
  );
  // Class, partner and product are right and only the slot's id is foreign, so the refusal is due
  // to that id.
  expect(await book('Europe/London', inputFor(slot, must(inLondon).id))).toMatchObject(
    answer(null, 'BOOKING_NOT_FOUND'),
  );
}, 60_000);
