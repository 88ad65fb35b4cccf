import type { Page } from '@playwright/test';
import { type App, expect, test } from '../../support';
import { EXPLORE, expectSearch } from './steps';

const COMPLETE = '/v2/autocomplete';

const field = (page: Page) => page.locator('input:visible').first();
const row = (page: Page, name: string | RegExp) =>
  page.getByRole('listitem').getByRole('button', { name, exact: true }).filter({ visible: true });
const answerTo = (page: Page, text: string) =>
  page.waitForResponse((answer) => new URL(answer.url()).searchParams.get('text') === text);

async function openExplore(app: App) {
  await app.signIn('sub', EXPLORE);
  await expect(app.see('widgets-list')).toBeVisible();
}

test.describe('The bar with its panel', () => {
  test('completes a text, searches for it and remembers it until it is removed', async ({
    app,
    backend,
    page,
  }) => {
    await openExplore(app);
    const prefetched = page.waitForRequest(/\/prefetch$/);
    await field(page).click();
    await prefetched;
    const answer = answerTo(page, 'yog');
    await field(page).fill('yog');
    const { searchParams } = new URL((await answer).url());
    expect([...searchParams.keys()]).toEqual(['text', 'country', 'limit', 'latitude', 'longitude']);
    await expect(app.see('activity-item-yog')).toBeVisible();
    await app.see('activity-item-yoga').click();
    await expectSearch(app, { searchQuery: 'yoga' });
    await expect(field(page)).toHaveValue('yoga');
    expect(await backend.event('search_refined')).toMatchObject({
      label: 'search_bar',
      autocomplete: true,
      autocomplete_query: 'yog',
    });

    await app.open(`${EXPLORE}?action=OpenSearchBar`);
    await expect(row(page, 'yoga')).toBeVisible();
    await app.press('Remove yoga from recent searches');
    await expect(app.seeText('What you search for will wait here')).toBeVisible();
  });

  test('renews a refused token, keeps its list through a failure and opens a partner', async ({
    app,
    backend,
    page,
  }) => {
    await openExplore(app);
    await field(page).click();
    await backend.fault({ match: COMPLETE, status: 401 });
    await field(page).fill('iron');
    const ironworks = row(page, /^Ironworks Gym ?Gym or studio • 40 m$/);
    await expect(ironworks).toBeVisible();
    await backend.event('auth_token_refreshed_identity');

    await backend.fault({ match: COMPLETE, status: 500 });
    await Promise.all([answerTo(page, 'ironx'), field(page).fill('ironx')]);
    await ironworks.click();
    await backend.screen('PartnerPage');
    expect(await backend.event('autocomplete_item_selected')).toMatchObject({
      item_selected: 'live_item',
      entity_type: 'facility_entity',
    });
  });
});

test('The bar shows what is searched, and always offers something', async ({
  app,
  backend,
  page,
}) => {
  await openExplore(app);
  await field(page).fill('boxing');
  await field(page).press('Enter');
  await expectSearch(app, { searchQuery: 'boxing' });
  await field(page).fill('iron');
  await row(page, /^Ironworks Gym/).click();
  await backend.screen('PartnerPage');
  await page.goBack();
  await expect(field(page)).toHaveValue('boxing');

  await field(page).click();
  await expect(row(page, /Boxing Club ?Gym or studio/)).toBeVisible();
  await field(page).fill('zzz');
  await field(page).press('Enter');
  await expectSearch(app, { searchQuery: 'zzz' });
  await field(page).click();
  await row(page, 'zzz').click();
  await app.press('Clear the search');
  await expect(field(page)).toHaveValue('');
  await expect(app.seeText('Near you')).toBeVisible();
});

