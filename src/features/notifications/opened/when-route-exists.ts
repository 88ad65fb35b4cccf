import { NavigationService } from '@/shell/navigation-service';

const WAIT_MS = 250;
const MOST_WAITS = 80;

/**
 * A press that launches the app is heard long before the member's screens are there: the session
 * and the profile have to load first. Signed out, they never come, and the press is forgotten.
 */
export function whenRouteExists(name: string, go: () => void, waitsLeft = MOST_WAITS): void {
  if (NavigationService.containsRoute(name)) go();
  else if (waitsLeft > 0) setTimeout(() => whenRouteExists(name, go, waitsLeft - 1), WAIT_MS);
}
