/*
 * Tracks each event of a local notification and, for a press, opens the page or screen that its
 * payload names. Notifications without a reminder's payload go to the general handler instead.
 */
import type { LocalNotificationEvent } from '@/platform/local-notifications';
import { keycloak } from '@/session/identity';
import { NavigationService, toDestination } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { handleNotification } from '../opened/handle-notification';
import { whenRouteExists } from '../opened/when-route-exists';
import { readPayload } from './content';
import type { ReminderAction } from './types';

function follow({ urlID, screenName, params, methodType }: ReminderAction) {
  if (urlID) {
    keycloak.openUrlID(urlID);
    return;
  }
  const destination = screenName && toDestination(screenName, params);
  if (!destination) return;
  // After a launch by the press the screen may not exist yet, so the navigation waits for its
  // route.
  whenRouteExists(screenName, () => {
    if (methodType === 'replace') NavigationService.replace(destination);
    else NavigationService.navigate(destination);
  });
}

/** Carries out what the member pressed on a notification of the app. */
export function handleLocalNotificationEvent(
  { type, notification, actionId }: LocalNotificationEvent,
  place: 'foreground' | 'background',
): void {
  const reminder = readPayload(notification);
  // Tracked before the type is checked, so deliveries count too. The fixed names follow the
  // spread, so the server's parameters can't overwrite them.
  trackEvent('notification_event', {
    ...reminder?.trackParams,
    notification_action: actionId ?? type,
    notification_event_place: place,
    notification_id: notification.id,
  });
  if (type !== 'press' && type !== 'action') return;
  if (!reminder) {
    handleNotification(notification);
    return;
  }
  // A button's own action wins over the reminder's.
  const action = (actionId && reminder.actions[actionId]) || reminder.action;
  if (action) follow(action);
}
