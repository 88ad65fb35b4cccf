export interface Links {
  /** The address that launched the app. */
  getInitialUrl(): Promise<string | null>;
  /** Calls back for each link that opens the running app. Returns a function that stops it. */
  onUrl(listener: (url: string) => void): () => void;
  canOpen(url: string): Promise<boolean>;
  /** Opens an address outside the app. Rejects when no app can open it. */
  open(url: string): Promise<void>;
  /** The app's own page in the system settings. */
  openSettings(): Promise<void>;
}
