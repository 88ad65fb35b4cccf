import { type App, expect, holdAnswer, swipe, test } from '../../support';
import { EXPLORE, expectSearch, searches } from './steps';

test.use({ showcase: true });

const SEE_ALL_PARTNERS = 'see-all-widgets.near_you.title';

const results = (app: App) => app.page.getByTestId(/^result-item-/).filter({ visible: true });
const button = (app: App, name: string | RegExp) => app.page.getByRole('button', { name }).first();

test('"See all" lists the partners, and a card leads to its page', async ({ app, backend }) => {
  await app.signIn('sub', EXPLORE);
  // The name for screen readers must not need a slug, which these partners don't have.
  await expect(
    app.see('widget-RECOMMENDED_FACILITIES').getByRole('button').first(),
  ).toHaveAccessibleName(/^\w.*, 1 of 9$/);
  await app.see(SEE_ALL_PARTNERS).click();
  await expect(app.see('result-list')).toBeVisible();
  expect(await backend.event('explore_see_all_clicked')).toMatchObject({
    widget_id: 'NEAR_YOU',
    widget_query_filter: 'facility',
  });

  await button(app, /^Ironworks Gym/).click();
  await backend.screen('PartnerPage');
  expect(await backend.event('explore_result_selected')).toMatchObject({
    widget_id: 'FACILITIES_RESULT',
    item_position: 0,
    item_type: 'facility',
    label: 'partner_selected',
  });
});

test('A collection searches for its activities', async ({ app }) => {
  await app.signIn('sub', EXPLORE);
  await app.seeText('Unwind').click();
  await expect(results(app).filter({ hasText: 'Stillpond' })).toBeVisible();
  await expect(results(app).filter({ hasText: 'Milepost' })).toHaveCount(0);
});

test('A collection still opens when the activities cannot be had', async ({ app, backend }) => {
  await backend.fault({ match: 'exploreActivities', status: 500, times: 0 });
  await app.signIn('sub', EXPLORE);
  await app.seeText('Unwind').click();
  await expect(results(app).filter({ hasText: 'Milepost' })).toBeVisible();
});

test('A collection shows at once that it was pressed, and gives way to a later choice', async ({
  app,
  page,
}) => {
  const { held, release } = holdAnswer(page, 'exploreActivities');
  await app.signIn('sub', EXPLORE);
  await app.seeText('Unwind').click();
  await held;
  await expect(app.see('widgets-shimmer')).toBeVisible();
  await app.see('filter-facility').click();
  await expect(results(app).first()).toBeVisible();

  release();
  await app.see('filter-activities').click();
  await expect(page.getByRole('checkbox', { name: 'Yoga', exact: true }).first()).toBeVisible();
  await app.press('Back');
  await expect(app.see('filter-activities')).toHaveText('Activities');
  await expectSearch(app, { entityType: 'facility' });
});

test('A trend is searched, then a suggestion, and the map opens from its picture', async ({
  app,
  backend,
}) => {
  await app.signIn('sub', EXPLORE);
  await app
    .see('explore.localTrends.widget')
    .getByRole('button', { name: 'Yoga', exact: true })
    .click();
  await app.see('query-suggestion-view').getByText('Pilates').click();
  await expectSearch(app, { searchQuery: 'Pilates' });
  expect(await backend.event('local_trend_item_selected')).toMatchObject({ search_term: 'Yoga' });

  await app.see('query-suggestion-icon-close').click();
  await expect(app.page.getByTestId('query-suggestion-view')).toHaveCount(0);
  await app.press('See gyms and studios on the map');
  await expectSearch(app, { origin: 'MAP', metadata: { querySuggestionTimeout: true } });
});

test('Suggestions closed among the results leave the cards, and stay away', async ({ app }) => {
  await app.setTime(new Date());
  await app.signIn('sub', `${EXPLORE}?query=yoga&entity=facility`);
  await app.see('query-suggestion-icon-close').click();
  const suggestions = app.page.getByTestId('query-suggestion-view');
  await expect(suggestions).toHaveCount(0);
  const loft = results(app).filter({ hasText: 'Linden Yoga Loft' });
  await expect(loft).toHaveCount(1);

  for (const [minutes, count] of [
    [5, 0],
    [30, 1],
  ] as const) {
    const answered = app.page.waitForResponse('**/frontdoor');
    await app.passMinutes(minutes);
    await app.comeBack();
    await answered;
    await expect(loft).toHaveCount(1);
    await expect(suggestions).toHaveCount(count);
  }
});

for (const showcase of [false, true]) {
  test.describe(showcase ? 'With similar partners' : 'Without similar partners', () => {
    test.use({ showcase });

    test('the list is where it was after each visit to a partner', async ({ app, backend }) => {
      await app.setTime(new Date());
      await app.signIn('sub', EXPLORE);
      const offset = () => app.see('widgets-list').evaluate((view) => view.scrollTop);
      for (const visit of [0, 1]) {
        const card = app.see('widget-RECOMMENDED_FACILITIES').getByRole('button').nth(visit);
        await card.scrollIntoViewIfNeeded();
        await card.click();
        await backend.screen('PartnerPage');
        await app.passMinutes(2);
        await app.page.goBack();
        await expect.poll(async () => (await searches(app)).length).toBeGreaterThan(1 + visit);
        await expect.poll(offset).toBeGreaterThan(500);
      }
    });
  });
}

