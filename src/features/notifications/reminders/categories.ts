import { useEffect } from 'react';
import { errorReports } from '@/platform/error-reports';
import { localNotifications } from '@/platform/local-notifications';
import { os } from '@/platform/os';
import { loadNamespaces, t } from '@/shell/i18n';
import { handleLocalNotificationEvent } from './press';

/** The buttons under each kind of reminder; servers name a kind by its `categoryId`. */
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

/** Listens to presses of the app's own notifications for as long as the caller is shown. */
export function useNotificationForegroundAndIOSCategories(): void {
  useEffect(() => {
    if (os === 'ios') registerCategories().catch((error) => errorReports.captureException(error));
    return localNotifications.onForegroundEvent((event) =>
      handleLocalNotificationEvent(event, 'foreground'),
    );
  }, []);
}
