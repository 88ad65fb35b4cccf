import { Hono } from 'hono';
import { clientId } from '../addresses';
import type { JsonRecord } from '../json';
import { originOf, readForm } from '../requests';
import type { State } from '../state/state';
import { findByHandle } from '../world/members/member';
import { isAnswered, takeTicket } from './tickets';
import { type Caller, openSession, readToken, tokenAnswer } from './tokens';

type Grant = (state: State, form: Record<string, string>) => Promise<Caller | undefined>;

const grants: Record<string, { trade: Grant; refusal: string }> = {
  authorization_code: {
    refusal:
      'The code is not valid, was used before, or belongs to another redirect address or verifier.',
    trade: async (state, form) => {
      const ticket = takeTicket(state.codes, form.code ?? '');
      if (!ticket || ticket.purpose !== form.redirect_uri) return undefined;
      if (!isAnswered(ticket.challenge, form.code_verifier)) return undefined;
      const member = findByHandle(state.world, ticket.memberName);
      if (!member) return undefined;
      return { member, session: openSession(state, ticket.memberName) };
    },
  },
  refresh_token: {
    refusal: 'The refresh token is not valid any more.',
    // Older refresh tokens of the session stay valid, because the answer to their first use may
    // have been lost.
    trade: (state, form) => readToken(state, form.refresh_token ?? '', 'refresh'),
  },
};

function refusal(error: string, error_description: string): JsonRecord {
  return { error, error_description };
}

export function grantRoutes(state: State): Hono {
  const routes = new Hono();

  routes.post('/token', async (c) => {
    const form = await readForm(c);
    const name = form.grant_type ?? '';
    const grant = Object.hasOwn(grants, name) ? grants[name] : undefined;
    const entry = state.log.add('token', { grant: name });
    const answer = (status: 200 | 400 | 401, body: JsonRecord) => {
      entry.status = status;
      return c.json(body, status, { 'cache-control': 'no-store' });
    };
    if (form.client_id !== clientId) {
      return answer(401, refusal('invalid_client', 'There is no such client.'));
    }
    if (!grant) return answer(400, refusal('unsupported_grant_type', 'Unknown "grant_type".'));
    const caller = await grant.trade(state, form);
    if (!caller) return answer(400, refusal('invalid_grant', grant.refusal));
    entry.member = caller.member.handle;
    return answer(200, await tokenAnswer(state, caller.member, caller.session, originOf(c)));
  });

  /** Exchanges a session of the older platform for one of the current platform. */
  routes.post('/token/migration', async (c) => {
    const form = await readForm(c);
    const caller = await readToken(state, form.refresh_token ?? '', 'refresh');
    const entry = state.log.add('token', {
      grant: 'migration',
      member: caller?.member.handle ?? null,
    });
    if (!caller?.member.migrated) {
      entry.status = 400;
      return c.json(refusal('invalid_grant', 'This account has not been moved.'), 400);
    }
    const { member } = caller;
    const { unique_token: _, ...claims } = member.claims;
    member.claims = { ...claims, fid: 'mirel' };
    member.locked = false;
    member.claim = null;
    state.sessions.delete(caller.session.id);
    entry.status = 200;
    const session = openSession(state, member.handle);
    return c.json(await tokenAnswer(state, member, session, originOf(c)));
  });

  return routes;
}
