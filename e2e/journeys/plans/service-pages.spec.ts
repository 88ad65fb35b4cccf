import type { Locator, Page, Route } from '@playwright/test';
import { type App, type Control, expect, type MemberName, test } from '../../support';
import { pressAfter } from '../../support/timed-presses';
import { openPage, planPage } from './pages';

/** Presses four times at one place, whatever the page makes of it. */
async function hammer(page: Page, control: Locator, gap: number) {
  await control.evaluate((element) => element.scrollIntoView({ block: 'end' }));
  await control.click({ trial: true });
  const box = await control.boundingBox();
  if (!box) throw new Error('It has no place on the page.');
  const presses = [];
  for (let count = 0; count < 4; count += 1) {
    presses.push(page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2));
    await page.waitForTimeout(gap);
  }
  await Promise.all(presses);
}

const planOf = async (backend: Control, name: MemberName) =>
  (await backend.world()).members.find(({ handle }) => handle === name)?.subscription;

const hammered = [
  { name: 'sub', id: 'family_member', press: 'Remove Emil Lindqvist', leadsTo: /^Remove Emil/ },
  { name: 'mem', id: 'plan_management', press: 'See Flow', leadsTo: /^Start 7 free days/ },
  // On a busy machine the last press may be late enough to count. It opens a question.
  {
    name: 'sus',
    id: 'plan_management_menu',
    press: 'Pay now',
    leadsTo: /^(Pause for|Cancel Peak)/,
  },
  { name: 'pau', id: 'plan_management_menu', press: /^Resume/, leadsTo: /^Pause for 30 days/ },
] as const;

for (const { name, id, press, leadsTo } of hammered) {
  for (const gap of [250, 500]) {
    test(`"${press}", pressed every ${gap} ms, does only that`, async ({ backend, page }) => {
      await openPage(page, backend, name, id);
      const control = page.getByRole('link', { name: press });
      await hammer(page, control.or(page.getByRole('button', { name: press })), gap);
      const next = page.getByRole('button', { name: leadsTo });
      await expect(next.or(page.getByRole('heading', { name: leadsTo })).first()).toBeVisible();
      const { members } = await backend.world();
      expect(members.some(({ firstName }) => firstName === 'Emil')).toBe(true);
      expect(members.find(({ handle }) => handle === 'fam')?.holderId).not.toBeNull();
      expect((await planOf(backend, name))?.pause ?? null).toBeNull();
      if (name === 'mem') expect(await planOf(backend, name)).toBeNull();
    });
  }
}

test('What costs money counts once it was read, however early it was pressed first', async ({
  backend,
  page,
}) => {
  await page.clock.install();
  await openPage(page, backend, 'mem', 'plan_management');
  const plan = page.getByRole('link', { name: 'See Flow' });
  const start = page.getByRole('button', { name: 'Start 7 free days' });
  const offer = new URL((await plan.getAttribute('href')) ?? '', page.url()).href;
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);

  for (const [gap, counts] of [
    [700, false],
    [800, true],
  ] as const) {
    await page.goto(offer);
    await start.scrollIntoViewIfNeeded();
    await pressAfter(page, start, [700, gap, gap]);
    expect(await planOf(backend, 'mem')).toBeNull();
    if (!counts) continue;
    await expect(start).toHaveCSS('opacity', '0.4');
    await pressAfter(page, start, [gap]);
    await expect.poll(() => planOf(backend, 'mem')).not.toBeNull();
  }
});

async function buyFlow({ page }: App) {
  await planPage(page).getByRole('link', { name: 'See Flow' }).click();
  await planPage(page).getByRole('button', { name: 'Start 7 free days' }).click();
}

const pressBack = (page: Page) => page.evaluate(() => window.history.back());

test('The page that tells of a purchase stays until it is left, and then the tabs are there', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('mem');
  await buyFlow(app);
  const bought = planPage(page).getByRole('heading', { name: 'You’re in!' });
  await expect(bought).toBeVisible();
  const asked = (await backend.operations('userProvider')).length;
  await app.comeBack();
  await expect
    .poll(async () => (await backend.operations('userProvider')).length)
    .toBeGreaterThan(asked);
  await page.waitForTimeout(500);
  await expect(bought).toBeVisible();
  await pressBack(page);
  await expect(app.see('TabItem2')).toBeVisible();
  await backend.screen('Explore');
});

test('Back while a purchase is on its way leads to the tabs too', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('mem');
  await backend.fault({ match: '/site/actions', delay: 2000 });
  const sent = page.waitForRequest(/site\/actions/);
  await buyFlow(app);
  await sent;
  await pressBack(page);
  await expect(planPage(page).getByRole('link', { name: 'See Flow' })).toBeVisible();
  await expect(app.see('TabItem2')).toBeVisible();
});

const failures: Record<string, (step: Route) => Promise<void>> = {
  'a lost connection': (step) => step.abort(),
  'a failing server': (step) => step.fulfill({ status: 502, json: { message: 'Bad gateway' } }),
};

for (const [what, fail] of Object.entries(failures)) {
  test(`After ${what} each step of buying can be tried again`, async ({ app, page }) => {
    let isDue = false;
    await page.route(/login-actions\/action-token/, (route) => {
      // The page also asks for its numbers there.
      if (!isDue || !route.request().isNavigationRequest()) return route.fallback();
      isDue = false;
      return fail(route);
    });
    await app.signIn('mem');
    const seeFlow = planPage(page).getByRole('link', { name: 'See Flow' });
    await expect(seeFlow).toBeVisible();
    isDue = true;
    await seeFlow.click();
    await app.press('Try again');

    const start = planPage(page).getByRole('button', { name: 'Start 7 free days' });
    await expect(start).toBeVisible();
    isDue = true;
    await start.click();
    await app.press('Try again');
    await planPage(page).getByRole('link', { name: 'Find something to do' }).click();
    await expect(app.see('TabItem2')).toBeVisible();
  });
}

for (const isBack of [true, false]) {
  test(`A page that never came ${isBack ? 'is asked for again' : 'tells of the lost connection'}`, async ({
    app,
    context,
    page,
  }) => {
    await app.signIn('mem');
    const seeFlow = planPage(page).getByRole('link', { name: 'See Flow' });
    await expect(seeFlow).toBeVisible();
    // Never answered: other browsers don't tell either when a frame has lost its page.
    await page.route(/login-actions/, () => undefined, { times: 1 });
    await seeFlow.click();
    await context.setOffline(!isBack);
    if (!isBack) await expect(app.seeText('Try again')).toBeVisible();
    await context.setOffline(false);
    const start = planPage(page).getByRole('button', { name: 'Start 7 free days' });
    await expect(start).toBeVisible({ timeout: 25_000 });
  });
}

test.describe('in German', () => {
  test.use({ locale: 'de-DE' });

  test('A form tells of a failing server in the page’s language', async ({ backend, page }) => {
    await openPage(page, backend, 'pau', 'resume_subscription');
    await backend.fault({ match: '/site/actions', status: 500 });
    await page.locator('form [type=submit]').click();
    await expect(page.getByRole('alert')).toHaveText(/^Bei uns ist etwas schiefgegangen/);
    await page.locator('form [type=submit]').click();
    await expect(page.getByRole('alert')).toBeHidden();
  });
});
