import type { ExitApp, OnBackPress, PopOnBackPress } from './types';

export type * from './types';

/**
 * History entries that the app adds and stays on, so that the browser's Back doesn't leave the page.
 * Back leads to the entry before, which counts as a press of the back key; once no further press
 * follows, the app goes forward to the last guard again. Each press adds a guard until there are
 * enough for several quick presses of Back.
 *
 * Guards are only added while the browser knows of a fresh press: it skips all others when the
 * member presses its Back, though not when a script goes back.
 */
interface Guard {
  /** How many guards there are, with this one. */
  count: number;
  /** How many entries there are after the page's own. Pages in frames add some, too. */
  steps: number;
  /** The length of the history when this guard was added. */
  length: number;
}

const ENOUGH_GUARDS = 5;
const QUICK_PRESS_MS = 1000;

/** From this length on, which differs between browsers, a new entry may take the place of the oldest. */
const FULL_HISTORY = 50;

/** The page's own entry. */
const start: Guard = { count: 0, steps: 0, length: 0 };

const listeners: (() => boolean)[] = [];
let pop = () => false;
let here = start;
let top = start;
let hadFrames = false;
let isListening = false;
let isLeaving = false;
let returning: ReturnType<typeof setTimeout> | undefined;

const currentGuard = (): Guard => window.history.state?.guard ?? start;

/**
 * Adds a guard where one is needed. Pages in frames add entries too. While such a frame is open, Back
 * moves within it. After it has closed, its entries would each take a press, so a new guard goes on
 * top of them.
 */
function keepGuard(isPress = false) {
  const { history, navigator, frames } = window;
  const { count, steps, length } = currentGuard();
  if (!navigator.userActivation.isActive || (count < top.count && !isPress)) return;
  if (count > 0 && frames.length > 0) {
    hadFrames = true;
    return;
  }
  const isCovered = history.length > length || (hadFrames && history.length >= FULL_HISTORY);
  if (count > 0 && !isCovered && !(isPress && count < ENOUGH_GUARDS)) return;
  history.pushState(null, '');
  const added = count > 0 ? Math.max(1, history.length - length) : 1;
  top = { count: count + 1, steps: steps + added, length: history.length };
  here = top;
  hadFrames = false;
  history.replaceState({ guard: top }, '');
}

function findGuard() {
  here = currentGuard();
}

function listen() {
  if (isListening) return;
  isListening = true;
  findGuard();
  top = here;
  window.addEventListener('popstate', stepped);
  // The browser may bring the page back as it was, but on another entry.
  window.addEventListener('pageshow', findGuard);
  // A step forward now would call off the way to another page.
  window.addEventListener('beforeunload', () => clearTimeout(returning));
  document.addEventListener('close', keepGuardSoon, true);
  // Before the press opens anything. Presses in a frame are only noticed by what they lead to.
  window.addEventListener('click', clicked, true);
  window.addEventListener('keydown', keyPressed, true);
}

/** The click that a key makes is no press of its own. */
const clicked = ({ detail }: MouseEvent) => keepGuard(detail > 0);

/** Other keys, such as those of the browser's own Back, may be no press to the browser. */
function keyPressed({ key, repeat }: KeyboardEvent) {
  if (key === 'Enter' || key === ' ') keepGuard(!repeat);
}

/** Waits a moment, because a closing dialog removes its frame only then. */
function keepGuardSoon() {
  setTimeout(keepGuard);
}

/**
 * Closes the topmost system alert or in-app browser, which are `dialog` elements above everything
 * else.
 */
function cancelDialog() {
  const dialog = [...document.querySelectorAll('dialog')].filter(({ open }) => open).pop();
  if (dialog?.dispatchEvent(new Event('cancel', { cancelable: true }))) dialog.close();
  return dialog !== undefined;
}

/** Goes back past all entries that the app and its frames have added, or to the oldest one. */
function leave() {
  const before = window.history.length - 1 - (top.steps - here.steps);
  const steps = Math.min(here.steps + 1, before);
  here = start;
  if (steps > 0) window.history.go(-steps);
}

function returnToTop() {
  if (here.steps < top.steps) window.history.go(top.steps - here.steps);
}

function stepped() {
  const last = here;
  findGuard();
  if (here.count >= last.count) {
    keepGuardSoon();
    return;
  }
  // An entry of a frame has the state of the guard below it.
  if (here.count === last.count - 1) here = { ...here, steps: last.steps - 1 };
  clearTimeout(returning);
  isLeaving = false;
  const isTaken = cancelDialog() || [...listeners].reverse().some((take) => take()) || pop();
  if (!isTaken || isLeaving) leave();
  else returning = setTimeout(returnToTop, here.count > 1 ? QUICK_PRESS_MS : 0);
}

export const onBackPress: OnBackPress = (listener) => {
  listeners.push(listener);
  listen();
  return () => {
    if (listeners.includes(listener)) listeners.splice(listeners.indexOf(listener), 1);
    keepGuardSoon();
  };
};

export const popOnBackPress: PopOnBackPress = (navigator) => {
  pop = () => {
    const canGoBack = navigator.canGoBack();
    if (canGoBack) navigator.goBack();
    return canGoBack;
  };
  navigator.addListener('state', keepGuardSoon);
  listen();
};

export const exitApp: ExitApp = () => {
  isLeaving = true;
};
