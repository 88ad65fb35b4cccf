/*
 * Turns a system's step store into the client that callers use. A read first checks the flag that
 * `authorize` and `checkIsAuthorized` set, so one of them has to succeed before it. The read then
 * works out the span, fetches its hours from the store, drops the empty ones, sorts the rest and
 * adds them up by day.
 */
import { format } from 'date-fns/format';
import type { RawStepSample, Span, StepReadOptions, StepStore, StepsClient } from './types';

/** The source under which the service expects steps, whichever phone or app has counted them. */
const source = 'com.google.android.gms:estimated_steps';

function toSpan({ startDate, endDate }: StepReadOptions): Span {
  const start = startDate ? Date.parse(startDate) : new Date().setHours(0, 0, 0, 0);
  const end = endDate ? Date.parse(endDate) : Date.now();
  // A date that can't be parsed is NaN, and so is any sum with it: one check covers both ends.
  if (Number.isNaN(start + end)) throw new Error(`No span of time: ${startDate} to ${endDate}`);
  return { start, end };
}

/**
 * Needs samples ordered by time, since the map keeps the days in the order of their first sample.
 * Two samples of 300 and 200 steps on one day become one entry of 500.
 */
function toDays(samples: readonly RawStepSample[]) {
  const days = new Map<string, number>();
  for (const { startDate, steps } of samples) {
    const date = format(startDate, 'yyyy-MM-dd');
    days.set(date, (days.get(date) ?? 0) + steps);
  }
  return [...days].map(([date, value]) => ({ date, value }));
}

export function createStepsClient(store: StepStore): StepsClient {
  let isAuthorized = false;
  // Whether the member has disconnected the app: the systems withdraw the permission only at its
  // next start.
  let isDisconnected = false;

  return {
    get isAuthorized() {
      return isAuthorized;
    },
    isAvailable: () => store.isAvailable(),
    async authorize() {
      isAuthorized = await store.requestAccess();
      if (isAuthorized) isDisconnected = false;
      return { success: isAuthorized };
    },
    async checkIsAuthorized() {
      isAuthorized = (await store.hasAccess()) && !isDisconnected;
    },
    async getDailyStepCountSamples(options) {
      if (!isAuthorized) throw new Error('The app may not read steps');
      const span = toSpan(options);
      // An empty or reversed span yields no samples, and the store isn't asked.
      const read = span.start < span.end ? await store.readHours(span) : [];
      const rawSteps = read
        .filter(({ steps }) => steps > 0)
        .sort((one, other) => one.startDate - other.startDate);
      return [{ source, steps: toDays(rawSteps), rawSteps }];
    },
    disconnect() {
      isDisconnected = true;
      isAuthorized = false;
    },
  };
}
