import { isAction } from '@reduxjs/toolkit';
import { profileSync } from '@/platform/profile-sync';
import { AccessInfoService, tokenStore } from '@/session/tokens';
import { type LogoutAction, USER_LOGOUT } from '@/session/user';
import { ENVS } from '@/shell/config';
import { NavigationService } from '@/shell/navigation-service';
import { attempt, clearSentryUser, trackEvent } from '@/shell/reporting';
import { clearSegmentUser } from '@/shell/surveys';
import type { AppMiddleware, RootState } from '@/store';
import { brazeRegisterDeviceDisabled, dissociateCurrentDevice } from './engagement';
import { forgetAnswers } from './forget-answers';
import { forgetMember } from './forget-member';
import { keycloak } from './keycloak';
import { forgetSignOut, noteSignOut, removeSessionCookies } from './left-cookies';
import { followNewLogin } from './sign-in';
import { getFromTokensOrNull } from './token-claims';

function isLogout(action: unknown): action is LogoutAction {
  return isAction(action) && action.type === USER_LOGOUT;
}

/** The reducers see the sign-out last, when nothing of the member is left behind. */
export const logoutMiddleware: AppMiddleware = (store) => (next) => (action) =>
  isLogout(action) ? signOut(store.getState(), action, () => next(action)) : next(action);

async function signOut(
  { user, config }: RootState,
  { metadata }: LogoutAction,
  closeSession: () => unknown,
) {
  const isStillOpen = tokenStore.followSession();
  const memberId = getFromTokensOrNull()?.uid;
  let isEnded = false;
  noteSignOut();
  // A login that still waits for its answer must not undo this.
  if (user.isLogged) followNewLogin();

  if (!user.isMirel) await attempt('device', brazeRegisterDeviceDisabled);
  trackEvent('logged_out', { origin: metadata.origin });
  await forgetAnswers();
  await attempt('error-report user', clearSentryUser);
  dissociateCurrentDevice();
  await attempt('customer-data user', clearSegmentUser);
  await attempt('profile sync', () => profileSync.disableExternalSourcesSync());
  if (!isStillOpen()) return undefined;
  await keycloak.logout(() => {
    if (!isStillOpen()) return;
    isEnded = true;
    tokenStore.remove();
    forgetSignOut();
    AccessInfoService.forget();
    attempt('cookies', removeSessionCookies);
  });
  // Each refused request signs out. The slower ones must not call back a member who is signing in
  // again by now, nor end the new session.
  if (!isEnded) return undefined;

  await attempt('navigation', () => {
    const isFirstPreparedRun = Boolean(ENVS.E2E) && !config?.hasWalkthrough;
    NavigationService.reset({
      name: isFirstPreparedRun ? 'Walkthrough' : 'PreSignInLogin',
      params: {},
    });
  });
  // The screens that just went may have asked again, or kept more, while the server was being told.
  await forgetAnswers();
  await forgetMember(memberId);
  return closeSession();
}
