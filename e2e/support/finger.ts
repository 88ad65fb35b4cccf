import { setTimeout } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import { meanwhile } from './meanwhile';

interface Point {
  x: number;
  y: number;
}

const STEPS = 12;

/** Moves a finger from one place to another at a normal speed, and releases it. */
export async function swipe(page: Page, from: Point, to: Point): Promise<void> {
  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    meanwhile(screen.send('Input.dispatchTouchEvent', { type, touchPoints }));
  // Not awaited one by one, because a finger doesn't wait for the page to react.
  const answers = [touch('touchStart', [from])];
  for (let step = 1; step <= STEPS; step += 1) {
    await setTimeout(16);
    const x = from.x + ((to.x - from.x) * step) / STEPS;
    const y = from.y + ((to.y - from.y) * step) / STEPS;
    answers.push(touch('touchMove', [{ x, y }]));
  }
  answers.push(touch('touchEnd', []));
  await Promise.all(answers);
  await screen.detach();
}
