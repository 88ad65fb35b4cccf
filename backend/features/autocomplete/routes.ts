/*
 * Serves autocomplete over plain HTTP, for signed-in callers only. The search route checks the
 * caller first, then turns the query's strings into the typed arguments of `complete` and wraps
 * the result with a fresh id. A missing text, a malformed limit or an impossible position ends in
 * a 400, while an unknown plan or entity type just becomes undefined.
 */
import { randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { prefixes } from '../../addresses';
import { requireCaller } from '../../identity/tokens';
import { refuse } from '../../refusal';
import { languageOf, originOf } from '../../requests';
import type { State } from '../../state/state';
import type { Kind } from '../../world/catalogue/search';
import { plans } from '../../world/plans';
import { isPosition } from '../../world/town/geo';
import { complete, termsIn } from './completions';

const LONGEST_TEXT = 200;
const MOST_COMPLETIONS = 20;

/** Kinds of results by entity type. "all" and unknown types are not limited. */
const kindsByEntityType = new Map<string | undefined, Kind[]>([
  ['facility', ['facility']],
  ['pt', ['trainer']],
  ['app', ['app']],
  ['slot', ['class']],
]);

function positionIn(c: Context) {
  const { latitude, longitude } = c.req.query();
  // One coordinate without the other counts as no position, not as an error. The values are still
  // strings here, so "0" is truthy and the equator isn't mistaken for a missing latitude.
  if (!latitude || !longitude) return undefined;
  const position = { latitude: Number(latitude), longitude: Number(longitude) };
  if (!isPosition(position)) throw refuse(400, 'This position is not on earth.');
  return position;
}

export function autocompleteRoutes(state: State): Hono {
  const routes = new Hono().basePath(prefixes.autocomplete);

  routes.get('/prefetch', async (c) => {
    await requireCaller(state, c.req.header('authorization'));
    return c.body(null, 204);
  });

  routes.get('/v2/autocomplete', async (c) => {
    await requireCaller(state, c.req.header('authorization'));
    const { text, user_plan, entity_type, limit = '9' } = c.req.query();
    if (!text) throw refuse(400, '"text" must be a text.');
    // Refuses "0", "-3", "2.5" and "1e3". A large number passes: "500" is cut to 20 below.
    if (!/^[1-9]\d*$/.test(limit)) throw refuse(400, '"limit" must be a whole number above 0.');

    const completions = complete(state.world, originOf(c), {
      text: text.slice(0, LONGEST_TEXT),
      planId: plans.find(({ id }) => id === user_plan)?.id,
      kinds: kindsByEntityType.get(entity_type),
      terms: await termsIn(languageOf(c)),
      near: positionIn(c),
      limit: Math.min(Number(limit), MOST_COMPLETIONS),
    });
    return c.json({ id: randomUUID(), total_count: completions.length, completions });
  });

  return routes;
}
