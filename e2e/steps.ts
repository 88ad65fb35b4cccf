import { type MemberName, type Stage, until } from './stage';

/** Skips the stories of a first start; the signed-out home shows next. */
export async function passWalkthrough({ see }: Stage): Promise<void> {
  await see('walkthrough-skip').click();
  await see('pre-sign-in-sign-in').waitFor();
}

/** Fills in the sign-in page that is open. */
export async function fillIn({ page }: Stage, name: MemberName, password = 'kestova') {
  const signInPage = page.frameLocator('iframe[src*="openid-connect/auth"]');
  await signInPage.getByLabel('E-mail').fill(`${name}@kestova.test`);
  await signInPage.getByLabel('Password').fill(password);
  await signInPage.getByRole('button', { name: 'Sign in' }).click();
}

/** From a first start to the member's first screen. */
export async function signIn(stage: Stage, name: MemberName): Promise<void> {
  await stage.open();
  await passWalkthrough(stage);
  await stage.see('pre-sign-in-sign-in').click();
  await fillIn(stage, name);
}

/** The route shown now, as analytics hears of it. */
export function screen(stage: Stage, name: string): Promise<unknown> {
  return until(`the screen "${name}"`, async () => {
    const entries = await stage.log('view');
    return entries.at(-1)?.name === name;
  });
}

/** The short message at the top, with this text or any, while it shows. */
export function banner({ page }: Stage, text = '') {
  return page
    .locator('[data-testid="CustomAlert"]:not([aria-hidden="true"])')
    .filter({ hasText: text });
}

/** What the app hears when its user returns to it; a browser without a window never leaves it. */
export function comeBack({ page }: Stage): Promise<unknown> {
  return page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
}
