import type { Notification, NotificationResponse } from 'expo-notifications';
import { appState } from '../app-state';
import { collect } from '../collector';
import { subscribeLater } from '../later';
import { isFromPush, toTexts } from '../local-notifications/content';
import type { Push, PushMessage } from './types';

export type * from './types';

const loadKit = () => import('expo-notifications');

function toMessage({ request: { identifier, content, trigger } }: Notification): PushMessage {
  const remote =
    trigger && 'remoteMessage' in trigger ? toTexts(trigger.remoteMessage?.data) : undefined;
  return {
    messageId: identifier,
    title: content.title ?? undefined,
    body: content.body ?? undefined,
    data: { ...remote, ...toTexts(content.data) },
  };
}

const ofPush = (response: NotificationResponse | null) =>
  response && isFromPush(response.notification) ? toMessage(response.notification) : null;

export const push: Push = {
  async getToken() {
    const { getDevicePushTokenAsync } = await loadKit();
    const { data } = await getDevicePushTokenAsync();
    return typeof data === 'string' ? data : undefined;
  },
  onTokenRefresh: (listener) =>
    subscribeLater(async () =>
      (await loadKit()).addPushTokenListener(({ data }) => {
        if (typeof data === 'string') listener(data);
      }),
    ),
  async getInitialNotification() {
    const { getLastNotificationResponse } = await loadKit();
    return ofPush(getLastNotificationResponse());
  },
  onNotificationOpened: (listener) =>
    subscribeLater(async () =>
      (await loadKit()).addNotificationResponseReceivedListener((response) => {
        const message = ofPush(response);
        if (message) listener(message);
      }),
    ),
  onForegroundMessage: (listener) =>
    subscribeLater(async () =>
      (await loadKit()).addNotificationReceivedListener((notification) => {
        if (isFromPush(notification) && appState.current() === 'active') {
          listener(toMessage(notification));
        }
      }),
    ),
  /** Reaches messages that arrive while the app still runs behind another one. */
  setBackgroundHandler(handler) {
    subscribeLater(async () =>
      (await loadKit()).addNotificationReceivedListener((notification) => {
        if (isFromPush(notification) && appState.current() !== 'active') {
          void handler(toMessage(notification));
        }
      }),
    );
  },
  async setDeliveryMetricsExport(enabled) {
    collect('user', { service: 'push', deliveryMetrics: enabled });
  },
};
