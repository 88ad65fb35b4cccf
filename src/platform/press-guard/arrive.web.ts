import { addPageStyle } from '../page-style';
import { isShut, notePress, shut } from './guard';
import type { Arrive } from './types';

/**
 * Makes controls untouchable while something arrives; what they lie on can still be scrolled. Pages
 * in frames handle their own presses.
 */
const css = `
html[data-arriving] :is(a, button, input, textarea, select, [tabindex="0"], [role="group"][tabindex]):not([data-scrolling], [data-always-pressable] *) {
  pointer-events: none !important;
}
html[data-arriving] iframe { pointer-events: auto; }`;

let timer: ReturnType<typeof setTimeout> | undefined;
let isWatching = false;

const isFree = ({ target }: Event) =>
  target instanceof Element && target.closest('[data-always-pressable]') !== null;

/** Stops clicks on elements that are no controls, such as a backdrop or the map. */
function keepClick(event: MouseEvent) {
  // Clicks of the keyboard and of scripts are let through.
  const isByHand = event.isTrusted && event.detail > 0;
  if (!isShut(event.timeStamp) || !isByHand || isFree(event)) return;
  event.preventDefault();
  event.stopPropagation();
}

const notePointer = (event: PointerEvent) =>
  notePress({ at: event.timeStamp, free: isFree(event) });

/**
 * Stops the second click of a double click from selecting text. What can always be pressed is left
 * out, because the event also moves the focus.
 */
const keepSelection = (event: MouseEvent) => {
  if (isShut(event.timeStamp) && !isFree(event)) event.preventDefault();
};

function watch() {
  isWatching = true;
  addPageStyle(css);
  window.addEventListener('pointerup', notePointer, true);
  window.addEventListener('click', keepClick, true);
  window.addEventListener('mousedown', keepSelection, true);
}

const open = () => document.documentElement.removeAttribute('data-arriving');

export const arrive: Arrive = () => {
  if (!isWatching) watch();
  clearTimeout(timer);
  const wait = shut();
  if (wait === 0) return open();
  document.documentElement.setAttribute('data-arriving', '');
  timer = setTimeout(open, wait);
};
