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

function focusWhenShown(
  element: HTMLElement,
  options?: FocusOptions,
  until = performance.now() + HIDDEN_MS,
) {
  const isHidden = getComputedStyle(element).visibility === 'hidden';
  if (isHidden && performance.now() < until)
    requestAnimationFrame(() => focusWhenShown(element, options, until));
  else element.focus(options);
}

/**
 * Gives the focus to something that stays, and goes on from there after some time. A screen reader whose
 * place has gone looks for a new one by itself. It says nothing of that, and often it is what gets the
 * focus next. Who presses Tab or types goes on at once. Returns a function that ends the wait.
 */
export function focusByWayOf(frame: HTMLElement, ms: number, goOn: () => void): () => void {
  const wait = new AbortController();
  const { signal } = wait;
  function leave() {
    if (signal.aborted) return;
    wait.abort();
    goOn();
  }
  const leaveByKey = ({ key }: KeyboardEvent) => {
    if (key === 'Tab' || (key.length === 1 && key !== ' ')) leave();
  };
  frame.addEventListener('keydown', leaveByKey, { signal });
  setTimeout(leave, ms);
  frame.focus({ preventScroll: true });
  getSelection()?.removeAllRanges();
  return () => wait.abort();
}

/** Time for a screen reader to say that a dialog has the focus. Until then nothing takes a press. */
const DIALOG_MS = 600;

/** For an element whose dialog has lost the focus, with a button or to another dialog. */
export function focusInDialog(element: HTMLElement) {
  const dialog = element.closest<HTMLElement>('[role="dialog"]');
  if (!dialog || dialog === element) return focusWhenShown(element);
  element.scrollIntoView({ block: 'nearest' });
  focusByWayOf(dialog, DIALOG_MS, () => {
    const isReadOn = Boolean(getSelection()?.rangeCount);
    if (document.activeElement === dialog && !isReadOn)
      focusWhenShown(element, { preventScroll: true });
  });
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
    (isLost ? focusInDialog : focusWhenShown)(target ?? view);
  },
};
