import { NavigationService } from '@/shell/navigation-service';

const WAIT_MS = 250;
const MOST_WAITS = 80;

/**
 * Calls `go` once the route exists. After a press that launches the app this takes some time,
 * because the session and profile load first. If nobody is signed in, it gives up after a while.
 */
export function whenRouteExists(name: string, go: () => void, waitsLeft = MOST_WAITS): void {
  if (NavigationService.containsRoute(name)) go();
  else if (waitsLeft > 0) setTimeout(() => whenRouteExists(name, go, waitsLeft - 1), WAIT_MS);
}
