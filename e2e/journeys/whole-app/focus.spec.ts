/*
 * Checks where the focus and the caret go when screens, sheets, alerts and tabs open, close or
 * change by themselves. Many tests begin with `open`, which brings the app to a named row, then
 * press a control and ask what matches `:focus`. `putCaret` and `isReadOn` work as a pair: one
 * leaves the caret somewhere, the other asks whether reading would go on in the right element.
 * `readOn` plays somebody who reads with no control focused. Where a test waits for a focused
 * element that is `:empty`, it waits for the screen's start, which the focus passes on its way.
 */
import { rows, type Visitor } from '../../screens';
import { find, goTo, start } from '../../screens/browser';
import { gym } from '../../screens/things';
import { type App, expect, onFileWith, test } from '../../support';
import { linkTo, MORNING, nextClass } from '../booking/classes';
import { letDeskConfirm, openScreen, requestCheckIn } from '../checkin/door';
import { planPage } from '../plans/pages';

test.use({ reducedMotion: 'reduce' });

interface Way {
  /** The row of the screen where it begins, and the page's title there. */
  from: string;
  /**
   * Left out, it becomes 'sub', by the default of `open`.
   */
  visitor?: Visitor;
  /**
   * It is also the expected name of what has the focus before the press, except on Explore.
   */
  title: string;
  /** A control there, and what has the focus once it has been pressed. */
  press: string | RegExp;
  leadsTo: string | RegExp;
}

/**
 * Each entry becomes a test that is named by its `from`, so no two may begin at the same row:
 * Playwright refuses two tests of one title in a file.
 */
const ways: readonly Way[] = [
  {
    from: 'PartnerPage',
    title: gym.name,
    press: /About Ironworks/,
    leadsTo: `About ${gym.name}`,
  },
  {
    from: 'Explore, classes',
    visitor: 'mem',
    title: 'Explore',
    press: /Core and Mobility/,
    leadsTo: 'Core and Mobility',
  },
  // Sheets.
  {
    from: 'Attendance, newer',
    title: 'Ready to check in?',
    press: 'Check in',
    leadsTo: /^Close the activities/,
  },
  {
    from: 'Explore, start',
    title: 'Explore',
    press: /^Current location/,
    leadsTo: 'Address, area or ZIP code',
  },
  {
    from: 'ClassSlotDetails, open',
    title: 'Core and Mobility',
    press: /Foundry Lane/,
    leadsTo: /^51 Foundry Lane/,
  },
];

/**
 * Brings the app to the row of this title and returns once what the row shows is visible, so
 * callers can press at once. A title that no row has throws.
 */
async function open(app: App, title: string, visitor: Visitor = 'sub') {
  const row = rows.find((each) => each.title === title);
  if (!row) throw new Error(`No row is called "${title}".`);
  // The inner `start` runs first, and the scene it gives is what `goTo` continues from.
  await goTo(app, row, await start(app, row, visitor));
  await expect(find(app, row.shows)).toBeVisible();
}

/** Screen readers leave the page's caret where they read. */
const putCaret = (element: Element) => getSelection()?.collapse(element, 0);

/** They read on from the caret, or from the focus if there is none. A field has a caret of its own. */
function isReadOn(element: Element) {
  // After `putCaret` on a button, this node is the button itself. Another element that then has
  // the focus passes only if the caret was moved into it or removed, or if it is an input.
  const caret = getSelection()?.focusNode;
  return !caret || element.contains(caret) || element.matches('input');
}

/**
 * Only an outline counts as a ring, not a border or a shadow.
 */
const hasRing = (element: Element) => getComputedStyle(element).outlineStyle !== 'none';

