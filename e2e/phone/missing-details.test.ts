import { act, screen } from '@testing-library/react-native';
import { client } from '@/app/client';
import { type Mark, type Row, rows } from '../screens';
import { BACK } from '../screens/row';
import { classIn } from '../screens/things';
import { phone, takeComplaints } from './support';
import { gapsDuring, leaveOut, openAnew } from './support/gaps';
import { find } from './support/phone';
import { openRow, pressMark, see } from './support/rows';

// Some screens have hundreds of details.
jest.setTimeout(600_000);

interface Case {
  /** The row that opens the screen. */
  title: string;
  arrange?: Row['arrange'];
  /** Pressed each time that the screen opens anew. */
  presses?: Mark[];
  /** What the member has come for. */
  wayOn: Mark[];
  /** The details without which there is none, and rightly so. */
  needs: string[];
}

const ticket = '.attendanceCheckinBooking[AttendanceTicket]';
const nearby = '.attendanceCheckinWalkin.partners';
const footer = '.classSlotDetails.footer';

const cases: Case[] = [
  {
    title: 'Attendance, newer',
    async arrange(scene) {
      const { id: slotId } = await classIn(0, scene);
      await scene.backend.call('POST', `members/${scene.visitor}/bookings`, { slotId });
    },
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
    title: 'ClassSlotDetails, open',
    wayOn: [BACK, 'Book class'],
    needs: ['.classSlotDetails', footer, `${footer}.primaryAction`],
  },
  { title: 'Settings', wayOn: ['Log out'], needs: [] },
];

async function open({ title, arrange }: Pick<Case, 'title' | 'arrange'>) {
  const row = rows.find((each) => each.title === title);
  if (!row) throw new Error(`There is no row "${title}"`);
  await openRow({ ...row, arrange: arrange ?? row.arrange });
  return row;
}

/** An answer breaks a screen only a moment after it was sent. */
const drawn = () => act(() => new Promise((resolve) => setTimeout(resolve, 10)));

test.each(cases)('$title: no missing or newer detail stands in the way', async (about) => {
  const { presses = [], wayOn, needs } = about;
  const { shows, asks } = await open(about);

  async function goOn(isAnswered = () => true) {
    await openAnew();
    for (const mark of presses) await pressMark(mark);
    await find('the answer', isAnswered);
    await drawn();
    for (const mark of wayOn) await see(mark);
  }
  const gaps = await gapsDuring(() => goOn().then(() => see(shows)));
  expect(gaps.map(({ path }) => path)).toEqual(expect.arrayContaining(needs));

  for (const gap of gaps) {
    if (needs.includes(gap.path)) continue;
    const isSent = leaveOut(gap);
    // What isn't the screen's own may have been asked for by chance.
    const isOwn = asks?.needs?.includes(gap.operation);
    await goOn(() => isSent() || !isOwn).catch((error) => {
      throw new Error(`Without ${gap.path} (${gap.says}): ${error}`);
    });
  }
  leaveOut();
  takeComplaints();
});

test('a part that was left out comes back with the next good answer', async () => {
  const operation = 'attendanceCheckinBooking';
  await open({ title: 'Attendance, newer' });
  await phone.see('booking-card-component');
  leaveOut({ operation, path: '.bookingSpotlight.bookingCard.title', says: 'null' });
  const ask = () => act(() => client.refetchQueries({ include: [operation] }));
  await ask();
  await phone.gone('booking-card-component');
  expect(screen.queryByTestId('attendance-screen')).toBeOnTheScreen();
  leaveOut();
  await ask();
  await phone.see('booking-card-component');
  expect(takeComplaints().join()).toContain("reading 'value'");
});
