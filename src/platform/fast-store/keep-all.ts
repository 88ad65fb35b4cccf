import type { TextRecords } from '../local-records';

/** What finds no room in the storage is known until the app ends. */
export function keepAll(records: TextRecords): TextRecords {
  const unstored = new Map<string, string>();
  return {
    get: (key) => unstored.get(key) ?? records.get(key),
    set(key, text) {
      try {
        records.set(key, text);
        unstored.delete(key);
      } catch {
        // What stood there before is no longer so.
        records.delete(key);
        unstored.set(key, text);
      }
    },
    delete(key) {
      unstored.delete(key);
      records.delete(key);
    },
    keys: () => [...new Set([...records.keys(), ...unstored.keys()])],
    clear() {
      unstored.clear();
      records.clear();
    },
  };
}