for (const { from, visitor, title, press, leadsTo } of ways) {
  test(`${from}: the focus goes to what opens, and back to what was pressed`, async ({
    app,
    page,
  }) => {
    // A locator is looked up anew at each use, so this one follows the focus through the whole
    // test.
    const focused = page.locator(':focus');
    await open(app, from, visitor);
    await expect(page).toHaveTitle(title);
    // Explore begins with its search, and has no heading of its own.
    if (title !== 'Explore') await expect(focused).toHaveAccessibleName(title);

    const control = page.getByRole('button', { name: press }).first();
    // The first round clicks, the second presses Enter. Both run on the same page, so the second
    // also needs a screen that works again after going back. They differ in the ring at the end:
    // none after a click, one after the key.
    for (const byHand of [true, false]) {
      // The caret starts on the pressed control, so the check further down fails if it is simply
      // left there when something opens.
      await control.evaluate(putCaret);
      // With `trial`, it only waits until the control takes a press.
      await control.click({ trial: !byHand });
      // `press` gives the control the focus before it sends the key, so no Tab is needed to get
      // there.
      if (!byHand) await control.press('Enter');
      await expect(focused).toHaveAccessibleName(leadsTo);
      expect(await focused.evaluate(isReadOn)).toBe(true);
      // Some screen readers go on into what lies behind a sheet, unless it can't be reached.
      await expect(control.and(page.locator(':not([inert] *)'))).toHaveCount(0);
      // Now the caret stands in what is about to close, and the same check is made for the way
      // back.
      await focused.evaluate(putCaret);
      await page.goBack();
      await expect(control).toBeFocused();
      expect(await control.evaluate(isReadOn)).toBe(true);
      // After a sheet the focus comes by way of the screen's start.
      await expect.poll(() => control.evaluate(hasRing)).toBe(!byHand);
      await expect(page).toHaveTitle(title);
    }
  });
}

// Many rows have a button of the same name, so the name alone can't tell whether the focus came
// back to the right one. The text around the button does.
test('In a list the focus returns to the row that was pressed', async ({ app, page }) => {
  await open(app, 'Attendance, newer');
  // Counted from zero, this is the fourth button. A focus that falls back to the first one would
  // be noticed.
  const checkIn = page.getByRole('button', { name: 'Check in', exact: true }).nth(3);
  const row = await checkIn.evaluate((control) => control.parentElement?.textContent);
  await checkIn.click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.locator(':focus')).toHaveAccessibleName('Check in');
  const back = page.locator(':focus').evaluate((control) => control.parentElement?.textContent);
  expect(await back).toBe(row);
});

test('Tab goes on from what was pressed as soon as its sheet has closed', async ({ app, page }) => {
  await open(app, 'Attendance, newer');
  const checkIn = page.getByRole('button', { name: 'Check in', exact: true });
  await checkIn.first().click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  // It waits at the screen's start, for screen readers.
  await page.waitForFunction(() => document.activeElement?.matches(':empty'));
  await page.keyboard.press('Tab');
  // The focus was still at the start when Tab was pressed, yet the order goes on from the first
  // "Check in", so the second one is next.
  await expect(checkIn.nth(1)).toBeFocused();
});

/** Reads a text as screen readers do, which take the focus from all controls, while the page changes. */
async function readOn(element: Element) {
  // `blur` leaves the focus on no control, which is the state in which the app could be tempted to
  // place it again.
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  getSelection()?.selectAllChildren(element);
  // The empty span changes the screen without adding to the text that is read.
  element.parentElement?.append(document.createElement('span'));
  // The focus of a screen that has changed is looked after for a second.
  await new Promise((resolve) => setTimeout(resolve, 1200));
  // Gives the element's whole text if the selection was left alone. A caret that was put elsewhere
  // has no text in it.
  return getSelection()?.toString();
}

test('Who reads a screen is left alone when it changes', async ({ app, page }) => {
  await open(app, 'Explore, start');
  const heading = page.getByRole('heading', { name: 'Near you' });
  expect(await heading.evaluate(readOn)).toBe('Near you');
  const card = page.getByRole('button', { name: /^Ironworks Gym, rated/ }).first();
  await card.click();
  await expect(page).toHaveTitle(gym.name);
  await page.goBack();
  await expect(card).toBeFocused();
  // The card has just got the focus back, and `readOn` takes it away again, so this covers a
  // screen that was returned to, as the first call covers a new one.
  expect(await heading.evaluate(readOn)).toBe('Near you');
});

