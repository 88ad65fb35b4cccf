import { collect } from '../collector';
import { openFastStore } from '../fast-store';
import { randomUuid } from '../random';
import type { Push, PushMessage } from './types';

export type * from './types';

/**
 * No push reaches a browser from the local service. Tests and demos play one:
 *
 *     window.dispatchEvent(new CustomEvent('push-opened', { detail: { data: { screen: 'Settings' } } }))
 *
 * - "push-opened": a notification was pressed; "push-received": one arrived while the app is in use;
 * - "push-token": the device got a new token, the `detail`;
 * - a message as JSON in `sessionStorage` under "push-opened" before the page loads launched the app.
 */
const store = openFastStore({ id: 'push' });

function getToken(): string {
  const token = store.getString('token') ?? `browser-${randomUuid()}`;
  store.set('token', token);
  return token;
}

function toMessage(value: unknown): PushMessage | null {
  if (typeof value !== 'object' || value === null) return null;
  const text = (name: string) => {
    const found: unknown = Reflect.get(value, name);
    return typeof found === 'string' ? found : undefined;
  };
  const data: unknown = Reflect.get(value, 'data');
  return {
    messageId: text('messageId'),
    title: text('title'),
    body: text('body'),
    data: Object.fromEntries(Object.entries(data ?? {}).map(([key, item]) => [key, String(item)])),
  };
}

function takeInitialMessage(): PushMessage | null {
  try {
    const text = window.sessionStorage.getItem('push-opened');
    window.sessionStorage.removeItem('push-opened');
    return text === null ? null : toMessage(JSON.parse(text));
  } catch {
    return null;
  }
}

const initial = takeInitialMessage();

function onPlayed(type: string, listener: (detail: unknown) => void): () => void {
  const receive = (event: Event) => {
    if (event instanceof CustomEvent) listener(event.detail);
  };
  window.addEventListener(type, receive);
  return () => window.removeEventListener(type, receive);
}

const onMessage = (type: string, listener: (message: PushMessage) => void) =>
  onPlayed(type, (detail) => {
    const message = toMessage(detail);
    if (message) listener(message);
  });

export const push: Push = {
  getToken: async () => getToken(),
  onTokenRefresh: (listener) =>
    onPlayed('push-token', (token) => {
      if (typeof token !== 'string' || token === '') return;
      store.set('token', token);
      listener(token);
    }),
  getInitialNotification: async () => initial,
  onNotificationOpened: (listener) => onMessage('push-opened', listener),
  onForegroundMessage: (listener) =>
    onMessage('push-received', (message) => {
      if (document.visibilityState === 'visible') listener(message);
    }),
  setBackgroundHandler(handler) {
    onMessage('push-received', (message) => {
      if (document.visibilityState !== 'visible') void handler(message);
    });
  },
  async setDeliveryMetricsExport(enabled) {
    collect('user', { service: 'push', deliveryMetrics: enabled });
  },
};
