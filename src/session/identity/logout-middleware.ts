import { isAction } from '@reduxjs/toolkit';
import { profileSync } from '@/platform/profile-sync';
import { AccessInfoService, memberIdOf, tokenStore } from '@/session/tokens';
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
import { followNewLogin } from './sign-in';
import { getFromTokensOrNull } from './token-claims';
import { forgetSignOut, noteSignOut, removeSessionCookies } from './unfinished-sign-out';

function isLogout(action: unknown): action is LogoutAction {
  return isAction(action) && action.type === USER_LOGOUT;
}

/** Delays the sign-out action until the member's data is removed; the reducers then handle it. */
export const logoutMiddleware: AppMiddleware = (store) => (next) => (action) =>
  isLogout(action) ? signOut(store.getState(), action, () => next(action)) : next(action);

async function signOut(
  { user, config }: RootState,
  { metadata }: LogoutAction,
  closeSession: () => unknown,
) {
  const isStillOpen = tokenStore.followSession();
  const memberId = memberIdOf(getFromTokensOrNull());
  let isEnded = false;
  noteSignOut();
  // Cancels a login that still waits for its answer, which would otherwise undo this sign-out.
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
  // Several refused requests may sign out at the same time. Only the sign-out that ended the
  // session goes on: a slower one would take the screen from a member who is signing in again.
  if (!isEnded) return undefined;

  await attempt('navigation', () => {
    const isFirstPreparedRun = Boolean(ENVS.E2E) && !config?.hasWalkthrough;
    NavigationService.reset({
      name: isFirstPreparedRun ? 'Walkthrough' : 'PreSignInLogin',
      params: {},
    });
  });
  // Screens may have sent queries while the server was being told, so the answers are cleared
  // again.
  await forgetAnswers();
  await forgetMember(memberId);
  return closeSession();
}
