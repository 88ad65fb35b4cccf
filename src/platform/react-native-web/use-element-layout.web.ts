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
 * The library finds an element's place in its parent by adding up all offsets from each of them to
 * the page. That is only needed where the browser does not count from the parent.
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

const observer = new ResizeObserver((entries) => {
  for (const { target } of entries) {
    if (target instanceof HTMLElement) setTimeout(() => target.isConnected && measure(target));
  }
});

/** Stands in for the hook by which React Native Web calls `onLayout`. */
export default function useElementLayout(ref: RefObject<HTMLElement | null>, onLayout?: OnLayout) {
  useLayoutEffect(() => {
    const node = ref.current;
    if (node && onLayout) listeners.set(node, onLayout);
    else if (node) listeners.delete(node);
  }, [ref, onLayout]);

  // Apart, because a new listener alone is no reason to tell the layout again.
  useLayoutEffect(() => {
    const node = ref.current;
    if (!node || !listeners.has(node)) return undefined;
    observer.observe(node);
    return () => observer.unobserve(node);
  }, [ref]);
}
