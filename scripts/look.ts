/*
 * Starts the back end and a browser of a phone's size, brings the app or the gallery to one place,
 * and performs the steps from the command line there. The options are read twice: as values for
 * the settings, and as tokens for the steps, because tokens keep their order. The same waiting
 * function runs before each step and again when a picture needs a higher window, so that the page
 * can come to rest first. An error in a step ends the steps early, but a picture is still
 * attempted and the collected messages are printed.
 */
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium, type Page } from '@playwright/test';
import { createBackend } from '../backend';
import { seededNames } from '../backend/world/seed/members';
import { rows } from '../e2e/screens';
import { openRow } from '../e2e/screens/browser';
import { inLanguage } from '../e2e/screens/in-language';
import { type App, driveApp } from '../e2e/support/app';
import { controlOf } from '../e2e/support/control';
import { PHONE } from '../e2e/support/device';
import { pages } from '../e2e/support/pages';
import { findChromium } from './chromium';
import { command, given } from './command';
import { BUILD, explain, generate } from './lib';

const USAGE = `npm run look -- [setting ...] [step ...]

Settings
  --as sub               signed in as this member (${seededNames.join(', ')})
  --screen PartnerPage   starts on this screen, as the first member who can reach it unless told;
                         a view has its name too: 'Explore, map'
  --gallery Buttons      this section of the gallery, in place of the app
  --size 320x568         390x844 unless told
  --language de
  --flag key=value       a remote setting, over the showcase's
  --defaults             the built-in remote settings, not the showcase's
  --no-position          the position is refused
  --full                 pictures as high as what scrolls

Steps, taken in their order, each as often as needed
  --open vantora://…     follows a link
  --press Classes        presses what has this name or text; #id for a test id
  --type yoga            types into what has the focus
  --wait Classes         waits for this text; #id for a test id
  --fault '{"match":"GetPartner","status":500}'
  --text                 prints what the screen says
  --out x.png            takes a picture; the last step unless told, to ${join(BUILD, 'look.png')}`;

const text = { type: 'string' } as const;
const flag = { type: 'boolean' } as const;
const options = {
  ...{ as: text, screen: text, gallery: text, size: text, language: text, flag: text, fault: text },
  ...{ open: text, press: text, type: text, wait: text, out: text },
  ...{ defaults: flag, 'no-position': flag, full: flag, text: flag, help: flag },
};

/**
 * A page counts as at rest after QUIET_MS without an answer. RESTLESS_MS limits the wait for a
 * page that never rests, and HIGHEST limits the height of a picture.
 */
const QUIET_MS = 500;
const RESTLESS_MS = 5000;
const HIGHEST = 8000;

/** Gives a function that waits until no answer is awaited and nothing was for a moment. */
function watchRequests(page: Page) {
  const open = new Set<unknown>();
  let lastChange = 0;
  // Requests to streams and to addresses that end in collect are never added, so they neither hold
  // up a step nor restart the quiet time when they are answered.
  page.on(
    'request',
    (request) => /\/(streams\/|collect$)/.test(request.url()) || open.add(request),
  );
  const close = (request: unknown) => {
    if (open.delete(request)) lastChange = Date.now();
  };
  page.on('response', (response) => close(response.request())).on('requestfailed', close);
  return async () => {
    lastChange = Date.now();
    const end = lastChange + RESTLESS_MS;
    // The wait takes at least 500 ms, as lastChange was just set to now. An answer after 300 ms
    // extends it to about 800 ms, and a request that gets no answer to 5000 ms.
    while (Date.now() < end && (open.size > 0 || Date.now() - lastChange < QUIET_MS)) {
      await page.waitForTimeout(50);
    }
  };
}

/** The app scrolls inside the page, so a picture of the full page would show one screen only. */
const heightOutOfSight = (page: Page) =>
  page.evaluate(() => {
    const scrolling = [...document.querySelectorAll('div, main')].filter(
      (element) =>
        element.checkVisibility() && /auto|scroll/.test(getComputedStyle(element).overflowY),
    );
    // The 0 covers a page where nothing scrolls, since Math.max of nothing is -Infinity. Content
    // 2000 high in a box of 700 gives 1300.
    return Math.max(0, ...scrolling.map((element) => element.scrollHeight - element.clientHeight));
  });

