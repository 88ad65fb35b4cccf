import { tokenStore } from '@/session/tokens';
import { StorageKeysDictionary } from '@/shell/constants';
import { getNumber, remove, set } from '@/shell/storage';
import { store } from '@/store';

const { SERVICE_PAGE_OPENED_AT: OPENED_AT } = StorageKeysDictionary;

/** The app does not learn when a page in the system's browser is closed. */
const LONGEST_VISIT_MS = 15 * 60_000;

/** Whether a page may still be open. It doesn't stay so because the clock was set back. */
export const isVisitRecent = (openedAt: unknown) =>
  Math.abs(Date.now() - Number(openedAt)) < LONGEST_VISIT_MS;

let isSameSession = tokenStore.followSession();

/**
 * A page of the service, opened by the app, may end by handing over a login with an action token. The
 * time is stored, because Android may end the app behind the page.
 */
export function expectActionToken(): void {
  isSameSession = tokenStore.followSession();
  set(OPENED_AT, Date.now());
}

/** Whether a page of the service that the app opened may still be open. */
export const isVisitOpen = () =>
  store.getState().browser.open || (isSameSession() && isVisitRecent(getNumber(OPENED_AT)));

/** Any site can send an action token, and with somebody else's it would change the account. */
export function takeActionToken(): boolean {
  const isExpected = isVisitOpen();
  remove(OPENED_AT);
  return isExpected;
}
