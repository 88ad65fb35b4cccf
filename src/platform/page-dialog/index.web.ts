/*
 * Holds the look of the page's dialogs and the class name that applies it. The style is added on
 * the first call, and later calls do nothing.
 */
import { addPageStyle } from '../page-style';

/**
 * Must stay equal to the class in the selectors below, which spell it out.
 */
export const dialogClass = 'page-dialog';

/**
 * On a page 360px wide the dialog gets 312px, as 100vw - 48px is then below 320px. `pre-line`
 * keeps the line breaks of a paragraph's text.
 */
const css = `
.page-dialog {
  width: min(320px, calc(100vw - 48px)); padding: 24px; border: 0; border-radius: 20px;
  background: #fff; color: #1c1917; font: 16px/1.5 Inter, system-ui, sans-serif;
  box-shadow: 0 16px 48px rgb(28 25 23 / 24%);
}
.page-dialog::backdrop { background: rgb(28 25 23 / 48%); }
.page-dialog h2 { margin: 0 0 8px; font: 600 20px/1.3 Rubik, system-ui, sans-serif; }
.page-dialog p { margin: 0 0 20px; white-space: pre-line; }
.page-dialog div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; }
.page-dialog :is(button, a) {
  box-sizing: border-box; min-width: 64px; min-height: 44px; padding: 0 16px; border: 0;
  border-radius: 22px; background: #5b34d6; color: #fff; font: inherit; font-weight: 600;
  text-decoration: none; cursor: pointer;
}
.page-dialog a { display: grid; place-content: center; }
.page-dialog button.cancel { background: #f3efe9; color: #1c1917; }
.page-dialog :is(button, a):focus-visible { outline: 3px solid #a78bfa; outline-offset: 2px; }
`;

let isAdded = false;

/** Styles for the dialogs that on a phone the system draws. */
export function addDialogStyle(): void {
  if (!isAdded) addPageStyle(css);
  isAdded = true;
}
