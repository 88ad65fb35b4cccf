import type { Locator } from '@playwright/test';
import { type Mark, type Row, rows } from '../../screens';
import { find, goTo, start } from '../../screens/browser';
import { gym } from '../../screens/things';
import { type App, expect, fillIn, test } from '../../support';

/** The time between two presses of a person who presses twice. */
const GAPS_MS = [150, 300];

interface Case {
  /** The row of the screen on which the press is made, or which it opens. */
  row: string;
  /** The control to press. By default that of the row's last step. */
  press?: Mark;
  /** What shows after one press, and also after two. */
  leadsTo: Mark;
  /** The number of pages that open outside the app. */
  opens?: number;
  /** What a second press has wrongly caused before. */
  never?: { operation?: string; shows?: Mark };
}

/** What "several presses do what one does" doesn't meet. */
const cases: readonly Case[] = [
  {
    row: 'ClassSlotDetails, warning of late cancelling',
    leadsTo: 'Can you make it?',
    never: { operation: 'bookingAttendance' },
  },
  {
    row: 'Ratings',
    press: 'Close rating',
    leadsTo: { id: 'button-partner' },
    never: { shows: `Choose ${gym.name}` },
  },
  { row: 'PartnerPage', press: 'View schedule', leadsTo: { id: /^result-item-/ } },
  { row: 'Explore, start', press: 'See all', leadsTo: 'Clear filters' },
  { row: 'Explore, map', leadsTo: 'Toggle list view' },
  { row: 'Settings', press: 'Personal details', leadsTo: 'Terms of use', opens: 1 },
];

const rowOf = (title: string): Row => {
  const row = rows.find((each) => each.title === title);
  if (!row) throw new Error(`No row is called "${title}".`);
  return row;
};

async function pressTwice({ page }: App, at: ReturnType<typeof find>, gap: number) {
  // Found once, because another one may come while the screen still loads.
  const control = await at.elementHandle();
  // `trial` waits until the control can be pressed, without pressing it.
  await control?.click({ trial: true });
  const box = await control?.boundingBox();
  if (!box) throw new Error('It has no place on the page.');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  // Not awaited: Playwright waits until the app has handled the press, and a hand doesn't.
  const first = page.mouse.click(x, y);
  await page.waitForTimeout(gap);
  await page.mouse.click(x, y);
  await first;
}

for (const { row: title, press, leadsTo, never, opens = 0 } of cases) {
  for (const gap of GAPS_MS) {
    test(`${title}: a second press after ${gap} ms does nothing`, async ({ app, backend }) => {
      const row = rowOf(title);
      const presses = row.presses ?? [];
      const scene = await start(app, row, row.visitors[0] ?? 'sub');
      await goTo(app, press ? row : { ...row, presses: presses.slice(0, -1) }, scene);
      await pressTwice(app, find(app, press ?? presses.at(-1) ?? row.shows), gap);

      await expect(find(app, leadsTo)).toBeVisible();
      await app.page.waitForTimeout(1000);
      await expect(find(app, leadsTo)).toBeVisible();
      if (never?.operation) expect(await backend.operations(never.operation)).toEqual([]);
      if (never?.shows) await expect(find(app, never.shows)).toBeHidden();
      expect(app.page.context().pages()).toHaveLength(1 + opens);
      expect(await app.page.evaluate(() => getSelection()?.toString())).toBe('');
    });
  }
}

test('Whoever presses again and again without a pause gets on, and back', async ({ app, page }) => {
  async function keepPressing(control: Locator, result: Locator) {
    await control.waitFor();
    const box = await control.boundingBox();
    if (!box) throw new Error('It has no place on the page.');
    await expect(async () => {
      await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
      expect(await result.isVisible()).toBe(true);
    }).toPass({ intervals: [400], timeout: 10_000 });
  }
  await app.signIn('sub', 'vantora://partners/ironworks-gym');
  await keepPressing(app.seeText('View schedule'), app.see('class-schedule-list'));
  // Each screen has its arrow at the same place.
  const back = page.getByLabel('Back to the previous screen').filter({ visible: true }).last();
  await keepPressing(back, app.see('button-partner'));
});

test('A page in a web view takes presses from the first moment', async ({ app, page }) => {
  await app.open();
  await app.passWalkthrough();
  await app.see('pre-sign-in-sign-in').click();
  await expect(page.frameLocator('iframe').getByRole('heading').first()).toBeVisible();
  // Makes the page count as just opened, however slow the machine is.
  await page.evaluate(() => {
    setInterval(() => document.documentElement.setAttribute('data-arriving', ''), 1);
  });
  await fillIn(app, 'sub');
  await expect(app.seeText('Ready to check in?')).toBeVisible();
});
