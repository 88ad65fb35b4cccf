export type BrowserSessionResult = { type: 'success'; url: string } | { type: 'cancel' };

export interface SessionLook {
  /** The colours of the bars and of their buttons. */
  toolbar: string;
  secondaryToolbar: string;
  controls: string;
  /** Browsers only: what screen readers call the button that closes the page. */
  closeLabel: string;
}

export interface PageOptions {
  /** The colours of the bars and of their buttons. */
  toolbar?: string;
  controls?: string;
  /** Covers the whole screen on iOS, where the page is otherwise a sheet. */
  fullScreen?: boolean;
  headers?: Record<string, string>;
  closeLabel?: SessionLook['closeLabel'];
}

export interface InAppBrowser {
  isAvailable(): Promise<boolean>;
  /** Shows a page; resolves when the member closes it. */
  open(url: string, options?: PageOptions): Promise<void>;
  /**
   * Shows a page in a private session, which ends when it leads to an address that begins with
   * `redirectUrl`.
   */
  openAuth(url: string, redirectUrl: string, look?: SessionLook): Promise<BrowserSessionResult>;
  close(): void;
}
