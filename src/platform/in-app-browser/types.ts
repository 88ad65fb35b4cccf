export type BrowserSessionResult = { type: 'success'; url: string } | { type: 'cancel' };

export interface BrowserColors {
  toolbar: string;
  secondaryToolbar: string;
  controls: string;
}

export interface PageOptions {
  /** Of the bars and of the buttons on them. */
  toolbar?: string;
  controls?: string;
  /** On iOS, in place of a sheet. */
  fullScreen?: boolean;
  headers?: Record<string, string>;
}

export interface InAppBrowser {
  isAvailable(): Promise<boolean>;
  /** Shows a page; resolves when the member closes it. */
  open(url: string, options?: PageOptions): Promise<void>;
  /** A private session that ends when the page leads to an address beginning with `redirectUrl`. */
  openAuth(url: string, redirectUrl: string, colors?: BrowserColors): Promise<BrowserSessionResult>;
  close(): void;
}
