/**
 * Times how long a navigation takes to bring up another screen. The container comes in as an
 * unknown value and is ignored unless it has both methods used here. A dispatched action sets the
 * start, and the state change that follows reports the route's name and the elapsed time in the
 * next animation frame.
 */
interface NavigationContainer {
  addListener(type: string, listener: () => void): unknown;
  getCurrentRoute(): { name: string } | undefined;
}

const isNavigationContainer = (value: unknown): value is NavigationContainer =>
  typeof value === 'object' &&
  value !== null &&
  'addListener' in value &&
  typeof value.addListener === 'function' &&
  'getCurrentRoute' in value &&
  typeof value.getCurrentRoute === 'function';

/** Measures the time from a navigation to the first frame of the new screen. */
export function measureNavigation(
  container: unknown,
  onScreen: (name: string, duration: number) => void,
): void {
  if (!isNavigationContainer(container)) return;
  let startedAt: number | undefined;
  let shown = container.getCurrentRoute()?.name;
  container.addListener('__unsafe_action__', () => {
    startedAt = performance.now();
  });
  container.addListener('state', () => {
    const name = container.getCurrentRoute()?.name;
    const start = startedAt;
    // Cleared before the early returns, so an action that leads to no new screen can't lend its
    // start to a later change.
    startedAt = undefined;
    if (name === undefined || name === shown) return;
    shown = name;
    if (start === undefined) return;
    requestAnimationFrame(() => onScreen(name, performance.now() - start));
  });
}
