/** What the app reads from the tokens of the identity server. */
export interface TokenClaims {
  exp?: number;
  iat?: number;
  iss?: string;
  /** "mirel" for a session of the current platform. */
  fid?: string;
  uid?: string;
  user_id?: string;
  unique_token?: string | number;
  client_type?: string;
  last_checkin_at?: string;
  user_slug?: string;
  has_claim?: boolean;
  [claim: string]: unknown;
}

/** The id of the member, whom some tokens name in one of the two claims only. */
export const memberIdOf = (claims: Pick<TokenClaims, 'user_id' | 'uid'> | null) =>
  claims?.user_id || claims?.uid;

/** Reads a token without checking its signature, which is the server's affair. Throws when it is none. */
export function decodeToken(token: string): TokenClaims {
  const [, payload] = token.split('.');
  if (!payload) throw new Error('Invalid token');
  const bytes = atob(payload.replace(/-/g, '+').replace(/_/g, '/'));
  const text = Array.from(bytes, (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`);
  const claims: unknown = JSON.parse(decodeURIComponent(text.join('')));
  if (typeof claims !== 'object' || claims === null) throw new Error('Invalid token');
  return { ...claims };
}

/** Tokens of the identity server name their issuer, those of the time before it do not. */
export function checkKeycloakEnabled(token: string) {
  try {
    return Boolean(decodeToken(token).iss);
  } catch {
    return false;
  }
}
