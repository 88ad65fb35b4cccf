import * as kit from 'expo-notifications';
import { appState } from '../app-state';
import { isFromPush, toTexts } from '../notification-content';
import { os } from '../os';
import type { LocalNotification, LocalNotificationEvent, LocalNotifications } from './types';

export type * from './types';

const vibrationPattern = [0, 250, 250, 250];

/** Keys under which a notification's data keeps what the system doesn't return. */
const kept = { channelId: 'kestova.channelId', at: 'kestova.at' };

function toLocalNotification({ identifier, content }: kit.NotificationRequest): LocalNotification {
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

function toEvent({
  notification,
  actionIdentifier,
}: kit.NotificationResponse): LocalNotificationEvent {
  const local = toLocalNotification(notification.request);
  return actionIdentifier === kit.DEFAULT_ACTION_IDENTIFIER
    ? { type: 'press', notification: local }
    : { type: 'action', notification: local, actionId: actionIdentifier };
}

const isActive = () => appState.current() === 'active';

let foregroundListeners = 0;

function onResponse(
  isWanted: () => boolean,
  listener: (response: kit.NotificationResponse) => void,
) {
  return kit.addNotificationResponseReceivedListener((response) => {
    if (!isFromPush(response.notification) && isWanted()) listener(response);
  });
}

/**
 * Shows the app's own notifications while it is open, but no pushed ones. Without a handler the
 * system shows none.
 */
function showWhileOpen() {
  kit.setNotificationHandler({
    async handleNotification(notification) {
      const isOwn = !isFromPush(notification);
      return {
        shouldShowBanner: isOwn,
        shouldShowList: isOwn,
        shouldPlaySound: isOwn,
        shouldSetBadge: false,
      };
    },
  });
}

const keyOf = ({ notification, actionIdentifier }: kit.NotificationResponse) =>
  [notification.request.identifier, notification.date, actionIdentifier].join(' ');

function toTrigger(at: number | undefined, channelId?: string): kit.NotificationTriggerInput {
  if (at === undefined) return channelId ? { channelId } : null;
  return { type: kit.SchedulableTriggerInputTypes.DATE, date: at, channelId };
}

export const localNotifications: LocalNotifications = {
  async createChannel({ id, name, importance, sound, vibration }) {
    if (os !== 'android') return;
    await kit.setNotificationChannelAsync(id, {
      name,
      importance:
        importance === 'high' ? kit.AndroidImportance.HIGH : kit.AndroidImportance.DEFAULT,
      // Without this entry the channel has the system's sound.
      ...(!sound && { sound: null }),
      enableVibrate: vibration,
      vibrationPattern: vibration ? vibrationPattern : null,
    });
  },
  async setCategory(id, actions) {
    await kit.setNotificationCategoryAsync(
      id,
      actions.map((action) => ({ identifier: action.id, buttonTitle: action.title })),
    );
  },
  async schedule({ id, title, body, data, channelId, categoryId }, at) {
    const later = at !== undefined && at > Date.now() ? at : undefined;
    await kit.scheduleNotificationAsync({
      identifier: id,
      content: {
        title,
        body,
        categoryIdentifier: categoryId,
        data: {
          ...data,
          ...(channelId && { [kept.channelId]: channelId }),
          ...(later && { [kept.at]: String(later) }),
        },
      },
      trigger: toTrigger(later, channelId),
    });
  },
  async cancel(id) {
    await kit.cancelScheduledNotificationAsync(id);
    await kit.dismissNotificationAsync(id);
  },
  clearShown: () => kit.dismissAllNotificationsAsync(),
  async getScheduled() {
    const requests = await kit.getAllScheduledNotificationsAsync();
    return requests.map((request) => ({
      notification: toLocalNotification(request),
      at: Number(toTexts(request.content.data)[kept.at] ?? 0),
    }));
  },
  async getSettings() {
    const { granted, canAskAgain } = await kit.getPermissionsAsync();
    if (granted) return { authorizationStatus: 1 };
    return { authorizationStatus: canAskAgain ? -1 : 0 };
  },
  onForegroundEvent(listener) {
    foregroundListeners += 1;
    const responses = onResponse(isActive, (response) => listener(toEvent(response)));
    const deliveries = kit.addNotificationReceivedListener((notification) => {
      if (isFromPush(notification) || !isActive()) return;
      listener({ type: 'delivered', notification: toLocalNotification(notification.request) });
    });
    return () => {
      foregroundListeners -= 1;
      responses.remove();
      deliveries.remove();
    };
  },
  onBackgroundEvent(handler) {
    showWhileOpen();
    // The press that launched the app happened before any listener was added. Some systems also
    // report it to listeners.
    const launch = kit.getLastNotificationResponse();
    if (launch && !isFromPush(launch.notification)) {
      kit.clearLastNotificationResponse();
      void handler(toEvent(launch));
    }
    onResponse(
      () => !isActive() || foregroundListeners === 0,
      (response) => {
        if (!launch || keyOf(response) !== keyOf(launch)) void handler(toEvent(response));
      },
    );
  },
};
