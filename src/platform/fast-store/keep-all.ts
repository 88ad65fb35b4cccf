import type { TextRecords } from '../local-records';

/** Wraps storage so that a text for which it has no room is kept in memory until the app ends. */
export function keepAll(records: TextRecords): TextRecords {
  const unstored = new Map<string, string>();
  return {
    get: (key) => unstored.get(key) ?? records.get(key),
    set(key, text) {
      try {
        records.set(key, text);
        unstored.delete(key);
      } catch {
        // Removes the previous text, which is out of date.
        records.delete(key);
        unstored.set(key, text);
      }
    },
    delete(key) {
      unstored.delete(key);
      records.delete(key);
    },
    keys: () => [...new Set([...records.keys(), ...unstored.keys()])],
  };
}
