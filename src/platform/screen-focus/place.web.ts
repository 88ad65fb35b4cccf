import { accessibility, focusByWayOf, focusInDialog } from '../accessibility/index.web';
import { type ControlPlace, findAgain, findNearest, placeOf } from './control-place.web';
import { CONTROLS, findSection, findTitle, isReachable, wordsOf } from './title.web';
import type { DropCaret, RestoreFocus } from './types';

const FIELDS = 'input, textarea, select';

/** Time for a button that a spinner has replaced to come back, or for another screen to open. */
const REPLACED_MS = 1000;

/** Time for a screen to show its title. After it, the screen's name is read out instead. */
const TITLE_MS = 1000;

/** Time for a screen reader to notice where the focus is. It skips what it hears of too late. */
const NOTICED_MS = 300;

const APP_NAME = document.title;

/** On a touch screen, focusing a text field opens the keyboard. */
const opensKeyboard = (element: Element) =>
  element.matches(FIELDS) && window.matchMedia('(pointer: coarse)').matches;

export const dropCaret: DropCaret = () => {
  // In a field it is the member's own.
  if (!document.activeElement?.matches(FIELDS)) getSelection()?.removeAllRanges();
};

function focus(element: HTMLElement) {
  element.focus({ preventScroll: true });
  dropCaret();
}

let restoreInFront: (() => void) | undefined;

export const restoreFocus: RestoreFocus = () => restoreInFront?.();

