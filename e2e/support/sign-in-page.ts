import type { App } from './app';
import type { MemberName } from './control';

/** Fills in the open sign-in page, in any language. */
export async function fillIn({ page }: App, name: MemberName, password = 'kestova') {
  const signInPage = page.frameLocator('iframe[src*="openid-connect/auth"]');
  await signInPage.locator('[name=email]').fill(`${name}@kestova.test`);
  await signInPage.locator('[name=password]').fill(password);
  await signInPage.locator('[type=submit]').click();
}

/** Signs in on the sign-in page, for journeys that test it. Others use `app.signIn`. */
export async function signInOnPage(app: App, name: MemberName) {
  await app.open();
  await app.passWalkthrough();
  await app.see('pre-sign-in-sign-in').click();
  await fillIn(app, name);
}
