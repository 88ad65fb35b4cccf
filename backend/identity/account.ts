import { Hono } from 'hono';
import { refuse } from '../refusal';
import { readForm } from '../requests';
import type { State } from '../state/state';
import { claimsOf } from '../world/members/claims';
import { readToken, requireCaller } from './tokens';

/** The signed-in member's data, and signing out. */
export function accountRoutes(state: State): Hono {
  const routes = new Hono();

  routes.on(['GET', 'POST'], '/userinfo', async (c) => {
    const { member } = await requireCaller(state, c.req.header('authorization'));
    const { client_type, last_checkin_at } = claimsOf(state.world, member);
    if (member.locked) {
      return c.json({ client_type, last_checkin_at, error: 'user_locked_for_migration' }, 423);
    }
    return c.json({ sub: member.claims.uid, email: member.email, client_type, last_checkin_at });
  });

  routes.post('/logout', async (c) => {
    const form = await readForm(c);
    const caller = await readToken(state, form.refresh_token ?? '', 'refresh');
    if (!caller) throw refuse(400, 'The refresh token is not valid any more.');
    state.sessions.delete(caller.session.id);
    return c.body(null, 204);
  });

  routes.get('/token/legacy/migration-status/:uid', async (c) => {
    const { member } = await requireCaller(state, c.req.header('authorization'));
    if (c.req.param('uid') !== String(member.claims.uid)) {
      throw refuse(403, 'This is the account of somebody else.');
    }
    return c.json({ status: member.migrated ? 'migrated' : 'pending' });
  });

  return routes;
}
