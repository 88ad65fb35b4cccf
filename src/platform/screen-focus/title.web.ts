export const HEADINGS = 'h1, h2, h3, h4, h5, h6, [role="heading"]';
export const CONTROLS =
  'a[href], button, input, textarea, select, iframe:not([inert]), [tabindex="0"]';

/** A title has the back button and a few icons before it. Any heading further down is a section's. */
const MOST_CONTROLS_BEFORE_TITLE = 3;

/**
 * Whether the element is in sight and nothing covers it. Hidden tabs are asked for first, as their
 * layout would have to be made. Safari has `checkVisibility` only since 17.4.
 */
export const isReachable = (element: Element) =>
  !element.closest('[inert]') && element.getClientRects().length > 0;

/** Headlines contain it to keep a word on one line. In the browser's history nobody would find them. */
const WORD_JOINER = /\u2060/g;

/** The text of a heading, or the title of a web view's page. */
export const wordsOf = (title?: HTMLElement) =>
  title?.textContent?.replace(WORD_JOINER, '') || title?.title || '';

/**
 * Finds the heading that names the screen, or the web page that it shows. A placeholder before any
 * heading means that the title is still on its way, and what follows belongs to a section. It runs on
 * every change of the screen, so it stops at the first control that is too many.
 */
export function findTitle(screen: HTMLElement): HTMLElement | undefined {
  const elements = document.createTreeWalker(screen, NodeFilter.SHOW_ELEMENT);
  let controls = 0;
  while (controls <= MOST_CONTROLS_BEFORE_TITLE && elements.nextNode()) {
    const { currentNode: element } = elements;
    if (!(element instanceof HTMLElement)) continue;
    const isTitle = element.matches(`${HEADINGS}, iframe`) && wordsOf(element);
    if (isTitle && isReachable(element)) return element;
    if (element.ariaBusy === 'true' && isReachable(element)) return;
    if (element.matches(CONTROLS)) controls += 1;
  }
}

/** Finds what a screen without a title begins with: a section's heading, or a map. */
export const findSection = (screen: HTMLElement) =>
  [...screen.querySelectorAll<HTMLElement>(`${HEADINGS}, [role="region"]`)]
    // The frame of a search field may be a heading, too.
    .filter((section) => !section.querySelector(CONTROLS))
    .find(isReachable);
