const LONGEST_DELAY_MS = 120_000;

/**
 * Each wait grows with the square of the attempt and begins when the last poll has ended. A poll
 * that answers false is the last. Returns the way to stop.
 */
export function startPolling(
  interval: number,
  poll: (turn: { attempt: number; delay: number }) => Promise<unknown>,
): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isStopped = false;

  function schedule(attempt: number) {
    const delay = Math.min(interval * attempt ** 2, LONGEST_DELAY_MS);
    timer = setTimeout(async () => {
      const goesOn = (await poll({ attempt, delay })) !== false;
      if (goesOn && !isStopped) schedule(attempt + 1);
    }, delay);
  }

  schedule(1);
  return () => {
    isStopped = true;
    clearTimeout(timer);
  };
}