/** Keeps the focus, the page's title and the announced name of one screen. */
export function createPlace() {
  let screen: HTMLElement | undefined;
  /** An empty element before everything else, which stays as long as the screen. */
  let start: HTMLElement | undefined;
  let title: HTMLElement | undefined;
  let titleWords = '';
  let name = '';
  let saidName = '';
  /** Pressed or focused last. Presses count too, as Safari doesn't focus a pressed button. */
  let last: ControlPlace | undefined;
  /** The title or other text that was given the focus since then. */
  let textInFocus: HTMLElement | undefined;
  /** The message or status that has changed since then, such as "You're booked". */
  let news: HTMLElement | null = null;
  /** True until the screen, when it is new or has lost the focus, has looked for it once. */
  let isNew = true;
  /** True if the screen has become another one since the member last pressed something. */
  let hasNewStep = false;
  let isInFront = false;
  let hasReadTitle = false;
  let nextFrame: number | undefined;
  let restoring: ReturnType<typeof setTimeout> | undefined;
  let announcing: ReturnType<typeof setTimeout> | undefined;
  /** Set while the focus has just gone to the screen's start. Ends the wait there. */
  let stopNoticing: (() => void) | undefined;

  /** True if no element has the focus, or only one that is covered, or the screen's start. */
  function isFocusLost() {
    const { activeElement } = document;
    if (!activeElement || activeElement === document.body || activeElement === start) return true;
    return !isReachable(activeElement);
  }

  function namePage() {
    if (isInFront) document.title = titleWords || name || APP_NAME;
  }

  function sayNameSoon() {
    clearTimeout(announcing);
    if (!isInFront || hasReadTitle || name === saidName) return;
    announcing = setTimeout(() => {
      saidName = name;
      accessibility.announce(name);
    }, TITLE_MS);
  }

  function rememberControl({ type, target }: Event) {
    news = null;
    const control = target instanceof Element && target.closest<HTMLElement>(CONTROLS);
    if (control || type === 'click') textInFocus = undefined;
    if (control && screen) last = placeOf(screen, control);
    else if (type === 'click') last = undefined;
  }

  function focusText(element: HTMLElement) {
    // What the Tab key stops at, such as a frame or a map, would be lost to it by this.
    if (element.tabIndex < 0) element.tabIndex = -1;
    focus(element);
    textInFocus = element;
  }

  function focusTitle(element: HTMLElement) {
    focusText(element);
    hasReadTitle = true;
    clearTimeout(announcing);
    stopLooking();
  }

  /** Whoever has the title, or has begun to read, is left alone. */
  function stopLooking() {
    hasNewStep = false;
    clearTimeout(restoring);
    restoring = undefined;
  }

  function update() {
    nextFrame = undefined;
    // Under a modal nothing of the screen can be reached. It is looked at again when that has closed.
    if (!screen || screen.closest('[inert]')) return;
    title = findTitle(screen);
    if (wordsOf(title) !== titleWords) {
      titleWords = wordsOf(title);
      namePage();
    }
    if (stopNoticing) return;
    if (document.activeElement === start) {
      if (title) focusTitle(title);
    } else if (isNew && isFocusLost()) moveToStart();
    // Only once: whoever has begun to read is left alone when more of the screen arrives.
    isNew = false;
  }

  /**
   * The title, or the control that was pressed last, gets the focus from here. A screen reader whose
   * place has gone, with the screen before, a sheet or a placeholder, says nothing of the next one.
   */
  function moveToStart() {
    isNew = false;
    stopNoticing?.();
    stopNoticing = start && focusByWayOf(start, NOTICED_MS, leaveStart);
  }

  function leaveStart() {
    stopNoticing = undefined;
    // Somebody has begun to read, which takes the focus from here and puts a caret.
    if (document.activeElement !== start && getSelection()?.rangeCount) {
      last = undefined;
      textInFocus = undefined;
      return stopLooking();
    }
    restore();
    goOnSoon();
  }

  function follow(changes: MutationRecord[]) {
    for (const { target } of changes) {
      const element = target instanceof HTMLElement ? target : target.parentElement;
      news = element?.closest<HTMLElement>('[aria-live]') ?? news;
    }
    updateSoon();
    // Only changes of the page start this, as nothing else could bring a lost control back.
    goOnSoon();
  }

  function goOnSoon() {
    const place = textInFocus ?? last?.control;
    const isLost = hasNewStep || place?.isConnected === false;
    if (isLost && isFocusLost()) restoring ??= setTimeout(goOn, REPLACED_MS);
  }

  /** Waits for the next frame, as focusing needs a layout, which the browser makes then anyway. */
  function updateSoon() {
    nextFrame ??= requestAnimationFrame(update);
  }

  function restore() {
    clearTimeout(restoring);
    restoring = undefined;
    if (!screen || !isFocusLost()) return;
    if (textInFocus && isReachable(textInFocus)) return focus(textInFocus);
    const control = last && findAgain(screen, last);
    if (control && !opensKeyboard(control)) return focus(control);
    if (news?.textContent && isReachable(news)) return focusText(news);
    const nearest = last && !control && findNearest(last, title);
    if (nearest) return focusText(nearest);
    // At the start a title is waited for anyway, and whoever goes on from there has begun to read.
    isNew = document.activeElement !== start;
    updateSoon();
  }

  /** Restores the focus, or begins at the first section of a screen without a title. */
  function goOn() {
    restore();
    if (screen && !title && isFocusLost()) {
      const section = findSection(screen);
      // One that is still loading is waited for.
      if (!section) return;
      focusText(section);
    }
    hasNewStep = false;
  }

  /** A modal gives the focus back by itself, but as it goes, when screen readers miss that. */
  function restoreSoon() {
    clearTimeout(restoring);
    restoring = setTimeout(() => {
      restoring = undefined;
      updateSoon();
      dropCaret();
      const { activeElement } = document;
      const isField = activeElement?.matches(FIELDS);
      const isBack = activeElement === (textInFocus ?? last?.control) && !isField;
      if (isBack || isFocusLost()) moveToStart();
      else if (activeElement instanceof HTMLElement && !isField) focusInDialog(activeElement);
    });
  }

  return {
    setName(text: string) {
      name = text;
      namePage();
      sayNameSoon();
    },

    startStep() {
      last = undefined;
      textInFocus = undefined;
      news = null;
      hasNewStep = true;
      if (isFocusLost() || screen?.contains(document.activeElement)) moveToStart();
    },

    /** Call it whenever the screen comes to the front. It returns a function for when it leaves. */
    enter(element: HTMLElement, firstElement: HTMLElement) {
      screen = element;
      start = firstElement;
      restoreInFront = restoreSoon;
      isNew = true;
      isInFront = true;
      news = null;
      namePage();
      sayNameSoon();
      // A new screen has no control to return to, and looking for the focus costs a layout.
      if (last) restoreSoon();
      updateSoon();
      goOnSoon();
      const changes = new MutationObserver(follow);
      changes.observe(element, {
        subtree: true,
        childList: true,
        characterData: true,
        attributeFilter: ['title'],
      });
      element.addEventListener('click', rememberControl, true);
      element.addEventListener('focusin', rememberControl);

      return () => {
        isInFront = false;
        if (restoreInFront === restoreSoon) restoreInFront = undefined;
        clearTimeout(restoring);
        clearTimeout(announcing);
        stopNoticing?.();
        restoring = undefined;
        stopNoticing = undefined;
        if (nextFrame !== undefined) cancelAnimationFrame(nextFrame);
        nextFrame = undefined;
        changes.disconnect();
        element.removeEventListener('click', rememberControl, true);
        element.removeEventListener('focusin', rememberControl);
      };
    },
  };
}
