import { errorReports } from '@/platform/error-reports';
import { push } from '@/platform/push';
import { createChannels } from '../channels';
import { handleNotification } from './handle-notification';

/**
 * For the entry to call: the system delivers the press that launched the app, and messages for an
 * app in the background, before any screen is there. Asks for no permission.
 */
export function startReceivingNotifications(): void {
  createChannels().catch((error) => errorReports.captureException(error));
  push.onNotificationOpened(handleNotification);
  push
    .getInitialNotification()
    .then((notification) => notification && handleNotification(notification))
    .catch((error) => errorReports.captureException(error));
}
