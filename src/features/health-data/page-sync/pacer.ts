/** Pauses between the messages of an upload, so that each can be read. A pause can be cancelled. */
export function createPacer() {
  let pending: { timer: ReturnType<typeof setTimeout>; end: () => void } | undefined;
  let isWatched = true;

  /**
   * Stops the current pause. The upload that waits for it never continues, and so can't replace the
   * message of a newer one.
   */
  const cancel = () => clearTimeout(pending?.timer);

  return {
    /** Pauses until `seconds` have passed since `since`. */
    wait: (seconds = 0, since = performance.now()) =>
      new Promise<void>((end) => {
        if (!isWatched) return end();
        const left = Math.max(0, seconds * 1000 - (performance.now() - since));
        pending = { timer: setTimeout(end, left), end };
      }),
    /** False once the page has closed. */
    isWatched: () => isWatched,
    cancel() {
      cancel();
      pending = undefined;
    },
    /**
     * The returned function ends all pauses: when the page closes, a running upload finishes at
     * once.
     */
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
