import type { Notification, NotificationRequest, NotificationResponse } from 'expo-notifications';
import { appState } from '../app-state';
import { subscribeLater } from '../later';
import { os } from '../os';
import { isFromPush, toTexts } from './content';
import type { LocalNotification, LocalNotificationEvent, LocalNotifications } from './types';

export type * from './types';

const loadKit = () => import('expo-notifications');

const vibrationPattern = [0, 250, 250, 250];

/** Where a scheduled notification keeps what the system does not give back. */
const kept = { channelId: 'kestova.channelId', at: 'kestova.at' };

function toLocalNotification({ identifier, content }: NotificationRequest): LocalNotification {
  const { [kept.channelId]: channelId, [kept.at]: _at, ...data } = toTexts(content.data);
  return {
    id: identifier,
    title: content.title ?? '',
    body: content.body ?? '',
    data,
    channelId,
    categoryId: content.categoryIdentifier ?? undefined,
  };
}

const defaultAction = 'expo.modules.notifications.actions.DEFAULT';

function toEvent({ notification, actionIdentifier }: NotificationResponse): LocalNotificationEvent {
  const local = toLocalNotification(notification.request);
  return actionIdentifier === defaultAction
    ? { type: 'press', notification: local }
    : { type: 'action', notification: local, actionId: actionIdentifier };
}

function onResponse(isWanted: () => boolean, listener: (event: LocalNotificationEvent) => void) {
  return subscribeLater(async () =>
    (await loadKit()).addNotificationResponseReceivedListener((response) => {
      if (!isFromPush(response.notification) && isWanted()) listener(toEvent(response));
    }),
  );
}

const isActive = () => appState.current() === 'active';

export const localNotifications: LocalNotifications = {
  async createChannel({ id, name, importance, sound, vibration }) {
    if (os !== 'android') return;
    const { AndroidImportance, setNotificationChannelAsync } = await loadKit();
    await setNotificationChannelAsync(id, {
      name,
      importance: importance === 'high' ? AndroidImportance.HIGH : AndroidImportance.DEFAULT,
      sound: sound ? 'default' : null,
      enableVibrate: vibration,
      vibrationPattern: vibration ? vibrationPattern : null,
    });
  },
  async setCategory(id, actions) {
    const { setNotificationCategoryAsync } = await loadKit();
    await setNotificationCategoryAsync(
      id,
      actions.map((action) => ({ identifier: action.id, buttonTitle: action.title })),
    );
  },
  async schedule({ id, title, body, data, channelId, categoryId }, at) {
    const { SchedulableTriggerInputTypes, scheduleNotificationAsync } = await loadKit();
    const isLater = at !== undefined && at > Date.now();
    await scheduleNotificationAsync({
      identifier: id,
      content: {
        title,
        body,
        categoryIdentifier: categoryId,
        data: {
          ...data,
          ...(channelId && { [kept.channelId]: channelId }),
          ...(isLater && { [kept.at]: String(at) }),
        },
      },
      trigger: isLater
        ? { type: SchedulableTriggerInputTypes.DATE, date: at, channelId }
        : channelId
          ? { channelId }
          : null,
    });
  },
  async cancel(id) {
    const { cancelScheduledNotificationAsync, dismissNotificationAsync } = await loadKit();
    await cancelScheduledNotificationAsync(id);
    await dismissNotificationAsync(id);
  },
  async getScheduled() {
    const { getAllScheduledNotificationsAsync } = await loadKit();
    const requests = await getAllScheduledNotificationsAsync();
    return requests.map((request) => ({
      notification: toLocalNotification(request),
      at: Number(toTexts(request.content.data)[kept.at] ?? 0),
    }));
  },
  async getSettings() {
    const { getPermissionsAsync } = await loadKit();
    const { granted, canAskAgain } = await getPermissionsAsync();
    if (granted) return { authorizationStatus: 1 };
    return { authorizationStatus: canAskAgain ? -1 : 0 };
  },
  onForegroundEvent(listener) {
    const stopResponses = onResponse(isActive, listener);
    const stopDeliveries = subscribeLater(async () =>
      (await loadKit()).addNotificationReceivedListener((notification: Notification) => {
        if (isFromPush(notification) || !isActive()) return;
        listener({ type: 'delivered', notification: toLocalNotification(notification.request) });
      }),
    );
    return () => {
      stopResponses();
      stopDeliveries();
    };
  },
  onBackgroundEvent(handler) {
    onResponse(
      () => !isActive(),
      (event) => void handler(event),
    );
  },
};
