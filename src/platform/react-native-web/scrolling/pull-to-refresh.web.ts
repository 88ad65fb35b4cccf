/*
 * Shows a disc at the top of a list that is pulled down, and asks for a refresh if it is let go
 * far enough. Touches and mouse drags set the same distance, `pulled`, from which the disc is
 * drawn together with the current props. The returned function must run again when those props
 * change, since nothing here watches them.
 */
import { followDrags } from './drag.web';
import type { ListProps } from './types';

/** How far the disc must be pulled for a refresh. It moves half as far as the finger. */
const READY = 56;
const FURTHEST = 88;

const INK = '#6B3BE8';

function createDisc() {
  const holder = document.createElement('div');
  // Takes no height, so the content of the list stays where it is. The disc starts 40 px higher,
  // out of sight; pulled by 56 px, its top edge is 16 px below that of the list.
  holder.style.cssText = 'position:sticky;top:0;height:0;z-index:20;pointer-events:none';
  holder.innerHTML = `<div style="width:40px;height:40px;margin:-40px auto 0;border-radius:50%;background:#fff;box-shadow:0 2px 8px #1c144333;opacity:0"><svg aria-hidden="true" viewBox="0 0 40 40" style="display:block"><path d="M20 11a9 9 0 1 1-9 9" fill="none" stroke="currentColor" stroke-width="2.5" stroke-linecap="round"/></svg></div>`;
  return { holder, disc: holder.querySelector('div'), arc: holder.querySelector('svg') };
}

/**
 * Draws and handles the list's `RefreshControl`, for finger and mouse. Returns a function that
 * draws it again.
 */
export function addPullToRefresh(
  node: HTMLElement,
  getProps: () => ListProps,
  signal: AbortSignal,
) {
  const { holder, disc, arc } = createDisc();
  const control = () => getProps().refreshControl?.props;
  let pulled = 0;
  let spin: Animation | undefined;

  function draw() {
    const { refreshing = false, progressViewOffset = 0, tintColor } = control() ?? {};
    if (!disc || !arc) return;
    const place = refreshing ? READY : pulled;
    const isCalm = window.matchMedia('(prefers-reduced-motion: reduce)').matches;
    disc.style.color = typeof tintColor === 'string' ? tintColor : INK;
    disc.style.transition = pulled || isCalm ? '' : 'transform .2s, opacity .2s';
    disc.style.transform = `translateY(${place + progressViewOffset}px)`;
    disc.style.opacity = String(Math.min(1, place / READY));
    arc.style.rotate = `${pulled * 4}deg`;
    disc.role = refreshing ? 'progressbar' : null;
    disc.ariaLabel = refreshing ? (control()?.accessibilityLabel ?? '…') : null;
    if (refreshing && !isCalm) {
      // Kept over redraws, so that the arc doesn't begin its turn anew with each of them.
      spin ??= arc.animate({ rotate: ['0turn', '1turn'] }, { duration: 900, iterations: Infinity });
    } else {
      spin?.cancel();
      spin = undefined;
    }
  }

  function canPull() {
    const now = control();
    // Some browsers let a list bounce, which makes `scrollTop` negative.
    return Boolean(now && now.enabled !== false && !now.refreshing && node.scrollTop <= 0);
  }

  function pull(way: number) {
    // A way of 112 px gives 56, just enough for a refresh; from 176 px on the disc stays at 88.
    pulled = Math.min(FURTHEST, Math.max(0, way / 2));
    draw();
  }

  function letGo() {
    // Must come before `pull(0)`, which clears the distance.
    if (pulled >= READY) control()?.onRefresh?.();
    pull(0);
  }

  // Touch events are used too, because a finger's pointer events end when the browser begins to
  // scroll.
  let first: Touch | undefined;
  const options = { signal, passive: true };
  const touch = ({ touches }: TouchEvent) => {
    first = canPull() ? touches[0] : undefined;
  };
  const slide = ({ touches: [now] }: TouchEvent) => {
    if (!first || !now) return;
    const way = now.clientY - first.clientY;
    // The disc goes back if the finger turns upwards or more sideways than down, or if the list
    // has begun to scroll.
    pull(canPull() && way > Math.abs(now.clientX - first.clientX) ? way : 0);
  };
  node.addEventListener('touchstart', touch, options);
  node.addEventListener('touchmove', slide, options);
  node.addEventListener('touchend', letGo, options);
  node.addEventListener('touchcancel', () => pull(0), options);
  followDrags(
    node,
    {
      axis: 'clientY',
      // Leaves fingers to the touch events above, or two sources would set the distance.
      begin: ({ pointerType }, way) => pointerType === 'mouse' && way > 0 && canPull(),
      move: pull,
      end: letGo,
    },
    signal,
  );

  // Stops the browser's own refresh, which would load the whole app again.
  node.style.overscrollBehaviorY = 'contain';
  node.prepend(holder);
  signal.addEventListener('abort', () => holder.remove());
  return draw;
}
