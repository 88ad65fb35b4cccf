import { decodeJwt, jwtVerify, SignJWT } from 'jose';
import { realm } from '../addresses';
import type { JsonRecord } from '../json';
import { refuse } from '../refusal';
import type { Session, State } from '../state/state';
import { now } from '../world/clock';
import { MINUTE } from '../world/local-time';
import { claimsOf } from '../world/members/claims';
import { findByHandle, type Member } from '../world/members/member';

export interface Caller {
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
  const issued = Math.floor(now(state.world) / 1000);
  const offset = state.world.offsetMinutes || undefined;
  return new SignJWT({ ...claims, typ: use, sid: session.id, offset })
    .setProtectedHeader({ alg: 'HS256' })
    .setIssuedAt(issued)
    .setExpirationTime(issued + seconds)
    .sign(state.signingKey);
}

function accessClaims(state: State, member: Member, origin: string): JsonRecord {
  const claims: JsonRecord = {
    iss: origin + realm,
    has_claim: member.claim !== null,
    has_push_token: false,
    ...claimsOf(state.world, member),
  };
  return Object.fromEntries(Object.entries(claims).filter(([, value]) => value !== null));
}

/**
 * The answer to every grant. The site stores it in one cookie, and browsers drop cookies of more
 * than 4096 bytes, so the tokens contain only what is needed.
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
      accessClaims(state, member, origin),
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

/**
 * Checks a token with the time at which it was issued, so that moving the world's clock signs
 * nobody out.
 */
async function verify(state: State, token: string) {
  const currentDate = new Date(Date.now() + Number(decodeJwt(token).offset ?? 0) * MINUTE);
  const { payload } = await jwtVerify(token, state.signingKey, {
    algorithms: ['HS256'],
    currentDate,
  });
  return payload;
}

/**
 * The member to whom the token was given; undefined if it is invalid or expired, or its session has
 * ended.
 */
export async function readToken(
  state: State,
  token: string,
  use: TokenUse,
): Promise<Caller | undefined> {
  const claims = await verify(state, token).catch(() => undefined);
  if (claims?.typ !== use || typeof claims.sid !== 'string') return undefined;
  const session = state.sessions.get(claims.sid);
  const member = session && findByHandle(state.world, session.memberName);
  return member && { member, session };
}

export async function requireCaller(state: State, authorization?: string): Promise<Caller> {
  const token = authorization?.match(/^Bearer (.+)$/i)?.[1];
  if (!token) throw refuse(401, 'Sign in first: the request carries no bearer token.');
  const caller = await readToken(state, token, 'access');
  if (!caller) throw refuse(401, 'The access token has expired or is not valid.');
  return caller;
}
