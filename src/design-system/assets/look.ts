import { loadFonts } from '@/platform/fonts';
import { addPageStyle } from '@/platform/page-style';
import { palette } from './tokens';

/** Called once at the start: the faces, and a focus ring that shows on light and on dark grounds. */
export function prepareLook(): void {
  loadFonts();
  addPageStyle(`:focus-visible{outline:3px solid ${palette.relaxNew};outline-offset:2px}`);
}
