/*
 * Schedules reminders through the real replacement code and reads the result back from the local
 * notifications module, then feeds one of the scheduled notifications to the press handler. The
 * scheduled list outlives a test, so it is emptied before each one. Failures, navigation and the
 * opening of pages are observed through spies, which are restored at the same point.
 */
import { localNotifications } from '@/platform/local-notifications';
import { keycloak } from '@/session/identity';
import { learnServiceTime } from '@/shell/dates';
import { NavigationService } from '@/shell/navigation-service';
import { service } from '@/shell/reporting';
import { handleLocalNotificationEvent } from './press';
import { replaceReminders } from './replace';
import type { BookingReminder } from './types';

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

/**
 * Due in two hours unless told otherwise, because a reminder whose time has passed is not
 * scheduled. `more` is spread last and can replace any field, even the date.
 */
const reminder = (id: string, hours = 2, more: Partial<BookingReminder> = {}): BookingReminder => ({
  id,
  title: { key: 'notification_action.see_booking', namespace: 'booking' },
  message: { key: 'notification_action.check_in', namespace: 'booking' },
  date: inHours(hours),
  ...more,
});

const scheduledIds = async () =>
  (await localNotifications.getScheduled()).map(({ notification }) => notification.id).sort();

beforeEach(async () => {
  jest.restoreAllMocks();
  for (const id of await scheduledIds()) await localNotifications.cancel(id);
});

test('the scheduled reminders become those of the list, and nothing else is touched', async () => {
  // This id has none of the booking prefixes, so no replacement may cancel it. It is due in 9e6
  // ms, which is two and a half hours.
  await localNotifications.schedule({ id: 'change-plan', title: '', body: '' }, Date.now() + 9e6);
  await replaceReminders([
    reminder('booking-one-hour-reminder-a'),
    reminder('booking-check-in-reminder-a'),
  ]);
  // The first one-hour reminder is missing from this list and is cancelled, the check-in reminder
  // stays, and the last one was due an hour ago, so it is skipped.
  await replaceReminders([
    reminder('booking-check-in-reminder-a'),
    reminder('booking-10-minute-reminder-b'),
    reminder('booking-one-hour-reminder-b', -1),
  ]);
  expect(await scheduledIds()).toEqual([
    'booking-10-minute-reminder-b',
    'booking-check-in-reminder-a',
    'change-plan',
  ]);
  await replaceReminders([]);
  expect(await scheduledIds()).toEqual(['change-plan']);
});

test('of two lists that arrive together the later one stays', async () => {
  // Both calls are made before either has finished. They are chained, so the second finds the
  // first one's reminder scheduled and cancels it as obsolete; run side by side, both could
  // remain.
  await Promise.all([
    replaceReminders([reminder('booking-one-hour-reminder-a')]),
    replaceReminders([reminder('booking-one-hour-reminder-b')]),
  ]);
  expect(await scheduledIds()).toEqual(['booking-one-hour-reminder-b']);
});

test('a failure is tracked, never thrown, and the other reminders are scheduled', async () => {
  const track = jest.spyOn(service, 'send').mockReturnValue(true);
  // Only the first call is rejected. The error is caught for that reminder alone, so the loop goes
  // on to the next.
  jest.spyOn(localNotifications, 'schedule').mockRejectedValueOnce(new Error('No room'));
  await replaceReminders([
    reminder('booking-one-hour-reminder-a'),
    reminder('booking-one-hour-reminder-b'),
  ]);
  expect(await scheduledIds()).toEqual(['booking-one-hour-reminder-b']);
  expect(track).toHaveBeenCalledWith('notification_event', {
    notification_action: 'error',
    notification_event_place: 'handle_notification',
    error_message: 'No room',
  });
  // The chain of replacements must still accept a list after a failure.
  await replaceReminders([reminder('booking-one-hour-reminder-a')]);
  expect(await scheduledIds()).toEqual(['booking-one-hour-reminder-a']);
});

test('a press leads where the reminder says, a button where the button says', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
  const openPage = jest.spyOn(keycloak, 'openUrlID').mockImplementation(async () => {});
  const data = { screenName: 'ClassSlotDetails', params: { slotId: '7' }, methodType: 'navigate' };
  const actions = [{ action: 'cancel_booking', data: { urlID: 'cancel' } }];
  await replaceReminders([reminder('booking-one-hour-reminder-a', 2, { data, actions })]);
  const [scheduled] = await localNotifications.getScheduled();
  if (!scheduled) throw new Error('Nothing was scheduled');
  const { notification } = scheduled;

  // A delivery is tracked, but only the types `press` and `action` lead anywhere.
  handleLocalNotificationEvent({ type: 'delivered', notification }, 'foreground');
  expect(navigate).not.toHaveBeenCalled();
  // As when the press has launched the app: the member's screens come seconds later.
  jest.useFakeTimers();
  // The route is missing for five seconds of fake time and there in the sixth, so the navigation
  // has to be held back and then carried out, not dropped.
  const isThere = jest.spyOn(NavigationService, 'containsRoute').mockReturnValue(false);
  handleLocalNotificationEvent({ type: 'press', notification }, 'background');
  jest.advanceTimersByTime(5000);
  expect(navigate).not.toHaveBeenCalled();
  isThere.mockReturnValue(true);
  jest.advanceTimersByTime(1000);
  jest.useRealTimers();
  expect(navigate).toHaveBeenCalledWith({ name: 'ClassSlotDetails', params: { slotId: '7' } });
  // This button has its own data with a `urlID`, so it opens that page and not the reminder's
  // screen.
  const button = { type: 'action', notification, actionId: 'cancel_booking' } as const;
  handleLocalNotificationEvent(button, 'background');
  expect(openPage).toHaveBeenCalledWith('cancel');
});

test('on a phone whose clock is fast, a reminder is due later by that clock', async () => {
  const [minutesFast, hours] = [7, 2];
  // Service time is 7 minutes behind the phone. A date 2 hours ahead of it is 113 minutes ahead by
  // the phone's clock, and the conversion adds the 7 again to make 120.
  const serviceTime = Date.now() - minutesFast * 60_000;
  learnServiceTime(new Date(serviceTime).toUTCString(), Date.now());
  const date = new Date(serviceTime + hours * 3_600_000).toISOString();
  await replaceReminders([reminder('booking-one-hour-reminder-a', hours, { date })]);
  const [scheduled] = await localNotifications.getScheduled();
  const inMinutes = ((scheduled?.at ?? 0) - Date.now()) / 60_000;
  // Rounded because the UTC text carries no milliseconds and some time passes during the test.
  expect(Math.round(inMinutes)).toBe(hours * 60);
});
