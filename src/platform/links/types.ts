export interface Links {
  /** The address that launched the app. */
  getInitialUrl(): Promise<string | null>;
  /** Calls back for each address that opens the running app; returns the way to stop. */
  onUrl(listener: (url: string) => void): () => void;
  canOpen(url: string): Promise<boolean>;
  /** Opens an address outside the app; rejects when nothing takes it. */
  open(url: string): Promise<void>;
  /** The app's own page in the system settings. */
  openSettings(): Promise<void>;
}
