import { setTimeout } from 'node:timers/promises';
import type { Locator, Page } from '@playwright/test';

const STEP_MS = 50;
/** The least real time of a step, in which the service answers. */
const REAL_STEP_MS = 25;

/**
 * Lets the page's time pass no faster than the page works, so that on a busy machine, too, a press
 * finds what an idle one would show by then. The page's clock must stand still.
 */
export async function pass(page: Page, time: number) {
  for (let passed = 0; passed < time; passed += STEP_MS) {
    const begin = performance.now();
    await page.clock.runFor(STEP_MS);
    await setTimeout(Math.max(1, begin + REAL_STEP_MS - performance.now()));
  }
}

/** Presses the place of the control each time that so many milliseconds have passed. */
export async function pressAfter(page: Page, control: Locator, gaps: readonly number[]) {
  for (const gap of gaps) {
    await pass(page, gap);
    const box = await control.boundingBox();
    if (!box) throw new Error('It has no place on the page.');
    await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
  }
}
