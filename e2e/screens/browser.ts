import type { Locator } from '@playwright/test';
import type { App } from '../support';
import { homeOf } from './index';
import type { Mark, Row, Scene, Visitor } from './row';
import { arrange } from './scene';

/** The last visible element with the mark: sheets and newer screens come last in the page. */
export function find(app: App, mark: Mark): Locator {
  const screen = app.screen();
  const inFront = (all: Locator, within: Pick<Locator, 'locator'> = screen) =>
    all.and(within.locator(':visible:not([inert] *)')).last();
  if (typeof mark === 'string' || mark instanceof RegExp) {
    const exact = true;
    return inFront(screen.getByLabel(mark, { exact }).or(screen.getByText(mark, { exact })));
  }
  if ('id' in mark) return inFront(screen.getByTestId(mark.id));
  const frame = inFront(screen.locator('iframe')).contentFrame();
  return inFront(frame.getByText(mark.inPage).or(frame.getByLabel(mark.inPage)), frame);
}

/** Prepares the world for the row, and signs in. */
export async function start(app: App, row: Row, visitor: Visitor): Promise<Scene> {
  const scene = await arrange(app.backend, row, visitor);
  await app.setTime(new Date(scene.now));
  await (visitor === 'nobody' ? app.open() : app.signIn(visitor));
  return scene;
}

/** Finds a row's marks in the language of the page, if that isn't English. */
type Translate = (mark: Mark) => Mark;
const inEnglish: Translate = (mark) => mark;

/** Goes from the first screen to the row's, without waiting for its content. */
export async function goTo(app: App, row: Row, scene: Scene, translate = inEnglish) {
  if (row.link || row.params) await find(app, translate(homeOf(scene.visitor))).waitFor();
  await goFromHere(app, row, scene, translate);
}

/** The same from any screen, for rows that a link or notification opens. */
export async function goFromHere(app: App, row: Row, scene: Scene, translate = inEnglish) {
  const { route, link, isPushed, params, presses = [] } = row;
  if (link) {
    const uri = typeof link === 'string' ? link : await link(scene);
    await (isPushed ? app.tapPush({ uri }) : app.follow(uri));
  }
  if (params) await app.tapPush({ screen: route, params: JSON.stringify(await params(scene)) });
  await row.ready?.(scene);
  for (const mark of presses) await find(app, translate(mark)).click();
}

export async function openRow(app: App, row: Row, visitor: Visitor, translate = inEnglish) {
  await goTo(app, row, await start(app, row, visitor), translate);
  await find(app, translate(row.shows)).waitFor();
}
