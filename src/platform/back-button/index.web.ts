import type { ExitApp, OnBackPress, PopOnBackPress } from './types';

export type * from './types';

/**
 * A history entry that the app adds and stays on, so that the browser's Back doesn't leave the
 * page. Back leads to the entry before it, which counts as a press of the back key; then the app
 * goes forward to the guard again.
 *
 * Guards are only added while the browser knows of a fresh press: it skips all others when the
 * member presses its Back, though not when a script goes back.
 */
interface Guard {
  /** The length of the history with the first guard, and with this one. */
  first: number;
  length: number;
  id: number;
}

/** The most entries that browsers keep: from there on the length no longer changes. */
const FULL_HISTORY = 50;

const listeners: (() => boolean)[] = [];
let pop = () => false;
let guard: Guard | undefined;
let isListening = false;
let isReturning = false;
let isLeaving = false;

const isOnGuard = () => window.history.state?.guard?.id === guard?.id;

/**
 * Adds a guard if there is none on top. Pages in frames add entries too. While such a frame is
 * open, Back moves within it. After it has closed, its entries would each take a press, so a new
 * guard goes on top of them.
 */
function keepGuard() {
  const { history, navigator } = window;
  if (!navigator.userActivation.isActive) return;
  const isOnTop = isOnGuard() && history.length === guard?.length && history.length < FULL_HISTORY;
  if (isReturning || isOnTop || (guard && isOnGuard() && window.frames.length > 0)) return;
  history.pushState(null, '');
  const { length } = history;
  guard = { first: guard?.first ?? length, length, id: Math.random() };
  history.replaceState({ guard }, '');
}

function listen() {
  if (isListening) return;
  isListening = true;
  guard = window.history.state?.guard;
  window.addEventListener('popstate', stepped);
  document.addEventListener('close', keepGuardSoon, true);
  // Before the press opens anything. Presses in a frame are only noticed by what they lead to.
  window.addEventListener('click', keepGuard, true);
  window.addEventListener('keydown', keepGuard, true);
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

function stepped() {
  if (!guard || isReturning || isOnGuard()) {
    isReturning = false;
    keepGuardSoon();
    return;
  }
  isReturning = true;
  isLeaving = false;
  const isTaken = cancelDialog() || [...listeners].reverse().some((take) => take()) || pop();
  isReturning = isTaken && !isLeaving;
  // To leave the app, go back past all entries that it and its frames have added.
  window.history.go(isReturning ? 1 : Math.min(-1, guard.first - guard.length - 1));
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
