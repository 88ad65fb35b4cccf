/*
 * Sets up one journey: it starts a back end, opens a browser context against it, and returns a
 * `Stage` to drive both, with `strike` to close them. Page actions go through Playwright, while
 * settings, faults, member changes and log reads are HTTP requests from the test process to the
 * back end's `/control/` paths. `event` polls that log with `until`. The caller must run `strike`
 * at the end, because nothing here closes them by itself.
 */
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { createBackend } from '../backend';
import type { Settings } from '../backend/addresses';

export type MemberName = 'sub' | 'mem' | 'ine' | 'nut' | 'old';

export interface LogEntry {
  kind: string;
  name: string;
  [detail: string]: unknown;
}

export interface Fault {
  match: string;
  status?: number;
  errors?: unknown;
  delay?: number;
  drop?: boolean;
  times?: number;
}

/** One person with one phone-sized browser, and a back end that nobody else uses. */
export interface Stage {
  page: Page;
  origin: string;
  /** Loads the app as on a cold start; `link` is the address that opened it. */
  open(link?: string): Promise<void>;
  /** An address that opens the running app. */
  follow(link: string): Promise<void>;
  flags(changes: Record<string, unknown>): Promise<void>;
  fault(fault: Fault): Promise<void>;
  member(name: MemberName, changes: Record<string, unknown>): Promise<void>;
  log(kind: string): Promise<LogEntry[]>;
  /** Waits for an analytics event and answers its parameters. */
  event(name: string): Promise<Record<string, unknown>>;
  /** The visible element of that test id: covered screens stay in the page. */
  see(testId: string): ReturnType<Page['locator']>;
  seeText(text: string | RegExp): ReturnType<Page['locator']>;
}

export interface Journey {
  name: string;
  run(stage: Stage): Promise<void>;
  context?: BrowserContextOptions;
  /** Settings of the app, over those that the back end gives. */
  settings?: Settings;
}

export const PHONE = { viewport: { width: 390, height: 844 }, locale: 'en-US', hasTouch: true };

/**
 * Asks `look` again 100 ms after each falsy answer, so 0, null and '' also count as not found. An
 * error from `look` ends the wait at once. Time is checked only between calls, so a slow `look`
 * can overrun `ms`.
 */
export async function until<T>(
  what: string,
  look: () => Promise<T | undefined | false>,
  ms = 15_000,
): Promise<T> {
  const end = Date.now() + ms;
  while (Date.now() < end) {
    const found = await look();
    if (found) return found;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  throw new Error(`Waited ${ms} ms in vain for ${what}`);
}

export async function setStage(
  browser: Browser,
  webRoot: string,
  { context: options, settings }: Pick<Journey, 'context' | 'settings'> = {},
): Promise<{ stage: Stage; strike: () => Promise<void> }> {
  const backend = createBackend({ webRoot, settings });
  const origin = await backend.listen();
  // Options of the journey win over `PHONE` field by field; a `viewport` is replaced whole, not
  // merged.
  const context = await browser.newContext({ ...PHONE, ...options });
  const page = await context.newPage();

  const control = async (method: string, path: string, body?: unknown) => {
    const answer = await fetch(`${origin}/control/${path}`, {
      method,
      headers: { 'content-type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    // `fetch` resolves on error statuses too, so without this a refused change would go unnoticed.
    if (!answer.ok) throw new Error(`${method} /control/${path}: ${answer.status}`);
    return answer.json();
  };

  const stage: Stage = {
    page,
    origin,
    open: async (link) => {
      // Encoding keeps the link's own query inside the one parameter: `a?b=1&c=2` becomes
      // `a%3Fb%3D1%26c%3D2`.
      await page.goto(link ? `${origin}/?open=${encodeURIComponent(link)}` : `${origin}/`);
    },
    follow: (link) =>
      page.evaluate((detail) => {
        window.dispatchEvent(new CustomEvent('open-url', { detail }));
      }, link),
    flags: (changes) => control('PATCH', 'flags', changes),
    fault: (fault) => control('POST', 'faults', fault),
    member: (name, changes) => control('PATCH', `members/${name}`, changes),
    log: (kind) => control('GET', `log?kind=${kind}`),
    event: (name) =>
      until(`the event "${name}"`, async () => {
        const entries: LogEntry[] = await control('GET', 'log?kind=event');
        // Takes the latest entry, even one logged before this call. Without `params` it counts as
        // not there yet.
        return entries.findLast((entry) => entry.name === name)?.params as Record<string, unknown>;
      }),
    see: (testId) => page.locator(`[data-testid="${testId}"]:visible`).first(),
    seeText: (text) => page.getByText(text).locator('visible=true').first(),
  };
  const strike = async () => {
    // The page goes first, so that it can't call a back end that has already closed.
    await context.close();
    await backend.close();
  };
  return { stage, strike };
}