test('Who begins to read as the focus leaves the start is left alone', async ({ app, page }) => {
  await open(app, 'Explore, start');
  const heading = page.getByRole('heading', { name: 'Near you' });
  // Not awaited here, because it ends only after the steps below have left the screen and come
  // back. The listener has to be in the page before that.
  const textRead = heading.evaluate(async (element) => {
    await new Promise((resolve) => {
      document.addEventListener('focusin', ({ target }) => {
        // Other screens may have an empty start too. The one meant here is known by its parent,
        // which also contains the heading.
        const isStart = target instanceof Element && target.matches(':empty');
        // As long as it rests there.
        if (isStart && target.parentElement?.contains(element)) setTimeout(resolve, 300);
      });
    });
    // The reading begins 300 ms after the focus came to the start, and the selection is looked at
    // 500 ms later. In between the app has time to move the focus on, which it must not do now.
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    getSelection()?.selectAllChildren(element);
    await new Promise((resolve) => setTimeout(resolve, 500));
    return getSelection()?.toString();
  });
  await app.follow('vantora://settings');
  await app.backend.screen('Settings');
  await page.goBack();
  // Only here is the promise from above awaited, when the way back has set it off.
  expect(await textRead).toBe('Near you');
});

test.describe('Without a touch screen', () => {
  test.use({ hasTouch: false, isMobile: false });

  test('Who types as soon as the search is there again loses no letter', async ({ app, page }) => {
    await open(app, 'Explore, start');
    await app.press('Search');
    const field = app.see('explore-search').locator('input');
    await field.fill('yo');
    await app.follow('vantora://settings');
    await app.backend.screen('Settings');
    await page.goBack();
    await page.waitForFunction(() => document.activeElement?.matches(':empty'));
    // The keys come while the focus is at the start and not in the field. The field still holds
    // 'yo', so 'ga' has to arrive there, behind it and complete, to make 'yoga'.
    await page.keyboard.type('ga');
    await expect(field).toHaveValue('yoga');
  });
});

test('Who holds on to Enter declines one request and not the next', async ({
  app,
  page,
  backend,
}) => {
  await open(app, 'ChallengeJoinRequests', 'own');
  const decline = page.getByRole('button', { name: 'Decline' }).first();
  // `focus` does not wait until a control can be pressed, so the trial click does that first.
  await decline.click({ trial: true });
  // The focus is set once. The presses after the first go to whatever has the focus by then, which
  // could be the next request's button.
  await decline.focus();
  for (const _press of ['first', 'second', 'third']) {
    await page.keyboard.press('Enter');
    await page.waitForTimeout(400);
  }
  await expect(page.getByText('Declined')).toHaveCount(1);
  // The page and the backend are both asked, because a second request could be sent without a
  // second "Declined" on the screen.
  expect(await backend.operations('DeleteJoinRequest')).toHaveLength(1);
});

test('A system alert gives back the focus and the caret', async ({ app, page }) => {
  await open(app, 'Settings');
  const control = page.getByRole('button', { name: 'Health data' });
  await control.click();
  await app.press('Sign in with Google');
  // The first press led to the sign-in. Only this second one, after it, brings the alert.
  await control.click();
  const answer = page.getByRole('alertdialog').getByRole('button');
  // Leaves the caret inside the alert, so that it can't have stayed at the control all the time.
  await answer.evaluate(putCaret);
  await answer.click();
  await expect(control).toBeFocused();
  // Polled, because the caret need not come back in the same moment as the focus.
  await expect.poll(() => control.evaluate(isReadOn)).toBe(true);
});

