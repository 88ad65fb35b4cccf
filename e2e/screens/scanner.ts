import type { Page } from '@playwright/test';
import { source } from 'axe-core';

/** The scanner stays in a document, which then needs no second copy of half a megabyte. */
export async function bringScanner(page: Page) {
  await Promise.all(
    page.frames().map(async (frame) => {
      if (!(await frame.evaluate(() => 'axe' in window))) await frame.evaluate(source);
    }),
  );
  return { page, axeSource: '0' };
}
