import { Hono } from 'hono';
import { originOf, wantsPage } from '../requests';
import { actionPage, isActionId } from '../site/actions';
import type { State } from '../state/state';
import { findByHandle } from '../world/members/member';
import { findActionToken, issueTicket } from './tickets';
import { openSession, requireCaller, tokenAnswer } from './tokens';

const lifetimeMs = 10 * 60_000;

export function actionTokenRoutes(state: State): Hono {
  const routes = new Hono();

  routes.get('/protocol/openid-connect/action-token/redir', async (c) => {
    const caller = await requireCaller(state, c.req.header('authorization'));
    const { url_id: id = '', ...rest } = c.req.query();
    if (!isActionId(id)) return c.text(`There is no page with the id "${id}".`, 400);
    const purpose = `${id}?${new URLSearchParams(rest)}`;
    const ticket = { memberName: caller.member.handle, purpose, sessionId: caller.session.id };
    return c.json({ actionToken: issueTicket(state.actionTokens, ticket, lifetimeMs) });
  });

  routes.get('/login-actions/action-token', async (c) => {
    const key = c.req.query('key') ?? '';
    // Browsers check an address before they show it in a frame.
    if (c.req.method === 'HEAD') return c.body(null);
    // The app signs in with the token. `page` is set by pages that reload themselves.
    if (c.req.query('page') || wantsPage(c)) return actionPage(state, c, key);
    const ticket = findActionToken(state, key);
    state.actionTokens.delete(key);
    const member = ticket && !ticket.isShown && findByHandle(state.world, ticket.memberName);
    const entry = state.log.add('token', { grant: 'action_token', status: member ? 200 : 400 });
    if (!member) return c.json({ error: 'expired_code', message: 'This link has expired.' }, 400);
    entry.member = ticket.memberName;
    const session = openSession(state, ticket.memberName);
    return c.json(await tokenAnswer(state, member, session, originOf(c)));
  });

  return routes;
}