test('In a sheet the focus comes by way of the sheet when its place has gone', async ({
  app,
  page,
}) => {
  await open(app, 'Ratings');
  await app.press('4 out of 5: Good');
  const waitForSheet = () =>
    page.waitForFunction(() => document.activeElement?.matches('[role="dialog"]'));
  const review = page.getByRole('button', { name: 'Write a review' });
  const next = page.getByRole('button', { name: 'Next' });
  // Two ways back from the text field. In one the focus goes on from the sheet to "Write a review"
  // by itself. In the other Tab is pressed while the sheet still has it, and the next control
  // after that button is reached.
  for (const [key, goesTo] of [
    ['', review],
    ['Tab', next],
  ] as const) {
    await review.click();
    await expect(page.getByRole('textbox')).toBeFocused();
    await page.keyboard.press('Escape');
    await waitForSheet();
    if (key) await page.keyboard.press(key);
    await expect(goesTo).toBeFocused();
  }

  // This press changes the step, so the focus ends at the new question instead of a button.
  await next.click();
  await waitForSheet();
  await expect(page.locator(':focus')).toHaveText(/^What did you do/);
});

test.describe('Where the pressed button has gone', () => {
  test.use({ showcase: true, flags: { is_in_app_messages_enabled: false } });

  test('the focus stays with its row, and with its section', async ({ app, page }) => {
    const focused = page.locator(':focus');
    await app.signIn('sub');
    await app.press('Profile');
    // The last of these buttons belongs to the visit at Jubilee Lido, whose row is expected to
    // have the focus later.
    await page.getByRole('button', { name: 'Rate your visit' }).last().click();
    await app.press('5 out of 5: Excellent');
    await app.press('Next');
    await expect(focused).toHaveText(/^What did you do/);
    await app.press('Close rating');
    await expect(focused).toHaveRole('listitem');
    await expect(focused).toHaveText(/^Jubilee Lido/);

    await app.follow('vantora://partners/ironworks-gym');
    await app.press('No');
    await expect(page.getByText('Was this helpful?')).toHaveCount(0);
    // The question has gone together with the pressed "No", so the heading of its section takes
    // the focus.
    await expect(focused).toHaveAccessibleName('What others say');
  });
});

test('A web page that comes at the second try has the focus', async ({ app, page }) => {
  await app.signIn('mem');
  const seeFlow = planPage(page).getByRole('link', { name: 'See Flow' });
  await expect(seeFlow).toBeVisible();
  // `times: 1` uses the route up with the first request, so the one after "Try again" gets
  // through.
  await page.route(/login-actions/, (route) => route.abort(), { times: 1 });
  await seeFlow.click({ trial: true });
  await seeFlow.press('Enter');
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await tryAgain.click({ trial: true });
  await tryAgain.press('Enter');
  await expect(planPage(page).getByRole('heading', { name: 'Flow' })).toBeFocused();
});

