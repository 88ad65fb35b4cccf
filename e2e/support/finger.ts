import { setTimeout } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import { meanwhile } from './meanwhile';

interface Point {
  x: number;
  y: number;
}

const STEPS = 12;

/** A finger that moves from one place to another at the speed of a person, and lets go. */
export async function swipe(page: Page, from: Point, to: Point): Promise<void> {
  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    meanwhile(screen.send('Input.dispatchTouchEvent', { type, touchPoints }));
  // The page answers when it has time, and a finger does not wait for that.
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
