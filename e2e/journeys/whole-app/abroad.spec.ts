/*
 * Checks that schedules and class searches follow the gym's clock when the phone is in another
 * time zone. Each phone in the table gets a browser time zone and a fixed moment; the steps then
 * compare calendar days, search filters and the booked class with the gym's date. The search is
 * tried with both versions of the filters, and one case covers a change of the clocks.
 */
import { type App, expect, test } from '../../support';
import { bookableOn } from '../booking/classes';
import { chooseEvening, expectSearch, openClassesAt, timeFilter } from '../explore/steps';

/** Moments of the 14th at the gym at which the phone already shows another day, or still does. */
const PHONES = [
  ['8 hours west', 'America/Denver', '2031-01-14T07:30:00+01:00'],
  ['an hour east', 'Europe/Athens', '2031-01-14T23:30:00+01:00'],
  ['9 hours east', 'Australia/Brisbane', '2031-01-14T15:30:00+01:00'],
] as const;

const day = (app: App, date: string) => app.see(`calendar-day-${date}`);

/**
 * Compares the search's time filter, which stands third in the list; the hours left out are up to
 * timeFilter.
 */
const expectTime = (app: App, ...[date, from, until]: Parameters<typeof timeFilter>) =>
  expectSearch(app, { filters: [{}, {}, timeFilter(date, from, until)] });

// At 07:30 at the gym it is 23:30 on the 13th in Denver. At 23:30 there it is 00:30 on the 15th in
// Athens, and at 15:30 it is 00:30 on the 15th in Brisbane.
for (const [where, timezoneId, moment] of PHONES) {
  test.describe(`From ${where} of the gym`, () => {
    test.use({ timezoneId });

    test('its schedule has the days and hours of the gym, and a class is booked', async ({
      app,
    }) => {
      await app.setTime(moment);
      await app.signIn('sub', 'vantora://partners/linden-yoga-loft');
      await app.press('View schedule');
      await expect(day(app, '2031-01-14')).toHaveAttribute('aria-pressed', 'true');
      // The first day offered must be the gym's today, neither the phone's 13th nor its 15th.
      await expect(app.see('calendar-days').getByRole('button').first()).toHaveAccessibleName(
        /January 14/,
      );
      await day(app, '2031-01-16').click();
      await chooseEvening(app);
      await app.see(`result-item-${bookableOn('linden-yoga-loft', '2031-01-16', 18).id}`).click();
      await app.press('Book class');
      await expect(app.seeText(/Thursday, January 16/)).toBeVisible();
    });

    for (const enable_explore_filters_v2 of [false, true]) {
      test.describe(`with the ${enable_explore_filters_v2 ? 'newer' : 'older'} filters`, () => {
        test.use({ flags: { enable_explore_filters_v2 } });

        test('Explore searches the days and hours of the gym, also after midnight there', async ({
          app,
        }) => {
          await openClassesAt(app, moment);
          await expectTime(app, '2031-01-14');
          await chooseEvening(app);
          await expectTime(app, '2031-01-14', '17:00');
          // Ten minutes past midnight at the gym is still 16:10 on the 14th in Denver. The search
          // must move on to the 15th and keep the chosen evening.
          await app.setTime('2031-01-15T00:10:00+01:00');
          await expectTime(app, '2031-01-15', '17:00');
          await expect(day(app, '2031-01-14')).toBeHidden();
          await day(app, '2031-01-16').click();
          await expectTime(app, '2031-01-16', '17:00');
        });
      });
    }

    test('a day on which the clocks change keeps its hours', async ({ app }) => {
      await openClassesAt(app, '2031-03-28T12:00:00+01:00');
      await day(app, '2031-03-30').click();
      // The clocks go forward that day, from one hour ahead of UTC to two. 5:00 AM to 11:59 PM
      // less two hours gives 03:00 to 21:59; the offset of the 28th would give 04:00 to 22:59.
      await expectTime(app, '2031-03-30', '03:00', '21:59');
      await expect(app.see('filter-time')).toHaveText('5:00 AM - 11:59 PM');
    });
  });
}
