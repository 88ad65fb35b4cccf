/*
 * Checks a drawing in three ways and returns a sentence for each mismatch: its fills against the
 * palette, each part against its declared extent, and the whole against the frame. An empty list
 * means no fault was found. Path numbers start at 1 and follow the order of `shapesOf`.
 */
import { type Drawing, type Node, shapesOf } from './drawing';
import type { Name } from './names';
import { type Box, boxOf } from './outline';
import { fillsOf } from './palette';

/**
 * A part comes before the parts nested in it; other nodes are only looked through.
 */
const partsOf = (nodes: readonly Node[]): Extract<Node, { kind: 'part' }>[] =>
  nodes.flatMap((node) => {
    if (node.kind === 'shape') return [];
    return node.kind === 'part' ? [node, ...partsOf(node.children)] : partsOf(node.children);
  });

const rounded = ({ left, top, right, bottom }: Box) =>
  [left, top, right, bottom].map((value) => value.toFixed(1)).join(' ');

/** What keeps a drawing from being written, in words. */
export function faultsOf(name: Name, { nodes, roomy = false, width, height }: Drawing): string[] {
  const shapes = shapesOf(nodes);
  const faults: string[] = [];

  const wanted = fillsOf(name);
  const fills = shapes.map(({ fill }) => fill);
  if (wanted) {
    // If paths are lacking at the end, the first lacking one differs too, so both messages appear.
    const first = wanted.findIndex((fill, index) => fill !== fills[index]);
    if (first >= 0) faults.push(`path ${first + 1} is ${fills[first]}, not ${wanted[first]}`);
    if (fills.length !== wanted.length) faults.push(`${fills.length} paths, not ${wanted.length}`);
  }

  for (const { extent, children } of partsOf(nodes)) {
    const inside = shapesOf(children);
    const from = inside[0] ? shapes.indexOf(inside[0]) + 1 : 0;
    const box = boxOf(inside.map(({ outline }) => outline));
    const [left, top, right, bottom] = extent;
    // Distances from the extent inwards, negative where paths stick out. With a left extent of 30,
    // a box starting at 28.5 gives -1.5, a fault, while 30.8 gives 0.8 and passes.
    const short = [box.left - left, box.top - top, right - box.right, bottom - box.bottom];
    if (short.some((by) => by < -1 || by > (roomy ? 5 : 1))) {
      const paths = inside.length > 1 ? `${from}-${from + inside.length - 1}` : from;
      faults.push(`path ${paths} spans ${rounded(box)}, not ${extent.join(' ')}`);
    }
  }

  const all = boxOf(shapes.map(({ outline }) => outline));
  if (all.left < 0 || all.top < 0 || all.right > (width ?? 312) || all.bottom > (height ?? 312)) {
    faults.push(`the picture leaves its frame: ${rounded(all)}`);
  }
  return faults;
}
