/*
 * Cuts the browser's connection at chosen moments and checks what the app says, whether it can be
 * left, and whether it goes on once the connection is back. Each test first waits for certain
 * script files, since a screen whose code hasn't arrived couldn't be drawn offline. After that
 * `context.setOffline` switches the connection, and the tests tell apart what must load by itself
 * from what the member has to press again.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../../support';
import { arrive, linkTo, nextClass } from '../booking/classes';
import { ironworks } from '../partner/partners';

/** Waits until these files are loaded ahead. Each is recognised by a text that only it contains. */
const loadedAhead = (page: Page, ...marks: string[]) =>
  Promise.all(
    marks.map((mark) =>
      page.waitForResponse(
        async (answer) =>
          answer.url().includes('/static/js/async/') && (await answer.text()).includes(mark),
        { timeout: 0 },
      ),
    ),
  );

const FEEDBACK = 'onUnmount';
/**
 * Serves twice: as the text that identifies a script file, and as the beginning of the `d`
 * attribute by which the drawing is found on the page.
 */
const ITS_DRAWING = 'M53.3 117.2C52.3';
/**
 * This mark and the next are also test ids, so the file waited for is the one that names the
 * element checked later.
 */
const PARTNER_PAGE = 'PartnerPage_ScrollView';
const PROFILE = 'profile-sections';

test('Without a connection a partner’s page says so, can be left, and loads when it is back', async ({
  app,
  backend,
  context,
  page,
}) => {
  // Starts listening before signing in, because `waitForResponse` doesn't see answers that came
  // earlier. It is awaited only before the connection is cut. With a timeout of 0 a file that
  // doesn't come is ended by the limit of the whole test.
  const loaded = loadedAhead(page, FEEDBACK, ITS_DRAWING, PARTNER_PAGE);
  await app.signIn('sub');
  await app.press('Explore');
  await loaded;
  const partner = app.seeText(ironworks.name);
  const drawing = page.locator(`path[d^="${ITS_DRAWING}"]`);
  await expect(partner).toBeVisible();

  await context.setOffline(true);
  await partner.click();
  await expect(drawing).toBeVisible();
  await app.press('Close window');
  await expect(partner).toBeVisible();

  // The second visit stays open while the connection returns, so the page has to replace the
  // message without another press.
  await partner.click();
  await expect(drawing).toBeVisible();
  await context.setOffline(false);
  await expect(app.see(PARTNER_PAGE)).toBeVisible();
  await page.goBack();
  await expect(partner).toBeVisible();
  await backend.screen('Explore');
});

test('Without a connection the profile says so, and loads when it is back', async ({
  app,
  context,
  page,
}) => {
  const loaded = loadedAhead(page, PROFILE);
  await app.signIn('sub');
  await loaded;
  await context.setOffline(true);
  await app.press('Profile');
  await expect(app.see('error_screen_network')).toBeVisible();
  await context.setOffline(false);
  await expect(app.see(PROFILE)).toBeVisible();
});

test('Without a connection a visitor can’t log in and reads why, and the page comes when it is back', async ({
  app,
  context,
  page,
}) => {
  const loaded = loadedAhead(page, ITS_DRAWING);
  await app.open();
  await app.passWalkthrough();
  await loaded;
  await context.setOffline(true);
  await app.press('Log in');
  await expect(page.locator(`path[d^="${ITS_DRAWING}"]`)).toBeVisible();
  await context.setOffline(false);
  // The password field lies in an iframe, so finding it shows that the embedded page itself has
  // loaded, not just the screen around it.
  await expect(page.frameLocator('iframe').getByLabel('Password')).toBeVisible();
});

test('Who presses "Book class" without a connection is back at the class once there is one', async ({
  app,
  backend,
  context,
  page,
}) => {
  const loaded = loadedAhead(page, FEEDBACK);
  await arrive(app, linkTo(nextClass('ironworks-gym')));
  await loaded;
  await expect(app.seeText('Book class')).toBeVisible();
  await context.setOffline(true);
  await app.press('Book class');
  await expect(app.seeText('You’re offline')).toBeVisible();
  await context.setOffline(false);
  await expect(app.seeText('You’re offline')).toHaveCount(0);
  // The press made offline must not be carried out later: the message goes away, but there is no
  // booking until the button is pressed again.
  expect((await backend.world()).bookings).toHaveLength(0);
  // Without this pause the next press could be taken for the second half of a double press and do
  // nothing.
  await app.waitOutDoublePress();
  await app.press('Book class');
  await expect(app.seeText('You’re booked')).toBeVisible();
});

test('A gym that fails above a failed booking takes only its own message away', async ({
  app,
  context,
  page,
}) => {
  const loaded = loadedAhead(page, FEEDBACK, PARTNER_PAGE);
  await arrive(app);
  await app.press('Explore');
  await loaded;
  await app.follow(linkTo(nextClass('ironworks-gym')));
  await expect(app.seeText('Book class')).toBeVisible();
  await context.setOffline(true);
  await app.press('Book class');
  await expect(app.seeText('You’re offline')).toBeVisible();
  await app.follow(`vantora://partners/${ironworks.slug}`);
  await expect(app.see(PARTNER_PAGE)).toBeHidden();
  // One message belongs to the failed booking and one to the gym opened above it. The count takes
  // in the whole page, whether or not the lower one can be seen.
  await expect(page.getByText('You’re offline')).toHaveCount(2);
  await context.setOffline(false);
  await expect(app.see(PARTNER_PAGE)).toBeVisible();
  // Below the gym the class must still be usable, so that the booking which failed before now
  // succeeds.
  await page.goBack();
  await app.waitOutDoublePress();
  await app.press('Book class');
  await expect(app.seeText('You’re booked')).toBeVisible();
});

test('Without a connection a plan says so, comes once there is one, and can be left', async ({
  app,
  context,
  page,
}) => {
  const loaded = loadedAhead(page, FEEDBACK, ITS_DRAWING);
  await app.signIn('mem');
  await loaded;
  // Locators are resolved at each use, so `plans` means whichever visible iframe is last at that
  // moment, not the one found first.
  const plans = page.locator('iframe:visible').last().contentFrame();
  const seeFlow = plans.getByRole('link', { name: 'See Flow' });
  await expect(seeFlow).toBeVisible();

  await context.setOffline(true);
  await plans.getByRole('link', { name: 'Your profile' }).click();
  await expect(app.see('error_screen_network')).toBeVisible();
  await app.press('Back to the previous screen');
  // Still offline: the first link was tried and left again, and this one stays open until the
  // connection brings the plan.
  await seeFlow.click();
  await expect(app.seeText('You’re offline')).toBeVisible();
  await context.setOffline(false);
  await expect(plans.getByRole('button', { name: 'Start 7 free days' })).toBeVisible();
  // `exact` is needed because a name otherwise also matches as part of a longer one, such as "Back
  // to the previous screen".
  await plans.getByRole('link', { name: 'Back', exact: true }).click();
  await expect(seeFlow).toBeVisible();
});
