/**
 * Runs the handler at the first press and ignores the next ones until `wait` ms have passed since
 * that run. Each wrapper has a window of its own.
 */
export function debounceNextRequests<Args extends readonly unknown[], Result>(
  handler: (...args: Args) => Result,
  wait: number,
) {
  let lastRun = Number.NEGATIVE_INFINITY;
  return (...args: Args): Result | undefined => {
    const now = performance.now();
    if (now - lastRun < wait) return undefined;
    lastRun = now;
    return handler(...args);
  };
}
