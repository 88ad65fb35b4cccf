import { toDestination } from './destination';
import { navigate, replace } from './navigator';

/** A screen that the service names for one of its buttons or cards. */
interface NamedScreen {
  name?: string | null;
  params?: unknown;
  /** "replace", in upper or lower case, puts it in the place of the screen on show. */
  method?: string | null;
}

/**
 * Opens the screen that the service names. `instead` runs when it names none, or one that this
 * version of the app doesn't have, so that no press is in vain.
 */
export function follow({ name, params, method }: NamedScreen, instead: () => unknown): void {
  const destination = name && toDestination(name, params);
  if (!destination) instead();
  else if (method?.toLowerCase() === 'replace') replace(destination);
  else navigate(destination);
}
