/** The waits between the states of the banner. Only the newest wait is remembered. */
export function createPacer() {
  let pending: { timer: ReturnType<typeof setTimeout>; end: () => void } | undefined;
  let isWatched = true;

  /** The run that waits never goes on, so it cannot take a newer run's banner away. */
  const cancel = () => clearTimeout(pending?.timer);

  return {
    /** Waits for what is left of `seconds` since a time. */
    wait: (seconds = 0, since = performance.now()) =>
      new Promise<void>((end) => {
        if (!isWatched) return end();
        const left = Math.max(0, seconds * 1000 - (performance.now() - since));
        pending = { timer: setTimeout(end, left), end };
      }),
    cancel() {
      cancel();
      pending = undefined;
    },
    /** When the page closes, an upload under way finishes without further pauses. */
    watch() {
      isWatched = true;
      return () => {
        isWatched = false;
        cancel();
        pending?.end();
      };
    },
  };
}

export type Pacer = ReturnType<typeof createPacer>;
