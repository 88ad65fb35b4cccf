/*
 * Gathers the package's navigation functions for its users, some as separate exports and others as
 * members of one object. Both ways lead to the same module-level navigator, so
 * `setTopLevelNavigator` must have run before a route can be opened or read.
 */
import {
  containsRoute,
  getCurrentRoute,
  getRef,
  goBack,
  hasRoute,
  navigate,
  replace,
  reset,
  setTopLevelNavigator,
} from './navigator';
import { followScreens, onStateChange } from './on-state-change';
import { openLink } from './open-link';

export {
  trackInitialTrigger,
  trackInitialTriggerNotLoggedIn,
  trackInitialUrlEvaluation,
  trackRouteNavigationFinished,
  trackRouteNavigationStarted,
  trackUrlEvaluated,
} from './deep-link-steps';
export { setScreenNames, toDestination } from './destination';
export { follow } from './follow';
export { openExplore } from './open-explore';
export { setLinkRouter } from './open-link';
export { openPartner } from './open-partner';
export { getAllRouteNames } from './route-names';
/**
 * `followScreens` is exported only here, whereas `navigate`, `reset` and `goBack` are reached
 * through the object below.
 */
export { containsRoute, followScreens, getCurrentRoute, onStateChange, setTopLevelNavigator };

/** Navigation for code that has no screen of its own. */
export const NavigationService = {
  setTopLevelNavigator,
  navigate,
  openLink,
  goBack,
  reset,
  replace,
  hasRoute,
  getRef,
  getCurrentRoute,
  containsRoute,
  onStateChange,
};
