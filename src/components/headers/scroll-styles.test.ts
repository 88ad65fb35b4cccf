/*
 * Pins down the functions that turn a scroll offset into header styles: at the ends of their
 * ranges, between and beyond them, and with no offset. Nothing is rendered; the functions are
 * called with plain numbers.
 */
import {
  actionStyle,
  collapseProgress,
  fixedTitleStyle,
  gradientStyle,
  isCollapsed,
  layerStyle,
  overflowStyle,
  titleStyle,
} from './scroll-styles';

const at = (opacity: number, translateY: number) => ({ opacity, transform: [{ translateY }] });

// The range is 44 wide and 42 is its middle: 22 / 44 gives an opacity of 0.5 and leaves 10 of the
// 20 points to move. Offsets outside, such as -50 when the page is pulled down, are held at the
// ends.
test.each([
  [-50, at(0, 20)],
  [20, at(0, 20)],
  [42, at(0.5, 10)],
  [64, at(1, 0)],
  [900, at(1, 0)],
  [undefined, { opacity: 1 }],
])('at %s the title is %j', (offset, style) => {
  expect(titleStyle(offset, [20, 64])).toEqual(style);
});

// With another title but no offset the fixed one is hidden, because the other is then fully shown
// in the same place.
test.each([
  [0, true, 1],
  [42, true, 0.5],
  [64, true, 0],
  [undefined, true, 0],
  [900, false, 1],
  [undefined, false, 1],
])('at %s, with another title: %s, the fixed one has opacity %s', (offset, hasTitle, opacity) => {
  expect(fixedTitleStyle(offset, [20, 64], hasTitle)).toEqual({ opacity });
});

// 5.8 / 20 is 0.29 and stays below the limit; 6 / 20 meets it, and meeting it is enough.
test.each([
  [undefined, 0, false],
  [-20, 0, false],
  [5.8, 0.29, false],
  [6, 0.3, true],
  [500, 1, true],
])('at %s the actions have given way by %s', (offset, progress, collapsed) => {
  expect(collapseProgress(offset, 20)).toBeCloseTo(progress);
  expect(isCollapsed(collapseProgress(offset, 20))).toBe(collapsed);
});

// A range without width would mean dividing by zero, so `mapRange` jumps from 0 to 1 instead.
test('a header without a scroll distance collapses at the first movement', () => {
  expect([collapseProgress(0, 0), collapseProgress(1, 0)]).toEqual([0, 1]);
});

test('the overflow button replaces all actions except the last', () => {
  const place = { overflowWidth: 40, hasScroll: true };
  // The layer is 0.5 of 30, and an action that is not the last moves by 0.5 of the overflow
  // button's 40 points.
  const half = { opacity: 0.5, zIndex: 15, display: 'flex' };
  expect(actionStyle(0.5, { ...place, isLast: false })).toEqual({
    ...half,
    transform: [{ translateX: 20 }],
  });
  expect(actionStyle(0.5, { ...place, isLast: true })).toEqual({
    ...half,
    transform: [{ translateX: 0 }],
  });
  expect(actionStyle(1, { ...place, isLast: false }).display).toBe('none');
  expect(actionStyle(1, { ...place, isLast: true }).display).toBe('flex');
  // 99.9 is cut to 99, and the button takes up room in the row only at a full 1.
  expect(overflowStyle(0.999)).toMatchObject({ position: 'absolute', zIndex: 99 });
  expect(overflowStyle(1)).toMatchObject({ position: 'relative', zIndex: 100 });
});

// The gradient keeps pace with the page for 200 points, while the line is complete after 20:
// offset 10 gives -10 and 10 / 20.
test.each([
  [-30, 0, 0],
  [10, -10, 0.5],
  [20, -20, 1],
  [350, -200, 1],
])('at %s the gradient has moved by %s and the header stands out by %s', (offset, y, opacity) => {
  expect(gradientStyle(offset).transform).toEqual([{ translateY: y }]);
  expect(layerStyle(offset)).toEqual({ opacity });
});
