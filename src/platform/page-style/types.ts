export interface PageStyle {
  /** Adds rules to the page that shows the app in a browser; phones have none. */
  addPageStyle(css: string): void;
  /** Tells screen readers in which language to read the page. */
  setPageLanguage(tag: string): void;
}
