/*
 * Covers the screens behind a partner's page: the description, the opening hours and the reviews.
 * Tests sign in to the partner's link, open one of these screens, and check what it shows, how it
 * recovers from a failure, and that the page below keeps its state. Faults are aimed at the query
 * of a single screen, so the partner's page still loads around it.
 */
import { expect, test } from '../../support';
import { ironworks, linden, linkTo, passingError, scrollTo } from './partners';

test('A translated description can be switched to the original, and Back keeps the page’s state', async ({
  app,
  backend,
  page,
}) => {
  await backend.flags({ enable_translated_partner_about: true });
  // The low window makes the page taller than the view, which the scroll position of 150 needs.
  await page.setViewportSize({ width: 390, height: 600 });
  await app.signIn('sub', `vantora://partners/${linden.slug}`);
  await expect(app.seeText('Activities')).toBeVisible();
  // Set after the content is visible, because the browser would cut the position down on a page
  // that is still short.
  await scrollTo(page, 150);
  await app.press(/About Linden Yoga Loft/);

  await expect(app.seeText(/there is no lift/)).toBeVisible();
  await app.press('Show original');
  await expect(app.seeText(/no hay ascensor/)).toBeVisible();
  await expect(app.seeText('Translate into English')).toBeVisible();
  expect(await backend.event('partner_about_toggle_translation')).toEqual({
    partner_id: linden.id,
    to: false,
  });

  await page.goBack();
  await backend.screen('PartnerPage');
  // The same position and a single request for the details show that the page was kept and not
  // loaded again.
  await expect(page.getByTestId('PartnerPage_ScrollView')).toHaveJSProperty('scrollTop', 150);
  expect(await backend.operations('partnerDetails')).toHaveLength(1);
  // A second step back reaches the first screen, so the description left no additional entry in
  // the history.
  await page.goBack();
  await backend.screen('Attendance');
});

test('A long description unfolds, and only safe links open', async ({ app, backend, page }) => {
  const opened: string[] = [];
  // Set on the context and not on the page, so that it also covers a link that opens in a new tab.
  // The request is answered here and does not go out to the network.
  await page.context().route('https://new.example/**', (route) => {
    opened.push(route.request().url());
    return route.fulfill({ body: 'Rules' });
  });
  // The sentence has 43 characters with its final space, so 20 copies make 860, enough for the
  // text to be folded.
  const aboutPartner = {
    __typename: 'AboutPartnerPage',
    title: null,
    description: 'We lift things up and put them down again. '.repeat(20),
    importantInformation: {
      __typename: 'AboutPartnerInformation',
      label: null,
      content: 'Not http://old.example/rules any more, but https://new.example/rules',
    },
    amenities: null,
  };
  await backend.fault({ match: 'aboutPartner', data: { aboutPartner } });
  await app.signIn('sub', linkTo(ironworks));
  await app.press(/About Ironworks Gym/);

  await app.seeText('Show more').click();
  await expect(app.seeText('Show less')).toBeVisible();
  await app.press('http://old.example/rules');
  await app.press('https://new.example/rules');
  expect(await backend.event('partner_details_link_click')).toMatchObject({
    partner_id: ironworks.id,
  });
  await expect.poll(() => opened).toEqual(['https://new.example/rules']);
});

/**
 * The match names the query that is made to fail, and the field is where its answer sits in the
 * data. They differ for the opening hours: openingHours and partnerOpeningHours.
 */
const subScreens = [
  { row: /About Ironworks Gym/, match: 'aboutPartner', field: 'aboutPartner', shows: 'Amenities' },
  {
    row: /Open now/,
    match: 'openingHours',
    field: 'partnerOpeningHours',
    shows: /Hours may differ/,
  },
];

for (const { row, match, field, shows } of subScreens) {
  test(`${match}: a failure can be left, and is never answered from memory`, async ({
    app,
    backend,
    page,
  }) => {
    await app.signIn('sub', linkTo(ironworks));
    await backend.fault({ match, drop: true, times: 0 });
    await app.press(row);
    await expect(app.seeText('You’re offline')).toBeVisible();
    await page.goBack();
    await expect(app.see('contactList')).toBeVisible();

    await backend.clearFaults();
    // Opening the row uses up the first error, and opening it again after Back uses the second, so
    // trying again gets the real answer. Had the first error been remembered, the second opening
    // would send no request, and trying again would still meet an error.
    await backend.fault({ match, data: { [field]: passingError }, times: 2 });
    await app.press(row);
    await expect(app.seeText('Try again')).toBeVisible();
    await page.goBack();
    await app.press(row);
    await app.press('Try again');
    await expect(app.seeText(shows)).toBeVisible();
  });
}

test('Reviews that fail leave the rating and the summary, and come when asked again', async ({
  app,
  backend,
}) => {
  await backend.reset({ showcase: true });
  await backend.fault({ match: 'partnerReviews', status: 500, times: 0 });
  await app.signIn('sub', linkTo(ironworks));
  await app.seeText(/^\d+ ratings$/).click();
  await expect(app.see('RatingSummary')).toBeVisible();
  await expect(app.see('PartnerRatingsDetailsHistogram')).toBeVisible();
  // The fault still holds at this press, so the reviews fail once more; the press after clearing
  // it is the one that brings them.
  await app.press('Try again');
  await backend.clearFaults();
  await app.press('Try again');
  await expect(app.see('Review')).toBeVisible();
});

test('Reviews come page by page and once each, however fast the member scrolls', async ({
  app,
  backend,
  page,
}) => {
  await backend.reset({ showcase: true });
  await app.signIn('sub', linkTo(ironworks));
  await app.seeText(/^\d+ ratings$/).click();
  await expect(app.see('RatingSummary')).toBeVisible();
  await expect(app.see('Review')).toBeVisible();

  // Slow answers start once the first page is in. During these 400 milliseconds the scrolling goes
  // on, and the same page could be asked for twice.
  await backend.fault({ match: 'partnerReviews', delay: 400, times: 0 });
  await page.mouse.move(195, 500);
  // Repeats every 50 milliseconds until four requests are recorded. Scrolling up and then far down
  // reaches the end of the list anew each time.
  await expect(async () => {
    await page.mouse.wheel(0, -600);
    await page.mouse.wheel(0, 20_000);
    expect(await backend.operations('partnerReviews')).toHaveLength(4);
  }).toPass({ intervals: [50] });
  // With no placeholder left, the pages have arrived, and the requests can be compared for good.
  await expect(page.getByTestId('ReviewSkeleton')).toHaveCount(0);

  const asked = await backend.operations('partnerReviews');
  // Length and order count here, so a page that was skipped or asked for twice would fail the
  // match.
  expect(asked).toMatchObject([1, 2, 3, 4].map((number) => ({ variables: { page: number } })));
  expect(await backend.operations('partnerDetails')).toHaveLength(1);
  expect(await backend.events('partner_ratings_ratings_view')).toHaveLength(1);
});
