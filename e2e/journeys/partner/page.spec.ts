/*
 * Checks the partner page: how members reach it, what it reports, how it recovers from failures,
 * and how its gallery, header and contact options behave. Tests typically set flags or faults,
 * sign in straight to a partner's link, act on the page, and compare what is visible with what the
 * backend recorded. Events and operations add up during a test, so the exact counts depend on the
 * steps before them. The last group runs with the showcase setting on.
 */
import { expect, swipe, test } from '../../support';
import { catchOpenedLinks, ironworks, linden, linkTo, passingError, scrollTo } from './partners';

test('A subscriber follows a link to a partner and goes on to its classes', async ({
  app,
  backend,
  page,
}) => {
  const opened = await catchOpenedLinks(page);
  await app.signIn('sub', `${linkTo(ironworks)}?origin=push`);

  await expect(app.seeText('See what’s included')).toBeVisible();
  await expect(app.seeText('Weight training')).toBeVisible();
  await expect(page.getByText('Ratings and reviews')).toHaveCount(0);
  expect(await backend.event('PV_partner_page')).toMatchObject({
    partner_id: ironworks.id,
    label: 'push',
    journey: 'enjoyment',
    user_status: 'subscriber',
    plan_id: 'plan-peak',
    has_photo: true,
    exclusivity_type: 'NON_EXCLUSIVE',
  });
  await backend.event('partner_has_bookable_slots');
  expect(await backend.trace('partner_page_to_first_content')).toMatchObject({
    attributes: { result: 'data' },
  });
  // The batch size is text in the trace, hence '3' and not the number 3.
  expect(await backend.trace('partner_page_carousel_photo_loaded')).toMatchObject({
    attributes: { batch_size: '3' },
  });

  await app.press(/Phone number/);
  // The number is written with spaces but dialled without them: '12 34 56' would become
  // 'tel:123456'. The address reaches the array a moment after the press, so the array is polled.
  await expect.poll(() => opened).toEqual([`tel:${ironworks.phone.replaceAll(' ', '')}`]);

  // The swipe starts 10 pixels below the top of this row, wherever the layout has put it, and ends
  // at 100. With the row at 500, the finger moves from 510 up to 100. The fallback to 0 is for a
  // missing box, which boundingBox gives for an element that is not visible.
  const row = await app.seeText('See what’s included').boundingBox();
  await swipe(page, { x: 195, y: (row?.y ?? 0) + 10 }, { x: 195, y: 100 });
  await expect(app.seeText('Weight training')).toBeInViewport();
  await backend.event('partner_activities_inspected');

  await app.press('View schedule');
  await backend.screen('ClassSchedule');
  // Counted last, to show that scrolling and going on to the schedule do not report the page as
  // viewed a second time.
  expect(await backend.events('PV_partner_page')).toHaveLength(1);
});

test('A member without a plan is offered the cheapest one that includes the partner', async ({
  app,
  backend,
}) => {
  await backend.flags({ enable_partner_included_in_your_plan_tag: true });
  await app.signIn('mem', 'vantora://partners/linden-yoga-loft?share_id=abc');

  await expect(app.seeText('Available from the Flow plan')).toBeVisible();
  await expect(app.seeText('See what each plan includes')).toBeVisible();
  // The link names the partner by slug and carries a share_id, and both have to arrive in the
  // event.
  expect(await backend.event('PV_partner_page')).toMatchObject({
    slug: linden.slug,
    share_id: 'abc',
    user_status: 'member',
    step: 'find_a_plan',
  });

  await app.press(/Flow/);
  await backend.screen('PurchaseDetails');
  expect(await backend.event('plan_selected')).toMatchObject({
    label: 'partner_page',
    partner_id: linden.id,
    plan_id: 'plan-flow',
  });
});

