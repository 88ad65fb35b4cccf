import type { Browser } from '@playwright/test';
import { print } from 'graphql';
import { startBackend } from '../../backend/testing';
import { WEB_ROOT } from '../../scripts/lib';
import { scrollThrough } from '../gallery/scrolling';
import { driveApp } from '../support/app';
import { controlOf } from '../support/control';
import { PHONE } from '../support/device';

type Documents = typeof import('../../src/features/explore/query/documents.generated');

const LASTS_MS = 3000;
const AT_ONCE = 16;
const FRONTDOOR = '/frontdoor/enduser/v1/frontdoor';

const searches = {
  'a text': { searchQuery: 'yoga' },
  'the start page': {},
  '100 partners': { entityType: 'facility' },
};

export async function measureSearch() {
  // A fresh clone has the generated documents only once the app is built.
  const { ExploreWidgetsV2Document }: Documents =
    require('../../src/features/explore/query/documents.generated');
  const backend = await startBackend();
  const { bearer } = await backend.signIn('sub');

  async function rateOf(operation: object) {
    const { body } = await backend.query('frontdoor', operation, bearer);
    if (Reflect.has(Object(body), 'errors')) throw new Error(JSON.stringify(body));
    const headers = { ...bearer, 'content-type': 'application/json' };
    const request = { method: 'POST', headers, body: JSON.stringify(operation) };
    const end = Date.now() + LASTS_MS;
    let answers = 0;
    const ask = async () => {
      while (Date.now() < end) {
        await (await fetch(backend.address + FRONTDOOR, request)).arrayBuffer();
        answers += 1;
      }
    };
    await Promise.all(Array.from({ length: AT_ONCE }, ask));
    return Math.round(answers / (LASTS_MS / 1000));
  }

  const simplest = { query: '{ user { id } }' };
  await rateOf(simplest);
  const most = await rateOf(simplest);
  console.log(`Simplest query: ${most} answers a second`);
  const query = print(ExploreWidgetsV2Document);
  for (const [name, more] of Object.entries(searches)) {
    const filters = [{ key: 'plans', value: 'plan-summit' }];
    const rate = await rateOf({ query, variables: { origin: 'LIST', filters, ...more } });
    console.log(`Search for ${name}: ${rate} a second, ${(rate / most).toFixed(2)} of that`);
  }
  await backend.close();
}

export async function measureResultList(browser: Browser) {
  const backend = await startBackend({ webRoot: WEB_ROOT, showcase: true });
  const page = await browser.newPage(PHONE);
  const app = driveApp(page, controlOf(backend.address));
  await app.backend.member('sub', { subscription: { planId: 'plan-summit' } });
  await app.signIn('sub', 'vantora://explore');
  await app.see('see-all-widgets.near_you.title').click();
  const { late, frames } = await scrollThrough(page, app.see('result-list'));
  console.log(`100 results, scrolled: ${late} of ${frames} frames over 20 ms`);
  await page.close();
  await backend.close();
}
