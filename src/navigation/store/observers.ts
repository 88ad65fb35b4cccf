/*
 * Passes the loaded remote configuration from the event service to the store as an action. The
 * store must exist before configureObservers is called, since its dispatch is handed in.
 */
import { addUser, loginSuccess, logoutUser } from '@/session/user';
import { Events, registerListener, removeAllListeners } from '@/shell/events';
import { translate } from '@/shell/legacy-texts';
import { closeBrowser } from './slices/browser';
import { setRemoteConfig } from './slices/config';
import { showAlert } from './slices/custom-alert';
import {
  setPendingPushDecliningUsage,
  setPendingPushRating,
  setPendingPushWhatsNext,
} from './slices/pending-pushes';
import type { AppDispatch } from './types';

/** Services that do not know the store announce their outcomes; here they become actions. */
export function configureObservers(dispatch: AppDispatch) {
  registerListener(Events.REMOTE_CONFIG_LOADING_COMPLETED, ({ config }) => {
    dispatch([setRemoteConfig(config)]);
  });
}

/**
 * No event is named, so this is not limited to the listener registered above.
 */
export function removeRegisteredSubscriptions() {
  removeAllListeners();
}
