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
  /** How many guards lie on each other here, with this one and without a frame's entry between. */
  count: number;
  /** How many entries there are after the page's own. Pages in frames add some, too. */
  steps: number;
  /** The length of the history when this guard was added. */
  length: number;
}

/** More than the screens that can lie on each other, and few enough to keep the site before the app. */
const ENOUGH_GUARDS = 20;

/** The page's own entry. */
const start: Guard = { count: 0, steps: 0, length: 0 };

/**
 * In a wide window the app lies in a frame. Its guards are entries of the page around it, because a
 * reload makes a frame forget its own, and Back would then pass them one by one.
 */
const page = window.frameElement ? window.parent : window;

const listeners: (() => boolean)[] = [];
let pop = () => false;
let here = start;
let top = start;
/** Whether a guard was held back because of a page in front. */
let isOwed = false;
let isListening = false;
let isLeaving = false;

const currentGuard = (): Guard => page.history.state?.guard ?? start;

const isInFront = (frame: Element) =>
  frame.getClientRects().length > 0 && !frame.closest('[inert]');

/**
 * Adds a guard after a press, or on top of the entries of a page in a frame. While such a page is in
 * front, Back moves within it. Once it has gone, its entries would each take a press of Back.
 */
function keepGuard(isPress = false) {
  const { history } = page;
  const { count, steps, length } = currentGuard();
  const isBelowTop = steps < top.steps && history.length === top.length;
  if (!window.navigator.userActivation.isActive || (isBelowTop && !isPress)) return;
  if (count > 0 && [...document.querySelectorAll('iframe')].some(isInFront)) {
    isOwed = true;
    return;
  }
  const isWanted = (isPress || isOwed) && count < ENOUGH_GUARDS;
  if (count > 0 && !isWanted && history.length <= length) return;
  history.pushState(null, '');
  const added = count > 0 ? Math.max(1, history.length - length) : 1;
  top = { count: added > 1 ? 1 : count + 1, steps: steps + added, length: history.length };
  here = top;
  isOwed = false;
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
  page.addEventListener('popstate', stepped);
  // The browser may bring the page back as it was, but on another entry.
  page.addEventListener('pageshow', findGuard);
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
function leave(added: number) {
  const before = page.history.length - 1 - (top.steps - added);
  const steps = Math.min(added + 1, before);
  here = start;
  if (steps > 0) page.history.go(-steps);
}

function stepped() {
  const last = here;
  findGuard();
  if (here.steps >= last.steps) {
    keepGuardSoon();
    return;
  }
  // An entry of a frame has the state of the guard below it.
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
