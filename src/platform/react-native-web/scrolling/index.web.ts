import { followDrags } from './drag.web';
import { addPullToRefresh } from './pull-to-refresh.web';
import { snaps } from './snap';
import { createTrack, type Track } from './track.web';
import type { ListProps, Scrolling } from './types';

/** A list that hasn't moved for this long is at rest. */
const QUIET_MS = 120;

/**
 * A scroll within this time after a wheel or key event was caused by the member, not by the screen.
 */
const CAUSE_MS = 250;

const SCROLL_KEYS = /^(Arrow|Page|Home$|End$)/;

/** Reports scrolling that the browser does by itself, with a finger, the wheel or the keyboard. */
function followBrowser(node: HTMLElement, track: Track, signal: AbortSignal) {
  let isTouched = false;
  let causedAt = Number.NEGATIVE_INFINITY;
  let isFollowing = false;
  let before: number | undefined;
  let quiet: ReturnType<typeof setTimeout> | undefined;

  function rest() {
    if (!isFollowing || isTouched) return;
    isFollowing = false;
    causedAt = Number.NEGATIVE_INFINITY;
    if (track.phase() === 'dragged') track.letGo();
    track.runOut(0);
  }

  function awaitRest() {
    clearTimeout(quiet);
    quiet = setTimeout(rest, QUIET_MS);
  }

  function scrolled() {
    const isCaused = isTouched || performance.now() - causedAt < CAUSE_MS;
    const isFree = track.phase() === 'still' || (isTouched && track.phase() === 'running');
    if (isCaused && isFree && !track.isGliding()) {
      isFollowing = true;
      track.take(before ?? track.offset());
    }
    before = track.offset();
    if (isFollowing) awaitRest();
  }

  function lift() {
    isTouched = false;
    if (!isFollowing) return;
    if (track.phase() === 'dragged') track.letGo();
    awaitRest();
  }

  // Read at the first wheel, key or touch and not when the list is drawn, because reading it makes
  // the browser lay out the page.
  const noteOffset = () => {
    before ??= track.offset();
  };
  // Starts at the next frame, because a busy page handles the scroll late.
  const cause = () => {
    noteOffset();
    causedAt = Number.POSITIVE_INFINITY;
    requestAnimationFrame(() => {
      causedAt = performance.now();
    });
  };
  const touch = () => {
    noteOffset();
    isTouched = true;
  };
  const options = { signal, passive: true };
  node.addEventListener('scroll', scrolled, options);
  node.addEventListener('wheel', cause, options);
  node.addEventListener('keydown', ({ key }) => SCROLL_KEYS.test(key) && cause(), options);
  node.addEventListener('touchmove', touch, options);
  node.addEventListener('touchend', lift, options);
  node.addEventListener('touchcancel', lift, options);
  signal.addEventListener('abort', () => clearTimeout(quiet));
}

/** Makes a list focusable if it has no control inside, so that the keyboard can scroll it. */
function offerToKeyboard(node: HTMLElement) {
  const hasControl = node.querySelector('[tabindex="0"],button,a[href],input,iframe');
  const isEmpty = !node.textContent && !node.querySelector('img');
  if (hasControl || isEmpty) node.removeAttribute('tabindex');
  else node.tabIndex = 0;
}

/**
 * Adds what lists have on phones: scroll events, snapping, dragging with the mouse and pulling to
 * refresh.
 */
export function addScrolling(
  node: HTMLElement,
  getProps: () => ListProps,
  signal: AbortSignal,
): Scrolling {
  const track = createTrack(node, getProps);
  let origin = 0;
  let drawRefresh: (() => void) | undefined;

  followBrowser(node, track, signal);
  followDrags(
    node,
    {
      axis: 'clientX',
      begin({ pointerType }) {
        const props = getProps();
        const canMove = props.scrollEnabled !== false && node.scrollWidth > node.clientWidth;
        if (!props.horizontal || !canMove) return false;
        if (pointerType !== 'mouse' && !snaps(props)) return false;
        origin = track.offset();
        track.take(origin);
        return true;
      },
      move: (way) => track.moveTo(origin - way),
      end(velocity) {
        track.letGo();
        track.runOut(-velocity);
      },
    },
    signal,
  );
  signal.addEventListener('abort', track.halt);

  return {
    update() {
      const props = getProps();
      // The browser's own momentum ignores the stops, so the list itself follows the finger.
      const isLed = props.horizontal && snaps(props);
      // Overrides the library, which forbids panning on a list that can't scroll: the page around
      // it could not be scrolled from there.
      node.style.touchAction = isLed ? 'pan-y pinch-zoom' : 'auto';
      node.style.scrollSnapType = isLed ? 'none' : '';
      if (props.refreshControl) drawRefresh ??= addPullToRefresh(node, getProps, signal);
      drawRefresh?.();
      if (props.scrollEnabled !== false) offerToKeyboard(node);
      // Journeys wait for this attribute before they drag.
      node.dataset.scrolling = 'ready';
    },
  };
}
