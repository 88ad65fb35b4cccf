/*
 * Asks the account service whether the member has a claim to deal with, and decides where it is
 * shown. The id comes from the access token, the reply is reduced to a claim or `false`, and then
 * an in-app claim goes back to the caller while an external one opens in the browser. Failures on
 * the way are logged and end as "no claim", so callers need no error handling of their own.
 */
import { links } from '@/platform/links';
import { exchangeWithin } from '@/session/network';
import { decodeToken, getAccessToken, memberIdOf, tokenStore } from '@/session/tokens';
import { currentConfig } from '@/shell/config';
import { addParams, messageOf } from '@/shell/helpers';
import { logger } from '@/shell/reporting';

/** Something that the account service asks the member to see or settle. */
export interface ClaimData {
  claim_flow_type?: string;
  type?: string;
  /**
   * `includes` works on both forms: it looks for a part of a text, or for an element of a list.
   */
  notification_type?: string | readonly string[];
  url?: string;
  claim_token?: string;
}

interface ClaimCheck {
  /** Names the caller in the logs. */
  origin?: string;
  timeoutMs?: number;
}

export function getUserId({ origin }: { origin: string }): string | undefined {
  try {
    const claims = decodeToken(tokenStore.get().access_info.access_token);
    // Only an explicit `false` skips the request; a token that lacks `has_claim` still leads to
    // one.
    return claims.has_claim === false ? undefined : memberIdOf(claims);
  } catch (error) {
    logger.error('Restriction Claim Error [GET USER ID]', error, messageOf(error), origin);
    return undefined;
  }
}

export async function fetchClaim({
  origin,
  userId,
  timeoutMs = 2000,
}: {
  origin: string;
  userId: string;
  timeoutMs?: number;
}): Promise<ClaimData | false> {
  // Kept outside the `try` so that the log can show the reply when reading it fails. It stays
  // undefined if no reply came.
  let response: Response | undefined;
  try {
    return await exchangeWithin(
      `${currentConfig.API_SERVER_ACCOUNT}/v1/claim/${userId}`,
      { method: 'GET', headers: { Authorization: `Bearer ${getAccessToken()}` } },
      (answer) => {
        response = answer;
        return readClaim(answer);
      },
      timeoutMs,
    );
  } catch (error) {
    logger.error('Restriction Claim Error [FETCH CLAIM]', error, response, origin);
    return false;
  }
}

async function readClaim(response: Response): Promise<ClaimData | false> {
  // This must come before `json()`, which would throw on the empty body of a 204. An error status
  // counts as no claim, whatever its body holds.
  if (!response.ok || response.status === 204) return false;
  const answer: ClaimData | null = await response.json();
  // A claim without a notification type can't be shown.
  return answer?.notification_type ? answer : false;
}

export function handleClaimType({ origin, claimData }: { origin: string; claimData: ClaimData }) {
  const { type, url, notification_type = '' } = claimData;
  // The app comes first: with `['EXTERNAL_BROWSER', 'IN_APP']` and a type, the claim is returned
  // and no page opens. Without a type, the same claim opens its `url`, if it has one.
  if (type && notification_type.includes('IN_APP')) return claimData;
  // Not awaited, so the caller isn't held up; `openClaimUrl` catches its own errors, so no
  // rejection is left unhandled.
  if (url && notification_type.includes('EXTERNAL_BROWSER')) openClaimUrl({ origin, claimData });
  return undefined;
}

export async function openClaimUrl({
  origin,
  claimData,
}: {
  origin: string;
  claimData: ClaimData;
}) {
  try {
    const address = addParams(claimData.url ?? '', { claim_token: claimData.claim_token });
    if (await links.canOpen(address)) await links.open(address);
  } catch (error) {
    logger.error('Restriction Claim Error [OPEN URL]', error, messageOf(error), origin);
  }
}

async function handleCheckRestrictionClaim({
  origin = '',
  timeoutMs,
}: ClaimCheck = {}): Promise<ClaimData | false | undefined> {
  const userId = getUserId({ origin });
  if (!userId) return false;
  const claimData = await fetchClaim({ origin, userId, timeoutMs });
  // `false` means that no claim was found, undefined that there was one but the app has nothing to
  // show for it.
  return claimData && handleClaimType({ origin, claimData });
}

export const claim = { handleCheckRestrictionClaim };
