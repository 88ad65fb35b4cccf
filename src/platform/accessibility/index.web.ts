import type { AccessibilitySettings } from './types';

export type * from './types';

const reduceMotion = '(prefers-reduced-motion: reduce)';
const matches = async (query: string) => window.matchMedia(query).matches;

const defaultTextSize = 16;

/** Later than this a screen reader would read an announcement again, as a part of the page. */
const ANNOUNCEMENT_MS = 5000;

/**
 * An element whose text screen readers read out when it changes. There is one for the whole page.
 */
let region: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

function openRegion(): HTMLElement {
  if (region) return region;
  region = document.createElement('div');
  region.setAttribute('aria-live', 'polite');
  region.style.cssText =
    'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';
  document.body.append(region);
  return region;
}

/** A view that fades in is hidden until its animation begins, and takes no focus before that. */
const HIDDEN_MS = 1000;

function focusWhenShown(element: HTMLElement, until = performance.now() + HIDDEN_MS) {
  const isHidden = getComputedStyle(element).visibility === 'hidden';
  if (isHidden && performance.now() < until)
    requestAnimationFrame(() => focusWhenShown(element, until));
  else element.focus();
}

/** Time for a screen reader to say that a dialog has the focus. Until then nothing takes a press. */
const DIALOG_MS = 600;

/**
 * A screen reader whose place in a dialog has gone, with a button or with another dialog, looks for a
 * new one by itself. It says nothing of that, and often it is what gets the focus next. So the dialog,
 * which stays, has the focus in between.
 */
export function focusByDialog(element: HTMLElement) {
  const dialog = element.closest<HTMLElement>('[role="dialog"]');
  if (!dialog || dialog === element) return focusWhenShown(element);
  dialog.focus();
  setTimeout(() => {
    if (document.activeElement === dialog) focusWhenShown(element);
  }, DIALOG_MS);
}

export const accessibility: AccessibilitySettings = {
  readsWithinButtons: false,
  /** Browsers don't tell whether a screen reader is used. */
  isScreenReaderEnabled: async () => false,
  isInvertColorsEnabled: () => matches('(inverted-colors: inverted)'),
  isGrayscaleEnabled: () => matches('(monochrome)'),
  isBoldTextEnabled: async () => false,
  isReduceMotionEnabled: () => matches(reduceMotion),
  getFontScale: () =>
    Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / defaultTextSize || 1,
  onChange(setting, listener) {
    if (setting !== 'reduceMotion') return () => {};
    const query = window.matchMedia(reduceMotion);
    const report = () => listener(query.matches);
    query.addEventListener('change', report);
    return () => query.removeEventListener('change', report);
  },
  announce(text) {
    const target = openRegion();
    target.textContent = '';
    clearTimeout(timer);
    // Set a moment after the region is emptied: otherwise the same text twice would be no change.
    timer = setTimeout(() => {
      target.textContent = text;
      timer = setTimeout(() => {
        target.textContent = '';
      }, ANNOUNCEMENT_MS);
    }, 50);
  },
  focus(view: unknown) {
    if (!(view instanceof HTMLElement)) return;
    // A view around a button has no name that could be read.
    const target = view.tabIndex < 0 ? view.querySelector<HTMLElement>('button') : view;
    if (!target) view.tabIndex = -1;
    const isLost = document.activeElement === document.body;
    (isLost ? focusByDialog : focusWhenShown)(target ?? view);
  },
};
