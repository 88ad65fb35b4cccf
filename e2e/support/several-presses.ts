import { setTimeout } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import { type Asked, type Control, lookAround, type Surroundings, TAB } from './surroundings';
import { pass } from './timed-presses';

interface Presses {
  by: 'finger' | 'Enter';
  times: number;
  gap: number;
}

/** What followed from presses on a control. */
interface Outcome {
  /** What the service was told to do. */
  sent: string[];
  /** How many pages have opened beside this one. */
  opened: number;
  /** The titles on the screen. */
  shows: string[];
  /** Where the page was in the end. */
  address: string;
  /** What lay at the place and what had the focus: at each press, and after a single one. */
  met: Pick<Surroundings, 'here' | 'focused'>[];
}

interface Stop {
  /** Opens the screen as it is at first. */
  open(): Promise<Page>;
  /** Leads there from the app's first screen, and returns false from any other. */
  goThere?(): Promise<boolean>;
  /** What the service was told to do since then. */
  sent(): Promise<string[]>;
  /** The controls that are pressed elsewhere. Those of this screen are added. */
  known: Set<string>;
  /** Hears of each address to which a press has led without sending anything. */
  onStep?(address: string): void;
}

/** The time in which the consequences of the last press show. */
const REST_MS = 800;
/** Longer than any control waits before it takes a press. */
const CALM_MS = 3000;

const LONG_GAP_MS = 500;

const AGAIN: readonly Presses[] = [
  { by: 'finger', times: 4, gap: 250 },
  { by: 'finger', times: 4, gap: LONG_GAP_MS },
  { by: 'Enter', times: 4, gap: LONG_GAP_MS },
];

const look = (page: Page, asked: Omit<Asked, 'tab'> = {}) =>
  page
    .evaluate(lookAround, { ...asked, tab: TAB })
    // The page may be on its way to another address, or closed.
    .catch((): Surroundings => ({ controls: [], titles: [] }));

/** More than any of the app's movements takes. */
const MOTION_MS = 1000;

/**
 * Waits for what slides or fades, which it does on the real clock, so that no leap of the page's time
 * brings it to its end. In a page that isn't drawn it would never end.
 */
function waitForMotion(page: Page) {
  const isOver = page.evaluate(async () => {
    const moving = document
      .getAnimations()
      .filter(
        ({ playState, effect }) =>
          playState === 'running' && Number.isFinite(effect?.getComputedTiming().endTime),
      );
    await Promise.allSettled(moving.map(({ finished }) => finished));
  });
  return Promise.race([isOver.catch(() => undefined), setTimeout(MOTION_MS)]);
}

const namesOf = ({ controls }: Surroundings) => controls.map(({ name }) => name).join('\n');

/** Waits until the same controls have stood there for a moment. */
async function settle(page: Page): Promise<Surroundings> {
  let last = await look(page);
  for (let tries = 0; tries < 20; tries += 1) {
    await waitForMotion(page);
    await page.clock.runFor(CALM_MS / 3);
    await setTimeout(100);
    const now = await look(page);
    if (namesOf(now) === namesOf(last)) return now;
    last = now;
  }
  return last;
}

/**
 * Presses a control, and tells what followed. Returns nothing if it can't be reached, for instance
 * because a sheet covers it.
 */
async function press(stop: Stop, page: Page, { name }: Control, { by, times, gap }: Presses) {
  const isFocused = by === 'Enter';
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + CALM_MS);
  await waitForMotion(page);
  await look(page, { wanted: name, isFocused });
  const { controls } = await look(page);
  const place = controls.find((control) => control.name === name && !control.isCovered);
  if (!place) return undefined;

  const { length } = await stop.sent();
  const pages = page.context().pages().length;
  const met: Outcome['met'] = [];
  const note = async () => met.push(await look(page, { place }));
  for (let count = 1; count <= times; count += 1) {
    if (times > 1) await note();
    if (isFocused) await page.keyboard.press('Enter');
    else await page.mouse.click(place.x, place.y);
    if (page.isClosed()) break;
    if (count < times) await pass(page, gap);
  }
  const rest = REST_MS + (times === 1 ? gap : 0);
  for (let time = 0; time < rest; time += REST_MS / 4) {
    await pass(page, REST_MS / 4);
    if (times === 1) await note();
  }
  return {
    met,
    sent: (await stop.sent()).slice(length),
    opened: Math.max(0, page.context().pages().length - pages),
    shows: (await look(page)).titles,
    address: page.url(),
  };
}

