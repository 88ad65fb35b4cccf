import type { View } from 'react-native';
import { isSoonAfter } from './guard';

interface Place {
  x: number;
  y: number;
}

interface Press {
  element: View | null;
  /** Missing for a press of the keyboard or of a screen reader. */
  place?: Place;
  at: number;
}

let last: Press | undefined;

export function rememberPress(press: Press): void {
  last = press;
}

/** The member has turned to something else since the last press, by the Tab key or by scrolling. */
export function forgetPress(): void {
  last = undefined;
}

export function liesAt(element: View | null, { x, y }: Place): boolean {
  const box = element?.getBoundingClientRect();
  return Boolean(box && x >= box.left && x < box.right && y >= box.top && y < box.bottom);
}

/**
 * Whether something else was here at the last press, as when a row has gone and the next one has
 * moved up.
 */
export function hasMovedHere({ element, place, at }: Press): boolean {
  if (!last || last.element === element || !isSoonAfter(last.at, at)) return false;
  if (!last.place || !place) return !last.place && !place;
  return liesAt(element, last.place) && !(last.element && element?.contains(last.element));
}
