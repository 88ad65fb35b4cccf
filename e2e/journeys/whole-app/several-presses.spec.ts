import { operationsOfApp } from '../../../backend/control/faults';
import { homeOf, type Row, rows, type Visitor } from '../../screens';
import { askedBy, BACKGROUND } from '../../screens/asked';
import { find, goFromHere, goTo, start } from '../../screens/browser';
import { type Scene, SUBSCRIBERS } from '../../screens/row';
import { arrange } from '../../screens/scene';
import { type App, expect, test } from '../../support';
import { pressSeveralTimes } from '../../support/several-presses';

// Not recorded, because the page is asked very often what it shows.
test.use({ trace: 'off' });
test.describe.configure({ timeout: 900_000 });

const changes = operationsOfApp('mutation');
const sends = (name: string) => changes.has(name) && !BACKGROUND.includes(name);

/** What the service was told to do, by the app and by the forms of its own pages. */
async function sentTo({ backend }: App): Promise<string[]> {
  return (await backend.log()).flatMap(({ kind, operation, form, path }) => {
    if (kind === 'graphql' && sends(String(operation))) return [String(operation)];
    return kind === 'rest' && form && String(path).startsWith('/site') ? [String(path)] : [];
  });
}

/** They only lead to other screens, and have so many controls that they would take minutes. */
const LEFT_OUT: readonly string[] = ['Explore', 'ExploreSearch'];

/** The screens from which something can be sent, by their routes. */
const screens = new Map<string, Row[]>();
for (const row of rows.filter(({ route }) => !LEFT_OUT.includes(route))) {
  const views = rows.filter(({ route }) => route === row.route);
  if (row.asks?.later || views.flatMap(askedBy).some(sends)) {
    screens.set(row.route, [...(screens.get(row.route) ?? []), row]);
  }
}

for (const [route, views] of screens) {
  test(`${route}: several presses do what one does`, async ({ app }) => {
    /** The controls that another view has shown before. */
    const known = new Set<string>();
    let signedIn: Visitor | undefined;
    for (const row of views) {
      const [visitor = 'sub'] = row.visitors;
      let scene: Scene;
      async function open() {
        if (signedIn && signedIn !== visitor) await app.forgetEverything();
        if (signedIn === visitor) {
          scene = await arrange(app.backend, row, visitor);
          await app.setTime(new Date(scene.now));
          await app.open();
        } else scene = await start(app, row, visitor);
        signedIn = visitor;
        await goTo(app, row, scene);
        await find(app, row.shows).waitFor();
        return app.page;
      }
      async function goThere() {
        // The presses that lead on from the screen may find it otherwise than they expect.
        if (row.presses || !(await find(app, homeOf(visitor)).isVisible())) return false;
        await goFromHere(app, row, scene);
        return true;
      }
      const faults = await pressSeveralTimes({ open, goThere, known, sent: () => sentTo(app) });
      expect.soft(faults, row.title).toEqual([]);
    }
  });
}

/** The parameters of a step, without the people or plans that they name. */
const nameOf = (address: string) => [...new URL(address).searchParams.keys()].sort().join();

for (const visitor of SUBSCRIBERS) {
  test(`Pages of the service for ${visitor}: several presses do what one does`, async ({
    app,
    backend,
    context,
  }) => {
    // Before the app starts a timer that another clock could no longer stop.
    await context.clock.install();
    await app.signIn(visitor);
    await find(app, homeOf(visitor)).waitFor();
    const known = new Set<string>();
    for (const id of ['plan_management', 'family_member']) {
      const opened = context.waitForEvent('page');
      await app.follow(`vantora://url-id-with-action-token?url-id=${id}`);
      const first = await opened;
      await first.waitForURL(/action-token\?/);
      /** All steps to which a press leads. The loop also visits those that it adds. */
      const steps = new Map([[nameOf(first.url()), first.url()]]);
      await first.close();
      for (const [step, address] of steps) {
        async function open() {
          await backend.reset();
          const page = await context.newPage();
          await page.goto(address);
          return page;
        }
        const onStep = (next: string) => {
          if (next.includes('/action-token?') && !steps.has(nameOf(next))) {
            steps.set(nameOf(next), next);
          }
        };
        const faults = await pressSeveralTimes({ open, known, sent: () => sentTo(app), onStep });
        expect.soft(faults, `${id} ${step}`).toEqual([]);
      }
    }
  });
}
