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
