import { loadFonts } from '@/platform/fonts';
import { addPageStyle } from '@/platform/page-style';
import { palette } from './tokens';

/**
 * Lets a browser move a list without painting its rows again. The margin keeps room for shadows and
 * focus rings; browsers that don't support it would cut them off, and so get no such rule.
 */
const rows =
  '@supports(overflow-clip-margin:24px){[data-row]{contain:paint;overflow-clip-margin:24px}}';

/**
 * Titles, dialogs and web pages take the focus only so that the keyboard and a screen reader start
 * there. They get no focus ring.
 */
const holders = ':is([tabindex="-1"],iframe):focus-visible{outline:none}';

/**
 * Loads the fonts, and gives everything but text fields a focus ring that shows on light and dark
 * backgrounds. Called once at the start.
 */
export function prepareLook(): void {
  loadFonts();
  addPageStyle(
    `:focus-visible:not(input,textarea){outline:3px solid ${palette.relaxNew};outline-offset:2px}${holders}${rows}`,
  );
}
