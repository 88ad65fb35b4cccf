import {
  setPendingPushDecliningUsage,
  setPendingPushRating,
  setPendingPushWhatsNext,
} from '@/features/engagement';
import { addUser, loginSuccess, logoutUser } from '@/session/user';
import { Events, registerListener, removeAllListeners } from '@/shell/events';
import { LegacyI18n } from '@/shell/legacy-texts';
import { type AppDispatch, closeBrowser, customAlert, setRemoteConfig } from '@/store';

/** Turns the events of services that don't know the store into actions. */
export function configureObservers(dispatch: AppDispatch) {
  registerListener(Events.REMOTE_CONFIG_LOADING_COMPLETED, ({ config }) => {
    dispatch(setRemoteConfig(config));
  });

  registerListener(Events.NOTIFICATION_SET_PENDING_PUSHES, (pushes) => {
    dispatch([
      setPendingPushRating(pushes.isRatingPushPending),
      setPendingPushWhatsNext(pushes.isWhatsNextPushPending),
      setPendingPushDecliningUsage(pushes.isDecliningUsagePushPending),
    ]);
  });

  registerListener(Events.KEYCLOAK_VALIDATE_MIGRATION_LOGOUT, ({ error }) => {
    dispatch(logoutUser(`validateUser.${error}`));
  });

  registerListener(Events.KEYCLOAK_HANDLE_LOGIN, ({ userData, accountInfo }) => {
    dispatch([addUser(userData), loginSuccess(accountInfo)]);
  });

  registerListener(Events.KEYCLOAK_HANDLE_LOGIN_ERROR, () => {
    dispatch([
      customAlert.showAlert({ title: LegacyI18n.t('login_generic_error') ?? '' }),
      logoutUser('deeplink.keycloak.handleLoginError'),
    ]);
  });

  registerListener(Events.KEYCLOAK_HANDLE_IN_APP_BROWSER, () => {
    dispatch(closeBrowser());
  });
}

/** Ends all listening on the bus, that of others included. */
export const removeRegisteredSubscriptions = removeAllListeners;
