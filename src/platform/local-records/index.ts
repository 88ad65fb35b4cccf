/** Where an instance keeps its texts. */
export interface TextRecords {
  get(key: string): string | undefined;
  set(key: string, text: string): void;
  delete(key: string): void;
  keys(): string[];
  clear(): void;
}

function findStorage(): Storage | undefined {
  try {
    return window.localStorage;
  } catch {
    return undefined;
  }
}

/**
 * A browser that bars the page from its storage, or has no room left in it, still runs the app: what
 * was not stored is known until the page closes.
 */
function openStorage() {
  const storage = findStorage();
  const unstored = new Map<string, string>();
  return {
    getItem: (name: string) => unstored.get(name) ?? storage?.getItem(name),
    setItem(name: string, text: string) {
      unstored.set(name, text);
      try {
        if (!storage) return;
        storage.setItem(name, text);
        unstored.delete(name);
      } catch {
        // What stood there before is no longer so.
        storage?.removeItem(name);
      }
    },
    removeItem(name: string) {
      unstored.delete(name);
      storage?.removeItem(name);
    },
    names: () => [...new Set([...Object.keys(storage ?? {}), ...unstored.keys()])],
  };
}

const storage = openStorage();

/** Browser entries are named "<instance>/<key>". */
export const entryName = (instance: string, key: string) => `${instance}/${key}`;

export function openLocalRecords(instance: string): TextRecords {
  const prefix = entryName(instance, '');
  const keys = () =>
    storage
      .names()
      .filter((name) => name.startsWith(prefix))
      .map((name) => name.slice(prefix.length));
  return {
    get: (key) => storage.getItem(prefix + key) ?? undefined,
    set: (key, text) => storage.setItem(prefix + key, text),
    delete: (key) => storage.removeItem(prefix + key),
    keys,
    clear() {
      for (const key of keys()) storage.removeItem(prefix + key);
    },
  };
}
