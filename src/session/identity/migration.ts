/*
 * Asks the identity server whether an account has moved, and swaps the tokens of the stored
 * session for new ones. Both requests go through `ask`, which turns a refused response into a
 * typed error. The new tokens are handed to `logIn`, which stores them and completes the login.
 * Failures are reported here instead of being passed on to the caller.
 */
import { errorReports } from '@/platform/error-reports';
import { exchangeWithin } from '@/session/network';
import { decodeToken, isTokenResponse, tokenStore } from '@/session/tokens';
import urlConfig, { currentConfig } from '@/shell/config';
import { logger, trackEvent } from '@/shell/reporting';
import { logIn } from './login';
import { formBody, identityAddress } from './requests';
import { followNewLogin } from './sign-in';

export const OldCoreToMirelErrorCodes = {
  STATUS_NOT_OK: 'STATUS_NOT_OK',
  SWAP_TOKEN_NOT_OK: 'SWAP_TOKEN_NOT_OK',
} as const;

export class OldCoreToMirelError extends Error {
  override name = 'OldCoreToMirelError';

  /**
   * Keeps the refused response, so that whoever catches the error can still read its status.
   */
  constructor(
    readonly code: keyof typeof OldCoreToMirelErrorCodes,
    readonly res: Response,
  ) {
    super(`[OldCoreToMirelError] ${code}`);
  }
}

/** A request with a time limit, since the member sees only a spinner while it runs. */
const ask = (address: string, init: RequestInit, refusal: OldCoreToMirelError['code']) =>
  exchangeWithin(address, init, (response) => {
    if (response.ok) return response.json();
    throw new OldCoreToMirelError(refusal, response);
  });

/** Whether the member's account has moved to the current platform. */
export async function validateMigration(): Promise<boolean> {
  try {
    const { access_token } = tokenStore.get().access_info;
    const address = identityAddress(urlConfig.keycloak.migrationStatusUrl);
    // The account is named by the `uid` claim of the stored access token, which also authorizes
    // the request.
    const { status }: { status?: string } = await ask(
      `${address}/${decodeToken(access_token).uid}`,
      { method: 'GET', headers: { Authorization: `Bearer ${access_token}` } },
      OldCoreToMirelErrorCodes.STATUS_NOT_OK,
    );
    report('mirel_validate_migration_success');
    // Another status, or an answer without one, counts as not moved.
    return status === 'migrated';
  } catch (error) {
    reportFailure('mirel_validate_migration_error', error);
    // A failed check looks the same as "not moved": for a locked account, `validateUser` then
    // emits its logout event.
    return false;
  }
}

/** Swaps a session of the older platform for one of the current platform and signs in with it. */
export async function autoLoginFromOldCoreToMirel(): Promise<void> {
  // Taken before the request, so that a login or sign-out begun while the server answers makes
  // `isNewest` false and the swapped tokens are not signed in with.
  const isNewest = followNewLogin();
  try {
    const { refresh_token } = tokenStore.get().access_info;
    const answer: unknown = await ask(
      identityAddress(urlConfig.keycloak.migrationUrl),
      {
        method: 'POST',
        headers: { 'Content-Type': 'application/x-www-form-urlencoded;charset=UTF-8' },
        body: formBody({ refresh_token, client_id: currentConfig.KEYCLOAK_APP_ID }),
      },
      OldCoreToMirelErrorCodes.SWAP_TOKEN_NOT_OK,
    );
    // A successful status does not prove that the body holds tokens.
    if (!isTokenResponse(answer)) throw new Error('The migration answered without tokens');
    // False means that something newer took over; throwing keeps the success event from being
    // sent.
    if (!(await logIn(answer, isNewest))) {
      throw new Error('The session changed during the migration');
    }
    report('mirel_auto_login_success');
  } catch (error) {
    reportFailure('mirel_auto_login_error', error);
  }
}

function report(name: string) {
  logger.warning(name);
  trackEvent(name);
}

function reportFailure(name: string, error: unknown) {
  logger.error(name, error);
  trackEvent(name);
  errorReports.captureException(error);
}
