/** Where an instance keeps its texts. */
export interface TextRecords {
  get(key: string): string | undefined;
  set(key: string, text: string): void;
  delete(key: string): void;
  keys(): string[];
}

/**
 * The browser's storage, or one in memory if the browser doesn't allow it. The app then forgets
 * everything when it ends.
 */
function openStorage(): Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> & {
  names(): string[];
} {
  try {
    const storage = window.localStorage;
    return {
      getItem: (name) => storage.getItem(name),
      setItem: (name, text) => storage.setItem(name, text),
      removeItem: (name) => storage.removeItem(name),
      names: () => Object.keys(storage),
    };
  } catch {
    const texts = new Map<string, string>();
    return {
      getItem: (name) => texts.get(name) ?? null,
      setItem: (name, text) => texts.set(name, text),
      removeItem: (name) => texts.delete(name),
      names: () => [...texts.keys()],
    };
  }
}

const storage = openStorage();

/** The name of a browser entry: "<instance>/<key>". */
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
  };
}
