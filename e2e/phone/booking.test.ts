/*
 * Exercises booking, cancelling, reminders and the schedule on a rendered phone, and checks the
 * outcome in the screens and operations the back end has recorded. Classes come from the same
 * catalogue that the back end uses, so their ids are valid there. The tests share one app and its
 * settings, which is why the first must stay first.
 */
import { act, screen } from '@testing-library/react-native';
import { handleLocalNotificationEvent } from '@/features/notifications/reminders/press';
import { localNotifications } from '@/platform/local-notifications';
import { NavigationService } from '@/shell/navigation-service';
import { findPartner } from '../../backend/world/catalogue/partners';
import { slotsOf } from '../../backend/world/catalogue/slots';
import { until } from '../support/control';
import { backend, phone, renderScreen } from './support';
import { leaveOut } from './support/gaps';

/**
 * Finds a class with a free place, looking from two hours ahead (7.2e6 ms), so at 09:00 from 11:00
 * on. A full one, where taken equals capacity, is passed over. It reckons from the present moment,
 * so a test that needs the same slot twice keeps the result.
 */
function laterClass() {
  const partner = findPartner('ironworks-gym');
  const span = { now: Date.now(), timeZone: 'Europe/Madrid', from: Date.now() + 7.2e6 };
  const slot = partner && slotsOf(partner, span).find(({ taken, capacity }) => taken < capacity);
  if (!slot) throw new Error('Ironworks has no class');
  return slot;
}

// Must be the first test, because the app keeps the showcase's settings, with which it shows the
// other paywall.
test('the paywall lets a member through whose bookings are not on hold', async () => {
  await renderScreen('BookingPaywallFeedback', {}, { as: 'sub' });
  await phone.press('Unlock');
  await backend.screen('BookingPaywallCheckoutFeedback');
});

test('a class is booked and cancelled', async () => {
  await renderScreen(
    'ClassSlotDetails',
    { slotId: laterClass().id },
    { as: 'sub', showcase: true },
  );
  await phone.press('Book class');
  await phone.press('Cancel booking');
  // A screen reader stays inside the sheet.
  await phone.seeText('Yes, cancel booking');
  // A string matches only a whole text, so "Yes, cancel booking" does not count as "Cancel
  // booking". The query returns null where a get would throw.
  expect(screen.queryByText('Cancel booking')).toBeNull();
  await phone.press('Yes, cancel booking');
  await backend.screen('Feedback');
});

test('the button of a reminder checks in, once', async () => {
  const slot = laterClass();
  await renderScreen('ClassSlotDetails', { slotId: slot.id }, { as: 'sub' });
  await phone.press('Book class');
  await phone.seeText('You’re booked');
  // The newest booking is the last in the list, and its id is part of the reminder's id.
  const id = (await backend.world()).bookings.at(-1)?.id;
  const { notification } = await until('the reminder', async () =>
    (await localNotifications.getScheduled()).find(
      (each) => each.notification.id === `booking-check-in-reminder-${id}`,
    ),
  );

  // Moves the clock to the start of the class in whole minutes: 150 for one that is two and a half
  // hours away. Rounding can miss the start by up to half a minute.
  await backend.clock(Math.round((slot.startsAt - Date.now()) / 60_000));
  // Gives the handler the scheduled notification itself, as a press on its button would, so the
  // reminder's own data must suffice for the check-in.
  await act(async () =>
    handleLocalNotificationEvent(
      { type: 'action', notification, actionId: 'check_in' },
      'foreground',
    ),
  );
  await backend.screen('CheckInSteps');
  expect(await backend.operations('checkInBooking')).toHaveLength(1);
});

test('opened to cancel, the class asks first', async () => {
  await renderScreen('ClassSlotDetails', { slotId: laterClass().id }, { as: 'sub' });
  await phone.press('Book class');
  await phone.seeText('You’re booked');
  const uniqueAttendanceIdentifier = (await backend.world()).bookings.at(-1)?.id;
  // The same screen is opened again, this time by the booking's id instead of the slot's. The
  // parameter may only bring up the question: no cancellation may reach the back end before the
  // member answers.
  await act(async () =>
    NavigationService.navigate({
      name: 'ClassSlotDetails',
      params: { uniqueAttendanceIdentifier, autoCancelBooking: true },
    }),
  );
  await phone.seeText('Cancel this booking?');
  expect(await backend.operations('cancelBookedAttendance')).toHaveLength(0);
});

test('the schedule opens', async () => {
  await renderScreen('ClassSchedule', { partnerId: laterClass().partner.id }, { as: 'sub' });
  await backend.trace('class_schedule_query');
  await backend.operation('exploreClassSchedule');
});

test('the schedule opens without filters, too', async () => {
  const operation = 'exploreClassScheduleFilters';
  // Set before the screen is rendered, so that its first answer already lacks the filters.
  leaveOut({ operation, path: `.${operation}.filters`, says: 'none' });
  await renderScreen('ClassSchedule', { partnerId: laterClass().partner.id }, { as: 'sub' });
  await phone.see('class-schedule-list');
  leaveOut();
});
