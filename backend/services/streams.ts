import { randomBytes } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { type Context, Hono } from 'hono';
import { type SSEMessage, streamSSE } from 'hono/streaming';
import { requireCaller } from '../identity/tokens';
import type { Member } from '../state/member';
import type { State } from '../state/state';

const keepAliveMs = 15_000;

function waitMs(member: Member, stream: string): number {
  const seconds = member.streamSeconds[stream];
  return typeof seconds === 'number' ? seconds * 1000 : keepAliveMs;
}

interface Watch {
  /** The first wait, where it differs from the others. */
  firstMs?: number;
  waitMs: number;
  repeats: boolean;
  next: () => SSEMessage;
}

/** Tells its event after the wait, once or again and again, and stays open until the app leaves. */
function watch(c: Context, { waitMs, firstMs = waitMs, repeats, next }: Watch): Response {
  return streamSSE(c, async (stream) => {
    const left = new AbortController();
    stream.onAbort(() => left.abort());
    const pause = (ms: number) =>
      setTimeout(ms, undefined, { signal: left.signal, ref: false }).catch(() => undefined);

    // Sent at once, so that the app knows that the stream is open.
    await stream.write(': open\n\n');
    let due = Date.now() + firstMs;
    while (!left.signal.aborted) {
      const untilDue = due - Date.now();
      if (untilDue <= 0) {
        await stream.writeSSE(next());
        due = repeats ? Date.now() + Math.max(waitMs, 50) : Number.POSITIVE_INFINITY;
      } else {
        await pause(Math.min(untilDue, keepAliveMs));
        await stream.write(': still here\n\n');
      }
    }
  });
}

export function streamRoutes(state: State): Hono {
  const routes = new Hono();
  const now = () => JSON.stringify({ at: new Date().toISOString() });

  routes.get('/checkin/:id/watch', async (c) => {
    const { member } = await requireCaller(state, c.req.header('authorization'));
    const next = () => ({ event: 'completed', data: now() });
    return watch(c, { waitMs: waitMs(member, 'checkin'), repeats: false, next });
  });

  routes.get('/booking/:id/watch', async (c) => {
    const { member } = await requireCaller(state, c.req.header('authorization'));
    const next = () => ({ event: 'updated', data: now() });
    return watch(c, { waitMs: waitMs(member, 'booking'), repeats: false, next });
  });

  // The code to show is the event's id: whoever comes back with it waits for the one after it.
  routes.get('/custom-code/checkin/watch', async (c) => {
    const { member } = await requireCaller(state, c.req.header('authorization'));
    const next = () => ({
      event: 'new custom code',
      id: randomBytes(3).toString('hex').toUpperCase(),
      data: now(),
    });
    const resumed = Boolean(c.req.header('last-event-id'));
    return watch(c, {
      firstMs: resumed ? undefined : 0,
      waitMs: waitMs(member, 'customCode'),
      repeats: true,
      next,
    });
  });

  return routes;
}
