import { openFastStore } from '@/platform/fast-store';
import {
  getFallbackResource,
  getNamespaceFallback,
  type TextTable,
} from '@/resources/translations';

export interface FallbackLoader {
  /** The built-in texts of a namespace; null when the language has none. */
  getNamespaceFallback(language: string, namespace: string): Promise<TextTable | null>;
  /** The namespaces whose texts arrive together with this one's. */
  getCompanions(language: string, namespace: string): Promise<readonly string[]>;
}

export const buildFallbackLoader = (): FallbackLoader => ({
  getNamespaceFallback,
  async getCompanions(language, namespace) {
    const resource = await getFallbackResource(language, namespace);
    return Object.keys(resource?.default[language] ?? {});
  },
});

export interface TextCache {
  get(key: string): unknown;
  set(key: string, value: unknown): void;
}

/** Downloaded texts outlive the process. */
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

export type TextEvent = Record<string, unknown>;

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