test('The heart icon changes at once, and changes back if the request fails', async ({
  app,
  backend,
  page,
}) => {
  // The button's name doubles as its state, so finding it under the other name proves that the
  // heart has changed. The exact option keeps out buttons whose longer names merely contain these
  // words.
  const heart = (name: string) => page.getByRole('button', { name, exact: true });
  await app.signIn('mem', linkTo(ironworks));

  // A dropped connection is reported as 'internet'. The later fault does reach the app, but with
  // an error in the answer, and is reported as 'unknown'. Both must put the heart back as it was.
  await backend.fault({ match: 'favorite', drop: true, delay: 500, times: 0 });
  await heart('Add to favorites').click();
  expect(await backend.event('partner_favorite')).toMatchObject({ error_type: 'internet' });
  await expect(heart('Add to favorites')).toBeEnabled();

  await backend.clearFaults();
  await heart('Add to favorites').click();
  await expect(heart('Remove from favorites')).toBeEnabled();
  // Opened again, the page has to show the favorite that was stored, because the next click looks
  // for the heart under its 'Remove' name.
  await app.open(linkTo(ironworks));
  await backend.fault({ match: 'unfavorite', errors: [{ message: 'Not now' }], times: 0 });
  await heart('Remove from favorites').click();
  // Events with this name are already recorded from the two earlier clicks, so polling goes on
  // until the one for 'unfavorite' is returned.
  await expect
    .poll(() => backend.event('partner_favorite'))
    .toMatchObject({ action_type: 'unfavorite', error_type: 'unknown' });
  await expect(heart('Remove from favorites')).toBeEnabled();

  await backend.clearFaults();
  await heart('Remove from favorites').click();
  await expect(heart('Add to favorites')).toBeEnabled();
  // Focus has to stay on the button while its name changes, or someone using the keyboard would
  // lose their place.
  await expect(heart('Add to favorites')).toBeFocused();
  // One request was refused and one succeeded.
  expect(await backend.operations('unfavorite')).toHaveLength(2);
});

test('After each failure, trying again asks again', async ({ app, backend }) => {
  // The failure is part of a successful answer: the details field holds an error object where the
  // partner's data would be, and the other two fields are null.
  const data = { classScheduleButton: null, partner: null, partnerDetails: passingError };
  await backend.fault({ match: 'partnerDetails', data, times: 2 });
  await app.signIn('sub', linkTo(ironworks));

  // Request 1 comes from signing in and request 2 from the first press, and both get the error.
  // The second press sends request 3, which is answered normally. Waiting for the count keeps a
  // press from coming before the previous request was sent.
  for (const asked of [1, 2]) {
    await expect.poll(() => backend.operations('partnerDetails')).toHaveLength(asked);
    await app.press('Try again');
  }
  await expect(app.see('contactList')).toBeVisible();
  expect(await backend.operations('partnerDetails')).toHaveLength(3);
});

// Pairs a member with the screen that lies below the partner page in the history. Back from
// Explore has to end there, without passing through the missing partner again. The const assertion
// keeps the pairs as tuples of exact names, so both values keep their narrow types.
for (const [member, first] of [
  ['sub', 'Attendance'],
  ['mem', 'FindAPlan'],
] as const) {
  test(`A partner that is gone leads ${member} to explore, and never back into it`, async ({
    app,
    backend,
    page,
  }) => {
    await app.signIn(member, 'vantora://partners/closed-for-good');
    await expect(app.seeText('We can’t find this partner')).toBeVisible();
    await app.press('Explore partners');
    await backend.screen('Explore');
    await page.goBack();
    await backend.screen(first);
  });
}

test('A shared address opens the partner', async ({ app, backend, page }) => {
  await app.signIn('sub');
  // This is a web path, resolved against the configured base address, and it loads the document
  // anew. The sign-in from the line before has to survive that load.
  await page.goto(`/partners/${linden.slug}?share_id=abc`);
  expect(await backend.event('PV_partner_page')).toMatchObject({
    slug: linden.slug,
    share_id: 'abc',
  });
});

test('With professional photos the header still opens with its actions', async ({
  app,
  backend,
  page,
}) => {
  // The second flag is not a plain switch but holds a list of partner ids, and the partner opened
  // below is in it.
  await backend.flags({
    enable_partner_professional_photos: true,
    professional_photos_selected_partners: { partners: [ironworks.id] },
  });
  await app.signIn('mem', linkTo(ironworks));
  expect(await backend.event('partner_page_professional_photos')).toMatchObject({
    displayed_professional_photos: true,
  });
  await expect(page.getByRole('button', { name: 'Add to favorites', exact: true })).toBeEnabled();
});

