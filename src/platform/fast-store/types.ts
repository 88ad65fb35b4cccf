export interface FastStore {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  set(key: string, value: string | number): void;
  delete(key: string): void;
  contains(key: string): boolean;
  getAllKeys(): string[];
  /** Calls back with the key after each change; returns the way to stop. */
  onChange(listener: (key: string) => void): () => void;
}

export interface FastStoreOptions {
  id: string;
  /** Everything in the instance is encrypted at rest with this key. */
  encryptionKey?: string;
  /**
   * For values that the app needs: if the device is full, they are kept in memory until the app
   * ends. Otherwise `set` throws.
   */
  isVital?: boolean;
}

/** The same id always gives the same instance. */
export type OpenFastStore = (options: FastStoreOptions) => FastStore;
