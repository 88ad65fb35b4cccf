import type { Destination } from '@/navigation/routes';
import { logger } from '@/shell/reporting';
import { containsRoute } from './navigator';

let screens: ReadonlySet<string> | undefined;

/** The table of screens lies above, and comes with the signed-in app. */
export function setScreenNames(names: Iterable<string>): void {
  screens = new Set(names);
}

/** Until the table is there nobody can say, and a navigation waits for the signed-in app anyway. */
const isDestination = (wanted: { name: string; params?: object }): wanted is Destination =>
  !screens || screens.has(wanted.name) || containsRoute(wanted.name);

/**
 * For a route that a server, a link or a notification names. A name that this version of the app
 * does not have is logged and yields nothing.
 */
export function toDestination(name: string, params?: unknown): Destination | undefined {
  const wanted = { name, params: typeof params === 'object' && params !== null ? params : {} };
  if (isDestination(wanted)) return wanted;
  logger.error('navigation.navigate: unknown route', { routeName: name });
  return undefined;
}
