import { loadFonts } from '@/platform/fonts';
import { addPageStyle } from '@/platform/page-style';
import { palette } from './tokens';

/**
 * A row that paints nothing far outside itself need not be painted again when its list moves. The
 * margin is for shadows and focus rings; a browser that knows none would cut them off.
 */
const rows =
  '@supports(overflow-clip-margin:24px){[data-row]{contain:paint;overflow-clip-margin:24px}}';

/** What takes the focus only so that a screen reader starts there is no control. */
const holders = '[aria-modal][tabindex]:focus-visible{outline:none}';

/**
 * Called once at the start: the faces, and a focus ring that shows on light and on dark grounds. A
 * text field's frame shows the focus by itself.
 */
export function prepareLook(): void {
  loadFonts();
  addPageStyle(
    `:focus-visible:not(input,textarea){outline:3px solid ${palette.relaxNew};outline-offset:2px}${holders}${rows}`,
  );
}