/** One control of each kind, and a second one, because two buttons may look the same. */
function choose({ controls, titles }: Surroundings, known: Set<string>): Control[] {
  const counts = new Map<string, number>();
  return controls.filter(({ name, kind, isCovered }) => {
    const id = `${titles.at(-1)}: ${name}`;
    const count = counts.get(kind) ?? 0;
    if (isCovered || count === 2 || known.has(id)) return false;
    known.add(id);
    counts.set(kind, count + 1);
    return true;
  });
}

const whatMet = ({ met }: Outcome, { by }: Presses) =>
  met.map(({ here, focused }) => (by === 'finger' ? here : focused) ?? 'nothing');

/**
 * Whether a second press could act again, or would meet something that the first one didn't. Where
 * nothing is sent or opened, one speed must do.
 */
function isRisky(presses: Presses, { name }: Control, once: Outcome) {
  if (once.sent.length > 0 || once.opened > 0) return true;
  if (presses.gap !== LONG_GAP_MS) return false;
  return whatMet(once, presses).some((other) => ![name, TAB, 'nothing'].includes(other));
}

/** What the presses have caused. The screen doesn't count where they have met a tab. */
const tell = ({ sent, opened, shows }: Outcome, isOnTab: boolean) =>
  `sends [${sent}], opens ${opened} pages${isOnTab ? '' : ` and shows [${shows}]`}`;

/**
 * Presses the controls of a screen once and then several times. What has come or changed meanwhile
 * can't have been read, so that must not cause more than the first press. Returns the faults.
 */
export async function pressSeveralTimes(stop: Stop): Promise<string[]> {
  let page = await stop.open();
  let original = await settle(page);
  const faults: string[] = [];

  /** The shortest way back to the screen as it was. Only after a change must all begin anew. */
  async function comeBack(outcome?: Outcome) {
    const isBack = async () => namesOf(await settle(page)) === namesOf(original);
    await page.context().clock.resume();
    for (const other of page.context().pages().slice(1)) if (other !== page) await other.close();
    if (!page.isClosed() && !outcome?.sent.length) {
      if (!outcome || namesOf(await look(page)) === namesOf(original)) return;
      if ((await stop.goThere?.()) && (await isBack())) return;
      await page.evaluate(() => history.back()).catch(() => undefined);
      if (await isBack()) return;
      if ((await stop.goThere?.()) && (await isBack())) return;
    }
    page = await stop.open();
    original = await settle(page);
  }
  async function attempt(control: Control, presses: Presses) {
    const outcome = await press(stop, page, control, presses);
    await comeBack(outcome);
    return outcome;
  }

  for (const control of choose(original, stop.known)) {
    const once = await attempt(control, { by: 'finger', times: 1, gap: 0 });
    if (!once) continue;
    if (once.sent.length === 0) stop.onStep?.(once.address);
    for (const presses of AGAIN.filter((some) => isRisky(some, control, once))) {
      const often = await attempt(control, presses);
      if (!often) continue;
      const met = whatMet(often, presses);
      const isOnTab = met.includes(TAB);
      const caused = tell(often, isOnTab);
      if (caused === tell(once, isOnTab)) continue;
      // Something may have come by itself in the longer time.
      const { by, times, gap } = presses;
      const longer = await attempt(control, { by, times: 1, gap: gap * (times - 1) });
      if (!longer || caused === tell(longer, isOnTab)) continue;
      faults.push(
        `"${control.name}" ${tell(longer, isOnTab)}, but ${times} presses by ${by}, ${gap} ms apart: ${caused}. They met ${met.join(', ')}.`,
      );
    }
  }
  return faults;
}
