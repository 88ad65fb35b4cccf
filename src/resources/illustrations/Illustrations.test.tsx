/*
 * Renders the drawings with the test renderer and compares the root's props and the paths' fills
 * with the tool's lists of names and colours. The drawings are taken from the module that holds
 * them directly, while the last test wraps one in a late loader whose answers it controls.
 */
import type { ComponentType } from 'react';
import Svg, { Path } from 'react-native-svg';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';
import { names } from '../../../tools/illustrations/names';
import { fillsOf } from '../../../tools/illustrations/palette';
import { drawnWhenShown } from './drawnWhenShown';
import type { IllustrationProps } from './IllustrationProps';
import * as Illustrations from './Illustrations';
import * as shownLate from './index';

async function show(Drawing: ComponentType<IllustrationProps>, props: IllustrationProps = {}) {
  let screen: ReactTestRenderer | undefined;
  // The awaited `act` lets effects and settled promises finish, so a late drawing has replaced its
  // empty frame before the root is read.
  await act(async () => {
    screen = create(<Drawing {...props} />);
  });
  if (!screen) throw new Error('Nothing is shown');
  const root = screen.root.findByType(Svg);
  const fills = root.findAllByType(Path).map((path) => path.props.fill);
  return { root: root.props, fills };
}

it('both modules export exactly the same illustrations', () => {
  expect(Object.keys(Illustrations).sort()).toEqual([...names].sort());
  expect(Object.keys(shownLate).sort()).toEqual([...names].sort());
});

it.each(Object.entries(Illustrations))('draws %s in its own frame', async (name, Drawing) => {
  const [width, height] = name === 'CoinsGreen' ? [249, 248] : [312, 312];
  const viewBox = `0 0 ${width} ${height}`;
  const alone = await show(Drawing);
  expect(alone.root).toMatchObject({ width, height, viewBox, fill: 'none' });
  expect(alone.fills.length).toBeGreaterThan(0);
  // `size` differs from the width on purpose: it must reach the root without changing the 248 that
  // was asked for.
  const asked = { width: 248, height: '100%', testID: 'picture', size: 245 };
  expect((await show(Drawing, asked)).root).toMatchObject({ ...asked, viewBox });
});

/**
 * Drawings for which `fillsOf` has no list are left out here.
 */
const settled = Object.entries(Illustrations).flatMap(([name, Drawing]) => {
  const fills = fillsOf(name);
  return fills ? [{ name, Drawing, fills }] : [];
});
it.each(settled)('paints $name in its settled order', async ({ Drawing, fills }) => {
  expect((await show(Drawing)).fills).toEqual(fills);
});

it('leaves the space of a drawing that fails to load, and tries again when it is shown next', async () => {
  const answers = [
    Promise.reject(new Error('offline')),
    Promise.resolve({ default: Illustrations.Yoga }),
  ];
  // The first showing takes the rejection and the second takes Yoga. A third request would be
  // rejected and leave no fills, so the last expectation proves that the loaded drawing is kept.
  const Late = drawnWhenShown(() => answers.shift() ?? Promise.reject(new Error('asked again')));
  const held = await show(Late, { height: 248 });
  expect(held.root).toMatchObject({ width: 312, height: 248, viewBox: '0 0 312 312' });
  expect(held.fills).toEqual([]);
  const drawn = (await show(Illustrations.Yoga)).fills;
  expect((await show(Late)).fills).toEqual(drawn);
  expect((await show(Late)).fills).toEqual(drawn);
});
