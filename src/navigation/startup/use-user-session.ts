/*
 * Works out from stored values whether a push token has to be registered, and registers it with a
 * mutation. A successful answer is written back to the same storage, so the registration stops
 * being due. Failures of the import or the request are not caught here; the caller has to handle
 * them.
 */
import { useApolloClient } from '@apollo/client/react';
import { tokenStore } from '@/session/tokens';
import { StorageKeysDictionary } from '@/shell/constants';
import { trackEvent } from '@/shell/reporting';
import { get, getBoolean, set, useStorage } from '@/shell/storage';

const {
  CURRENT_PUSH_NOTIFICATION_TOKEN,
  PUSH_NOTIFICATION_TOKEN_CHANGED,
  PUSH_NOTIFICATION_TOKEN_ID,
} = StorageKeysDictionary;

/**
 * Imported only when a registration really goes ahead, so an ordinary start does not wait for this
 * module.
 */
const loadNotifications = () => import('@/features/notifications');

/** Whether the member's push token still has to be registered with the back end. */
export function useIsRegistrationDue(isMirel: boolean): boolean {
  const [token] = useStorage(CURRENT_PUSH_NOTIFICATION_TOKEN);
  const [tokenId] = useStorage(PUSH_NOTIFICATION_TOKEN_ID);
  const [hasChanged] = useStorage(PUSH_NOTIFICATION_TOKEN_CHANGED);
  // A token without a stored id is due. One that has an id becomes due again only when the change
  // flag reads 'true'.
  return isMirel && Boolean(token) && (!tokenId || hasChanged === 'true');
}

export function useUserSession(isMirel: boolean): [() => Promise<void>] {
  const client = useApolloClient();
  const isDue = useIsRegistrationDue(isMirel);

  async function registerPushToken() {
    const token = get(CURRENT_PUSH_NOTIFICATION_TOKEN);
    if (!isDue || !token) return;
    const { session_state: sessionId } = tokenStore.get().access_info;
    if (!sessionId) return;
    const { getAppData, REGISTER_PUSH_NOTIFICATION_TOKEN_LOGGED } = await loadNotifications();
    const { data } = await client.mutate({
      mutation: REGISTER_PUSH_NOTIFICATION_TOKEN_LOGGED,
      variables: { token, sessionId, appData: await getAppData() },
    });
    const answer = data?.registerPushNotificationToken;
    // Any other answer leaves the storage untouched, so the registration stays due and can be
    // tried again.
    if (answer?.__typename !== 'UserSessionSuccess' || !answer.tokenId) return;
    set(PUSH_NOTIFICATION_TOKEN_ID, answer.tokenId);
    if (getBoolean(PUSH_NOTIFICATION_TOKEN_CHANGED)) set(PUSH_NOTIFICATION_TOKEN_CHANGED, false);
    trackEvent('push_token_registered_app_open');
  }

  return [registerPushToken];
}
