import { StatusBar, type StatusBarStyle } from 'react-native';
import { analytics } from '@/platform/analytics';
import { errorReports } from '@/platform/error-reports';
import { surveyService, trackEvent, trackView } from '@/shell/reporting';
import { getCurrentRoute } from './navigator';

const statusBarStyles: Readonly<Partial<Record<string, StatusBarStyle>>> = {
  Checkin: 'light-content',
  CheckinProducts: 'light-content',
  CheckinToken: 'light-content',
  Search: 'light-content',
  PartnerGallery: 'light-content',
};

/** Screens that set the status bar themselves. */
const ownStatusBar = new Set(['Gym']);

const viewNames: Readonly<Partial<Record<string, string>>> = { Checkin: 'GymValidation' };

let prevScreen: string | undefined;

type Follower = (name: string) => void;
const followers = new Set<Follower>();

/** Reports the screen that is shown, now and whenever it changes. Returns the way to stop. */
export function followScreens(onScreen: Follower): () => void {
  followers.add(onScreen);
  const shown = getCurrentRoute()?.name;
  if (shown) onScreen(shown);
  return () => {
    followers.delete(onScreen);
  };
}

/**
 * Reports the current screen to analytics, error reports and surveys, and to whoever follows the
 * screens.
 */
export function onStateChange() {
  const currentScreen = getCurrentRoute()?.name;
  if (!currentScreen) return;
  if (!ownStatusBar.has(currentScreen)) {
    StatusBar.setBarStyle(statusBarStyles[currentScreen] ?? 'dark-content', true);
  }
  analytics.crashLog.log(`Current screen: ${currentScreen}`);
  trackEvent('navigated', { prevScreen, currentScreen });
  trackView(viewNames[currentScreen] ?? currentScreen);
  surveyService.trackNavigation({ prevScreen, currentScreen });
  errorReports.setTag('screen', currentScreen);
  const isNew = currentScreen !== prevScreen;
  prevScreen = currentScreen;
  if (isNew) for (const tell of [...followers]) tell(currentScreen);
}
