import { StackActions } from '@react-navigation/native';
import { type ExploreRouteOptions, getExploreRoute } from '@/shell/constants';
import { containsRoute, getRef, navigate } from './navigator';

/** Members with apps only, or without an employer, have no Explore: they get their first screen. */
export function openExplore(options: ExploreRouteOptions): void {
  const hasExplore = containsRoute('Home') || containsRoute('Explore');
  const navigator = getRef();
  if (!hasExplore && navigator?.canGoBack()) navigator.dispatch(StackActions.popToTop());
  else navigate(getExploreRoute(options));
}
