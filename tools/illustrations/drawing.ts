/** What a drawing is made of: painted shapes in painting order, and the few wrappers around them. */
import { boxOf, intoBox, type Move, moved, type Outline } from './outline';
import { ink } from './palette';
import { dash, line, stroke } from './pen';

export type Shape = {
  readonly kind: 'shape';
  readonly fill: string;
  readonly outline: Outline;
  readonly opacity?: number;
};

/** Any other element of the drawing kit, printed as it stands. */
export type Wrapper = {
  readonly kind: 'G' | 'Mask' | 'Defs' | 'ClipPath' | 'Rect';
  readonly props: Readonly<Record<string, string | number | Readonly<Record<string, string>>>>;
  readonly children: readonly Node[];
};

/** Shapes whose common extent is settled: left, top, right, bottom. */
export type Part = {
  readonly kind: 'part';
  readonly extent: readonly [number, number, number, number];
  readonly children: readonly Node[];
};

export type Node = Shape | Wrapper | Part;

export type Drawing = {
  readonly nodes: readonly Node[];
  readonly width?: number;
  readonly height?: number;
  /** The settled extents hold the handles of the curves too, so the shapes lie a little inside. */
  readonly roomy?: boolean;
};

export const paint = (fill: string, outline: Outline, opacity?: number): Shape =>
  opacity === undefined
    ? { kind: 'shape', fill, outline }
    : { kind: 'shape', fill, outline, opacity };

/** An ink line through points (see `pen.ts`). */
export const inkLine = (points: string, width?: number): Shape => paint(ink, line(points, width));

/** A flat colour with an ink line around it. */
export const inked = (fill: string, outline: Outline, width?: number): Shape[] => [
  paint(fill, outline),
  paint(ink, stroke(outline, width)),
];

export const wrapper = (
  kind: Wrapper['kind'],
  props: Wrapper['props'],
  children: readonly Node[] = [],
): Wrapper => ({ kind, props, children });

export const part = (extent: Part['extent'], ...children: (Node | Node[])[]): Part => ({
  kind: 'part',
  extent,
  children: children.flat(),
});

/** Shapes drawn about right, stretched the last few units into their settled extent. */
export function fitted(extent: Part['extent'], ...children: (Shape | Shape[])[]): Part {
  const shapes = children.flat();
  const from = boxOf(shapes.map(({ outline }) => outline));
  return part(extent, place(shapes, intoBox(from, extent)));
}

export const place = (shapes: readonly Shape[], ...moves: Move[]): Shape[] =>
  shapes.map((shape) => ({ ...shape, outline: moved(shape.outline, ...moves) }));

export const shapesOf = (nodes: readonly Node[]): Shape[] =>
  nodes.flatMap((node) => (node.kind === 'shape' ? [node] : shapesOf(node.children)));

/** Short strokes away from a middle, at the given angles; 0 points right, 90 down. */
export const rays = (
  x: number,
  y: number,
  from: number,
  to: number,
  ...degrees: number[]
): Shape[] =>
  degrees.map((angle) => {
    const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
    const at = (away: number) => `${(x + away * cos).toFixed(2)},${(y + away * sin).toFixed(2)}`;
    return paint(ink, dash(`${at(from)} ${at(to)}`, 2.3));
  });
