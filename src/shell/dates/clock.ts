/** A moment by the device's clock, and by its count of running time. */
const moment = () => ({ clock: Date.now(), running: performance.now() });

/** The latest thing that an answer has taught: what the service's time was then, at least. */
let known: ({ time: number } & ReturnType<typeof moment>) | undefined;

/**
 * The service's time, in milliseconds. Phones' clocks are seconds or minutes off, so whatever waits
 * for a moment of the service asks here and not `Date.now()`. It is never ahead of the service, and
 * behind by a second at most. Before the first answer it is the phone's own time.
 */
export function serviceNow(): number {
  const now = moment();
  if (!known) return now.clock;
  // The clock may be set back while the app runs, and the count stands still while the phone sleeps.
  const passed = Math.max(now.clock - known.clock, now.running - known.running);
  return Math.floor(known.time + passed);
}

/**
 * Learns from the `Date` of an answer, which is cut to the second, and from what `serviceNow` told
 * when the question left. An answer that agrees with both teaches nothing.
 */
export function learnServiceTime(date: string | null, askedAt: number): void {
  const time = Date.parse(date ?? '');
  if (Number.isNaN(time)) return;
  const isBehind = serviceNow() < time;
  const isAhead = askedAt >= time + 1000;
  if (!known || isBehind || isAhead) known = { time, ...moment() };
}
