import type { Page } from '@playwright/test';
import { type App, type Control, expect, type MemberName, test } from '../../support';
import { beginOutage } from '../../support/outages';
import { linkTo, MORNING, nextClass } from '../booking/classes';
import { openPage, planPage } from './pages';

const DAY = 86_400_000;
const ended = { subscription: { cancellation: { at: Date.now() - DAY, canBeUndone: false } } };

interface Way {
  as: MemberName;
  /** The way to the button that buys. */
  go: (app: App) => Promise<unknown>;
  before?: (backend: Control) => Promise<unknown>;
}

const seePlan = (app: App, name: string) =>
  planPage(app.page)
    .getByRole('link', { name: `See ${name}` })
    .click();

async function openGym(app: App, slug = 'ironworks-gym') {
  await app.follow(`vantora://partners/${slug}`);
  await app.backend.screen('PartnerPage');
}

const ways: Record<string, Way> = {
  'in the catalogue': { as: 'mem', go: (app) => seePlan(app, 'Flow') },
  'from a partner’s offer': {
    as: 'mem',
    async go(app) {
      await openGym(app);
      await app.see('offer-details-button').getByRole('button').click();
    },
  },
  'from what a partner’s plans include': {
    as: 'mem',
    async go(app) {
      await openGym(app);
      await app.press(/^See what each plan includes/);
      await seePlan(app, 'Flow');
    },
  },
  'from a recommendation': {
    as: 'mem',
    before: (backend) =>
      backend.flags({
        enduser_intent_based_plan_recommendation: 'enable_intent_based_recommendation',
      }),
    async go(app) {
      await app.follow('vantora://explore');
      await app.press(/^Ironworks Gym/);
      await app.press('Get Stride');
    },
  },
  'again after it ended': {
    as: 'sub',
    before: (backend) => backend.member('sub', ended),
    go: (app) => app.press('Reactivate Peak'),
  },
};

const pressBack = (page: Page) => page.evaluate(() => window.history.back());

/** The ways in which a member who is buying goes on. */
const ends: Record<string, (app: App, buy: () => Promise<void>) => Promise<void>> = {
  async 'goes back while it is sent'({ backend, page }, buy) {
    await backend.fault({ match: '/site/actions', delay: 2000 });
    const sent = page.waitForRequest(/site\/actions/);
    await buy();
    await sent;
    await pressBack(page);
  },
  async 'goes back from “You’re in!”'({ page }, buy) {
    await buy();
    await expect(planPage(page).getByRole('heading', { name: 'You’re in!' })).toBeVisible();
    await pressBack(page);
  },
  async 'closes the app'({ backend, ...app }, buy) {
    await buy();
    await backend.event('purchase_completed');
    await app.open();
  },
};

for (const [where, { as, go, before }] of Object.entries(ways)) {
  for (const [how, end] of Object.entries(ends)) {
    test(`A member who buys a plan ${where} and ${how} has the tabs, and no more offers`, async ({
      app,
      backend,
      page,
    }) => {
      await before?.(backend);
      await app.signIn(as);
      await go(app);
      await end(app, () =>
        planPage(page)
          .getByRole('button', { name: /^Start / })
          .click(),
      );
      await expect(app.see('TabItem2')).toBeVisible();
      await openGym(app);
      await expect(app.seeText(/^See what/)).toBeVisible();
      await expect(app.see('offer-details-button')).toBeHidden();
      await expect(app.seeText('Get Stride')).toBeHidden();
    });
  }
}

test.describe('A dearer plan', () => {
  test.use({ showcase: true });
  const fromFlow = 'From the Flow plan';

  test.beforeEach(async ({ app, backend }) => {
    await backend.member('sub', { subscription: { planId: 'plan-stride' } });
    await app.signIn('sub', 'vantora://partners/linden-yoga-loft');
    await expect(app.seeText(fromFlow)).toBeVisible();
  });

  test('that was bought from a partner’s page includes that partner', async ({ app, page }) => {
    await app.press('See more options');
    await app.press('See all plans');
    await seePlan(app, 'Flow');
    await planPage(page).getByRole('button', { name: 'Change to Flow' }).click();
    await expect(planPage(page).getByRole('heading', { name: 'You’re in!' })).toBeVisible();
    await pressBack(page);
    await expect(app.see('TabItem2')).toBeVisible();
    await openGym(app, 'linden-yoga-loft');
    await expect(app.seeText('Included in your plan')).toBeVisible();
    await expect(app.seeText(fromFlow)).toBeHidden();
  });

  test('that began while the app was closed is known at the start', async ({ app, backend }) => {
    await app.page.goto('about:blank');
    await backend.member('sub', { subscription: { planId: 'plan-flow' } });
    await app.open('vantora://partners/linden-yoga-loft');
    await expect(app.seeText('Included in your plan')).toBeVisible();
  });
});

test('A plan that was bought on another device brings the tabs on the return', async ({
  app,
  backend,
}) => {
  await app.signIn('mem');
  await openGym(app);
  await backend.member('mem', { subscription: { planId: 'plan-flow' } });
  await app.comeBack();
  await expect(app.see('TabItem2')).toBeVisible();
});