test('Results come back as they were from a partner’s page that can’t load', async ({
  app,
  backend,
  page,
}) => {
  await openExplore(app);
  await field(page).fill('gym');
  await field(page).press('Enter');
  await expectSearch(app, { searchQuery: 'gym' });
  await app.press('Gyms & studios');
  await app.see('filter-open_now').click();
  const result = page.getByTestId(/^result-item-/).first();
  const name = await result.innerText();
  await backend.fault({ match: 'partnerDetails', status: 500, times: 0 });
  const asked = async () => (await backend.operations('partnerDetails')).length;

  for (const leave of [() => app.press('Close window'), () => page.goBack()]) {
    await result.click();
    await expect(app.seeText('Try again')).toBeVisible();
    const before = await asked();
    await app.press('Try again');
    await expect.poll(asked).toBeGreaterThan(before);
    await expect(app.seeText('Try again')).toBeVisible();
    await leave();
    await expect(result).toHaveText(name, { useInnerText: true });
    await expect(field(page)).toHaveValue('gym');
    await expect(app.see('filter-open_now')).toHaveAttribute('aria-pressed', 'true');
  }
});

test.describe('The search screen', () => {
  test.use({ showcase: true });

  async function search(app: App, text: string) {
    await app.see('explore.searchBar').click();
    await app.page.getByRole('searchbox').fill(text);
    await app.page.keyboard.press('Enter');
    await expect(app.see('explore.searchBar')).toHaveText(text);
    await app.press('Clear the search');
  }

  test('keeps one list of recent searches', async ({ app, page }) => {
    await openExplore(app);
    await search(app, 'boxing');
    await search(app, 'swimming');
    await app.see('explore.searchBar').click();
    await expect(page.getByRole('searchbox')).toBeFocused();
    await app.press('Remove boxing from recent searches');
    await page.getByRole('searchbox').fill('pi');
    await row(page, 'pilates').click();
    await expectSearch(app, { searchQuery: 'pilates' });

    await app.see('explore.searchBar').click();
    await page.getByRole('searchbox').fill('');
    await expect(app.see('explore-search').getByRole('listitem')).toHaveText([
      'pilates',
      'swimming',
    ]);
  });

  test('shows the answer to the latest text, whatever comes after it', async ({
    app,
    backend,
    page,
  }) => {
    await openExplore(app);
    await app.see('explore.searchBar').click();
    let release = () => {};
    const held = new Promise<void>((resolve) => {
      release = resolve;
    });
    await page.route(/text=bo&/, (route) => held.then(() => route.continue()));
    await page.getByRole('searchbox').fill('bo');
    await page.getByRole('searchbox').fill('yo');
    await expect(row(page, 'yoga')).toBeVisible();
    const late = answerTo(page, 'bo');
    release();
    expect((await late).url()).toContain('user_plan=plan-peak');

    await backend.fault({ match: COMPLETE, status: 500 });
    await page.getByRole('searchbox').fill('yog');
    await backend.event('autocomplete_searchbar_data_error');
    await expect(row(page, 'yoga')).toBeVisible();
  });

  test('offers trends to search for', async ({ app, backend }) => {
    await openExplore(app);
    await app.see('explore.searchBar').click();
    await app
      .see('explore.localTrends.search')
      .getByRole('button', { name: 'Yoga', exact: true })
      .click();
    await expectSearch(app, { searchQuery: 'Yoga' });
    await expect(app.see('explore-search')).toBeHidden();
    expect(await backend.event('local_trend_item_selected')).toMatchObject({
      entity_type: 'ACTIVITY',
    });
  });

  test('keeps its arrow after a partner trend', async ({ app, backend, page }) => {
    await openExplore(app);
    await app.see('explore.searchBar').click();
    await app.see('explore.localTrends.search').getByRole('button').last().click();
    await backend.screen('PartnerPage');
    await page.goBack();
    await app.see('explore-search').getByRole('button', { name: 'Back', exact: true }).click();
    await expect(app.see('explore-search')).toBeHidden();
  });
});

test('The bar’s arrow closes its panel, then leads a member without a plan home', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn('mem', `${EXPLORE}?action=opensearchbar`);
  await expect(app.seeText('Recent searches')).toBeVisible();
  await app.press('Back');
  await expect(page.getByText('Recent searches')).toHaveCount(0);
  await app.press('Back');
  await backend.screen('FindAPlan');
});
