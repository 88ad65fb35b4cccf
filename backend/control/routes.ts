/*
 * Exposes the shared State to tests and demos: reset, flags, clock, faults, members, bookings and
 * log. Each request passes the guard first, then its body goes through a shape, and only a valid
 * one reaches the state. Members are looked up in the current world and changed in place, so
 * nothing has to be written back.
 */
import { Hono } from 'hono';
import { refuse } from '../refusal';
import { isFromOwnPages, isFromThisMachine, readRecord } from '../requests';
import { isLogKind, logKinds } from '../state/log';
import { resetState, type State } from '../state/state';
import { book } from '../world/attendance/bookings';
import { now } from '../world/clock';
import { findByHandle } from '../world/members/member';
import { readFault } from './faults';
import { changeMember } from './members';
import { between, flag, orNull, recordOf, text } from './shapes';

/**
 * 5,256,000 minutes, leap days not counted. The clock may move that far either way.
 */
const tenYearsInMinutes = 10 * 365 * 24 * 60;
const offset = between(-tenYearsInMinutes, tenYearsInMinutes);
/**
 * Every field may be missing and is then null, so an empty record is a plain reset.
 */
const askedReset = recordOf({
  showcase: orNull(flag),
  offsetMinutes: orNull(offset),
  centre: orNull(recordOf({ latitude: between(-90, 90), longitude: between(-180, 180) })),
});
const askedClock = recordOf({ offsetMinutes: offset });
const askedBooking = recordOf({ slotId: text });

/** Lets tests and demos arrange the back end and read what reached it. */
export function controlRoutes(state: State, routesThatCanFail: () => string[]): Hono {
  const routes = new Hono();

  routes.use(async (c, next) => {
    if (!isFromThisMachine(c) || !isFromOwnPages(c)) {
      throw refuse(403, 'The control side answers on this machine only.');
    }
    await next();
  });

  function memberNamed(name: string) {
    // Looked up anew for each request, since the world behind the state can change.
    const member = findByHandle(state.world, name);
    if (!member) {
      const names = state.world.members.map(({ handle }) => handle);
      throw refuse(404, `There is no member "${name}", only ${names.join(', ')}.`);
    }
    return member;
  }

  routes.post('/reset', async (c) => {
    // A reset may come without a body, which counts as an empty record; readRecord is called only
    // if there is text.
    resetState(state, askedReset((await c.req.text()) ? await readRecord(c) : {}, 'reset'));
    return c.json({ reset: true });
  });

  routes.patch('/flags', async (c) => {
    for (const [key, value] of Object.entries(await readRecord(c))) {
      // Null is stored like any other value rather than deleting the flag, so that it can override
      // a setting of the showcase.
      state.flags.set(key, value);
    }
    return c.json(Object.fromEntries(state.flags));
  });

  routes.patch('/clock', async (c) => {
    const { offsetMinutes } = askedClock(await readRecord(c), 'clock');
    // The offset replaces the former one and does not add to it: sending 60 twice leaves 60.
    state.world.offsetMinutes = offsetMinutes;
    return c.json({ offsetMinutes, now: new Date(now(state.world)).toISOString() });
  });

  routes.get('/world', (c) => c.json(state.world));

  routes.post('/faults', async (c) => {
    // The routes are asked for at each request, so those registered after this function ran can be
    // included.
    state.faults.add(readFault(await readRecord(c), routesThatCanFail()));
    return c.json({ waiting: true });
  });
  routes.delete('/faults', (c) => {
    state.faults.clear();
    return c.json({ waiting: false });
  });

  routes.get('/members/:name', (c) => c.json(memberNamed(c.req.param('name'))));
  routes.patch('/members/:name', async (c) => {
    // The body is awaited before the member is looked up. With no await between lookup and change,
    // another request such as a reset cannot come in between.
    const changes = await readRecord(c);
    const member = memberNamed(c.req.param('name'));
    changeMember(state.world, member, changes);
    return c.json(member);
  });

  routes.post('/members/:name/bookings', async (c) => {
    const { slotId } = askedBooking(await readRecord(c), 'booking');
    const booked = book(state.world, memberNamed(c.req.param('name')), slotId);
    // A booking that the world declines comes back as a result with a reason, which becomes a 409
    // here.
    if (!booked.ok) throw refuse(409, `The class cannot be booked: ${booked.reason}.`);
    return c.json(booked.value);
  });

  routes.get('/log', (c) => {
    const kind = c.req.query('kind');
    // Without a kind there is nothing to check, and read gets the empty or undefined value.
    if (kind && !isLogKind(kind)) throw refuse(400, `"kind" is one of ${logKinds.join(', ')}.`);
    return c.json(state.log.read(kind));
  });

  return routes;
}