test.describe('When a question comes by itself', () => {
  // Ten minutes. The app gets this number as its timeout and the clock is moved on by the same
  // number, so the question is due just then.
  const LATER_MS = 600_000;
  test.use({
    flags: {
      enable_in_app_review_flow: true,
      store_review_experiment_timeout_in_ms: LATER_MS,
      cib_enable_new_checkin_attendance: true,
    },
    viewport: { width: 320, height: 568 },
  });

  test('the text that had the focus is said again after it', async ({ app, backend, page }) => {
    const focused = page.locator(':focus');
    await backend.flags({ store_review_experiment_variant: 'booking' });
    await app.setTime(MORNING);
    // 7.2e6 ms are two hours. The class has to begin later than that after `MORNING`, so the ten
    // minutes that pass in the test don't reach its start.
    const isLater = ({ startsAt }: { startsAt: number }) => startsAt > MORNING.getTime() + 7.2e6;
    await app.signIn('sub', linkTo(nextClass('ironworks-gym', isLater)));
    await app.press('Book class');
    await expect(focused).toHaveText('You’re booked');
    await page.clock.fastForward(LATER_MS);
    await app.press('Maybe later');
    // The same text has the focus before and after the question. Only the stop at the empty start
    // in between shows that it was left and reached anew.
    await page.waitForFunction(() => document.activeElement?.matches(':empty'));
    await expect(focused).toHaveText('You’re booked');
  });

  test('the screen does not scroll to what was pressed before it', async ({ app, page }) => {
    await app.setTime(MORNING);
    await app.backend.member('sub', { streamSeconds: { checkin: 300 } });
    await app.signIn('sub');
    await app.see('button-partner').click();
    await app.press('Choose Gym floor');
    await requestCheckIn(app);
    await letDeskConfirm(app);
    await app.see('check-in-steps-close').click();
    await expect(app.see('check-in-ticket')).toBeInViewport();
    const pressed = page.getByRole('button', { name: 'Check in', exact: true }).first();
    // `preventScroll` leaves the ticket in view, so a scroll that is found at the end does not
    // come from this line.
    await pressed.evaluate((control) => control.focus({ preventScroll: true }));
    await page.clock.fastForward(LATER_MS);
    await app.press('Maybe later');
    await page.waitForFunction(() => document.activeElement?.matches(':empty'));
    await expect(app.see('check-in-ticket')).toBeInViewport();
  });
});

