/**
 * After a press, further presses are ignored for this long: they belong to a double press, or were
 * meant for what was there before.
 */
const AFTER_PRESS_MS = 600;
/** The time in which screens and sheets finish their movement. */
const MOVEMENT_MS = 350;

let pressedAt = -AFTER_PRESS_MS;
let isFree = false;
let opensAt = 0;

/** Notes a press. `free` marks presses on elements that never move, such as the tabs. */
export function notePress({ at = performance.now(), free = false } = {}): void {
  pressedAt = at;
  isFree = free;
}

/** Ignores presses from now on. Returns for how long, in milliseconds. */
export function shut(): number {
  const now = performance.now();
  // After a press on a tab the next press is probably for the tabs too, so nothing is ignored.
  if (!isFree || now - pressedAt > AFTER_PRESS_MS) {
    opensAt = Math.max(opensAt, now + MOVEMENT_MS, pressedAt + AFTER_PRESS_MS);
  }
  return Math.max(0, opensAt - now);
}

/**
 * Whether presses are ignored. `at` is the time of the press, because a busy app handles it late.
 */
export const isShut = (at = performance.now()) => at < opensAt;
