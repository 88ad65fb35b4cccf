/*
 * Runs the `build` of each page as a separate test.
 */
import { test } from '@playwright/test';
import { pages } from './pages';

for (const [name, { build }] of Object.entries(pages)) {
  test(`The ${name} page builds`, async () => {
    await build();
  });
}
