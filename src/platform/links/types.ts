/** What browsers say about a page that opens late, or not by itself. */
export interface PageWords {
  /** In the empty window, until the page comes. */
  waiting(): string;
  /** The page has no address. */
  failed(error: unknown): { title: string; message: string; close: string };
  /** The browser opens the page only when the member presses its link. */
  held(): { title: string; message: string; open: string; close: string };
}

export interface Links {
  /** The address that launched the app. */
  getInitialUrl(): Promise<string | null>;
  /** Calls back for each link that opens the running app. Returns a function that stops it. */
  onUrl(listener: (url: string) => void): () => void;
  canOpen(url: string): Promise<boolean>;
  /**
   * Opens an address outside the app. Rejects when no app can open it.
   *
   * An address that has yet to be found is passed as a promise, and still during the press: later a
   * browser opens no window. Without an address nothing opens.
   */
  open(url: string | Promise<string | undefined>): Promise<void>;
  setWords(words: PageWords): void;
  /** The app's own page in the system settings. */
  openSettings(): Promise<void>;
}
