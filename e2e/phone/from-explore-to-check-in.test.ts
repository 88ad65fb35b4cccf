/*
 * Takes a member from Explore through a booking to a confirmed and celebrated check-in, on one
 * phone and without opening any screen directly. The back end's records then confirm what the
 * screens showed.
 */
import { classIn } from '../screens/things';
import { backend, phone, signIn } from './support';

// The phone's time zone is New York.
const MORNING = Date.parse('2031-03-11T06:10:00-04:00');

test('a member goes from Explore to a confirmed check-in for a class, by pressing only', async () => {
  await backend.reset({ showcase: true });
  // Switched off, because on a slow machine it opens before the confirmation is closed.
  await backend.flags({ enable_in_app_review_flow: false });
  await backend.member('sub', { streamSeconds: { checkin: 300 } });
  await phone.setTime(MORNING);
  await signIn();

  await phone.press('TabItem1');
  await phone.seeText('Near you');
  await phone.press('Ironworks Gym');
  await phone.see('contactList');
  await phone.press('View schedule');
  // Asks for the class as of the same morning the phone is set to, so that its row is in the
  // schedule shown.
  const next = await classIn(0, { backend, visitor: 'sub', now: MORNING });
  await phone.press(`result-item-${next.id}`);
  await phone.press('Book class');
  await phone.seeText('You’re booked');
  await phone.press('Check in');
  await phone.see('check-in-steps-PENDING');
  // Six minutes exceed the 300 seconds that the confirmation takes.
  await phone.setTime(Date.now() + 6 * 60_000);
  await phone.see('check-in-steps-CONFIRMED');

  const { bookings, checkIns } = await backend.world();
  // Ties the check-in to the booking made above, so a walk-in would not pass.
  expect(checkIns.at(-1)?.bookingId).toBe(bookings[0]?.id);
  await phone.press('Close check-in');
  await phone.seeText('You made it!');
  expect(await backend.errors()).toEqual([]);
});