test.describe('With activities', () => {
  test.use({ flags: { enable_select_activities: true } });

  test('Escape closes what lies on top, and nothing under it', async ({ app, page }) => {
    await app.signIn('sub');
    await expect(app.see('TabItem2')).toBeVisible();
    await openScreen(app, 'Ratings', {
      partnerDetails: { partnerId: gym.id, partnerName: gym.name, attendanceType: 'WALKIN' },
      eventParams: { entryType: 'RECENTS' },
    });
    await app.press('5 out of 5: Excellent');
    await app.press('Next');
    await app.press('Search more activities');
    await expect(app.see('ActivitiesSearch')).toBeVisible();

    // One layer for each press: the first closes the search and gives the focus back to the button
    // that opened it, the second closes the sheet with the question.
    await page.keyboard.press('Escape');
    await expect(app.see('ActivitiesSearch')).toBeHidden();
    await expect(app.seeText(`What did you do at ${gym.name}?`)).toBeVisible();
    await expect(page.getByRole('button', { name: 'Search more activities' })).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
});

test('Each step of a wizard begins at its title, and is read on from there', async ({
  app,
  page,
}) => {
  await open(app, 'CreateChallenge');
  await app.press(/Personal goal/);
  await app.press(/^First day/);
  const field = page.locator('input[type="date"]');
  // The earliest day that the field allows is always a valid choice, whatever day the test runs.
  await field.fill((await field.getAttribute('min')) ?? '');
  await app.press('OK');
  await app.press('Next');
  await expect(page.locator(':focus')).toHaveAccessibleName('Goal');
  // `readOn` takes the focus away and changes the page, and the title must still be selected 1.2
  // seconds later.
  expect(await page.locator(':focus').evaluate(readOn)).toBe('Goal');
});

test('A story that the member turns to begins at its title', async ({ app, page }) => {
  const focused = page.locator(':focus');
  await app.open();
  const next = page.getByRole('button', { name: 'Next story' });
  await next.click({ trial: true });
  // Read before the press, because the same locator finds the next story's heading afterwards.
  const first = (await page.getByRole('heading').textContent()) ?? '';
  await expect(focused).toHaveAccessibleName(first);
  await next.press('Enter');
  await expect(focused).toHaveRole('heading');
  await expect(focused).not.toHaveAccessibleName(first);
});

test('A tab keeps the focus, and its name is said once and goes', async ({ app, page }) => {
  await app.signIn('sub');
  // Only the live region directly under `body` is meant, not one that belongs to a screen.
  const spoken = page.locator('body > [aria-live]');
  await app.press('Explore');
  await expect(spoken).toHaveText('Explore');
  await expect(page).toHaveTitle('Explore');
  await expect(page.getByRole('tab', { name: 'Explore' })).toBeFocused();
  await expect(spoken).toBeEmpty();
  // The second tab is pressed while the screen of the first one still opens.
  await app.press('Profile');
  await app.press('Check-in');
  await expect(page.getByRole('tab', { name: 'Check-in' })).toBeFocused();
});

test('A tab that loads after the member has left it names neither the page nor itself', async ({
  app,
  page,
}) => {
  // The promise below runs its function at once, so `load` is already the real `resolve` when the
  // test goes on. This empty function is there for the type checker.
  let load = () => {};
  const left = new Promise<void>((resolve) => {
    load = resolve;
  });
  // The file is held back until `load` is called, so the tab that needs it is still loading when
  // the member leaves it.
  await onFileWith(page, 'home-shimmer', async (route, body) => {
    await left;
    await route.fulfill({ body });
  });
  await app.signIn('sub');
  await app.press('Explore');
  await app.press('Profile');
  await expect(page.locator('body > [aria-live]')).toHaveText('Your profile');
  const title = await page.title();
  load();
  // Attached is enough, since the tab that has loaded is not the one in front.
  await expect(page.getByTestId('content-container')).toBeAttached();
  await expect(page).toHaveTitle(title);
});

test('After a search, the keyboard continues at the results', async ({ app, page }) => {
  await open(app, 'Explore, start');
  await app.press('Search');
  // Keys that are pressed before the search has opened are lost.
  await expect(page.getByRole('searchbox')).toBeFocused();
  await page.keyboard.type('yoga');
  await page.keyboard.press('Enter');
  await expect(app.seeText('You could also try')).toBeVisible();
  await expect(page.locator(':focus')).toHaveRole('heading');
  await page.keyboard.press('Tab');
  // One Tab from the heading must not end in a list of tabs, which would have to be passed again
  // before the results.
  await expect(page.getByRole('tablist').locator(':focus')).toHaveCount(0);
});

for (const [type, closes] of [
  ['bottom_sheet_gate', true],
  ['modal_blocking_gate', false],
] as const) {
  test(`A message from the service has a name; Escape closes a ${type}: ${closes}`, async ({
    app,
    backend,
    page,
  }) => {
    await backend.flags({
      is_in_app_messages_enabled: true,
    });
    await backend.member('sub', { inAppMessages: [{ id: 'news', type, placement: 'Attendance' }] });
    await app.signIn('sub');
    const message = page.getByRole('dialog', { name: 'Message from Kestova' });
    const closings: string[] = [];
    // Listens before any key is pressed. The quotes are part of what is looked for, so a longer
    // word that contains it doesn't count.
    page.on('request', (request) => {
      if (request.postData()?.includes('"closed"')) closings.push(request.url());
    });
    await expect(message).toBeFocused();
    // The app itself never gets a key that is pressed in the message's page.
    const button = message.locator('iframe').contentFrame().getByRole('button', { name: 'Close' });
    await button.focus();
    // The second press comes while the message fades out.
    await page.keyboard.press('Escape');
    await page.keyboard.press('Escape');
    // The two presses together report one closing for the sheet that goes, and none for the
    // message that stays.
    await expect(message).toHaveCount(closes ? 0 : 1);
    expect(closings).toHaveLength(closes ? 1 : 0);
  });
}

test('A title that comes late is waited for', async ({ app, backend, page }) => {
  // The delay leaves time to find the focus on an empty element before the title is there.
  await backend.fault({ match: 'attendanceCheckinBooking', delay: 3000, times: 0 });
  await app.signIn('sub');
  await expect(app.see('button-partner')).toBeVisible();
  // Screen readers would miss it if they stood on the placeholder that goes.
  await expect(page.locator(':focus')).toBeEmpty();
  await expect(page.locator(':focus')).toHaveAccessibleName('Ready to check in?');
});
