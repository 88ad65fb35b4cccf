import type { View } from 'react-native';
import { isSoonAfterPress } from './guard';

interface Place {
  x: number;
  y: number;
}

interface Press {
  element: View | null;
  /** Missing for a press of the keyboard or of a screen reader. */
  place?: Place;
}

/** The last press that counted. */
let last: Press | undefined;

/**
 * Call it as a press begins, before it is noted. Presses that follow each other quickly were all
 * meant for what took the first one, also if some of them met nothing.
 */
export function beginPress(at: number): void {
  if (!isSoonAfterPress(at)) last = undefined;
}

export function rememberPress(press: Press): void {
  last = press;
}

/**
 * The member has turned to something else since the last press, by the Tab key or by scrolling, or all
 * on the screen is new and waits by itself.
 */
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
export function hasMovedHere({ element, place }: Press): boolean {
  if (!last || last.element === element) return false;
  if (!last.place || !place) return !last.place && !place;
  return liesAt(element, last.place) && !(last.element && element?.contains(last.element));
}
