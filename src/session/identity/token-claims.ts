import { decodeToken, type TokenClaims, tokenStore } from '@/session/tokens';
import { logger } from '@/shell/reporting';

/** The session token is the access token once more, so these are the access token's claims. */
export function getFromTokens(): TokenClaims {
  return decodeToken(tokenStore.get().x_session);
}

export function getFromTokensOrNull(): TokenClaims | null {
  try {
    return getFromTokens();
  } catch {
    return null;
  }
}

export function isMirelToken(token: string) {
  try {
    return decodeToken(token).fid === 'mirel';
  } catch (error) {
    logger.warning('isMirelToken error:', error);
    return false;
  }
}
