/*
 * Reads and accepts the terms of the signed-in member's claim. Both requests go through
 * callAccountService, which builds the address from the member's id and adds the access token.
 */
import { getFromTokens } from '@/session/identity';
import { exchangeWithin } from '@/session/network';
import { getAccessToken, memberIdOf } from '@/session/tokens';
import { currentConfig } from '@/shell/config';

function callAccountService<Result>(
  init: RequestInit,
  read: (response: Response) => Result | Promise<Result>,
): Promise<Result> {
  // The id and token are read anew for each call, so a request uses the session as it is then.
  const memberId = memberIdOf(getFromTokens());
  const address = `${currentConfig.API_SERVER_ACCOUNT}/v1/claim/${memberId}/terms`;
  // Spreading works for headers given as a plain object; a Headers instance would lose its entries
  // here.
  const headers = { ...init.headers, Authorization: `Bearer ${getAccessToken()}` };
  return exchangeWithin(address, { ...init, headers }, read);
}

/** One or two sentences about what the new documents change for this member. */
export async function fetchTermsSubtitle(language: string): Promise<string> {
  const headers = { 'Accept-Language': language };
  const { subtitle }: { subtitle?: unknown } = await callAccountService({ headers }, (response) => {
    if (!response.ok) throw new Error(`The terms answered ${response.status}`);
    return response.json();
  });
  if (typeof subtitle !== 'string') throw new Error('The terms came without a subtitle');
  return subtitle.trim();
}

export async function acceptTerms(claimToken: string | undefined): Promise<void> {
  // JSON.stringify drops an undefined token, which leaves the body as {}.
  const body = JSON.stringify({ claim_token: claimToken });
  const headers = { 'Content-Type': 'application/json' };
  const status = await callAccountService(
    { method: 'POST', headers, body },
    (response) => response.status,
  );
  // Only these two answers count as accepted; others throw, so the caller doesn't restart.
  if (status !== 200 && status !== 204) throw new Error(`Accepting the terms answered ${status}`);
}
