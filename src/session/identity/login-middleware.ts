/*
 * Lets a login success reach the reducers first, then tells the reporting, analytics and survey
 * services who signed in, one after another, and finally opens the first screen. The session is
 * followed from the start, so a sign-out during these waits keeps the last step from changing the
 * screen. Push registration is handed in from outside and concerns Mirel members only.
 */
import { isAction } from '@reduxjs/toolkit';
import { analytics } from '@/platform/analytics';
import { clientContextHolder } from '@/session/graphql';
import { memberIdOf, tokenStore } from '@/session/tokens';
import { type LoginSuccessAction, USER_LOGIN_SUCCESS } from '@/session/user';
import { isVersionTooOld } from '@/session/version-gate';
import { NavigationService } from '@/shell/navigation-service';
import { attempt, setSentryUser, trackEvent } from '@/shell/reporting';
import { trackLogin } from '@/shell/surveys';
import type { AppMiddleware, RootState } from '@/store';
import { welcomeBack } from './forget-member';
import { getFromTokensOrNull } from './token-claims';

type PushRegistration = (
  client: ReturnType<typeof clientContextHolder.getClient>,
  tokens: typeof tokenStore,
  track: typeof trackEvent,
) => Promise<unknown>;

let registerPushToken: PushRegistration | undefined;

/** The notifications feature stands above this package, so the entry hands its part in. */
export function setPushRegistrationOnLogin(register: PushRegistration) {
  // A later call replaces the earlier function; a login that comes before the first call registers
  // nothing.
  registerPushToken = register;
}

function isLoginSuccess(action: unknown): action is LoginSuccessAction {
  return isAction(action) && action.type === USER_LOGIN_SUCCESS;
}

export const loginMiddleware: AppMiddleware = (store) => (next) => (action) => {
  // The reducers must run before the state is read below, or `welcome` would see the state from
  // before the login. For a login the dispatch returns the promise of `welcome` instead of
  // `result`.
  const result = next(action);
  return isLoginSuccess(action) ? welcome(store.getState(), action) : result;
};

async function welcome({ user }: RootState, { metadata }: LoginSuccessAction) {
  const isStillOpen = tokenStore.followSession();
  const memberId = user.user.person?.id ?? '';
  const trackingId = String(metadata.uniqueToken);
  await attempt('error-report user', () =>
    setSentryUser(trackingId, user.isMirel ? 'mirel' : 'core'),
  );
  await attempt('analytics user', () =>
    Promise.all([analytics.setUserId(trackingId), analytics.crashLog.setUserId(trackingId)]),
  );
  if (user.isMirel) {
    await attempt('federation', () => analytics.setUserProperties({ federation: 'mirel' }));
  }
  await attempt('customer-data user', () => trackLogin(memberId));
  trackEvent('logged_in');
  await attempt('belongings', () => welcomeBack(memberIdOf(getFromTokensOrNull()), isStillOpen));
  if (user.isMirel) {
    // Not awaited, unlike the steps above, so a slow registration does not hold back the first
    // screen.
    attempt('push token', () =>
      registerPushToken?.(clientContextHolder.getClient(), tokenStore, trackEvent),
    );
  }
  // A sign-out in the meantime has already opened its own screen.
  if (!isStillOpen()) return;
  NavigationService.reset(
    isVersionTooOld()
      ? { name: 'DeprecateAppVersion', params: {} }
      : { name: 'Claim', params: { origin: 'login' } },
  );
}
