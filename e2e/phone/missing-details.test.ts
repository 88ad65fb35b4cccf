/*
 * Checks that a screen still lets the member go on when the service leaves out a detail of an
 * answer, or sends a kind that the app does not know. The first test records a screen's answers,
 * derives the gaps they could have, and mounts the screen again for each gap that is not in
 * `needs`. The second follows one card as it goes and comes back, and the third checks which route
 * a press leads to under a gap. They share the gap set by `leaveOut`, which stays in force until
 * it is replaced, so it is cleared before the next whole answer is needed.
 */
import { act, screen } from '@testing-library/react-native';
import { client } from '@/app/client';
import type { RouteName } from '@/navigation/routes';
import { type Mark, type Row, rows } from '../screens';
import { BACK, type Scene } from '../screens/row';
import { changeMember, classIn, doorOf, studio } from '../screens/things';
import { phone, takeComplaints } from './support';
import { routeOnShow } from './support/app';
import { type Gap, gapsDuring, leaveOut, openAnew } from './support/gaps';
import { areAnswered } from './support/network';
import { find } from './support/phone';
import { openRow, pressMark, see } from './support/rows';

// Some screens have hundreds of details.
jest.setTimeout(600_000);

interface Case extends Partial<Pick<Row, 'arrange' | 'params' | 'flags'>> {
  /** The row that opens the screen. */
  title: string;
  /** Pressed each time that the screen opens anew. */
  presses?: Mark[];
  /** What the member has come for. */
  wayOn: Mark[];
  /** The details without which there is none, and rightly so. */
  needs: string[];
  /** Only these details. */
  of?: RegExp;
}

/** Texts are drawn by shared components, so what one of them lacks is the same everywhere. */
const inText = /\.(key|namespace|params)\b/;

/**
 * Paths are written as `copyWith` in gaps.ts builds them: a dot before each field, and the
 * `__typename` of a list entry in brackets. Two tickets in one list share this path, so a gap here
 * strikes both at once.
 */
const ticket = '.attendanceCheckinBooking[AttendanceTicket]';
const nearby = '.attendanceCheckinWalkin.partners';
const code = '.checkInWalkInTransaction.integrationCodeV2';
const CHECK_IN = { id: 'check-in-button' };
const footer = '.classSlotDetails.footer';

/**
 * Without a booking the answer would hold no ticket, and the ticket paths in `needs` would not be
 * found.
 */
async function bookNextClass(scene: Scene) {
  const { id: slotId } = await classIn(0, scene);
  await scene.backend.call('POST', `members/${scene.visitor}/bookings`, { slotId });
}

const cases: Case[] = [
  {
    title: 'Attendance, newer',
    arrange: bookNextClass,
    wayOn: [{ id: 'check-in-ticket-button' }, { id: 'button-partner' }],
    needs: [
      '.attendanceCheckinBooking',
      ticket,
      `${ticket}.button`,
      '.attendanceCheckinWalkin',
      nearby,
      `${nearby}[NearbyPartner]`,
      `${nearby}[NearbyPartner].cardButton`,
    ],
  },
  {
    title: 'CheckInSteps, at the door',
    flags: { enable_check_in_walk_in_peak_hours_experience: true },
    arrange: changeMember({ subscription: { planId: 'plan-stride' } }),
    params: (scene) => ({ partner: doorOf('negative-split', scene) }),
    wayOn: [CHECK_IN],
    needs: [],
  },
  {
    title: 'CheckInSteps, pending',
    params: (scene) => ({ partner: doorOf(studio.slug, scene) }),
    presses: [CHECK_IN],
    wayOn: [{ id: 'integration-code' }],
    needs: ['.checkInWalkIn', '.checkInWalkIn.transaction', code, `${code}.type`],
    of: /^\.checkInWalkIn(\.\w+)?$|^\.checkInWalkInTransaction/,
  },
  {
    title: 'ClassSlotDetails, open',
    wayOn: [BACK, 'Book class'],
    needs: ['.classSlotDetails', footer, `${footer}.primaryAction`],
  },
  { title: 'Settings', wayOn: ['Log out'], needs: [] },
];

/**
 * Fields given in `changes` win over those of the row with this title, and the others stay. An
 * unknown title throws, so a renamed row cannot quietly drop out of the test.
 */
async function open({ title, ...changes }: Partial<Row>) {
  const row = rows.find((each) => each.title === title);
  if (!row) throw new Error(`There is no row "${title}"`);
  await openRow({ ...row, ...changes });
}

