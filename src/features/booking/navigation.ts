import { StackActions } from '@react-navigation/native';
import { NavigationService } from '@/shell/navigation-service';

// These handlers use no screen's own navigation: on a feedback screen, the screen that set them may
// be gone.

export const goBack = () => NavigationService.goBack();

export function popToFirst() {
  const navigator = NavigationService.getRef();
  if (navigator?.canGoBack()) navigator.dispatch(StackActions.popToTop());
}

/** Goes to a tab. Members without a plan have no tabs and go to their first screen. */
const toTabs = (name: 'Home' | 'Attendance') => () => {
  if (NavigationService.containsRoute('Home')) NavigationService.navigate({ name, params: {} });
  else popToFirst();
};

export const goHome = toTabs('Home');
export const goToAttendance = toTabs('Attendance');
