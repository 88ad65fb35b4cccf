/** The cookies that the app shares with its web views. */
export interface CookieStore {
  /** Stores one cookie from the text of a set-cookie header, as if `url` had answered it. */
  setFromResponse(url: string, header: string): Promise<boolean>;
  /** All cookies that a request to `url` would carry, by name. */
  get(url: string): Promise<Record<string, string>>;
  clearAll(): Promise<void>;
}
