import { tokenStore } from '@/session/tokens';
import { store } from '@/store';

/** The app does not learn when a page in the system's browser is closed. */
const LONGEST_VISIT_MS = 15 * 60_000;

let isDue = () => false;

/** A page of the service, opened by the app, may end by handing over a login with an action token. */
export function expectActionToken(): void {
  const isSameSession = tokenStore.followSession();
  const end = Date.now() + LONGEST_VISIT_MS;
  isDue = () => isSameSession() && Date.now() < end;
}

/** Whether a page of the service that the app opened may still be open. */
export const isVisitOpen = () => store.getState().browser.open || isDue();

/** Any site can send an action token, and with somebody else's it would change the account. */
export function takeActionToken(): boolean {
  const isExpected = isVisitOpen();
  isDue = () => false;
  return isExpected;
}
