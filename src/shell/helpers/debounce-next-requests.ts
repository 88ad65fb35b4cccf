/**
 * Runs the handler at the first call and ignores further calls for `wait` ms. Each returned
 * function counts for itself.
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
