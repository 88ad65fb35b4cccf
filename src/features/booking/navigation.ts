import { StackActions } from '@react-navigation/native';
import { NavigationService, toDestination } from '@/shell/navigation-service';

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

/** Opens a route that the server names. */
export function follow(name: string, params: unknown, method?: string | null) {
  const destination = toDestination(name, params);
  if (!destination) return;
  if (method === 'replace') NavigationService.replace(destination);
  else NavigationService.navigate(destination);
}