test.describe('The story', () => {
  const HOUR = 3_600_000;
  const heightOf = async (app: App) => (await app.see('story').boundingBox())?.height;

  test('plays on and starts over', async ({ app, backend }) => {
    await backend.flags({ explore_story_duration: 1000 });
    await app.signIn('sub', EXPLORE);
    for (const headline of ['Your mat is already', 'Start the day with']) {
      await app.seeText(headline).waitFor();
    }
  });

  test('moves without keeping the page busy', async ({ app, page }) => {
    await app.signIn('sub', EXPLORE);
    await app.seeText('Unwind').waitFor();
    const framesInASecond = () =>
      page.evaluate(async () => {
        const { requestAnimationFrame } = window;
        let frames = 0;
        window.requestAnimationFrame = (draw) => {
          frames += 1;
          return requestAnimationFrame(draw);
        };
        await new Promise((resolve) => setTimeout(resolve, 1000));
        window.requestAnimationFrame = requestAnimationFrame;
        return frames;
      });
    await expect.poll(framesInASecond).toBeLessThan(5);
  });

  test('is swiped, and shrinks behind the member without a jump', async ({
    app,
    backend,
    page,
  }) => {
    await backend.flags({ explore_story_duration: HOUR });
    await app.signIn('sub', EXPLORE);
    await app.see('story').scrollIntoViewIfNeeded();
    const y = ((await app.see('story').boundingBox())?.y ?? 0) + 150;
    await swipe(page, { x: 100, y }, { x: 300, y });
    await expect(app.seeText('Your mat is already')).toBeVisible();
    await backend.event('explore_partner_display_scrolled');

    const list = app.see('widgets-list');
    await app.see('widget-CLASSES').waitFor();
    await list.evaluate((element) => {
      element.scrollTop = 1000;
    });
    const topOfClasses = async () => (await app.see('widget-CLASSES').boundingBox())?.y ?? 0;
    const before = await topOfClasses();
    await list.hover();
    await page.mouse.wheel(0, 20);
    await expect.poll(() => heightOf(app)).toBe(252);
    await expect.poll(topOfClasses).toBeCloseTo(before - 20, -1);
  });

  test('is small once it has been seen often enough', async ({ app, backend }) => {
    await backend.flags({ explore_number_views_stories: 1 });
    await app.signIn('sub', EXPLORE);
    await app.see('story').evaluate((story) => story.scrollIntoView({ block: 'center' }));
    await app.page.waitForFunction(() =>
      Object.keys(localStorage).some((key) => key.includes('COUNT_STORIES')),
    );
    await app.see('story-button').click();
    await backend.screen('PartnerPage');
    await expectSearch(app, { metadata: { storyWidgetImpressions: 1 } });
    await app.page.goBack();
    await expect.poll(() => heightOf(app)).toBe(252);
  });

  test('activates the app that it shows', async ({ app, backend, context }) => {
    await backend.member('sub', { subscription: { planId: 'plan-stride' } });
    await app.signIn('sub', EXPLORE);
    const opened = context.waitForEvent('page');
    await app.press('Activate');
    await expect((await opened).getByText('Stillpond is yours')).toBeVisible();
  });
});

test.describe('Similar partners', () => {
  async function visitAndReturn(app: App) {
    await app.signIn('sub', EXPLORE);
    await app.see('widget-RECOMMENDED_FACILITIES').getByRole('button').first().click();
    await app.backend.screen('PartnerPage');
    await app.page.goBack();
    await app.page
      .getByTestId('widget-factory')
      .filter({ hasText: 'Because you looked at' })
      .evaluate((widget) => widget.scrollIntoView());
    await app.backend.event('viewed_widget');
  }

  test('are explained, and the member says what they think', async ({ app, backend, page }) => {
    // A screen that is lower than the widget.
    await page.setViewportSize({ width: 320, height: 568 });
    await visitAndReturn(app);
    await expect(app.seeText(/^You looked at/)).toBeVisible();
    await app.press('No');
    await expect(page.getByText('Was this helpful?')).toHaveCount(0);
    await app.press('Tell us more');
    await page.getByPlaceholder('What would make these picks better?').fill('Too far');
    await app.press('Send');
    await expect(app.seeText('Your feedback is on its way')).toBeVisible();
    const event = await backend.event('feedback_llm_modal');
    expect(event).toMatchObject({ origin: 'similar_partner', value: 'no', message: 'Too far' });
    expect(event).not.toHaveProperty('search_id');

    const thanks = app.see('pan-gesture');
    await thanks.hover();
    const { x = 0, y = 0 } = (await thanks.boundingBox()) ?? {};
    await swipe(page, { x: x + 100, y: y + 10 }, { x: x + 100, y: y + 70 });
    // Earlier than it would close by itself.
    await expect(thanks).toHaveCount(0, { timeout: 4000 });
  });

  test('take no answer while the explanation is missing', async ({ app, backend }) => {
    await backend.fault({ match: 'exploreSimilarPartnersLLM', status: 500, times: 0 });
    await visitAndReturn(app);
    await app.press('Yes');
    await expect(app.see('explanation-shimmer')).toBeVisible();
    await expect(app.seeText('Was this helpful?')).toBeVisible();
  });
});

test('No row keeps a timer going in search of its scroll view', async ({ app, page }) => {
  await page.addInitScript(`{
    const start = setTimeout;
    window.setTimeout = (work, ...given) => {
      if (String(work).includes('setupWebWheelHandler')) window.isSearching = true;
      return start(work, ...given);
    };
  }`);
  await app.signIn('sub', EXPLORE);
  await expect(app.see('story')).toBeVisible();
  await expect(app.seeText('Unwind')).toBeVisible();
  expect(await page.evaluate(() => 'isSearching' in window)).toBe(false);
});
