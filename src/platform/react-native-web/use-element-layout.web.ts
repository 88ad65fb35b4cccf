import { type RefObject, useLayoutEffect } from 'react';
import type { LayoutRectangle } from 'react-native';
import UIManager from 'react-native-web/dist/exports/UIManager';

type OnLayout = (event: {
  nativeEvent: { layout: LayoutRectangle; target: HTMLElement };
  timeStamp: number;
}) => void;

const listeners = new WeakMap<HTMLElement, OnLayout>();

function tell(target: HTMLElement, layout: LayoutRectangle) {
  listeners.get(target)?.({ nativeEvent: { layout, target }, timeStamp: Date.now() });
}

/**
 * React Native Web determines a view's position in its parent by adding up the offsets of both to
 * the page. That is only needed if the browser doesn't measure from the parent.
 */
function measure(node: HTMLElement) {
  const parent = node.parentElement;
  if (!parent || node.offsetParent !== parent) {
    UIManager.measure(node, (x, y, width, height) => tell(node, { x, y, width, height }));
    return;
  }
  tell(node, {
    x: node.offsetLeft + parent.clientLeft - parent.scrollLeft,
    y: node.offsetTop + parent.clientTop - parent.scrollTop,
    width: node.offsetWidth,
    height: node.offsetHeight,
  });
}

/** Measures all views in one task, so that React draws once for all of their answers. */
const observer = new ResizeObserver((entries) => {
  setTimeout(() => {
    for (const { target } of entries) {
      if (target instanceof HTMLElement && target.isConnected) measure(target);
    }
  });
});

/** Replaces the hook with which React Native Web calls `onLayout`. */
export default function useElementLayout(ref: RefObject<HTMLElement | null>, onLayout?: OnLayout) {
  useLayoutEffect(() => {
    const node = ref.current;
    if (node && onLayout) listeners.set(node, onLayout);
    else if (node) listeners.delete(node);
  }, [ref, onLayout]);

  // A separate effect, because a new listener alone must not report the layout again.
  useLayoutEffect(() => {
    const node = ref.current;
    if (!node || !listeners.has(node)) return undefined;
    observer.observe(node);
    return () => observer.unobserve(node);
  }, [ref]);
}
