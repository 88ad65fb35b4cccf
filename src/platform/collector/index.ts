import { appState } from '../app-state';
import { buildConstants } from '../build-constants';
import { request } from '../http';

/** "view" is a screen, "user" is what a service learns about the member. */
export type CollectedKind = 'event' | 'view' | 'user' | 'error' | 'trace';

/**
 * How long records are gathered for one request. It also keeps them from delaying the first paint.
 */
const gatheringMs = 1000;
const retryMs = 30_000;
const largestBatch = 50;
/**
 * The most records that are kept while the service can't be reached; then the oldest are dropped.
 */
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

type Batch = [kind: CollectedKind, records: string[]][];

async function send(batch: Batch, leaving: boolean) {
  try {
    const response = await request(buildConstants.COLLECT_URL ?? '', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: `{${batch.map(([kind, records]) => `"${kind}":[${records.join(',')}]`).join(',')}}`,
      keepalive: leaving,
    });
    if (response.status < 500) return;
  } catch {
    // A request that fails without an answer has no status, and is tried again like a refused one.
  }
  for (const [kind, records] of batch) put(kind, [...records, ...(queues.get(kind) ?? [])]);
  wait(retryMs);
}

/** Records of all kinds go into one request. */
function takeBatch(): Batch {
  const batch: Batch = [];
  let room = largestBatch;
  for (const [kind, queue] of queues) {
    const records = queue.splice(0, room);
    if (records.length > 0) batch.push([kind, records]);
    room -= records.length;
  }
  return batch;
}

async function flush(leaving: boolean) {
  const sending: Promise<void>[] = [];
  for (let batch = takeBatch(); batch.length > 0; batch = takeBatch()) {
    sending.push(send(batch, leaving));
  }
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

/**
 * Sends a record to the service that collects events, errors and measurements. Never throws, and
 * doesn't wait.
 */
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
