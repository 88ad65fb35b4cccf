import type { App } from './app';
import type { MemberName } from './control';

/** Fills in the sign-in page that is open, whatever its language. */
export async function fillIn({ page }: App, name: MemberName, password = 'kestova') {
  const signInPage = page.frameLocator('iframe[src*="openid-connect/auth"]');
  await signInPage.locator('[name=email]').fill(`${name}@kestova.test`);
  await signInPage.locator('[name=password]').fill(password);
  await signInPage.locator('[type=submit]').click();
}

/** The whole way in, for journeys that are about it. All others take `app.signIn`. */
export async function signInOnPage(app: App, name: MemberName) {
  await app.open();
  await app.passWalkthrough();
  await app.see('pre-sign-in-sign-in').click();
  await fillIn(app, name);
}
