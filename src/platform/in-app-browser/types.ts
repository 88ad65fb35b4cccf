export type BrowserSessionResult = { type: 'success'; url: string } | { type: 'cancel' };

export interface BrowserColors {
  toolbar: string;
  secondaryToolbar: string;
  controls: string;
}

export interface InAppBrowser {
  isAvailable(): Promise<boolean>;
  /** Shows a page; resolves when the member closes it. */
  open(url: string): Promise<void>;
  /** A private session that ends when the page leads to an address beginning with `redirectUrl`. */
  openAuth(
    url: string,
    redirectUrl: string,
    colors?: BrowserColors,
  ): Promise<BrowserSessionResult>;
  close(): void;
}
