/** A hand that presses twice is done by then, and so is whoever meant what was there before. */
const AFTER_PRESS_MS = 600;
/** Screens and sheets have come to rest by then. */
const MOVEMENT_MS = 350;

let pressedAt = -AFTER_PRESS_MS;
let isFree = false;
let opensAt = 0;

/** `free` is said of presses on what never moves, such as the tabs. */
export function notePress({ at = performance.now(), free = false } = {}): void {
  pressedAt = at;
  isFree = free;
}

/** Answers for how long no press counts. */
export function shut(): number {
  const now = performance.now();
  // Whoever presses a tab has the finger on the tabs, and not on what comes.
  if (!isFree || now - pressedAt > AFTER_PRESS_MS) {
    opensAt = Math.max(opensAt, now + MOVEMENT_MS, pressedAt + AFTER_PRESS_MS);
  }
  return Math.max(0, opensAt - now);
}

/** A busy app hears late of a press: it counts by when it was made. */
export const isShut = (at = performance.now()) => at < opensAt;
