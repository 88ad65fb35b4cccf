/*
 * Decides what a member sees when they ask to share health data. While `consent` says a notice is
 * due, the returned function starts a performance trace and navigates to a permission screen;
 * otherwise it shows a system alert whose one button records the consent.
 */
import { useNavigation } from '@react-navigation/native';
import { os } from '@/platform/os';
import { showSystemAlert } from '@/platform/system-alert';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { HEALTH_DATA_TRACES, LOGIN_GOOGLE_FIT_TRACES } from '../traces';
import { consent } from './consent';

export function useHealthPermissionAlert() {
  const { t } = useTranslation('settings');
  // Builds the full key: on Android, `text('android.description')` reads
  // health_data.permission.modal.alert.android.description.
  const text = (key: string) => t(`health_data.permission.modal.alert.${key}`);
  return {
    renderAlert: () =>
      showSystemAlert(text('title'), text(`${os}.description`), [
        { text: text('call_to_action'), onPress: () => consent.setAllowed(true) },
      ]),
  };
}

/**
 * Opens the permission screens, or tells a member who has seen them where the phone manages the
 * permission.
 */
export function useHealthDataPermission({ eventParams }: { eventParams: Record<string, unknown> }) {
  const navigation = useNavigation();
  const { renderAlert } = useHealthPermissionAlert();

  return (metric?: string) => {
    if (!consent.isNoticeDue()) return renderAlert();
    // A metric, even with the same event parameters, leads to the Google Fit login; undefined or
    // an empty string leads to the general screen.
    if (metric) {
      PerformanceTraces.startTracing(LOGIN_GOOGLE_FIT_TRACES.LOGIN_GOOGLE_FIT);
      navigation.navigate('LoginGoogleFit', { healthPermissionEventParams: eventParams, metric });
    } else {
      PerformanceTraces.startTracing(HEALTH_DATA_TRACES.HEALTH_DATA);
      navigation.navigate('HealthPermission', { eventParams });
    }
  };
}
