/*
 * Offers HTTP routes that reset, change and read one shared State. A middleware guards them, and
 * bodies are read as records before they touch the state. Members are replaced rather than changed
 * in place: changeMember returns a member, which is put back into the map under the same name.
 */
import { Hono } from 'hono';
import { refuse } from './refusal';
import { isFromOwnPages, isFromThisMachine, readRecord } from './requests';
import { readFault } from './state/faults';
import { isLogKind, logKinds } from './state/log';
import { changeMember } from './state/member';
import { resetState, type State } from './state/state';

/** Lets tests and demos arrange the back end and read what reached it. */
export function controlRoutes(state: State): Hono {
  const routes = new Hono();

  // Hono runs handlers in the order of registration, so this has to stay above the routes that it
  // guards.
  routes.use(async (c, next) => {
    if (!isFromThisMachine(c) || !isFromOwnPages(c)) {
      throw refuse(403, 'The control side answers on this machine only.');
    }
    await next();
  });

  // Throws instead of returning undefined, so the routes can use the result directly.
  function memberNamed(name: string) {
    const member = state.members.get(name);
    if (!member) {
      throw refuse(
        404,
        `There is no member "${name}", only ${[...state.members.keys()].join(', ')}.`,
      );
    }
    return member;
  }

  routes.post('/reset', (c) => {
    resetState(state);
    return c.json({ reset: true });
  });

  routes.patch('/flags', async (c) => {
    for (const [key, value] of Object.entries(await readRecord(c))) {
      // Null removes a flag. Strings are kept as they are and other values become JSON text: true
      // is stored as "true".
      if (value === null) state.flags.delete(key);
      else state.flags.set(key, typeof value === 'string' ? value : JSON.stringify(value));
    }
    return c.json(Object.fromEntries(state.flags));
  });

  routes.post('/faults', async (c) => {
    // The fault is read before it is added, so a refused one leaves the waiting faults as they
    // were.
    state.faults.add(readFault(await readRecord(c)));
    return c.json({ waiting: true });
  });
  routes.delete('/faults', (c) => {
    state.faults.clear();
    return c.json({ waiting: false });
  });

  routes.get('/members/:name', (c) => c.json(memberNamed(c.req.param('name'))));
  routes.patch('/members/:name', async (c) => {
    const name = c.req.param('name');
    // The name is looked up before the body is read, so an unknown member gives 404 whatever the
    // body holds.
    const member = changeMember(memberNamed(name), await readRecord(c));
    state.members.set(name, member);
    return c.json(member);
  });

  routes.get('/log', (c) => {
    const kind = c.req.query('kind');
    // A missing or empty kind skips this check.
    if (kind && !isLogKind(kind)) throw refuse(400, `"kind" is one of ${logKinds.join(', ')}.`);
    return c.json(state.log.read(kind));
  });

  return routes;
}
