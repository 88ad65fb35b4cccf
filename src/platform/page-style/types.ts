export interface PageStyle {
  /** Adds CSS rules to the browser's page. Does nothing on phones. */
  addPageStyle(css: string): void;
  /** Sets the page's language, which screen readers use. */
  setPageLanguage(tag: string): void;
}
