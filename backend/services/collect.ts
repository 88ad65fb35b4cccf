import { Hono } from 'hono';
import { isJsonRecord } from '../json';
import { refuse } from '../refusal';
import { readJson } from '../requests';
import type { LogKind } from '../state/log';
import type { State } from '../state/state';

const collected: LogKind[] = ['event', 'view', 'user', 'error', 'trace'];

/** Takes what the app reports about itself, as it comes: a leak must show in the log. */
export function collectRoutes(state: State): Hono {
  const routes = new Hono();
  routes.post('/:kind', async (c) => {
    const kind = collected.find((name) => name === c.req.param('kind'));
    if (!kind) throw refuse(404, `Only ${collected.join(', ')} are collected.`);
    const body = await readJson(c);
    const records = Array.isArray(body) ? body : [body];
    if (!records.every(isJsonRecord)) throw refuse(400, 'Send a JSON record or a list of them.');
    for (const record of records) state.log.add(kind, record);
    return c.body(null, 204);
  });
  return routes;
}
