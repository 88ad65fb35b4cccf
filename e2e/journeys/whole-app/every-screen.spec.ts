import { homeOf, type Row, type Scene } from '../../screens';
import { find, goTo, start } from '../../screens/browser';
import { flawsOf, watchRequests } from '../../screens/flaws';
import { tours } from '../../screens/tours';
import { type App, expect, test } from '../../support';

// Not recorded, because the trace would contain a copy of the scanner for every scan.
test.use({ reducedMotion: 'reduce', trace: 'off' });

const PATIENCE_A_ROW_MS = 90_000;

async function inspect({ page }: App, { title }: Row, { visitor }: Scene) {
  // Tried until it passes: what is still fading in has less contrast, and a frame may be changing
  // its page.
  await expect
    .configure({ soft: true })
    .poll(() => flawsOf(page).catch((error) => [String(error)]), `the flaws of ${title}`)
    .toEqual([]);
  await page.screenshot({ path: `build/screens/${visitor}/${title}.png` });
}

async function expectToHaveLeft(app: App, { shows, backTo }: Row, { visitor }: Scene) {
  await expect(find(app, shows)).toBeHidden();
  await expect(find(app, backTo ?? homeOf(visitor))).toBeVisible();
}

async function expectNothingBehind(app: App, { shows }: Row, holds = false) {
  const { page } = app;
  if (holds) {
    await page.goBack();
    // The app has handled the press when it is back on its own history entry.
    await page.waitForFunction(() => history.state?.guard);
    await expect(find(app, shows)).toBeVisible();
  } else {
    // Later, because the page may be gone before it can answer.
    await page.evaluate(() => void setTimeout(() => history.back()));
    await expect(page).toHaveURL('about:blank');
  }
}

for (const { title, visitor, rows } of tours) {
  test(title, async ({ app, backend, page }) => {
    test.setTimeout(rows.length * PATIENCE_A_ROW_MS + PATIENCE_A_ROW_MS);
    const strayRequests = watchRequests(page, backend.origin);
    let scene = await start(app, rows[0], visitor);

    /**
     * Opens the first screen again if the row's way out ends elsewhere or has changed something.
     */
    async function startOver(row: Row) {
      if (row.once) {
        await app.forgetEverything();
        scene = await start(app, row, visitor);
      } else if (row.backTo) {
        await app.open();
      }
    }

    for (const row of rows) {
      await test.step(`${row.title} opens`, async () => {
        await goTo(app, row, scene);
        await expect(find(app, row.shows)).toBeVisible();
        await backend.screen(row.route);
        await inspect(app, row, scene);
        expect(strayRequests).toEqual([]);
      });
      const exit = row.leave;
      if (typeof exit === 'object' && 'never' in exit) {
        await test.step(`Back leads from ${row.title} to no other screen`, () =>
          expectNothingBehind(app, row, exit.holds));
        continue;
      }

      await test.step(`${row.title} is left by its own control`, async () => {
        await find(app, exit).click();
        await expectToHaveLeft(app, row, scene);
      });
      await test.step(`${row.title} is left by Back`, async () => {
        const lastPress = row.backTo && row.presses?.at(-1);
        if (lastPress) {
          await find(app, lastPress).click();
        } else {
          await startOver(row);
          await goTo(app, row, scene);
        }
        await expect(find(app, row.shows)).toBeVisible();
        // A sheet reacts to the key only once it is open.
        await find(app, exit).click({ trial: true });
        await page.goBack();
        await expectToHaveLeft(app, row.isState ? { ...row, backTo: undefined } : row, scene);
      });
      if (row !== rows.at(-1)) await startOver(row);
    }
  });
}
