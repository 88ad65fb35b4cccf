import { expect, type Locator, type Page } from '@playwright/test';
import type { Control, MemberName } from './control';
import { CENTRE } from './device';

const METRES_A_DEGREE = 111_320;
const MINUTE_MS = 60_000;

export const minutesUntil = (time: string | Date) =>
  Math.round((new Date(time).getTime() - Date.now()) / MINUTE_MS);

export type App = ReturnType<typeof driveApp>;

/** What a person does with the app in this page. Covered screens stay in it, and are not seen. */
export function driveApp(page: Page, backend: Control) {
  const context = page.context();
  /** In a wide window the app stands in a frame of the page. */
  const screen = () =>
    page.url().includes('/phone.html') ? page.frameLocator('iframe[title=Kestova]') : page;
  const shown = (locator: Locator) => locator.filter({ visible: true }).first();
  const see = (testId: string) => shown(screen().getByTestId(testId));
  const seeText = (text: string | RegExp) => shown(screen().getByText(text));
  let offsetMinutes = 0;

  /** Loads the app as on a cold start; `link` is the address that opened it. */
  async function open(link?: string) {
    await page.goto(`${backend.origin}/${link ? `?open=${encodeURIComponent(link)}` : ''}`);
  }

  /** An address that opens the running app. */
  function follow(link: string) {
    return page.evaluate((detail) => {
      window.dispatchEvent(new CustomEvent('open-url', { detail }));
    }, link);
  }

  /** Skips the stories of a first start; the signed-out home shows next. */
  async function passWalkthrough() {
    await see('walkthrough-skip').click();
    await expect(see('pre-sign-in-sign-in')).toBeVisible();
  }

  /** From the signed-out home. The app is handed the code that its sign-in page would give it. */
  async function signInAs(name: MemberName) {
    const asked = page.waitForRequest(/openid-connect\/auth\?/);
    await see('pre-sign-in-sign-in').click();
    await follow(await backend.signInLink(name, (await asked).url()));
    await expect(screen().getByTestId('pre-sign-in-sign-in')).toHaveCount(0);
  }

  async function setOffset(minutes: number) {
    offsetMinutes = minutes;
    await backend.clock(minutes);
    await context.clock.setSystemTime(Date.now() + minutes * MINUTE_MS);
  }

  return {
    page,
    screen,
    backend,
    open,
    follow,
    passWalkthrough,
    see,
    seeText,

    /** Presses the button, tab, link or choice of this name, or else this text. */
    async press(name: string | RegExp) {
      const roles = ['tab', 'link', 'checkbox', 'radio', 'switch', 'option', 'menuitem'] as const;
      // What lies under a sheet is inert, and holds many a word that is about to show on the sheet.
      const inReach = screen().locator(':not([inert] *)');
      const control = roles
        .reduce(
          (known, role) => known.or(screen().getByRole(role, { name, exact: true })),
          screen().getByRole('button', { name, exact: true }),
        )
        .and(inReach);
      const text = screen().getByText(name, { exact: true }).and(inReach);
      await shown(control.or(text)).waitFor();
      // Sheets and dialogs stand last in the page, and in front of all else.
      const candidates = (await shown(control).count()) ? control : text;
      await candidates.filter({ visible: true }).last().click();
    },

    signInAs,

    /** From a first start to the member's first screen, and from there to `link`. */
    async signIn(name: MemberName, link?: string) {
      await open();
      await passWalkthrough();
      if (link) await follow(link);
      await signInAs(name);
    },

    /** As after a new installation. The page is left first, so that the app writes nothing more. */
    async forgetEverything() {
      await page.goto('about:blank');
      const browser = await context.newCDPSession(page);
      await browser.send('Storage.clearDataForOrigin', {
        origin: backend.origin,
        storageTypes: 'all',
      });
      await browser.detach();
    },

    /** A press on a notification with this data. */
    tapPush: (data: Record<string, string>) =>
      page.evaluate(
        (detail) => {
          window.dispatchEvent(new CustomEvent('push-opened', { detail }));
        },
        { data },
      ),

    /** The short message at the top, with this text or any, while it shows. */
    banner: (text = '') =>
      page
        .locator('[data-testid="CustomAlert"]:not([aria-hidden="true"])')
        .filter({ hasText: text }),

    /** What the app hears when its user returns to it; a browser without a window never leaves it. */
    comeBack: () =>
      page.evaluate(() => {
        for (const value of ['hidden', 'visible']) {
          Object.defineProperty(document, 'visibilityState', { value, configurable: true });
          document.dispatchEvent(new Event('visibilitychange'));
        }
      }),

    /** The town lies around the first position that it hears of: walk away after signing in. */
    async standAt({ metresNorth }: { metresNorth: number }) {
      await context.grantPermissions(['geolocation']);
      const latitude = CENTRE.latitude + metresNorth / METRES_A_DEGREE;
      await context.setGeolocation({ ...CENTRE, latitude });
    },
    refusePosition: () => context.clearPermissions(),

    /** Sets the clocks of the device and of the world, which run on from there. */
    setTime: (time: string | Date) => setOffset(minutesUntil(time)),
    passMinutes: (minutes: number) => setOffset(offsetMinutes + minutes),
    /** A button takes no second press for up to two seconds. `setTime` must have run. */
    waitOutDoublePress: () => page.clock.fastForward(2000),
  };
}
