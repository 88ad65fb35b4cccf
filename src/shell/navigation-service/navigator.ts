import {
  type NavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { Destination, Replacement } from '@/navigation/routes';
import { logger, trackEvent } from '@/shell/reporting';
import { trackRouteNavigationFinished } from './deep-link-steps';
import { getAllRouteNames } from './route-names';

type Navigator = NavigationContainerRef<ParamListBase>;

const MAX_RETRIES = 10;
const RETRY_DELAY_MS = 1000;

let navigator: Navigator | null = null;

export const getRef = () => navigator;

export function setTopLevelNavigator(handle: Navigator | null) {
  navigator = handle;
  trackEvent('navigator_ref_setted', { ref_status: Boolean(handle) });
}

export const getCurrentRoute = () => navigator?.getCurrentRoute();

/** Whether the outermost navigator declares this route. */
export const hasRoute = (name: string): boolean =>
  Boolean(navigator?.isReady() && navigator.getRootState()?.routeNames?.includes(name));

/** Whether any navigator in the tree declares this route. */
export const containsRoute = (name: string): boolean =>
  Boolean(navigator?.isReady() && getAllRouteNames(navigator.getRootState()).includes(name));

type NavigateOptions = Destination & {
  /** How often it has been tried already. */
  retry?: number;
  /** The kind of the link that leads here; the navigation then waits until the route exists. */
  deeplinkPath?: string;
};

function isPossible({ name, deeplinkPath }: NavigateOptions): boolean {
  return Boolean(navigator?.isReady() && (!deeplinkPath || containsRoute(name)));
}

/** Navigates at once or as soon as it is possible within about ten seconds. */
export function navigate(options: NavigateOptions): void {
  const { name, params, retry = 0, deeplinkPath } = options;
  try {
    if (isPossible(options)) {
      // Without `pop` a screen that is already open further down would be opened a second time.
      navigator?.navigate<string>(name, params, { pop: true });
      if (deeplinkPath) trackRouteNavigationFinished({ screen: name, type: deeplinkPath });
    } else if (retry < MAX_RETRIES) {
      setTimeout(() => navigate({ ...options, retry: retry + 1 }), RETRY_DELAY_MS);
    } else {
      logger.error('navigation.navigate: maximum attempts reached', { routeName: name, params });
    }
  } catch (error) {
    const { stack, message } = error instanceof Error ? error : new Error(String(error));
    logger.error('navigation.navigate', { stack, message, routeName: name, params });
  }
}

export function goBack() {
  if (navigator?.canGoBack()) navigator.goBack();
}

/** Replaces the whole history by this route. */
export function reset({ name, params }: Destination) {
  navigator?.resetRoot({ index: 0, routes: [{ name, params }] });
}

export function replace(target: Destination | Replacement) {
  const name = 'name' in target ? target.name : target.routeName;
  navigator?.dispatch(StackActions.replace(name, target.params));
}
