import type { ViewStyle } from 'react-native';

type Range = readonly [number, number];

/** Maps `value` from one range to another, limited to the ends of `to`. */
export function mapRange(value: number, from: Range, to: Range): number {
  'worklet';
  const way = from[1] - from[0];
  const share = way > 0 ? (value - from[0]) / way : value <= from[0] ? 0 : 1;
  return to[0] + (to[1] - to[0]) * Math.min(1, Math.max(0, share));
}

/** Fades the title in while the page scrolls through `range`, and moves it up by 20 points. */
export function titleStyle(offset: number | undefined, range: Range, isStill = false): ViewStyle {
  'worklet';
  if (offset === undefined) return { opacity: 1 };
  return {
    opacity: mapRange(offset, range, [0, 1]),
    transform: [{ translateY: isStill ? 0 : mapRange(offset, range, [20, 0]) }],
  };
}

/** Fades the title at the top of the page out while the header's title fades in. */
export function fixedTitleStyle(
  offset: number | undefined,
  range: Range,
  hasTitle: boolean,
): ViewStyle {
  'worklet';
  if (!hasTitle) return { opacity: 1 };
  return { opacity: offset === undefined ? 0 : mapRange(offset, range, [1, 0]) };
}

const COLLAPSED_FROM = 0.3;

export function collapseProgress(offset: number | undefined, end: number): number {
  'worklet';
  return offset === undefined ? 0 : mapRange(offset, [0, end], [0, 1]);
}

export function isCollapsed(progress: number): boolean {
  'worklet';
  return progress >= COLLAPSED_FROM;
}

interface ActionPlace {
  isLast: boolean;
  overflowWidth: number;
  hasScroll: boolean;
}

export function actionStyle(
  progress: number,
  { isLast, overflowWidth, hasScroll }: ActionPlace,
): ViewStyle {
  'worklet';
  return {
    opacity: 1 - progress,
    zIndex: hasScroll ? Math.trunc((1 - progress) * 30) : undefined,
    transform: [{ translateX: isLast ? 0 : progress * overflowWidth }],
    display: !isLast && progress === 1 ? 'none' : 'flex',
  };
}

export function overflowStyle(progress: number): ViewStyle {
  'worklet';
  return {
    opacity: progress,
    zIndex: Math.trunc(progress * 100),
    position: progress < 1 ? 'absolute' : 'relative',
  };
}

export const GRADIENT_HEIGHT = 200;
export const SCROLL_HEIGHT = 20;

/** Moves the gradient with the page. */
export function gradientStyle(offset = 0): ViewStyle {
  'worklet';
  const up = mapRange(offset, [0, GRADIENT_HEIGHT], [0, -GRADIENT_HEIGHT]);
  return { transform: [{ translateY: up }] };
}

/** Fades in the line between header and page as soon as the page scrolls. */
export function layerStyle(offset = 0): ViewStyle {
  'worklet';
  return { opacity: mapRange(offset, [0, SCROLL_HEIGHT], [0, 1]) };
}
