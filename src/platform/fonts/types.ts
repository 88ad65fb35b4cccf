export interface Fonts {
  /** The value of `fontFamily`, with a fallback until the font's file is loaded. */
  fontFamily(name: string): string;
  /** Starts loading the fonts. Texts are shown with the fallback until then. */
  loadFonts(): void;
}
