/** Settings that the service can change while the app is in use. */
export interface RemoteSettings {
  setDefaults(defaults: Record<string, string | number | boolean>): Promise<void>;
  /** Fetches unless the last fetch is younger than the interval; rejects when the service cannot be read. */
  fetch(minimumIntervalSeconds: number): Promise<void>;
  /** Makes the fetched values current. Resolves to false if nothing has changed. */
  activate(): Promise<boolean>;
  /** The values as texts, by key. */
  getAll(): Record<string, string>;
}
