import type { Destination } from '@/navigation/routes';
import { logger } from '@/shell/reporting';
import { containsRoute } from './navigator';

let screens: ReadonlySet<string> | undefined;

/** Called with the names of all screens when the signed-in app has loaded them. */
export function setScreenNames(names: Iterable<string>): void {
  screens = new Set(names);
}

/**
 * While the names aren't known yet every route is accepted, since the navigation waits for the
 * signed-in app anyway.
 */
const isDestination = (wanted: { name: string; params?: object }): wanted is Destination =>
  !screens || screens.has(wanted.name) || containsRoute(wanted.name);

/**
 * Checks a route that a server, a link or a notification names. One that this version of the app
 * doesn't have is logged, and the result is undefined.
 */
export function toDestination(name: string, params?: unknown): Destination | undefined {
  const wanted = { name, params: typeof params === 'object' && params !== null ? params : {} };
  if (isDestination(wanted)) return wanted;
  logger.error('navigation.navigate: unknown route', { routeName: name });
  return undefined;
}
