/*
 * Checks the token before an operation goes on, and renews it if it has expired. When the renewal
 * fails with `AUTH_ERROR`, the member is logged out as well.
 */
import { execute, RefreshTokenError, tokenStore } from '@/session/tokens';
import { logoutUser } from '@/session/user';
import { logger } from '@/shell/reporting';
import type { LinkStore } from '../link-store';
import { prepareLink } from '../prepare-link';

const place = '[mirel] frontdoor - refreshTokenLink:';

/** Nothing is sent with a token that is known to have expired. */
export function refreshTokenLink(store: LinkStore) {
  return prepareLink(async () => {
    if (!tokenStore.isCurrentTokenExpired()) return;
    try {
      await execute();
      logger.warning(`${place} Token refreshed`);
    } catch (error) {
      const details = { error, message: error instanceof Error ? error.message : undefined };
      if (error instanceof RefreshTokenError && error.code === 'AUTH_ERROR') {
        const origin = `${place} RefreshToken.AUTH_ERROR`;
        store.dispatch(logoutUser(origin));
        logger.error(origin, details);
      } else {
        logger.error(`${place} Unknown Error`, details);
      }
      // Thrown again after logging, because `prepareLink` would otherwise see a preparation that
      // succeeded, and nothing would tell it that the token is still the expired one.
      throw error;
    }
  });
}