test('The gallery opens at the pressed photo', async ({ app, backend, page }) => {
  await app.signIn('sub', linkTo(ironworks));
  // Labels count from 1 and events from 0: 'Photo 3 of 5' opens the gallery at 3/5 and is reported
  // as position 2.
  await app.press('Photo 3 of 5');
  await expect(app.see('dots-container')).toBeVisible();
  await expect(app.seeText('3/5')).toBeVisible();
  // Moving 280 pixels to the left brings in the next photo, so 3/5 becomes 4/5.
  await swipe(page, { x: 340, y: 400 }, { x: 60, y: 400 });
  await expect(app.seeText('4/5')).toBeVisible();
  await page.goBack();
  await backend.screen('PartnerPage');

  await backend.trace('partner_page_gallery_photo_loaded');
  expect(await backend.event('partner_photo_selected')).toMatchObject({ photo_position: 2 });
  // Matching against an array also compares its length, so this expects exactly one view: moving
  // on to 4/5 must not report another.
  expect(await backend.events('PV_partner_photo')).toMatchObject([{ photo_position: 2 }]);
});

test.describe('With everything on', () => {
  test.use({ showcase: true });

  test('The large photos follow the gallery, and give way to the header', async ({
    app,
    backend,
    page,
  }) => {
    await app.signIn('sub', linkTo(linden));
    await app.seeText('Kestova exclusive').click();
    expect(await backend.event('ctr_ban_partner_exclusivity')).toMatchObject({
      feature: 'partner_exclusivity',
    });

    // The gallery is worked by keyboard here, which gives the later check on focus its meaning.
    await app.see('featured-photo-0').press('Enter');
    await page.getByRole('group', { name: '1/8' }).press('ArrowRight');
    await expect(app.seeText('2/8')).toBeVisible();
    await page.goBack();
    await expect(app.see('featured-gallery')).toContainText('2/8');
    // Photo names count from 0, so photo-1 is the second one, 2/8. The page must stand on the
    // photo last seen and not on the one that was pressed. A ratio of 0.99 asks for the whole
    // photo but leaves room for rounding of pixels.
    await expect(app.see('featured-photo-1')).toBeInViewport({ ratio: 0.99 });
    await expect(app.see('featured-photo-1')).toBeFocused();

    // At the top the header is fully transparent. After 330 pixels the two have changed places:
    // the header is opaque and the gallery has faded out.
    await expect(app.see('featured-gallery-header')).toHaveCSS('opacity', '0');
    await scrollTo(page, 330);
    await expect(app.see('featured-gallery-header')).toHaveCSS('opacity', '1');
    await expect(app.see('featured-gallery')).toHaveCSS('opacity', '0');
    expect(await backend.event('partner_p_restrictions_view')).toMatchObject({ type: 'compact' });
    // The browser lowers a scroll position that is too large to the highest possible one, so 5000
    // reaches the end of any page that scrolls less than that.
    await scrollTo(page, 5000);
    expect(await backend.event('partner_ratings_summary_view')).toMatchObject({
      partner_id: linden.id,
      summary_id: expect.any(String),
    });
  });

  test('The header follows the scrolling without a render for each frame', async ({
    app,
    page,
  }) => {
    // React calls onCommitFiberRoot on this global hook after a commit, so a small hook of our own
    // can count renders without any change to the app. React looks for the hook while it loads,
    // which is why it has to be there before the app's scripts run.
    await page.addInitScript(`window.renders = 0; window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
      supportsFiber: true, inject: () => 1, onCommitFiberRoot: () => { window.renders += 1 } }`);
    const rendersSoFar = () => page.evaluate<number>('window.renders');
    await app.signIn('sub', linkTo(linden));
    await expect(app.seeText('Activities')).toBeVisible();
    // Guards the measurement: if React never called the hook, the count would stay at 0 and the
    // limit below would hold without proving anything.
    expect(await rendersSoFar()).toBeGreaterThan(0);

    const frames = 40;
    // Returns how many commits happen during one scroll of 40 steps, from 10 to 400 pixels. The
    // first step puts the page back to 10, so polling can repeat the whole scroll until one run
    // stays below 20, half the number of frames.
    async function rendersOfOneScroll() {
      const before = await rendersSoFar();
      for (let frame = 1; frame <= frames; frame += 1) {
        await scrollTo(page, frame * 10);
        // The promise passes its resolve function to requestAnimationFrame, so it settles at the
        // next frame. Without this wait, several steps could fall into one frame and hide renders.
        await page.evaluate(() => new Promise(requestAnimationFrame));
      }
      // Makes sure that the scroll has taken effect before the commits are counted.
      await expect(app.see('featured-gallery')).toHaveCSS('opacity', '0');
      return (await rendersSoFar()) - before;
    }
    // Late answers and pictures also cause renders, but a limited number; one for each frame would
    // exceed this.
    await expect.poll(rendersOfOneScroll, { timeout: 60_000 }).toBeLessThan(frames / 2);
  });

  test('The address is copied, and the phone is called', async ({
    app,
    backend,
    page,
    context,
  }) => {
    // Without these permissions the browser could refuse the clipboard read that checks the copied
    // address.
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    const opened = await catchOpenedLinks(page);
    await app.signIn('sub', linkTo(ironworks));

    await app.press(/Address:/);
    await app.see('test_copyAddress').click();
    await expect(app.see('test_feedbackAddress')).toContainText('Address copied');
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(ironworks.address.full);
    // Unlike toMatchObject, toEqual also fails when the event has additional fields.
    expect(await backend.event('partner_page_contact_open_action')).toEqual({
      partner_id: ironworks.id,
      type: 'address',
      action: 'copy',
    });

    await app.press('Close options');
    await app.press(/Phone number:/);
    // The options now belong to the phone number, so nothing of the address options may remain.
    await expect(page.getByTestId('test_copyAddress')).toHaveCount(0);
    await expect(app.see('phoneActionsList_visible')).toBeVisible();
    await app.see('test_call').click();
    await expect(page.getByTestId('test_call')).toHaveCount(0);
    // One entry in all: the call was handed over without spaces, and copying the address before it
    // opened nothing.
    expect(opened).toEqual([expect.stringMatching(/^tel:\+\d+$/)]);
  });

  test('A product of another plan explains its allowance', async ({ app, backend, page }) => {
    await app.signIn('sub', linkTo(ironworks));
    await expect(app.seeText('Gym floor')).toBeVisible();
    // The list is cut short at first, and this product appears after asking for more options. The
    // exact option ignores longer texts that contain the same words.
    await expect(page.getByText('Recovery zone', { exact: true })).toHaveCount(0);

    await app.press('See more options');
    await app.press(/Recovery zone/);
    await expect(app.seeText(/The Summit plan includes 12 premium classes a month/)).toBeVisible();
    await app.press('Close');
    await app.press('See all plans');
    await backend.screen('PlansCoverage');
    await backend.event('partner_p_restrictions_see_plans_click');
    // Pressing Close gives the single close event expected here; going on to the plans is reported
    // by an event of its own and must not count as closing.
    expect(await backend.events('partner_p_restrictions_close_modal_click')).toMatchObject([
      { screen: 'partner_product_restrictions', available: false, type: 'company_premium' },
    ]);
  });

  test('Busy hours open on today, and forget the hour when the day changes', async ({ app }) => {
    // Set before signing in, so that the page is drawn for this day, a Wednesday. The dots count
    // from 0 with Monday first: Wednesday is dots_2 and Thursday dots_3.
    await app.setTime('2031-03-26T12:00:00+01:00');
    await app.signIn('sub', linkTo(ironworks));
    await expect(app.see('peak-hours-day')).toHaveText('Wednesday');
    await expect(app.see('dots_2')).toHaveCSS('opacity', '1');

    // The other days are beside the window, at the same height.
    await app.see('dots_2').scrollIntoViewIfNeeded();
    // The click below uses fixed coordinates, so the chart must have stopped moving before it is
    // measured.
    await app.calm();
    const chart = await app.see('PeakHoursGraph').boundingBox();
    // The mouse works in window coordinates, so the chart's own top is added: a chart at 300 is
    // clicked at 390. The horizontal position has to fall on the hour checked next.
    await app.page.mouse.click(282, (chart?.y ?? 0) + 90);
    // The pattern uses \s because time formatting may put a special narrow space before PM, which
    // an ordinary space would not match.
    await expect(app.seeText(/6\sPM:Usually very busy/)).toBeInViewport();

    // A screen reader comes to the hours of this day only.
    const wednesday = app.page.getByRole('group', { name: 'Wednesday' });
    await expect(wednesday.getByRole('img', { name: /^6\sPM:/ })).toHaveCount(1);

    await app.see('peak-hours-day').click();
    await app.press('Thursday');
    await expect(app.see('dots_3')).toHaveCSS('opacity', '1');
    await expect(app.page.getByText(/^Usually/)).toHaveCount(0);
  });

  test('An answer on the summary is sent again after a failure, and asked for once', async ({
    app,
    backend,
    page,
  }) => {
    // No number of times is given, and the retry below relies on this fault being used up by the
    // first answer.
    await backend.fault({ match: 'FeedbackOnReviewsSummary', status: 500 });
    await app.signIn('sub', linkTo(ironworks));
    await app.press('No');
    await app.press('Try again');
    await expect(app.seeText('Thanks for your feedback')).toBeVisible();
    await expect(page.getByText('Was this helpful?')).toHaveCount(0);
    expect(await backend.event('partner_ratings_summary_retry_click')).toMatchObject({
      feedback_value: 'no',
    });
    // Looks at what the backend has stored, not at what the page says: a single negative vote, so
    // the failed attempt left nothing behind.
    expect((await backend.world()).summaryVotes).toMatchObject([{ isPositive: false }]);

    await app.open(linkTo(ironworks));
    // Waits for the summary itself, because the question would also be missing from a page that
    // has not loaded yet.
    await expect(app.seeText('What others say')).toBeVisible();
    await expect(page.getByTestId('ReviewsSummaryFeedback')).toHaveCount(0);
  });

  test('A page that was drawn under another screen is whole on the way back', async ({
    app,
    backend,
    page,
  }) => {
    await backend.flags({ enable_exclusivity_animated_tag: true });
    // Five seconds leave time to open the settings over the partner page before its details
    // arrive.
    await backend.fault({ match: 'partnerDetails', delay: 5000 });
    await app.signIn('sub', linkTo(linden));
    await backend.screen('PartnerPage');
    await app.follow('vantora://settings');
    await backend.screen('Settings');
    // The covered page goes on loading: its activities are asked for while the settings are in
    // front.
    await backend.operation('PartnerActivities');

    await page.goBack();
    await expect(app.seeText('Kestova exclusive')).toBeInViewport({ ratio: 0.9 });
    await expect(app.see('ReviewsSummaryFeedback')).toContainText('Was this helpful?');
    // Being drawn under another screen must not count as being seen.
    expect(await backend.events('partner_p_restrictions_view')).toHaveLength(0);
  });

  test('Sections whose own query fails leave the rest of the page alone', async ({
    app,
    backend,
    page,
  }) => {
    // These faults do not run out, so automatic retries of the sections would fail too.
    for (const match of ['PartnerActivities', 'PartnerPeakHours', 'partnerProductRestriction']) {
      await backend.fault({ match, status: 500, times: 0 });
    }
    await app.signIn('sub', `vantora://partners/${ironworks.slug}`);
    expect(await backend.trace('partner_page_activities_loaded')).toMatchObject({
      attributes: { result: 'error' },
    });
    // A section that failed must also take its loading indicator away.
    await expect(app.see('PartnerPage_ScrollView').getByRole('progressbar')).toHaveCount(0);
    // Anchored at both ends, so the pattern finds the headings themselves and not sentences that
    // contain the same words.
    await expect(page.getByText(/^(Activities|Peak hours|What you can do here)$/)).toHaveCount(0);
    await expect(app.seeText('Ratings and reviews')).toBeVisible();
  });
});
