import type { ExitApp, OnBackPress, PopOnBackPress } from './types';

export type * from './types';

/**
 * A history entry that the app has added, so that the browser's Back doesn't leave the page. Each
 * press of a control adds one, whether or not it opens something, and each Back that leads to the
 * entry before counts as a press of the back key. So Back never runs out of guards before it runs
 * out of screens, and the app needn't go forward to them, which would swallow a press made meanwhile.
 *
 * Guards are only added while the browser knows of a fresh press: it skips all others when the
 * member presses its Back, though not when a script goes back.
 */
interface Guard {
  /**
   * How many entries there are after the page's own. A page of another site may add some, which have
   * the state of the guard below them, and through which the browser leads back by itself.
   */
  steps: number;
  /** The length of the history when this guard was added. */
  length: number;
}

/** More than the screens that can lie on each other, and few enough to keep the site before the app. */
const ENOUGH_STEPS = 20;

/** The page's own entry. */
const start: Guard = { steps: 0, length: 0 };

/**
 * In a wide window the app lies in a frame. Its guards are entries of the page around it, because a
 * reload makes a frame forget its own, and Back would then pass them one by one.
 */
const page = window.frameElement ? window.parent : window;

const listeners: (() => boolean)[] = [];
let pop = () => false;
let here = start;
let top = start;
let isListening = false;
let isLeaving = false;

const currentGuard = (): Guard => page.history.state?.guard ?? start;

/** Notes a press before it opens anything. Those in a frame have to be told. */
export function keepGuard() {
  const { history } = page;
  const { steps, length } = currentGuard();
  if (steps >= ENOUGH_STEPS || !window.navigator.userActivation.isActive) return;
  history.pushState(null, '');
  const added = steps > 0 ? Math.max(1, history.length - length) : 1;
  here = { steps: steps + added, length: history.length };
  top = here;
  history.replaceState({ guard: here }, '');
}

function findGuard() {
  here = currentGuard();
}

function listen() {
  if (isListening) return;
  isListening = true;
  findGuard();
  top = here;
  page.addEventListener('popstate', stepped);
  // The browser may bring the page back as it was, but on another entry.
  page.addEventListener('pageshow', findGuard);
  window.addEventListener('click', clicked, true);
  window.addEventListener('keydown', keyPressed, true);
}

/** The click that a key makes is no press of its own. */
function clicked({ detail }: MouseEvent) {
  if (detail > 0) keepGuard();
}

/** Other keys, such as those of the browser's own Back, may be no press to the browser. */
function keyPressed({ key, repeat }: KeyboardEvent) {
  if ((key === 'Enter' || key === ' ') && !repeat) keepGuard();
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
function leave(added: number) {
  const before = page.history.length - 1 - (top.steps - added);
  const steps = Math.min(added + 1, before);
  here = start;
  if (steps > 0) page.history.go(-steps);
}

function stepped() {
  const last = here;
  findGuard();
  if (here.steps >= last.steps) return;
  const isOfFrame = here.steps < last.steps - 1;
  isLeaving = false;
  const isTaken = cancelDialog() || [...listeners].reverse().some((take) => take()) || pop();
  if (!isTaken || isLeaving) leave(isOfFrame ? last.steps - 1 : here.steps);
  // From here the next press would leave the page, or do nothing because the frame has gone.
  else if (here.steps === 0 || (isOfFrame && window.frames.length === 0)) page.history.forward();
}

export const onBackPress: OnBackPress = (listener) => {
  listeners.push(listener);
  listen();
  return () => {
    if (listeners.includes(listener)) listeners.splice(listeners.indexOf(listener), 1);
  };
};

export const popOnBackPress: PopOnBackPress = (navigator) => {
  pop = () => {
    const canGoBack = navigator.canGoBack();
    if (canGoBack) navigator.goBack();
    return canGoBack;
  };
  listen();
};

export const exitApp: ExitApp = () => {
  isLeaving = true;
};
