import type { ExitApp, OnBackPress, PopOnBackPress } from './types';

export type * from './types';

/**
 * The app stands on a history entry of its own, the guard. Back steps off it, which counts as a
 * press, and the app steps on it again. It does not add a new one for that: browsers skip entries
 * that a page made without having been touched in between.
 */
interface Guard {
  /** The history's length with the first guard in it, and with this one. */
  first: number;
  length: number;
  id: number;
}

/** Browsers keep no more entries, so from here on the length tells nothing. */
const FULL_HISTORY = 50;

const listeners: (() => boolean)[] = [];
let pop = () => false;
let guard: Guard | undefined;
let isReturning = false;
let isLeaving = false;

const isOnGuard = () => window.history.state?.guard?.id === guard?.id;

/**
 * Pages in frames add entries too. While the frame is there Back goes through them, as the key
 * does in a web view. Afterwards each would swallow a press, so a new guard is laid on top of them.
 */
function keepGuard() {
  const { history } = window;
  if (!guard) {
    guard = history.state?.guard;
    window.addEventListener('popstate', stepped);
    document.addEventListener('close', keepGuardSoon, true);
  }
  const isOnTop = isOnGuard() && history.length === guard?.length && history.length < FULL_HISTORY;
  if (isReturning || isOnTop || (guard && isOnGuard() && window.frames.length > 0)) return;
  history.pushState(null, '');
  const { length } = history;
  guard = { first: guard?.first ?? length, length, id: Math.random() };
  history.replaceState({ guard }, '');
}

/** What closes takes its frame along a moment later. */
function keepGuardSoon() {
  setTimeout(keepGuard);
}

/** Alerts and the in-app browser are the page's own dialogs, and lie above all else. */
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
  // Leaving passes every entry that the app and its frames have made.
  window.history.go(isReturning ? 1 : Math.min(-1, guard.first - guard.length - 1));
}

export const onBackPress: OnBackPress = (listener) => {
  listeners.push(listener);
  keepGuard();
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
  keepGuard();
};

export const exitApp: ExitApp = () => {
  isLeaving = true;
};
