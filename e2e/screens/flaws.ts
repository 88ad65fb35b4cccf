import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';

import { PATIENCE_MS } from '../support/control';
import { bringScanner } from './scanner';

export const RAW_KEY = /^(?!www\.)[a-z_]+(\.[\w-]+)*[._]\w+$/;
/** Texts with a missing or wrong value. */
const UNFILLED = /\{\{|%\{|\bundefined\b|\bNaN\b|\[object |Invalid Date/;
/**
 * A rule whose "incomplete" results count as well: what is hidden from screen readers must not get the
 * focus. The scanner takes each screen that fills the window for a dialog, and then isn't sure. Its
 * other incomplete results need a person, like contrast on a photo.
 */
const FOCUS_RULE = 'aria-hidden-focus';
const WCAG_21_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'];
/** A window without a name opens in silence. */
const MORE_RULES = { 'aria-dialog-name': { enabled: true } };

/** Runs inside the page. Includes names, because screen readers say them. */
function readPage() {
  const shown = <T extends Element>(all: Iterable<T>) =>
    [...all].filter((one) => one.checkVisibility());
  const names = shown(document.querySelectorAll('[aria-label],[placeholder]')).map(
    (one) => one.getAttribute('aria-label') ?? one.getAttribute('placeholder') ?? '',
  );
  return {
    names,
    broken: shown(document.images)
      .filter(({ complete, naturalWidth }) => complete && naturalWidth === 0)
      .map(({ src }) => src),
  };
}

/** Raw keys, broken pictures and violations of WCAG, in the app and in the pages inside it. */
export async function flawsOf(page: Page): Promise<string[]> {
  const pages = await Promise.all(
    page.frames().map(async (frame) => {
      const { names, broken } = await frame.evaluate(readPage);
      const lines = (await frame.locator('body').innerText()).split('\n');
      return { words: [...lines, ...names].map((line) => line.trim()), broken };
    }),
  );
  // The newer mode opens a window for every scan, and is only needed for frames of other sites.
  const { violations, incomplete } = await new AxeBuilder(await bringScanner(page))
    .setLegacyMode()
    .options({
      resultTypes: ['violations', 'incomplete'],
      pingWaitTime: PATIENCE_MS,
      rules: MORE_RULES,
    })
    .withTags(WCAG_21_AA)
    .analyze();
  return [
    ...pages.flatMap(({ words, broken }) => [
      ...words
        .filter((line) => RAW_KEY.test(line) || UNFILLED.test(line))
        .map((line) => `raw: ${line}`),
      ...broken.map((address) => `broken picture: ${address}`),
    ]),
    ...[...violations, ...incomplete.filter(({ id }) => id === FOCUS_RULE)].flatMap(
      ({ id, nodes }) =>
        nodes.map(({ html, any, all, none }) => {
          const said = html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200);
          return `${id}: ${said} ${[...any, ...all, ...none][0]?.message}`;
        }),
    ),
  ];
}

/** Collects requests that leave the service, and pictures that it doesn't have. */
export function watchRequests(page: Page, origin: string): string[] {
  const flaws: string[] = [];
  page.context().on('request', (request) => {
    const url = new URL(request.url());
    if (/^https?:/.test(url.protocol) && url.origin !== origin) flaws.push(`outside: ${url}`);
  });
  page.context().on('response', (answer) => {
    const isPicture = answer.request().resourceType() === 'image';
    if (isPicture && answer.status() >= 400) flaws.push(`broken picture: ${answer.url()}`);
  });
  return flaws;
}
