import { type App, expect, test } from '../../support';
import { arrive, nextClass } from '../booking/classes';

test.use({
  showcase: true,
  // Only the rating is asked for after the visit.
  flags: { whats_next_v2_enabled: false, enable_in_app_review_flow: false },
});

const MOST_STOPS = 80;

/** Uses the app with the screen covered: by keyboard, and by what a screen reader says. */
function listen({ page }: App) {
  const focused = page.locator(':focus');
  return {
    /** What has the focus: a new screen's title, a dialog. */
    hear: (name: string | RegExp) => expect(focused).toHaveAccessibleName(name),

    /** What is said without the focus moving there. */
    hearInPassing: (text: string) =>
      expect(page.locator('[aria-live]').filter({ hasText: text }).first()).toBeAttached(),

    /** Goes from control to control until this one has the focus, and presses it. */
    async press(name: string | RegExp) {
      const wanted = page.getByRole('button', { name }).and(focused);
      for (let stops = 0; stops < MOST_STOPS; stops += 1) {
        await page.keyboard.press('Tab');
        if (!(await wanted.count())) continue;
        // Waits until the control takes a press, as somebody who listens to its name does.
        await wanted.click({ trial: true });
        return page.keyboard.press('Enter');
      }
      throw new Error(`The keyboard never comes to "${name}".`);
    },
  };
}

test('A class is booked, visited and rated with the screen covered', async ({ app, page }) => {
  const { gymClass, partner, startsAt } = nextClass('ironworks-gym');
  const [time] = new Date(startsAt).toLocaleTimeString('en-US').split(/:\d\d\s/);
  const { hear, hearInPassing, press } = listen(app);
  await arrive(app);
  await hear('Ready to check in?');

  await press('Book a class');
  await hearInPassing('Explore');
  await press(new RegExp(`${gymClass.name}.* ${time}`));
  await hear(gymClass.name);
  await press('Book class');
  await hearInPassing('You’re booked');
  await expect(page.locator(':focus')).toHaveText('You’re booked');

  await press('Check in');
  await hear('Show this at the front desk');
  await expect(page.getByRole('img', { name: /^Your code is( \d){6}/ })).toBeVisible();
  await hear('You’re checked in!');
  await press('Close check-in');

  await hear('Rate your visit');
  await press('5 out of 5: Excellent');
  await press('Next');
  await hear(`What did you do at ${partner.name}?`);
  await press('Functional training');
  await press('Send');
  await hear(/^Thank you/);
});
