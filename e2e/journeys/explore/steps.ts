import { type App, expect } from '../../support';

export const EXPLORE = 'vantora://explore';

export const searches = async ({ backend }: App) =>
  (await backend.operations('exploreWidgetsV2')).map(({ variables }) => variables);

/** Waits for a search with these variables. */
export const expectSearch = (app: App, variables: Record<string, unknown>) =>
  expect.poll(async () => (await searches(app)).at(-1)).toMatchObject(variables);

export async function chooseOldTown(app: App) {
  await app.see('explore.locationBar').click();
  await app.see('location-search').fill('old town');
  await app.page
    .getByRole('dialog')
    .getByRole('button', { name: /^Old Town/ })
    .first()
    .click();
  await expect(app.see('location-search')).toBeHidden();
}

/** The filter of hours as the search sends it, in UTC. By default the whole day of Madrid's winter. */
export const timeFilter = (day: string, from = '04:00', until = '22:59') => ({
  key: 'time',
  value: [
    { field: 'date', comparison: { op: '>=', value: `${day}T${from}:00.000Z` } },
    { field: 'date', comparison: { op: '<', value: `${day}T${until}:00.000Z` } },
  ],
});

export async function openClassesAt(app: App, moment: string) {
  await app.setTime(moment);
  await app.signIn('sub', EXPLORE);
  await app.see('filter-class').click();
  await app.calm();
}

export async function chooseEvening(app: App) {
  await expect(app.see('filter-time')).toHaveText('5:00 AM - 11:59 PM');
  await app.see('filter-time').click();
  const start = app.page.getByRole('slider').first();
  for (let hour = 5; hour < 18; hour += 1) await start.press('ArrowRight');
  await app.press('Apply');
  await expect(app.see('filter-time')).toHaveText('6:00 PM - 11:59 PM');
}
