/*
 * Turns a server's reminder into a notification with finished, translated texts, and reads its
 * data back when an event arrives. Actions and tracking parameters travel as one JSON text under
 * `data.reminder`. Reading checks their shape again and gives undefined if that text is absent or
 * can't be parsed, which press.ts takes to mean that the notification is no reminder.
 */
import type { LocalNotification } from '@/platform/local-notifications';
import { fieldsOf, isRecord } from '@/shell/helpers';
import { loadNamespaces, t, toNamespace } from '@/shell/i18n';
import { NOTIFICATION_CHANNEL_IDS } from '../channels';
import type { BookingReminder, ReminderAction, ReminderText } from './types';

async function translate({ key, namespace, params }: ReminderText): Promise<string> {
  const ns = toNamespace(namespace);
  if (ns) await loadNamespaces(ns);
  // `ns` comes last so that a parameter of the same name can't replace the namespace.
  return t(key, { ...fieldsOf(params), ns });
}

/** The data of a reminder as JSON, because the system stores only texts. */
interface ReminderPayload {
  action?: ReminderAction;
  /** What each button does, by its id. */
  actions: Record<string, ReminderAction>;
  trackParams: Record<string, unknown>;
}

export async function toLocalNotification(reminder: BookingReminder): Promise<LocalNotification> {
  const { id, categoryId, title, message, data, actions, trackData } = reminder;
  // Buttons without data are left out of `actions`, so a press on one falls back to `action`.
  const payload: ReminderPayload = {
    action: data ?? undefined,
    actions: Object.fromEntries(
      (actions ?? []).flatMap((button) => (button.data ? [[button.action, button.data]] : [])),
    ),
    trackParams: fieldsOf(trackData?.params),
  };
  return {
    id,
    title: await translate(title),
    body: await translate(message),
    categoryId: categoryId ?? undefined,
    channelId: NOTIFICATION_CHANNEL_IDS.firebaseChannel,
    data: { reminder: JSON.stringify(payload) },
  };
}

export function readPayload({ data }: LocalNotification): ReminderPayload | undefined {
  if (!data?.reminder) return undefined;
  try {
    const payload = fieldsOf(JSON.parse(data.reminder));
    const buttons = Object.entries(fieldsOf(payload.actions));
    return {
      action: isRecord(payload.action) ? payload.action : undefined,
      actions: Object.fromEntries(buttons.map(([id, action]) => [id, fieldsOf(action)])),
      trackParams: fieldsOf(payload.trackParams),
    };
  } catch {
    return undefined;
  }
}
