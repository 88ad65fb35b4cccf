import { operationsOfApp } from '../../../backend/control/faults';
import { homeOf, type Mark, type Row, rows, type Scene } from '../../screens';
import { askedBy, BACKGROUND, expectOnlyKnownOperations, isFirstScreen } from '../../screens/asked';
import { find, goFromHere, goTo, start } from '../../screens/browser';
import { OUTAGES, type OutageKind } from '../../screens/row';
import { type App, expect, test, until } from '../../support';
import { beginOutage, type Outage } from '../../support/outages';

// Not recorded, because each journey has three outages, and recording would double its time.
test.use({ reducedMotion: 'reduce', trace: 'off' });
test.slow();

const BROKEN =
  /^(Sorry, didn’t see this one coming|(Sorry, s|S)omething went wrong.*|This section is temporarily unavailable)$/;
const CUT_OFF = /^(You’re offline|No internet connection.*)$/;
const ANY_FAILURE = new RegExp(`${BROKEN.source}|${CUT_OFF.source}`);
const WORDS = { offline: CUT_OFF, silent: ANY_FAILURE, failing: BROKEN };

/** How long the slowest screen waits before it tries again. */
const RELOAD_MS = 20_000;

const CLOSE = /^(Close|Back|Go back)\b/;
const TABS: readonly string[] = ['Explore', 'Profile'];
const IN_FRONT = ':visible:not([inert] *)';

const placeholders = ({ page }: App) =>
  page.locator(`[role=progressbar][aria-busy=true]${IN_FRONT}`);

const liesOverAnother = (row: Row) =>
  !isFirstScreen(row) && !row.presses && !TABS.includes(row.route);

/**
 * Goes to where the row's last step is made and waits until nothing is loading. Returns that step.
 */
async function approach(app: App, row: Row, scene: Scene) {
  const last = row.presses?.at(-1);
  if (last) await goTo(app, { ...row, presses: row.presses?.slice(0, -1) }, scene);
  const before = last ?? (isFirstScreen(row) ? row.shows : homeOf(scene.visitor));
  await expect(find(app, before)).toBeVisible();
  await expect(placeholders(app)).toHaveCount(0);

  if (last) return () => find(app, last).click();
  return isFirstScreen(row) ? () => app.open() : () => goFromHere(app, row, scene);
}

/** The member is where they came from. */
async function expectToHaveLeft(app: App, { visitor }: Scene) {
  await expect(find(app, ANY_FAILURE)).toHaveCount(0);
  await expect(placeholders(app)).toHaveCount(0);
  await expect(find(app, homeOf(visitor))).toBeVisible();
}

const buttonsOf = ({ asks }: Row): readonly Mark[] => asks?.buttons ?? ['Try again'];

/**
 * Waits for the message and its button. The parts of a screen fail one after the other, so each may
 * show later.
 */
async function expectTold(app: App, row: Row, outage: Outage, kind: OutageKind) {
  const marks = [WORDS[kind], ...buttonsOf(row)];
  await outage.until(async () => {
    const shown = await Promise.all(marks.map((mark) => find(app, mark).isVisible()));
    return shown.every(Boolean);
  });
}

/**
 * Presses "Try again", after which the screen must load again. If the button leaves the screen, it
 * is opened again.
 */
async function takeWayOut(app: App, row: Row, scene: Scene, after: OutageKind) {
  const { leaves, returnsToPress } = row.asks ?? {};
  for (const button of buttonsOf(row)) {
    const control = find(app, button);
    // Without a press after an offline outage: back online, the screen may already be loading by
    // itself.
    if (after !== 'offline') await control.click();
    else await control.click({ timeout: 5000 }).catch(() => expect(control).toBeHidden());
  }
  const last = row.presses?.at(-1);
  if (leaves?.includes(after)) {
    await expectToHaveLeft(app, scene);
    await app.waitOutDoublePress();
    await goFromHere(app, row, scene);
  } else if (last && returnsToPress?.includes(after)) {
    await app.waitOutDoublePress();
    await find(app, last).click();
  }
}

/**
 * Goes through all outages. The end of one is the beginning of the next, so that trying again is
 * tested too.
 */
async function goThroughOutages(app: App, row: Row, scene: Scene) {
  const { needs = [], outages = OUTAGES, sends } = row.asks ?? {};
  let ask = await approach(app, row, scene);

  for (const kind of outages) {
    await test.step(kind, async () => {
      const outage = await beginOutage(kind, app, needs);
      await ask();
      await expectTold(app, row, outage, kind);

      // The member must be able to leave during the outage. Not checked offline, where the next
      // screen fails as well.
      if (kind !== 'offline' && liesOverAnother(row)) {
        await (kind === 'failing' ? app.page.goBack() : find(app, CLOSE).click());
        await expectToHaveLeft(app, scene);
        await goFromHere(app, row, scene);
        await expectTold(app, row, outage, kind);
      }
      // A screen that says that it is offline recovers by itself, so it has to be opened again for
      // the next outage.
      const returns = !sends && (await find(app, CUT_OFF).isVisible());
      await outage.end();
      if (returns) {
        // The return of the connection is told at once, the end of a silence is not.
        if (kind === 'silent') await app.page.clock.fastForward(RELOAD_MS);
        await expect(find(app, row.shows)).toBeVisible();
        if (scene.visitor === 'nobody') await app.forgetEverything();
        await app.open();
      }
      ask = returns ? await approach(app, row, scene) : () => takeWayOut(app, row, scene, kind);
    });
  }

  await ask();
  await expect(find(app, row.shows)).toBeVisible();
  await expect(find(app, ANY_FAILURE)).toHaveCount(0);
  await expect(placeholders(app)).toHaveCount(0);
}

for (const row of rows) {
  const { needs, adds, visitors = row.visitors.slice(0, 1) } = row.asks ?? {};

  for (const visitor of needs ? visitors : []) {
    test(`${row.title} tells ${visitor} of an outage, and recovers`, async ({ app, backend }) => {
      await goThroughOutages(app, row, await start(app, row, visitor));
      await expectOnlyKnownOperations(backend, row);
    });
  }

  const [visitor] = visitors;
  if (adds && visitor) {
    test(`${row.title} does without what only adds to it`, async ({ app, backend }) => {
      const open = await approach(app, row, await start(app, row, visitor));
      await beginOutage('failing', app, adds);
      await open();
      await until('one of them to fail', async () =>
        (await backend.log('graphql')).some(({ status }) => status === 500),
      );
      await expect(find(app, row.shows)).toBeVisible();
      await expect(placeholders(app)).toHaveCount(0);
      await expectOnlyKnownOperations(backend, row);
    });
  }
}

test('The table knows every operation of the app, and no other', () => {
  const named = [...BACKGROUND, ...rows.flatMap(askedBy)].filter((name) => !name.startsWith('/'));
  expect(new Set(named)).toEqual(operationsOfApp());
});
