import { setTimeout } from 'node:timers/promises';
import { type Context, Hono } from 'hono';
import { type SSEMessage, streamSSE } from 'hono/streaming';
import { requireCaller } from '../identity/tokens';
import { refuse } from '../refusal';
import type { State } from '../state/state';
import { bookingStatus, findBooking } from '../world/attendance/booking-status';
import { rotatingCode } from '../world/attendance/codes';
import { checkInStatus, findCheckIn } from '../world/attendance/visits';
import { findPartner } from '../world/catalogue/partners';
import { now } from '../world/clock';
import { idsOf } from '../world/members/member';

const keepAliveMs = 15_000;
/** How often a stream looks for news. The world has no timers, and its clock can be moved. */
const lookMs = 50;

/** Sends whatever `news` returns, until the app disconnects. */
function watch(c: Context, news: () => SSEMessage | undefined): Response {
  return streamSSE(c, async (stream) => {
    // Sent at once, so that the app knows that the stream is open.
    await stream.write(': open\n\n');
    for (let looks = 1; !stream.aborted; looks += 1) {
      const message = news();
      if (message) await stream.writeSSE(message);
      if (looks % (keepAliveMs / lookMs) === 0) await stream.write(': still here\n\n');
      await setTimeout(lookMs, undefined, { ref: false });
    }
  });
}

export function streamRoutes(state: State): Hono {
  const routes = new Hono();
  const caller = (c: Context) => requireCaller(state, c.req.header('authorization'));
  const message = (event: string, id?: string): SSEMessage => ({
    event,
    id,
    data: JSON.stringify({ at: new Date(now(state.world)).toISOString() }),
  });

  /**
   * Streams a status. The present one is sent too, because it may have changed just before the app
   * connected.
   */
  function watchStatus(c: Context, status: () => string | undefined, event: string, of = /./) {
    let known = 'PENDING';
    return watch(c, () => {
      const before = known;
      known = status() ?? known;
      return known !== before && of.test(known) ? message(event) : undefined;
    });
  }

  routes.get('/checkin/:id/watch', async (c) => {
    const { member } = await caller(c);
    const status = () => {
      const checkIn = findCheckIn(state.world, member, c.req.param('id'));
      return checkIn && checkInStatus(state.world, checkIn);
    };
    if (!status()) throw refuse(404, 'You have no such check-in.');
    return watchStatus(c, status, 'completed', /^CONFIRMED$/);
  });

  routes.get('/booking/:id/watch', async (c) => {
    const { member } = await caller(c);
    const status = () => {
      const booking = findBooking(state.world, member, c.req.param('id'));
      return booking && bookingStatus(state.world, booking);
    };
    if (!status()) throw refuse(404, 'You have no such booking.');
    return watchStatus(c, status, 'updated');
  });

  // The code is the event's id. An app that reconnects sends the last id, and waits for the next
  // code.
  routes.get('/custom-code/checkin/watch', async (c) => {
    const { member } = await caller(c);
    const asked = c.req.query('kestovaId');
    if (asked && asked !== idsOf(member).vantoraId) {
      throw refuse(403, 'These are the codes of somebody else.');
    }
    const partnerId = c.req.query('partnerId') ?? '';
    if (partnerId && !findPartner(partnerId)) throw refuse(404, 'There is no such partner.');
    let shown = c.req.header('last-event-id');
    return watch(c, () => {
      const code = rotatingCode(state.world, member, partnerId);
      if (code === shown) return undefined;
      shown = code;
      return message('new custom code', code);
    });
  });

  return routes;
}
