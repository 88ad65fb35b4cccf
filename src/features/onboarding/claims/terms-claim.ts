import { getFromTokens } from '@/session/identity';
import { exchangeWithin } from '@/session/network';
import { getAccessToken } from '@/session/tokens';
import { currentConfig } from '@/shell/config';

function callAccountService(path: string, init: RequestInit = {}): Promise<Response> {
  const { user_id, uid } = getFromTokens();
  const address = `${currentConfig.API_SERVER_ACCOUNT}/v1/claim/${user_id || uid}/terms${path}`;
  const headers = { ...init.headers, Authorization: `Bearer ${getAccessToken()}` };
  return exchangeWithin(address, { ...init, headers }, (response) => response);
}

/** What the new documents change for this member, in one or two sentences. */
export async function fetchTermsSubtitle(language: string): Promise<string> {
  const response = await callAccountService('', { headers: { 'Accept-Language': language } });
  if (!response.ok) throw new Error(`The terms answered ${response.status}`);
  const { subtitle }: { subtitle?: unknown } = await response.json();
  if (typeof subtitle !== 'string') throw new Error('The terms came without a subtitle');
  return subtitle.trim();
}

export async function acceptTerms(claimToken: string | undefined): Promise<void> {
  const response = await callAccountService('', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ claim_token: claimToken }),
  });
  if (response.status !== 200 && response.status !== 204) {
    throw new Error(`Accepting the terms answered ${response.status}`);
  }
}
