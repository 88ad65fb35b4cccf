import { addPageStyle } from '../page-style';
import { notePress, waitOf } from './guard';
import { beginPress, forgetPress, liesAt } from './place';
import type { ShowWaits, TimeOf, Waiting, WhenDrawn } from './types';

/**
 * Makes untouchable what takes no press yet; what it lies on can still be scrolled. Pages in frames
 * handle their own presses.
 */
const css = `
[data-new],
html[data-arriving] :is(a, button, input, textarea, select, [tabindex="0"], [role="group"][tabindex]):not([data-scrolling], [data-always-pressable] *) {
  pointer-events: none !important;
}
html[data-arriving] iframe { pointer-events: auto; }`;

const waiting = new Set<Waiting>();
let timer: ReturnType<typeof setTimeout> | undefined;
let isWatching = false;
let isPlanned = false;
let isDrawing = false;

function update() {
  isPlanned = false;
  clearTimeout(timer);
  const screenWait = waitOf();
  const waits = [screenWait];
  document.documentElement.toggleAttribute('data-arriving', screenWait > 0);
  for (const control of waiting) {
    const wait = waitOf(control);
    waits.push(wait);
    // The screen's own mark is enough while there is one.
    if (screenWait > 0) continue;
    if (wait === 0) waiting.delete(control);
    if (control.element instanceof Element) {
      control.element.toggleAttribute('data-new', wait > 0);
    }
  }
  const next = Math.min(...waits.filter((wait) => wait > 0));
  if (Number.isFinite(next)) timer = setTimeout(update, next);
}

const isFree = ({ target }: Event) =>
  target instanceof Element && target.closest('[data-always-pressable]') !== null;

/**
 * Whether the press would have met the control, could it be touched. A new row may lie at that place
 * and yet out of sight, behind the header of its list.
 */
function hasLetThrough({ element }: Waiting, { clientX, clientY }: MouseEvent): boolean {
  if (!(element instanceof Element)) return false;
  element.removeAttribute('data-new');
  const met = document.elementFromPoint(clientX, clientY);
  element.setAttribute('data-new', '');
  return element.contains(met);
}

/**
 * Stops clicks on elements that are no controls of the app, such as the map, and those that fall
 * through a control that can't be touched yet.
 */
function keepClick(event: MouseEvent) {
  // Clicks of scripts are let through.
  if (!event.isTrusted || isFree(event)) return;
  const { timeStamp: at, pageX: x, pageY: y } = event;
  const isByHand = event.detail > 0;
  const isArriving = waitOf(undefined, at) > 0;
  const early = [...waiting].find(
    (control) =>
      isByHand &&
      waitOf(control, at) > 0 &&
      liesAt(control.element, { x, y }) &&
      (isArriving || hasLetThrough(control, event)),
  );
  if (!early && !isArriving) return;
  notePress(at);
  early?.showEarly?.();
  update();
  event.preventDefault();
  event.stopPropagation();
}

/** Stops the second click of a double click from selecting text, but not from moving the focus. */
function keepSelection(event: MouseEvent) {
  if (waitOf(undefined, event.timeStamp) > 0 && !isFree(event)) event.preventDefault();
}

/**
 * Counts presses that meet nothing, too, as when the focused control has just gone. Links inside a
 * text take the key without a click, so it is stopped here.
 */
function keepKey(event: KeyboardEvent) {
  const { key, target, timeStamp: at } = event;
  const isTyped = target instanceof Element && target.matches('input, textarea');
  if (key !== 'Enter' && (key !== ' ' || isTyped)) return forgetPress();
  beginPress(at);
  const isLink = target instanceof Element && target.matches('a, [role="link"]');
  const isEarly = isLink && !isFree(event) && waitOf(undefined, at) > 0;
  notePress(at);
  if (!isEarly) return;
  update();
  event.preventDefault();
  event.stopPropagation();
}

function watch() {
  isWatching = true;
  addPageStyle(css);
  // Not at the window, where browser tests stop a click whose target something covers.
  document.addEventListener('pointerdown', ({ timeStamp }) => beginPress(timeStamp), true);
  document.addEventListener('pointerup', ({ timeStamp }) => notePress(timeStamp), true);
  document.addEventListener('click', keepClick, true);
  document.addEventListener('mousedown', keepSelection, true);
  document.addEventListener('keydown', keepKey, true);
  // Both mean that the member scrolls.
  document.addEventListener('pointercancel', forgetPress, true);
  document.addEventListener('wheel', forgetPress, { capture: true, passive: true });
}

export const showWaits: ShowWaits = (control) => {
  if (!isWatching) watch();
  if (control) waiting.add(control);
  // Once for all controls that one rendering brings, and before it is painted.
  if (!isPlanned) queueMicrotask(update);
  isPlanned = true;
};

export const whenDrawn: WhenDrawn = (then) => {
  if (isDrawing) return;
  isDrawing = true;
  requestAnimationFrame(() => {
    isDrawing = false;
    then();
    update();
  });
};

export const timeOf: TimeOf = (event) => event?.timeStamp ?? performance.now();
