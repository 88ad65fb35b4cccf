import { openFastStore } from '@/platform/fast-store';
import { getNamespaceFallback, type TextTable } from '@/resources/translations';

export interface FallbackLoader {
  /**
   * The built-in texts of a namespace; null when the language has none. Rejects when the file can't
   * be loaded.
   */
  getNamespaceFallback(language: string, namespace: string): Promise<TextTable | null>;
}

export const buildFallbackLoader = (): FallbackLoader => ({ getNamespaceFallback });

export interface TextCache {
  get(key: string): unknown;
  set(key: string, value: unknown): void;
}

/** Keeps downloaded texts for the next start. */
export function buildCache(): TextCache {
  const store = openFastStore({ id: 'i18n-native-cache' });
  return {
    set: (key, value) => store.set(key, JSON.stringify(value)),
    get(key) {
      const text = store.getString(key);
      return text ? JSON.parse(text) : null;
    },
  };
}

type TextEvent = Record<string, unknown>;

export interface TextTrack {
  sendEvent(event: TextEvent): void;
}

function sanitizeError(error: unknown): string | null {
  if (error instanceof Error) return `${error.name}: ${error.message}`;
  if (typeof error === 'string') return error || null;
  if (typeof error !== 'object' || error === null) return null;
  try {
    return JSON.stringify(error);
  } catch {
    return 'Error while sanitizing error';
  }
}

export const buildTrack = (
  eventName: string,
  send: (name: string, event: TextEvent) => void,
): TextTrack => ({
  sendEvent: (event) =>
    send(eventName, 'error' in event ? { ...event, error: sanitizeError(event.error) } : event),
});
