import { appState } from '../app-state';
import { buildConstants } from '../build-constants';
import { request } from '../http';

/** "view" is a screen, "user" is what a service learns about the member. */
export type CollectedKind = 'event' | 'view' | 'user' | 'error' | 'trace';

/** Long enough to leave the first paint alone and to gather a burst into one request. */
const gatheringMs = 1000;
const retryMs = 30_000;
const largestBatch = 50;
/** What is kept while the service cannot be reached; the oldest records go first. */
const longestQueue = 500;

const queues = new Map<CollectedKind, string[]>();
let timer: ReturnType<typeof setTimeout> | undefined;

function put(kind: CollectedKind, records: string[]) {
  queues.set(kind, records.slice(-longestQueue));
}

function wait(milliseconds: number) {
  if (timer !== undefined) return;
  timer = setTimeout(() => {
    timer = undefined;
    void flush(false);
  }, milliseconds);
}

async function send(kind: CollectedKind, batch: string[], leaving: boolean) {
  try {
    const response = await request(`${buildConstants.COLLECT_URL}/${kind}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: `[${batch.join(',')}]`,
      keepalive: leaving,
    });
    if (response.status < 500) return;
  } catch {
    // Told apart from a refusal only by having no status: both are tried again.
  }
  put(kind, [...batch, ...(queues.get(kind) ?? [])]);
  wait(retryMs);
}

async function flush(leaving: boolean) {
  const sending = [...queues].flatMap(([kind, records]) => {
    const batches: Promise<void>[] = [];
    while (records.length > 0) batches.push(send(kind, records.splice(0, largestBatch), leaving));
    return batches;
  });
  await Promise.all(sending);
}

let watching = false;

function sendWhenLeaving() {
  if (watching) return;
  watching = true;
  appState.onChange((state) => {
    if (state === 'background') void flush(true);
  });
}

/** Hands a record to the service that gathers what the app reports. Never throws, never waits. */
export function collect(kind: CollectedKind, record: Record<string, unknown>): void {
  if (!buildConstants.COLLECT_URL) return;
  const text = toJson({ ...record, time: Date.now() });
  if (text === undefined) return;
  put(kind, [...(queues.get(kind) ?? []), text]);
  sendWhenLeaving();
  wait(gatheringMs);
}

function toJson(record: Record<string, unknown>): string | undefined {
  try {
    return JSON.stringify(record);
  } catch {
    return undefined;
  }
}
