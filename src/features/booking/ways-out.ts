import { StackActions } from '@react-navigation/native';
import { NavigationService, toDestination } from '@/shell/navigation-service';

// These run on feedback screens too, when the screen that chose them is gone.

export const goBack = () => NavigationService.goBack();

export function popToFirst() {
  const navigator = NavigationService.getRef();
  if (navigator?.canGoBack()) navigator.dispatch(StackActions.popToTop());
}

/** A member without a plan has no tabs. */
const toTabs = (name: 'Home' | 'Attendance') => () => {
  if (NavigationService.containsRoute('Home')) NavigationService.navigate({ name, params: {} });
  else popToFirst();
};

export const goHome = toTabs('Home');
export const goToAttendance = toTabs('Attendance');

/** For a route that the server names. */
export function follow(name: string, params: unknown, method?: string | null) {
  const destination = toDestination(name, params);
  if (!destination) return;
  if (method === 'replace') NavigationService.replace(destination);
  else NavigationService.navigate(destination);
}
