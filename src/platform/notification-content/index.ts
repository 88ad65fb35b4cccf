import type { Notification } from 'expo-notifications';

/** The kit reports what was pushed and what the app scheduled through the same events. */
export function isFromPush({ request: { trigger } }: Notification): boolean {
  return trigger !== null && 'type' in trigger && trigger.type === 'push';
}

/** The part of a notification's data that is text. */
export function toTexts(data: unknown): Record<string, string> {
  if (typeof data !== 'object' || data === null) return {};
  return Object.fromEntries(Object.entries(data).filter(([, value]) => typeof value === 'string'));
}
