/*
 * Takes reports from the app, as lists of records under the name of their kind, and adds them to
 * the shared log in the order in which they came.
 */
import { Hono } from 'hono';
import { isJsonRecord } from '../json';
import { refuse } from '../refusal';
import { readJson } from '../requests';
import type { LogKind } from '../state/log';
import type { State } from '../state/state';

const collected: LogKind[] = ['event', 'view', 'user', 'error', 'trace'];

/** Stores the app's reports unchanged, so that a secret that leaks into them shows in the log. */
export function collectRoutes(state: State): Hono {
  const routes = new Hono();
  routes.post('/', async (c) => {
    const body = await readJson(c);
    if (!isJsonRecord(body)) throw refuse(400, 'Send a list of records under each kind.');
    const lists = Object.entries(body).map(([name, records]) => {
      // `find` returns the name as a `LogKind`, which the log needs; `includes` would leave it a
      // plain string.
      const kind = collected.find((known) => known === name);
      if (!kind) throw refuse(400, `Only ${collected.join(', ')} are collected.`);
      if (!Array.isArray(records) || !records.every(isJsonRecord)) {
        throw refuse(400, `Send a list of records under "${kind}".`);
      }
      return { kind, records };
    });
    // Begins only when every list has passed, so a body with good events and one unknown kind
    // leaves nothing in the log.
    for (const { kind, records } of lists) {
      for (const record of records) state.log.add(kind, record);
    }
    return c.body(null, 204);
  });
  return routes;
}
