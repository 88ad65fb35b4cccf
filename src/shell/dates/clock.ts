/** A moment by the device's clock, and by its count of running time. */
const moment = () => ({ clock: Date.now(), running: performance.now() });

/** What the service's time was at a moment. */
let known: ({ time: number } & ReturnType<typeof moment>) | undefined;

/**
 * The service's time, in milliseconds. Phones' clocks are seconds or minutes off, so whatever waits
 * for a moment of the service asks here and not `Date.now()`. That is also the answer until one of
 * the service contradicts it.
 */
export function serviceNow(): number {
  const now = moment();
  if (!known) return now.clock;
  // The clock may be set back while the app runs, and the count stands still while the phone sleeps.
  const passed = Math.max(now.clock - known.clock, now.running - known.running);
  return Math.floor(known.time + passed);
}

/**
 * Compares the time with an answer's `Date`, which is cut to the second. `askedAt` is what
 * `serviceNow` told before the request.
 */
export function learnServiceTime(date: string | null, askedAt: number): void {
  const time = Date.parse(date ?? '');
  if (Number.isNaN(time)) return;
  const believed = serviceNow();
  const isRight = askedAt < time + 1000 && believed >= time;
  if (!known || !isRight) known = { time: isRight ? believed : time, ...moment() };
}

/** The device's time at a moment of the service: the system shows notifications by its own clock. */
export const toDeviceTime = (moment: number): number => Date.now() + moment - serviceNow();
