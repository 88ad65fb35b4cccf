import { errorReports } from '@/platform/error-reports';
import { push } from '@/platform/push';
import { createChannels } from '../channels';
import { handleNotification } from './handle-notification';

/**
 * Handles the press that launched the app, and messages that arrive in the background. The system
 * reports both before any screen exists, so the entry calls this. Asks for no permission.
 */
export function startReceivingNotifications(): void {
  createChannels().catch((error) => errorReports.captureException(error));
  push.onNotificationOpened(handleNotification);
  push
    .getInitialNotification()
    .then((notification) => notification && handleNotification(notification))
    .catch((error) => errorReports.captureException(error));
}
