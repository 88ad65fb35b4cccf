import { appState } from '../app-state';
import { openFastStore } from '../fast-store';
import { permissions } from '../permissions';
import type { LocalNotification, LocalNotificationEvent, LocalNotifications } from './types';

export type * from './types';

interface Scheduled {
  notification: LocalNotification;
  at: number;
}

/** Keeps scheduled notifications for the next start, which shows those that are overdue. */
const store = openFastStore({ id: 'local-notifications' });

/** The longest delay of a browser's timer. */
const longestWaitMs = 2 ** 31 - 1;

const timers = new Map<string, ReturnType<typeof setTimeout>>();
const foregroundListeners = new Set<(event: LocalNotificationEvent) => void>();
let backgroundHandler: ((event: LocalNotificationEvent) => Promise<void>) | undefined;

function tell(event: LocalNotificationEvent) {
  const isUnheard = event.type === 'press' && foregroundListeners.size === 0;
  if (appState.current() !== 'active' || isUnheard) {
    void backgroundHandler?.(event);
    return;
  }
  for (const listener of [...foregroundListeners]) listener(event);
}

const shownOutside = new Set<Notification>();

function showOutside(notification: LocalNotification) {
  if (!('Notification' in window) || Notification.permission !== 'granted') return;
  const { id, title, body } = notification;
  try {
    const shown = new Notification(title, { body, tag: id });
    shownOutside.add(shown);
    shown.onclose = () => shownOutside.delete(shown);
    shown.onclick = () => {
      window.focus();
      shown.close();
      tell({ type: 'press', notification });
    };
  } catch {
    // Browsers on some phones show notifications only from service workers.
  }
}

function show(notification: LocalNotification) {
  showOutside(notification);
  tell({ type: 'delivered', notification });
}

function wait(scheduled: Scheduled) {
  const { notification, at } = scheduled;
  clearTimeout(timers.get(notification.id));
  const left = at - Date.now();
  const end = () => {
    if (left > longestWaitMs) return wait(scheduled);
    forget(notification.id);
    show(notification);
  };
  timers.set(notification.id, setTimeout(end, Math.min(Math.max(left, 0), longestWaitMs)));
}

function forget(id: string) {
  clearTimeout(timers.get(id));
  timers.delete(id);
  store.delete(id);
}

const isScheduled = (value: unknown): value is Scheduled =>
  typeof value === 'object' &&
  value !== null &&
  'at' in value &&
  typeof value.at === 'number' &&
  'notification' in value &&
  typeof value.notification === 'object';

function readScheduled(): Scheduled[] {
  return store.getAllKeys().flatMap((id) => {
    const scheduled: unknown = JSON.parse(store.getString(id) ?? 'null');
    return isScheduled(scheduled) ? [scheduled] : [];
  });
}

for (const scheduled of readScheduled()) wait(scheduled);

export const localNotifications: LocalNotifications = {
  /** Does nothing: browsers have no channels. */
  createChannel: async () => {},
  setCategory: async () => {},
  async schedule(notification, at) {
    forget(notification.id);
    if (at === undefined || at <= Date.now()) return show(notification);
    const scheduled = { notification, at };
    store.set(notification.id, JSON.stringify(scheduled));
    wait(scheduled);
  },
  cancel: async (id) => forget(id),
  async clearShown() {
    for (const notification of shownOutside) notification.close();
    shownOutside.clear();
  },
  getScheduled: async () => readScheduled(),
  async getSettings() {
    const { status } = await permissions.checkNotifications();
    return { authorizationStatus: status === 'granted' ? 1 : 0 };
  },
  onForegroundEvent(listener) {
    foregroundListeners.add(listener);
    return () => foregroundListeners.delete(listener);
  },
  onBackgroundEvent(handler) {
    backgroundHandler = handler;
  },
};