test.each(cases)('$title: no missing or newer detail stands in the way', async (about) => {
  const { presses = [], wayOn, needs, of = /./, ...way } = about;
  await open(way);

  // `openAnew` clears the client's store, so the screen has to ask again and meets the gap. The
  // marks are looked for twice because a screen may show them while an answer is on its way, and
  // lose them once it is in.
  async function goOn(operations?: string[]) {
    await openAnew();
    for (const mark of presses) await pressMark(mark);
    for (const mark of wayOn) await see(mark);
    await find('the answers', () => areAnswered(operations));
    for (const mark of wayOn) await see(mark);
  }
  const all = await gapsDuring(() => goOn());
  // For the pending check-in, `of` keeps `.checkInWalkIn.transaction` but not a path one field
  // deeper, such as `.checkInWalkIn.transaction.id`. What begins with `.checkInWalkInTransaction`
  // stays at any depth, unless it is part of a text.
  const gaps = all.filter(({ path }) => of.test(path) && !inText.test(path));
  // Paths in `needs` are skipped below, so this fails when one of them no longer occurs in the
  // answers and its exception has become stale.
  expect(gaps.map(({ path }) => path)).toEqual(expect.arrayContaining(needs));

  for (const gap of gaps) {
    if (needs.includes(gap.path)) continue;
    // This replaces the gap of the round before, so just one is in force at a time.
    leaveOut(gap);
    await goOn([gap.operation]).catch((error) => {
      throw new Error(`Without ${gap.path} (${gap.says}): ${error}`);
    });
  }
  leaveOut();
  // The check after each test expects no complaints, so those that the gaps caused are taken here.
  takeComplaints();
});

test('a part that was left out comes back with the next good answer', async () => {
  const operation = 'attendanceCheckinBooking';
  await open({ title: 'Attendance, newer' });
  await phone.see('booking-card-component');
  // The card is already on show with a whole answer, so the gap takes effect only with the refetch
  // that follows.
  leaveOut({ operation, path: '.bookingSpotlight.bookingCard.title', says: 'null' });
  const ask = () => act(() => client.refetchQueries({ include: [operation] }));
  await ask();
  await phone.gone('booking-card-component');
  expect(screen.queryByTestId('attendance-screen')).toBeOnTheScreen();
  leaveOut();
  await ask();
  await phone.see('booking-card-component');
  // The null title makes a read of `value` fail, which takes away the card but not the screen.
  // Taking the complaint here also keeps it from failing the check after the test.
  expect(takeComplaints().join()).toContain("reading 'value'");
});

const products = `${nearby}[NearbyPartner].walkInProducts.products`;
const card = '.bookingSpotlight.bookingCard.card.button';

interface Press extends Pick<Case, 'title' | 'arrange'> {
  mark: Mark;
  leadsTo: RouteName;
  operation: string;
  without: [path: string, says: Gap['says']][];
}

const pressed: Press[] = [
  {
    title: 'Attendance, newer',
    mark: { id: 'button-partner' },
    leadsTo: 'PartnerPage',
    operation: 'attendanceCheckinWalkin',
    without: [
      [products, 'null'],
      [products, 'none'],
    ],
  },
  {
    title: 'Attendance, newer',
    arrange: bookNextClass,
    mark: { id: 'check-in-ticket-button' },
    leadsTo: 'ClassSlotDetails',
    operation: 'attendanceCheckinBooking',
    without: [
      [`${ticket}.button.action`, 'null'],
      [`${ticket}.button.action`, 'newer'],
    ],
  },
  {
    title: 'Attendance, newer',
    mark: { id: 'button-booking' },
    leadsTo: 'Explore',
    operation: 'attendanceCheckinBooking',
    without: [
      [`${card}.enabled`, 'null'],
      [`${card}.methodType`, 'newer'],
      [`${card}.routeName`, 'newer'],
    ],
  },
  {
    title: 'ClassSlotDetails, open',
    mark: 'Book class',
    leadsTo: 'PartnerPage',
    operation: 'classSlotDetailsQuery',
    without: [[`${footer}.primaryAction`, 'newer']],
  },
  {
    title: 'Explore, start',
    mark: { id: /^result-item-/ },
    leadsTo: 'ClassSlotDetails',
    operation: 'exploreWidgetsV2',
    without: [['.exploreWidgetsV2.widgets[ExploreWidgetItemV2].entityType', 'null']],
  },
  {
    title: 'AppPage',
    mark: { id: 'app-activate-button' },
    leadsTo: 'Feedback',
    operation: 'appPage',
    without: [['.appPage.activationKey', 'null']],
  },
];

// Complaints are not taken here, so a gap that leads to the right route but raises an error on the
// way still fails.
test.each(pressed)(
  '$title: a press of $mark leads to "$leadsTo" where the service is unclear',
  async ({ mark, leadsTo, operation, without, ...way }) => {
    for (const [path, says] of without) {
      await open(way);
      // The screen has its whole answers from `open`, so the gap is set first and the screen then
      // mounted anew to fetch them again.
      leaveOut({ operation, path, says });
      await openAnew();
      await pressMark(mark);
      await find(`"${leadsTo}" without ${path} (${says})`, () => routeOnShow() === leadsTo);
      leaveOut();
    }
  },
);
