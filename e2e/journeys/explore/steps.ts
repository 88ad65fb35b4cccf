import { type App, expect } from '../../support';

export const EXPLORE = 'vantora://explore';

export const searches = async ({ backend }: App) =>
  (await backend.operations('exploreWidgetsV2')).map(({ variables }) => variables);

/** Waits for a search with these variables. */
export const expectSearch = (app: App, variables: Record<string, unknown>) =>
  expect.poll(async () => (await searches(app)).at(-1)).toMatchObject(variables);
