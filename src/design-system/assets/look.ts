import { loadFonts } from '@/platform/fonts';
import { addPageStyle } from '@/platform/page-style';
import { palette } from './tokens';

/**
 * Called once at the start: the faces, and a focus ring that shows on light and on dark grounds. A
 * text field's frame shows the focus by itself.
 */
export function prepareLook(): void {
  loadFonts();
  addPageStyle(
    `:focus-visible:not(input,textarea){outline:3px solid ${palette.relaxNew};outline-offset:2px}`,
  );
}
