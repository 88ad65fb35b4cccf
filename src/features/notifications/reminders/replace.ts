import { errorReports } from '@/platform/error-reports';
import { localNotifications } from '@/platform/local-notifications';
import { tokenStore } from '@/session/tokens';
import { toDeviceTime } from '@/shell/dates';
import { messageOf } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import { toLocalNotification } from './content';
import type { BookingReminder } from './types';

const REMINDER_PREFIXES = [
  'booking-late-cancellation-reminder-',
  'booking-one-hour-reminder-',
  'booking-10-minute-reminder-',
  'booking-check-in-reminder-',
];

export async function cancelTriggerNotifications({
  notificationIds,
}: {
  notificationIds: readonly string[];
}): Promise<void> {
  await Promise.all(notificationIds.map((id) => localNotifications.cancel(id)));
}

async function schedule(reminder: BookingReminder, isSameSession: () => boolean) {
  const at = toDeviceTime(Date.parse(reminder.date));
  // The server sends a reminder until its class is over, but one whose time has passed was shown
  // already.
  if (at <= Date.now()) return;
  const notification = await toLocalNotification(reminder);
  if (isSameSession()) await localNotifications.schedule(notification, at);
}

async function replace(reminders: readonly BookingReminder[], isSameSession: () => boolean) {
  if (!isSameSession()) return;
  const wanted = new Set(reminders.map(({ id }) => id));
  const scheduled = await localNotifications.getScheduled();
  const obsolete = scheduled
    .map(({ notification }) => notification.id)
    .filter((id) => !wanted.has(id) && REMINDER_PREFIXES.some((prefix) => id.startsWith(prefix)));
  await cancelTriggerNotifications({ notificationIds: obsolete });

  // One that can't be made doesn't take the others with it.
  for (const reminder of reminders) await schedule(reminder, isSameSession).catch(reportFailure);
}

function reportFailure(error: unknown) {
  trackEvent('notification_event', {
    notification_action: 'error',
    notification_event_place: 'handle_notification',
    error_message: messageOf(error) ?? String(error),
  });
  errorReports.captureException(
    new Error('Error on useCIBLocalNotifications - handleNotifications', { cause: error }),
  );
}

let lastReplacement = Promise.resolve();

/**
 * Replaces the scheduled booking reminders by those of the list. Runs one list at a time, because a
 * screen may load while a booking is being confirmed.
 */
export function replaceReminders(reminders: readonly BookingReminder[]): Promise<void> {
  const isSameSession = tokenStore.followSession();
  lastReplacement = lastReplacement
    .then(() => replace(reminders, isSameSession))
    .catch(reportFailure);
  return lastReplacement;
}

export const useCIBLocalNotifications = () => ({ handleNotifications: replaceReminders });
