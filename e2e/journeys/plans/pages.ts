import type { Page } from '@playwright/test';
import { realm } from '../../../backend/addresses';
import type { Control, MemberName } from '../../support';

/** The page of plans that the app shows. */
export const planPage = (page: Page) => page.locator('iframe:visible').last().contentFrame();

/** A key that opens a page of the service for this member, or signs them in. */
export async function actionTokenOf(page: Page, backend: Control, name: MemberName, id: string) {
  const code = new URL(await backend.signInLink(name)).searchParams.get('code') ?? '';
  const openid = `${backend.origin}${realm}/protocol/openid-connect`;
  const form = {
    client_id: 'mobile-sso',
    grant_type: 'authorization_code',
    redirect_uri: 'vantora://keycloak_authorizer',
    code,
  };
  const { access_token } = await (await page.request.post(`${openid}/token`, { form })).json();
  const headers = { authorization: `Bearer ${access_token}` };
  const answer = await page.request.get(`${openid}/action-token/redir?url_id=${id}`, { headers });
  const { actionToken }: { actionToken: string } = await answer.json();
  return encodeURIComponent(actionToken);
}

/** Opens a page of the service in the browser itself, as a link in an e-mail does. */
export async function openPage(page: Page, backend: Control, name: MemberName, id: string) {
  const actionToken = await actionTokenOf(page, backend, name, id);
  await page.goto(`${realm}/login-actions/action-token?key=${actionToken}`);
}
