export interface Fonts {
  /** The family to ask for, with what stands in for it until its file is there. */
  fontFamily(name: string): string;
  /** Called once at the start; texts are shown in the meantime. */
  loadFonts(): void;
}
