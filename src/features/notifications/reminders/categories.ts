import { useEffect } from 'react';
import { errorReports } from '@/platform/error-reports';
import { localNotifications } from '@/platform/local-notifications';
import { os } from '@/platform/os';
import { loadNamespaces, t } from '@/shell/i18n';
import { handleLocalNotificationEvent } from './press';

/** The buttons of each kind of reminder, by the `categoryId` that the server sends. */
const CATEGORIES: Readonly<Record<string, readonly string[]>> = {
  'booking-late-cancellation-reminder': ['see_booking', 'cancel_booking'],
  'booking-one-hour-reminder': ['see_booking'],
  'booking-10-minute-reminder': ['see_booking'],
  'booking-check-in-reminder': ['check_in'],
};

async function registerCategories() {
  await loadNamespaces('booking');
  for (const [id, actions] of Object.entries(CATEGORIES)) {
    await localNotifications.setCategory(
      id,
      actions.map((action) => ({
        id: action,
        title: t(`notification_action.${action}`, { ns: 'booking' }),
      })),
    );
  }
}

/** Handles presses on the app's own notifications while the component is mounted. */
export function useNotificationForegroundAndIOSCategories(): void {
  useEffect(() => {
    if (os === 'ios') registerCategories().catch((error) => errorReports.captureException(error));
    return localNotifications.onForegroundEvent((event) =>
      handleLocalNotificationEvent(event, 'foreground'),
    );
  }, []);
}
