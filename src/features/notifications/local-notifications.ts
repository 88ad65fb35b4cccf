/*
 * Sets up the app's own notifications: it registers the background handler, creates the channels,
 * then tracks the notification settings and the battery optimization.
 */
import { device } from '@/platform/device';
import { localNotifications as kit } from '@/platform/local-notifications';
import { trackEvent } from '@/shell/reporting';
import { createChannels } from './channels';
import { handleLocalNotificationEvent } from './reminders/press';

async function init(): Promise<void> {
  // Registered before the first `await`, so that the handler is in place while the channels are
  // still being created.
  kit.onBackgroundEvent(async (event) => handleLocalNotificationEvent(event, 'background'));
  await createChannels();
  const [{ authorizationStatus }, isBatteryOptimizationEnabled] = await Promise.all([
    kit.getSettings(),
    device.isBatteryOptimizationEnabled(),
  ]);
  trackEvent('notification_event', {
    notification_action: 'settings',
    notification_event_place: 'init',
    authorization_status: authorizationStatus,
    battery_optimization_enabled: isBatteryOptimizationEnabled,
  });
}

/** Starts the notifications that the app schedules itself. */
export const localNotifications = { init };
