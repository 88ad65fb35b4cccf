import * as kit from 'expo-notifications';
import { appState } from '../app-state';
import { collect } from '../collector';
import { isFromPush, toTexts } from '../notification-content';
import type { Push, PushMessage } from './types';

export type * from './types';

function toMessage({ request: { identifier, content, trigger } }: kit.Notification): PushMessage {
  const remote =
    trigger && 'remoteMessage' in trigger ? toTexts(trigger.remoteMessage?.data) : undefined;
  return {
    messageId: identifier,
    title: content.title ?? undefined,
    body: content.body ?? undefined,
    data: { ...remote, ...toTexts(content.data) },
  };
}

const ofPush = (response: kit.NotificationResponse | null) =>
  response && isFromPush(response.notification) ? toMessage(response.notification) : null;

/**
 * Calls back for messages that arrive while the app is active, or while it runs in the background.
 */
function onArrival(whileActive: boolean, listener: (message: PushMessage) => void) {
  const subscription = kit.addNotificationReceivedListener((notification) => {
    const isActive = appState.current() === 'active';
    if (isFromPush(notification) && isActive === whileActive) listener(toMessage(notification));
  });
  return () => subscription.remove();
}

/** The last token, because the kit also reports a token that was only asked for, not changed. */
let knownToken: string | undefined;

export const push: Push = {
  async getToken() {
    const { data } = await kit.getDevicePushTokenAsync();
    knownToken = typeof data === 'string' ? data : undefined;
    return knownToken;
  },
  onTokenRefresh(listener) {
    const subscription = kit.addPushTokenListener(({ data }) => {
      if (typeof data !== 'string' || data === knownToken) return;
      knownToken = data;
      listener(data);
    });
    return () => subscription.remove();
  },
  getInitialNotification: async () => ofPush(kit.getLastNotificationResponse()),
  onNotificationOpened(listener) {
    const subscription = kit.addNotificationResponseReceivedListener((response) => {
      const message = ofPush(response);
      if (message) listener(message);
    });
    return () => subscription.remove();
  },
  onForegroundMessage: (listener) => onArrival(true, listener),
  setBackgroundHandler(handler) {
    onArrival(false, (message) => void handler(message));
  },
  async setDeliveryMetricsExport(enabled) {
    collect('user', { service: 'push', deliveryMetrics: enabled });
  },
};
