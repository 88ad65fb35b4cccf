export interface PageStyle {
  /** Adds rules to the page that shows the app in a browser; phones have none. */
  addPageStyle(css: string): void;
}
