import { jwtVerify, SignJWT } from 'jose';
import { realm } from '../addresses';
import type { JsonRecord } from '../json';
import { refuse } from '../refusal';
import type { Member } from '../state/member';
import type { Session, State } from '../state/state';

export interface Caller {
  name: string;
  member: Member;
  session: Session;
}

type TokenUse = 'access' | 'refresh';

async function sign(
  state: State,
  use: TokenUse,
  session: Session,
  seconds: number,
  claims: JsonRecord,
): Promise<string> {
  const now = Math.floor(Date.now() / 1000);
  return new SignJWT({ ...claims, typ: use, sid: session.id })
    .setProtectedHeader({ alg: 'HS256' })
    .setIssuedAt(now)
    .setExpirationTime(now + seconds)
    .sign(state.signingKey);
}

function accessClaims(member: Member, origin: string): JsonRecord {
  const claims: JsonRecord = {
    iss: origin + realm,
    has_claim: member.claim !== null,
    has_push_token: false,
    ...member.claims,
  };
  return Object.fromEntries(Object.entries(claims).filter(([, value]) => value !== null));
}

/**
 * The answer of every grant. The site keeps it whole in one cookie, and browsers drop cookies of
 * more than 4096 bytes: that is why the tokens carry no more than they must.
 */
export async function tokenAnswer(
  state: State,
  member: Member,
  session: Session,
  origin: string,
): Promise<JsonRecord> {
  return {
    access_token: await sign(
      state,
      'access',
      session,
      member.accessTokenSeconds,
      accessClaims(member, origin),
    ),
    expires_in: member.accessTokenSeconds,
    refresh_expires_in: member.refreshTokenSeconds,
    refresh_token: await sign(state, 'refresh', session, member.refreshTokenSeconds, {}),
    token_type: 'Bearer',
    'not-before-policy': 0,
    session_state: session.id,
    scope: 'profile email',
  };
}

export function openSession(state: State, memberName: string): Session {
  const session = { id: crypto.randomUUID(), memberName };
  state.sessions.set(session.id, session);
  return session;
}

/** Who the token was given to; nobody when it is forged, expired or its session has ended. */
export async function readToken(
  state: State,
  token: string,
  use: TokenUse,
): Promise<Caller | undefined> {
  const claims = await jwtVerify(token, state.signingKey, { algorithms: ['HS256'] }).then(
    ({ payload }) => payload,
    () => undefined,
  );
  if (claims?.typ !== use || typeof claims.sid !== 'string') return undefined;
  const session = state.sessions.get(claims.sid);
  const member = session && state.members.get(session.memberName);
  return member && { name: session.memberName, member, session };
}

export async function requireCaller(state: State, authorization?: string): Promise<Caller> {
  const token = authorization?.match(/^Bearer (.+)$/i)?.[1];
  if (!token) throw refuse(401, 'Sign in first: the request carries no bearer token.');
  const caller = await readToken(state, token, 'access');
  if (!caller) throw refuse(401, 'The access token has expired or is not valid.');
  return caller;
}
