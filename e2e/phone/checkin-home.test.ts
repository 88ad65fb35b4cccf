/*
 * Runs a check-in from its two starting points: a walk-in from the tab, with both values of a
 * flag, and a booked class from the sheet that a link opens.
 */
import { partnerOf } from '../../backend/world/catalogue/partners';
import { slotsOn } from '../../backend/world/catalogue/slots';
import { instantOf } from '../../backend/world/local-time';
import { backend, phone, renderScreen } from './support';

test.each([false, true])(
  'a walk-in runs from the tab to its confirmation (newer: %s)',
  async (isNewer) => {
    await renderScreen('Attendance', undefined, {
      flags: { cib_enable_new_checkin_attendance: isNewer },
    });
    // Must come before the check-in is pressed, so that its confirmation arrives after one second.
    await backend.member('sub', { streamSeconds: { checkin: 1 } });
    await phone.see('button-partner');
    await phone.press('Ironworks Gym');
    await phone.press('Choose Gym floor');
    await phone.press('check-in-button');
    await phone.see('check-in-steps-CONFIRMED');
    await phone.press('check-in-steps-close');
    await phone.see('check-in-ticket');
  },
);

test('a booked class is checked in from the fast sheet', async () => {
  await renderScreen('CheckInUsage', undefined, { showcase: true });
  const { timeZone } = await backend.world();
  const day = '2031-03-12';
  // Minutes count from midnight in the back end's time zone: 610 is 10:10 and the class at 630
  // starts at 10:30, so check-in happens 20 minutes ahead.
  await backend.clock(Math.round((instantOf(day, 610, timeZone) - Date.now()) / 60_000));
  const slot = slotsOn(partnerOf('ironworks-gym'), day, timeZone).find(
    ({ startMinutes }) => startMinutes === 630,
  );
  await backend.call('POST', 'members/sub/bookings', { slotId: slot?.id });
  await phone.follow('vantora://whats-next');
  await phone.press('fast-checkin-button');
  await backend.screen('CheckInSteps');
});
