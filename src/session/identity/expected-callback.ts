import { tokenStore } from '@/session/tokens';
import { NavigationService } from '@/shell/navigation-service';
import { store } from '@/store';

/** The app does not learn when a page in the system's browser is closed. */
const LONGEST_VISIT_MS = 15 * 60_000;

let isPageUnderWay = () => false;

/** Says that the app opens a page of the identity server; returns the way to say that it closed. */
export function expectCallback(): () => void {
  const isSameSession = tokenStore.followSession();
  const end = Date.now() + LONGEST_VISIT_MS;
  isPageUnderWay = () => isSameSession() && Date.now() < end;
  return () => {
    isPageUnderWay = () => false;
  };
}

function showsSignInPage() {
  const { name, params = {} } = NavigationService.getCurrentRoute() ?? {};
  const has = (flag: string) => Boolean(Reflect.get(params, flag));
  return name === 'Webview' && (has('isLogin') || has('isSSO'));
}

/**
 * Any site can send the callback. With a bad code it would sign the member out, and with somebody
 * else's it would move the app into that account, so a member must have asked for it.
 */
export function isCallbackExpected(): boolean {
  const { user, browser } = store.getState();
  return !user.isLogged || browser.open || showsSignInPage() || isPageUnderWay();
}
