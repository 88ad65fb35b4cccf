import * as bare from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

export const { areDimensionsEqual, areDimensionsNotEqual, roundOffPixel } = bare;

type Layout = ReturnType<typeof bare.measureParentSize>;

const lastSeen = new WeakMap<Element, Layout>();

/**
 * Whether the element is on a screen that another one covers. Browsers then give all sizes as 0,
 * and the list would draw all its rows on top of each other.
 */
const isCovered = (view: Element) => view.getClientRects().length === 0;

function whileInSight(view: Element, measure: () => Layout): Layout {
  if (!isCovered(view)) lastSeen.set(view, measure());
  return lastSeen.get(view) ?? { x: 0, y: 0, width: innerWidth, height: innerHeight };
}

export const measureParentSize = (view: Element) =>
  whileInSight(view, () => bare.measureParentSize(view));

export const measureFirstChildLayout = (child: Element, parent: Element) =>
  whileInSight(child, () => bare.measureFirstChildLayout(child, parent));

export const measureItemLayout = (item: Element, known: Layout | undefined): Layout =>
  known && isCovered(item)
    ? { x: 0, y: 0, width: known.width, height: known.height }
    : bare.measureItemLayout(item, known);