function stepsOf(app: App, settle: () => Promise<void>, isFull: boolean) {
  const { page } = app;
  const byId = (target: string) => (target.startsWith('#') ? app.see(target.slice(1)) : undefined);
  // The keys must equal names of options, because the command picks its steps from the options by
  // these keys.
  const steps: Record<string, (value: string) => Promise<unknown>> = {
    open: app.follow,
    // click() returns a promise, so app.press runs only for a target without #.
    press: (target) => byId(target)?.click() ?? app.press(target),
    type: (letters) => page.keyboard.type(letters),
    wait: (target) => (byId(target) ?? app.seeText(target)).waitFor(),
    fault: (fault) => app.backend.fault(JSON.parse(fault)),
    text: async () => console.log(await app.screen().locator('body').ariaSnapshot()),
    async out(path) {
      const size = page.viewportSize() ?? PHONE.viewport;
      const more = isFull ? await heightOutOfSight(page) : 0;
      if (more) {
        // With 1300 out of sight, a height of 844 becomes 2144. The app may load more in the
        // higher window, hence another wait. The old size is set again after the picture, so that
        // later steps run at the size asked for.
        await page.setViewportSize({ ...size, height: Math.min(HIGHEST, size.height + more) });
        await settle();
      }
      await page.screenshot({ path });
      await page.setViewportSize(size);
      console.log(path);
    },
  };
  return steps;
}

command(async () => {
  const { values, tokens } = parseArgs({ args: given, options, tokens: true });
  // An unknown name gives undefined, which differs from values.as and so leads to the usage text.
  // Without --as both are undefined, which is allowed.
  const member = seededNames.find((name) => name === values.as);
  const [, width, height] = /^(\d+)x(\d+)$/.exec(values.size ?? '390x844') ?? [];
  const row = rows.find(({ title, route }) => [title, route].includes(values.screen ?? ''));
  if (values.help || member !== values.as || !width) {
    console.log(USAGE);
    return values.help ? 0 : 1;
  }
  if (values.screen && !row) {
    throw new Error(`No screen is called "${values.screen}". Take a title of e2e/screens/rows/.`);
  }
  // In values a repeated option keeps only its last value, so the steps come from the tokens:
  // --press A --press B stays two steps.
  const asked: { name: string; value: string }[] = tokens.flatMap((token) =>
    token.kind === 'option' ? [{ name: token.name, value: token.value ?? '' }] : [],
  );

  const { build, webRoot } = values.gallery ? pages.gallery : pages.app;
  if (values.gallery) await generate();
  await build();
  const backend = controlOf(await createBackend({ webRoot }).listen());
  await backend.reset({ showcase: !values.defaults });
  // Splits at the first = only, so a=b=c becomes a and b=c. The group in the pattern also leaves
  // an empty third part, which fromEntries ignores.
  const flags = Object.fromEntries(
    asked.filter(({ name }) => name === 'flag').map(({ value }) => value.split(/=(.*)/s)),
  );
  await backend.flags(flags);

  const browser = await chromium.launch({ executablePath: await findChromium(console.log) });
  const page = await browser.newPage({
    ...PHONE,
    viewport: { width: Number(width), height: Number(height) },
    locale: values.language ?? PHONE.locale,
    ...(values['no-position'] && { permissions: [] }),
  });
  page.setDefaultTimeout(10_000);
  // Only what is collected here makes the command fail. Console errors and the back end's reports
  // are just printed.
  const faults: string[] = [];
  page.on('pageerror', ({ stack, message }) => faults.push(`Uncaught: ${stack || message}`));
  page.on('console', (line) => line.type() === 'error' && console.log(`Console: ${line.text()}`));

  const app = driveApp(page, backend);
  const settle = watchRequests(page);
  const steps = stepsOf(app, settle, values.full ?? false);
  const chosen = asked.filter(({ name }) => name in steps);
  // This is also where the picture goes after an error. With several --out it is the last path.
  const lastPicture = { name: 'out', value: values.out ?? join(BUILD, 'look.png') };
  if (!values.out) chosen.push(lastPicture);
  try {
    if (values.gallery) await page.goto(`${backend.origin}/?section=${values.gallery}`);
    else if (row) {
      // Flags from the command line come last, so they win over the row's own.
      const settings = { ...row.flags, ...flags };
      const visitor = member ?? row.visitors[0] ?? 'nobody';
      const translate = values.language ? inLanguage(values.language) : undefined;
      await openRow(app, { ...row, flags: settings }, visitor, translate);
    } else await (member ? app.signIn(member) : app.open());
    for (const { name, value } of chosen) {
      await settle();
      await steps[name]?.(value);
    }
  } catch (error) {
    faults.push(explain(error));
    await steps.out?.(lastPicture.value);
  }
  await browser.close();
  for (const report of await backend.errors()) {
    console.log(`Reported: ${JSON.stringify(report).slice(0, 400)}`);
  }
  for (const fault of faults) console.error(fault);
  return faults.length ? 1 : 0;
});
