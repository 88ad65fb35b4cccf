import { act, fireEvent, screen } from '@testing-library/react-native';
import { handleNotification } from '@/features/notifications/opened/handle-notification';
import { REMOTE_CONFIG } from '@/shell/constants';
import { homeOf, type Mark, type Row, rows } from '../../screens';
import { arrange } from '../../screens/scene';
import { routeOnShow, signInAs, startAnew } from './app';
import { backend, find, phone, pressFound } from './phone';

/**
 * The elements with a mark. A web view draws nothing here, so a page counts as visible once its
 * address is requested.
 */
export function allWith(mark: Mark) {
  if (typeof mark === 'string' || mark instanceof RegExp) {
    return [...screen.queryAllByText(mark), ...screen.queryAllByLabelText(mark)];
  }
  if ('id' in mark) return screen.queryAllByTestId(mark.id);
  return screen.root.findAll(({ props }) => props.source?.uri && props.onMessage);
}

const nameOf = (mark: Mark) => (mark instanceof RegExp ? String(mark) : JSON.stringify(mark));

export const see = (mark: Mark) => find(nameOf(mark), () => allWith(mark).at(-1));
export const pressMark = (mark: Mark) => pressFound(nameOf(mark), () => allWith(mark).at(-1));

/**
 * Resets the remote settings of earlier rows, because the app keeps a setting that the service no
 * longer sends.
 */
async function takeBackSettings() {
  const changed = new Set(rows.flatMap(({ flags = {} }) => Object.keys(flags)));
  const served = await (await fetch(`${backend.origin}/remote-config`)).json();
  const builtIn = Object.entries(REMOTE_CONFIG)
    .filter(([key]) => changed.has(key) && !(key in served))
    .map(([key, { value }]) => [key, value]);
  await backend.flags(Object.fromEntries(builtIn));
}

/**
 * Tells a gallery its size, after which it draws its photos. Only a real phone does that itself.
 */
async function layOutGallery() {
  const layout = { x: 0, y: 0, width: 390, height: 700 };
  const frame = await find('the photos', () => {
    const top = screen.root.findAll(({ props }) => props.onAppear).at(-1);
    top?.props.onAppear({ nativeEvent: {} });
    return screen.queryByTestId('slides') ?? undefined;
  });
  await act(async () => fireEvent(frame, 'layout', { nativeEvent: { layout } }));
}

const tapPush = (data: Record<string, string>) => act(async () => handleNotification({ data }));

/** Starts the app and opens the row's screen, for its first kind of member. */
export async function openRow(row: Row) {
  const { route, visitors, link, isPushed, params, presses = [] } = row;
  const visitor = visitors[0] ?? 'nobody';
  const scene = await arrange(backend, row, visitor);
  await phone.setTime(scene.now);
  await takeBackSettings();
  await startAnew();
  if (visitor !== 'nobody') {
    await phone.press('walkthrough-skip');
    await phone.see('pre-sign-in-sign-in');
    await signInAs(visitor);
  }

  if (link || params || presses.length > 0) await see(homeOf(visitor));
  if (link) {
    const uri = typeof link === 'string' ? link : await link(scene);
    await (isPushed ? tapPush({ uri }) : phone.follow(uri));
  }
  if (params) await tapPush({ screen: route, params: JSON.stringify(await params(scene)) });
  await row.ready?.(scene);
  for (const mark of presses) await pressMark(mark);
  await find(`the screen "${route}"`, () => routeOnShow() === route);
  if (route.endsWith('Gallery')) await layOutGallery();
  await see(row.shows);
}

const PARTS = 4;

/**
 * Mounts the given quarter of the table's rows, counted from 1. The quarters are separate test
 * files, so that several workers share the time. Each row is mounted for one visitor, which is
 * enough to run the phone's code.
 */
export function mountRows(part: 1 | 2 | 3 | 4) {
  const upTo = (parts: number) => Math.round((rows.length * parts) / PARTS);
  for (const row of rows.slice(upTo(part - 1), upTo(part))) {
    test(`${row.title} mounts`, () => openRow(row));
  }
}
