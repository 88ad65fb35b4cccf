import { expect, type Page, type Request, type Route } from '@playwright/test';
import { prefixes } from '../../backend/addresses';
import { isRecord } from '../../backend/json';
import type { OutageKind } from '../screens/row';
import type { App } from './app';

export interface Outage {
  /** Waits until the app has reacted to the outage. */
  until(isOver: () => Promise<boolean>): Promise<void>;
  end(): Promise<unknown>;
}

/**
 * Longer than the app waits for any answer, and than the pause before it sends missed events again.
 */
const LONG_ENOUGH_MS = 31_000;
const AN_HOUR_MS = 3_600_000;

function operationsOf(request: Request): unknown[] {
  const isForGateway = [prefixes.bff, prefixes.frontdoor].some((at) => request.url().includes(at));
  if (!isForGateway) return [];
  return [request.postDataJSON()].flat().map((one) => isRecord(one) && one.operationName);
}

const isAmong = (request: Request, names: readonly string[]) =>
  names.some((name) =>
    name.startsWith('/') ? request.url().includes(name) : operationsOf(request).includes(name),
  );

const isAwaited = (request: Request) =>
  operationsOf(request).length > 0 ||
  request.resourceType() === 'script' ||
  request.url().endsWith('/openid-connect/token');

const until = (isOver: () => Promise<boolean>) =>
  expect.poll(isOver, { message: 'the screen says what happened', intervals: [100] }).toBe(true);

async function failing({ backend }: App, names: readonly string[]): Promise<Outage> {
  for (const match of names) await backend.fault({ match, status: 500, times: 0 });
  return { until, end: backend.clearFaults };
}

/** Waits until no script is loading, since the outage would interrupt it. */
const filesToArrive = (page: Page) => expect(page.locator('script[data-rspack]')).toHaveCount(0);

/**
 * Requests get no answer. The page's clock is moved past the time limit; `app.setTime` must have
 * been called before.
 */
async function silent({ backend, page }: App, names: readonly string[]): Promise<Outage> {
  await filesToArrive(page);
  const answerable = new Set<Request>();
  let wasAsked = false;
  let isKeptWaiting = false;
  page.on('request', (request) => {
    if (isAmong(request, names)) {
      wasAsked = true;
      isKeptWaiting = true;
    } else if (isAwaited(request)) {
      answerable.add(request);
    }
  });
  page.on('requestfinished', (request) => answerable.delete(request));
  page.on('requestfailed', (request) => answerable.delete(request));
  for (const match of names) await backend.fault({ match, delay: AN_HOUR_MS, times: 0 });

  async function letTimePass() {
    // Doesn't move the clock while a request is being answered, which would end it too.
    if (!isKeptWaiting || answerable.size > 0) return;
    isKeptWaiting = false;
    await page.clock.fastForward(LONG_ENOUGH_MS);
  }

  return {
    until: (isOver) =>
      until(async () => {
        await letTimePass();
        return wasAsked && !isKeptWaiting && isOver();
      }),
    async end() {
      await backend.clearFaults();
      // Asks the page once, so that requests of the last moment are known.
      await page.evaluate('0');
      await until(async () => {
        await letTimePass();
        return !isKeptWaiting;
      });
    },
  };
}

/** Cuts the connection, but serves the app's own files, which a phone has too. */
async function offline({ backend, page }: App): Promise<Outage> {
  const isOfApp = ({ pathname }: URL) => pathname === '/' || pathname.startsWith('/static/');
  async function serve(route: Route) {
    const answer = await fetch(route.request().url());
    await route.fulfill({
      status: answer.status,
      contentType: answer.headers.get('content-type') ?? undefined,
      body: Buffer.from(await answer.arrayBuffer()),
    });
  }
  await page.route(
    (url) => url.origin === backend.origin && isOfApp(url),
    // The journey may end while a file is being loaded.
    (route) => serve(route).catch(() => undefined),
  );
  await filesToArrive(page);
  await page.context().setOffline(true);
  return { until, end: () => page.context().setOffline(false) };
}

/** Begins an outage: for these operations and paths, or for everything if it is offline. */
export const beginOutage = (kind: OutageKind, app: App, names: readonly string[]) =>
  ({ failing, silent, offline })[kind](app, names);
