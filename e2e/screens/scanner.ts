import type { Page } from '@playwright/test';
import { source } from 'axe-core';

/**
 * Loads the accessibility scanner (half a megabyte) into each frame once, instead of before each
 * scan.
 */
export async function bringScanner(page: Page) {
  await Promise.all(
    page.frames().map(async (frame) => {
      if (!(await frame.evaluate(() => 'axe' in window))) await frame.evaluate(source);
    }),
  );
  return { page, axeSource: '0' };
}
