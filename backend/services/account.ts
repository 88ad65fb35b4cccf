/*
 * Shows members their pending claim and lets them settle it by accepting the terms. Every route
 * first goes through `owner`, which identifies the caller and compares the caller's id with the
 * one in the address. The claim is kept on the member in the shared state, so once it is cleared
 * there, later requests for it get 204.
 */
import { type Context, Hono } from 'hono';
import { requireCaller } from '../identity/tokens';
import { refuse } from '../refusal';
import { readRecord } from '../requests';
import { pageTexts } from '../site/texts';
import type { State } from '../state/state';

/** Claims: what a member must settle before using the app. */
export function claimRoutes(state: State): Hono {
  const routes = new Hono();

  async function owner(c: Context) {
    const caller = await requireCaller(state, c.req.header('authorization'));
    if (c.req.param('userId') === caller.member.id) return caller;
    throw refuse(403, 'This is the account of somebody else.');
  }

  routes.get('/v1/claim/:userId', async (c) => {
    const { member } = await owner(c);
    return member.claim ? c.json(member.claim) : c.body(null, 204);
  });

  routes.get('/v1/claim/:userId/terms', async (c) => {
    await owner(c);
    const t = await pageTexts(c, 'terms');
    return c.json({ subtitle: t('change') });
  });

  routes.post('/v1/claim/:userId/terms', async (c) => {
    const { member } = await owner(c);
    const { claim_token } = await readRecord(c);
    // With no claim pending there is no token to compare, so accepting the same terms twice gets
    // 400 the second time.
    if (!member.claim || claim_token !== member.claim.claim_token) {
      throw refuse(400, 'This is not the token of a pending claim.');
    }
    member.claim = null;
    return c.body(null, 204);
  });

  return routes;
}
