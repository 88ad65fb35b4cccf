import type { buildEventSource } from '../../src/session/sse';
import type { App } from '../support';

interface Screen {
  buildEventSource: typeof buildEventSource;
  openLoginWebview(): Promise<void>;
  open(options: { name: string; params?: object }): void;
  store: { getState(): Record<string, Record<string, unknown>> };
}

declare global {
  interface Window {
    screenUnderTest: Screen;
  }
}

export async function start({ open, page }: App) {
  await open();
  await page.evaluate(async () => {
    window.screenUnderTest = await window.adapters.startWebViewScreen();
  });
}

/** Opens a page of the service in the web view screen. */
export const show = ({ page }: App, params: object) =>
  page.evaluate((given) => window.screenUnderTest.open({ name: 'Webview', params: given }), params);

export const read = ({ page }: App, slice: string, field: string) =>
  page.evaluate(([name, key]) => window.screenUnderTest.store.getState()[name]?.[key], [
    slice,
    field,
  ] as const);

export async function signIn(app: App) {
  await app.page.evaluate(() => window.screenUnderTest.openLoginWebview());
  const form = app.page.frameLocator('iframe');
  await form.getByLabel('Email').fill('sub@kestova.test');
  await form.getByLabel('Password').fill('kestova');
  await form.getByRole('button', { name: 'Log in' }).click();
  await app.seeText('Claim').waitFor();
}