test('Whoever buys a plan although another one began meanwhile has the tabs', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('mem');
  await seePlan(app, 'Flow');
  const buy = planPage(page).getByRole('button', { name: 'Start 7 free days' });
  await expect(buy).toBeVisible();
  await backend.member('mem', { subscription: { planId: 'plan-stride' } });
  await buy.click();
  await expect(app.see('TabItem2')).toBeVisible();
});

test('An open profile and the settings follow each change of the plan on another device', async ({
  app,
  backend,
}) => {
  await app.signIn('sub');
  await app.press('Profile');
  await expect(app.seeText('Peak plan')).toBeVisible();
  for (const [planId, name] of [
    ['plan-flow', 'Flow plan'],
    ['plan-peak', 'Peak plan'],
  ] as const) {
    await backend.member('sub', { subscription: { planId } });
    await app.comeBack();
    await expect(app.seeText(name)).toBeVisible();
  }
  await app.press('Settings');
  await expect(app.see('settings-option-plan')).toBeVisible();
  await backend.member('sub', ended);
  await app.comeBack();
  await expect(app.see('settings-option-plan')).toBeHidden();
});

test('A plan that ends while its member reads about a gym leads to the plans after that', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('sub');
  await openGym(app);
  // What was sent from a page of plans, and was no purchase, changes nothing of it.
  await app.press(/^See what/);
  await seePlan(app, 'Stride');
  await planPage(page).getByRole('button', { name: 'Change to Stride' }).click();
  await expect(planPage(page).getByRole('button', { name: 'Change to Stride' })).toHaveCount(0);
  await pressBack(page);
  await expect(planPage(page).getByRole('heading', { name: /^Plans for/ })).toBeVisible();
  await pressBack(page);
  await backend.screen('PartnerPage');
  await backend.member('sub', ended);
  await app.comeBack();
  await expect(app.see('offer-details-button')).toBeVisible();
  await page.goBack();
  await backend.screen('FindAPlan');
});

for (const settings of ['the built-in settings', 'those of npm start']) {
  test.describe(`With ${settings}`, () => {
    test.use({ showcase: settings !== 'the built-in settings' });

    for (const isOffline of [false, true]) {
      const start = isOffline ? 'a start without connection, once there is one' : 'the start';
      test(`a plan that ended while the app was closed leads to the plans at ${start}`, async ({
        app,
        backend,
        page,
      }) => {
        await app.signIn('sub');
        await expect(app.see('TabItem2')).toBeVisible();
        await page.goto('about:blank');
        await backend.member('sub', ended);
        const outage = isOffline && (await beginOutage('offline', app, []));
        await app.open();
        if (outage) {
          await expect(app.seeText('You’re offline')).toBeVisible();
          await outage.end();
        }
        await expect(planPage(page).getByRole('link', { name: 'See Flow' })).toBeVisible();
        await expect(app.see('TabItem2')).toBeHidden();
      });
    }
  });
}

test('An employer that joined while the app was closed opens Explore', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('ine');
  await expect(planPage(page).getByText('Plans come with an employer')).toBeVisible();
  await page.goto('about:blank');
  await backend.member('ine', { eligibility: 'ASSOCIATE', employerId: 'orchard-software' });
  await app.open();
  await planPage(page)
    .getByRole('link', { name: /look around|explore/i })
    .click();
  await backend.screen('Explore');
});

test('Whoever is invited to a family while signed in finds the plans on the return', async ({
  app,
  backend,
  context,
  page,
}) => {
  await app.signIn('ine');
  await expect(planPage(page).getByText('Plans come with an employer')).toBeVisible();
  const family = await context.newPage();
  await openPage(family, backend, 'sub', 'family_member');
  await family.getByLabel('Name').fill('Priya');
  await family.getByLabel('Email address').fill('ine@kestova.test');
  await family.getByRole('button', { name: 'Send the invitation' }).click();
  await expect(family.getByRole('link', { name: /^Remove Priya/ })).toBeVisible();
  await expect(family.locator(':focus')).toHaveText('Places taken: 2 of 3');
  await family.close();
  await app.comeBack();
  await seePlan(app, 'Flow');
  await planPage(page)
    .getByRole('button', { name: /^Start / })
    .click();
  await expect(planPage(page).getByRole('heading', { name: 'You’re in!' })).toBeVisible();
  await pressBack(page);
  await expect(app.see('TabItem2')).toBeVisible();
});

test('Whoever pays for a suspended plan from a class books it on the return', async ({
  app,
  page,
}) => {
  await app.setTime(MORNING);
  await app.signIn('sus', linkTo(nextClass('ironworks-gym')));
  const opened = page.waitForEvent('popup');
  await app.press('Pay now to book');
  const bill = await opened;
  await bill.getByRole('button', { name: 'Pay now' }).click();
  await expect(bill.getByText('Your plan is active again')).toBeVisible();
  await app.comeBack();
  await app.press('Book class');
  await expect(app.seeText('You’re booked')).toBeVisible();
});
