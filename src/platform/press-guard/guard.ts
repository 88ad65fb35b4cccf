import type { NotePress } from './types';

/** What has come or changed stands still for this long before it takes a press. */
const STILL_MS = 350;
/**
 * Nothing new takes a press so soon after another: it belongs to a double press, or was meant for
 * what was there before.
 */
const AFTER_PRESS_MS = 600;
/** What can't be undone takes no press before its question could be read. */
const READING_MS = 1000;

interface Wait {
  /** Infinite until it has been drawn. */
  from: number;
  stillMs: number;
}

/** Whatever the member may not have seen yet. */
const waits = new Map<object, Wait>();

/** Stands for everything on the screen. */
const screen = {};

let pressedAt = -AFTER_PRESS_MS;

const endOf = ({ from, stillMs }: Wait) => Math.max(from + stillMs, pressedAt + AFTER_PRESS_MS);

/** Something has come, or says something else. Nobody sees it before `seeNow` is called. */
export function startWait(thing: object = screen, isFinal = false): void {
  waits.set(thing, { from: Infinity, stillMs: isFinal ? READING_MS : STILL_MS });
}

export function seeNow(): void {
  const now = performance.now();
  for (const wait of waits.values()) if (wait.from === Infinity) wait.from = now;
}

export function endWait(thing: object): void {
  waits.delete(thing);
}

/**
 * For how many milliseconds the thing still takes no press. `at` is the time of the press, because a
 * busy app handles it late.
 */
export function waitOf(thing: object = screen, at = performance.now()): number {
  const wait = waits.get(thing);
  return wait ? Math.max(0, endOf(wait) - at) : 0;
}

/** Whether all that is on the screen takes presses. */
export const isCalm = (now = performance.now()) =>
  [...waits.values()].every((wait) => endOf(wait) <= now);

export const isSoonAfterPress = (at: number) => at - pressedAt < AFTER_PRESS_MS;

/** Whatever still waits now waits for some time after this press, too. */
export const notePress: NotePress = (at = performance.now()) => {
  for (const [thing, wait] of waits) if (endOf(wait) <= at) waits.delete(thing);
  pressedAt = at;
};

/** A press that came too early starts the wait anew, so that hammering never gets through. */
export function refusePress(thing: object = screen, at = performance.now()): void {
  const wait = waits.get(thing);
  if (wait) wait.from = Math.max(wait.from, at);
  notePress(at);
}
