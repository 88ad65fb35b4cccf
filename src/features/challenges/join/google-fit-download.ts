/*
 * Finds out whether Google Fit has to be installed first, and opens the screen that offers the
 * download.
 */
import type { NavigationProp } from '@react-navigation/native';
import { DOWNLOAD_GOOGLE_FIT_TRACES, isGoogleFitAvailable } from '@/features/health-data';
import type { RouteParams } from '@/navigation/routes';
import { os } from '@/platform/os';
import { PerformanceTraces } from '@/shell/helpers';
import { useConfig } from '@/store';

export type Navigation = Pick<NavigationProp<RouteParams>, 'navigate'>;

/** Returns a function that tells whether the member must install Google Fit first. */
export function useIsGoogleFitMissing() {
  const offersDownload = useConfig('downloadGoogleFit');
  // The conditions are evaluated in order, so availability is looked up only on Android with the
  // download switched on. In other cases the answer is false without that call.
  return async () => os === 'android' && offersDownload && !(await isGoogleFitAvailable());
}

export function openGoogleFitDownload(navigation: Navigation, metric: string) {
  PerformanceTraces.startTracing(DOWNLOAD_GOOGLE_FIT_TRACES.GOOGLE_FIT_SCREEN);
  navigation.navigate('DownloadGoogleFit', { metric });
}
