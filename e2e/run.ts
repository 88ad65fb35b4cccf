/*
 * Plays the browser journeys of a folder in one shared Chromium and counts how they ended. Workers
 * draw from a common queue, and each journey gets a stage of its own, which is struck whether it
 * passes or fails. A journey that throws or takes too long becomes a text in the result, so the
 * others still run.
 */
import { mkdirSync, readdirSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import type { Result } from '../scripts/checks';
import { BUILD, explain, WEB_ROOT } from '../scripts/lib';
import { type Journey, setStage } from './stage';

const AT_ONCE = 4;
const MOST_MS = 120_000;

function allJourneys(): Journey[] {
  const folder = join(__dirname, 'journeys');
  return readdirSync(folder)
    .filter((file) => file.endsWith('.ts'))
    .flatMap((file): Journey[] => require(resolve(folder, file)).default);
}

/** Answers what went wrong, or nothing. A picture of the last screen stays behind. */
async function play(
  browser: Browser,
  webRoot: string,
  { name, run, ...setting }: Journey,
): Promise<string | undefined> {
  const { stage, strike } = await setStage(browser, webRoot, setting);
  let timer: NodeJS.Timeout | undefined;
  try {
    // Never resolves, so it can only end the race by failing. Setting the stage doesn't count
    // towards the limit.
    const tooLong = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error(`still going after ${MOST_MS} ms`)), MOST_MS);
    });
    await Promise.race([run(stage), tooLong]);
    return undefined;
  } catch (error) {
    const picture = join(BUILD, 'journeys', `${name.replace(/\W+/g, '-')}.png`);
    // A failed screenshot must not replace the journey's own error.
    await stage.page.screenshot({ path: picture }).catch(() => undefined);
    return `${name}\n  ${explain(error)}\n  Last screen: ${picture}`;
  } finally {
    // A timer left running would keep Node alive for up to two minutes.
    clearTimeout(timer);
    await strike();
  }
}

interface RunOptions {
  chromium: string;
  only?: string;
}

export const runJourneys = (options: RunOptions) => playAll(allJourneys(), WEB_ROOT, options);

export async function playAll(
  journeys: readonly Journey[],
  webRoot: string,
  options: RunOptions,
): Promise<Result> {
  mkdirSync(join(BUILD, 'journeys'), { recursive: true });
  const waiting = journeys.filter(({ name }) => !options.only || name.includes(options.only));
  // Counted now, because the workers empty the list.
  const total = waiting.length;
  const failures: string[] = [];
  const browser = await chromium.launch({ executablePath: options.chromium });
  const worker = async () => {
    // Nothing is awaited between taking a journey and the check, so no two workers get the same
    // one.
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const failure = await play(browser, webRoot, next);
      if (failure) failures.push(failure);
      console.log(`  ${failure ? '✗' : '✓'} ${next.name}`);
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, worker));
  await browser.close();
  return { passed: total - failures.length, failed: failures.length, details: failures.join('\n') };
}
