import { Hono } from 'hono';
import { requireCaller } from '../identity/tokens';
import { refuse } from '../refusal';
import { memberId } from '../state/member';
import type { State } from '../state/state';

/** What a member must settle before going on. */
export function claimRoutes(state: State): Hono {
  const routes = new Hono();
  routes.get('/v1/claim/:userId', async (c) => {
    const { member } = await requireCaller(state, c.req.header('authorization'));
    if (c.req.param('userId') !== memberId(member)) {
      throw refuse(403, 'This is the account of somebody else.');
    }
    return member.claim ? c.json(member.claim) : c.body(null, 204);
  });
  return routes;
}
