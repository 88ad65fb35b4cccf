import { expect, type Locator, type Page } from '@playwright/test';
import type { Control, MemberName } from './control';
import { CENTRE } from './device';

const METRES_A_DEGREE = 111_320;
const MINUTE_MS = 60_000;

export const minutesUntil = (time: string | Date) =>
  (new Date(time).getTime() - Date.now()) / MINUTE_MS;

export type App = ReturnType<typeof driveApp>;

/**
 * The actions of a person with the app in this page. Covered screens stay in the page, but are not
 * found.
 */
export function driveApp(page: Page, backend: Control) {
  const context = page.context();
  /** In a wide window the app runs in an iframe of the page. */
  const screen = () =>
    page.url().includes('/phone.html') ? page.frameLocator('iframe[title=Kestova]') : page;
  const shown = (locator: Locator) => locator.filter({ visible: true }).first();
  const see = (testId: string) => shown(screen().getByTestId(testId));
  const seeText = (text: string | RegExp) => shown(screen().getByText(text));
  let offsetMinutes = 0;
  let secondsAhead = 0;

  /** Loads the app as at a cold start. `link` is the address with which it is opened. */
  async function open(link?: string) {
    await page.goto(`${backend.origin}/${link ? `?open=${encodeURIComponent(link)}` : ''}`);
  }

  /** Opens a link into the running app. */
  function follow(link: string) {
    return page.evaluate((detail) => {
      window.dispatchEvent(new CustomEvent('open-url', { detail }));
    }, link);
  }

  /** Skips the stories of the first start, after which the signed-out home shows. */
  async function passWalkthrough() {
    await see('walkthrough-skip').click();
    await expect(see('pre-sign-in-sign-in')).toBeVisible();
  }

  /** Signs in from the signed-out home. The app gets the code that the sign-in page would send. */
  async function signInAs(name: MemberName) {
    const asked = page.waitForRequest(/openid-connect\/auth\?/);
    await see('pre-sign-in-sign-in').click();
    await follow(await backend.signInLink(name, (await asked).url()));
    await expect(screen().getByTestId('pre-sign-in-sign-in')).toHaveCount(0);
  }

  async function setOffset(minutes: number) {
    offsetMinutes = minutes;
    await backend.clock(minutes);
    await context.clock.setSystemTime(Date.now() + minutes * MINUTE_MS + secondsAhead * 1000);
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

    /** Presses the button, tab, link or option with this name, or else this text. */
    async press(name: string | RegExp) {
      const roles = ['tab', 'link', 'checkbox', 'radio', 'switch', 'option', 'menuitem'] as const;
      // Only elements that are not covered, because a covered screen may contain the same text as
      // the sheet.
      const inReach = screen().locator(':not([inert] *)');
      const control = roles
        .reduce(
          (known, role) => known.or(screen().getByRole(role, { name, exact: true })),
          screen().getByRole('button', { name, exact: true }),
        )
        .and(inReach);
      const text = screen().getByText(name, { exact: true }).and(inReach);
      await shown(control.or(text)).waitFor();
      // The last one, because sheets and dialogs come last in the page.
      const candidates = (await shown(control).count()) ? control : text;
      await candidates.filter({ visible: true }).last().click();
    },

    signInAs,

    /** Opens the app for the first time and signs in. Then follows `link`. */
    async signIn(name: MemberName, link?: string) {
      await open();
      await passWalkthrough();
      if (link) await follow(link);
      await signInAs(name);
    },

    /**
     * Clears the browser's storage, as after a new installation. The page is closed first, so that
     * the app writes nothing more.
     */
    async forgetEverything() {
      await page.goto('about:blank');
      const browser = await context.newCDPSession(page);
      await browser.send('Storage.clearDataForOrigin', {
        origin: backend.origin,
        storageTypes: 'all',
      });
      await browser.detach();
    },

    /** Presses a notification with this data. */
    tapPush: (data: Record<string, string>) =>
      page.evaluate(
        (detail) => {
          window.dispatchEvent(new CustomEvent('push-opened', { detail }));
        },
        { data },
      ),

    /** The message at the top of the screen, with this text or any. */
    banner: (text = '') =>
      page
        .locator('[data-testid="CustomAlert"]:not([aria-hidden="true"])')
        .filter({ hasText: text }),

    /**
     * Tells the app that the member has returned to it. A browser without a window never does that
     * itself.
     */
    comeBack: () =>
      page.evaluate(() => {
        for (const value of ['hidden', 'visible']) {
          Object.defineProperty(document, 'visibilityState', { value, configurable: true });
          document.dispatchEvent(new Event('visibilitychange'));
        }
      }),

    /** Moves the device. The town stays where it is. */
    async standAt({ metresNorth }: { metresNorth: number }) {
      await context.grantPermissions(['geolocation']);
      const latitude = CENTRE.latitude + metresNorth / METRES_A_DEGREE;
      await context.setGeolocation({ ...CENTRE, latitude });
    },
    refusePosition: () => context.clearPermissions(),

    /** Sets the clocks of the device and of the back end. Both continue from there. */
    setTime: (time: string | Date) => setOffset(minutesUntil(time)),
    passMinutes: (minutes: number) => setOffset(offsetMinutes + minutes),
    /** Makes the device's clock fast from now on, or slow. */
    setClockFast(seconds: number) {
      secondsAhead = seconds;
      return setOffset(offsetMinutes);
    },
    /**
     * Waits until nothing on the screen is so new that it takes no press. A locator's `click` does so
     * by itself, but neither a key nor the bare mouse.
     */
    calm: () => expect(page.locator('[data-arriving], [data-new]')).toHaveCount(0),
    /**
     * Passes the time in which buttons ignore a second press. `setTime` must have been called
     * before.
     */
    waitOutDoublePress: () => page.clock.fastForward(2000),
  };
}
