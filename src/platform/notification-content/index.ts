import type { Notification } from 'expo-notifications';

/**
 * Whether a notification was pushed. The kit reports pushed ones and the app's own by the same
 * events.
 */
export function isFromPush({ request: { trigger } }: Notification): boolean {
  return trigger !== null && 'type' in trigger && trigger.type === 'push';
}

/** The values of a notification's data that are texts. */
export function toTexts(data: unknown): Record<string, string> {
  if (typeof data !== 'object' || data === null) return {};
  return Object.fromEntries(Object.entries(data).filter(([, value]) => typeof value === 'string'));
}
