/** The hand that draws. Points are written as `curve.ts` tells. */
import { band } from './band';
import { contour } from './curve';
import {
  boxOf,
  type Contour,
  intoBox,
  length,
  minus,
  moved,
  type Outline,
  type Point,
  type Step,
  turn,
} from './outline';

/** A closed area through the points. */
export const area = (points: string): Outline => [contour(points, true)];

/** The bare middle of an open line, to be inked with `stroke`. */
export const path = (points: string): Outline => [contour(points, false)];

export function ellipse(cx: number, cy: number, rx: number, ry: number, degrees = 0): Outline {
  const k = 0.5523;
  const at = (x: number, y: number): Point => ({ x: cx + x * rx, y: cy + y * ry });
  const round: Contour = {
    from: at(-1, 0),
    steps: [
      { to: at(0, -1), via: [at(-1, -k), at(-k, -1)] },
      { to: at(1, 0), via: [at(k, -1), at(1, -k)] },
      { to: at(0, 1), via: [at(1, k), at(k, 1)] },
      { to: at(-1, 0), via: [at(-k, 1), at(-1, k)] },
    ],
    closed: true,
  };
  return moved([round], turn(degrees, cx, cy));
}

/** Points along an ellipse between two angles, to build other outlines with; 0 is right, 90 down. */
export function arc(
  [cx, cy, rx, ry, degrees = 0]: readonly [number, number, number, number, number?],
  from: number,
  to: number,
): string {
  const pieces = Math.ceil(Math.abs(to - from) / 32);
  const lean = (degrees * Math.PI) / 180;
  return Array.from({ length: pieces + 1 }, (_, i) => {
    const angle = ((from + ((to - from) * i) / (pieces || 1)) * Math.PI) / 180;
    const [x, y] = [rx * Math.cos(angle), ry * Math.sin(angle)];
    const [turnedX, turnedY] = [
      cx + x * Math.cos(lean) - y * Math.sin(lean),
      cy + x * Math.sin(lean) + y * Math.cos(lean),
    ];
    return `${turnedX.toFixed(2)},${turnedY.toFixed(2)}`;
  }).join(' ');
}

/** Makes sharp corners of the first and the last point, where a curve meets the next one. */
export const cornered = (points: string): string => `${points.replace(/^\S+/, '$&!')}!`;

/** An outline stretched until it just fills a box: left, top, right, bottom. */
export const into = (
  extent: readonly [number, number, number, number],
  outline: Outline,
): Outline => moved(outline, intoBox(boxOf([outline]), extent));

/**
 * The stretch of an outline between two of its points, counted from 0 (a rounded corner counts
 * twice); it may run on past the start. Ink on it lies exactly on the colour's edge.
 */
export function stretch([whole]: Outline, from: number, to: number): Outline {
  if (!whole) return [];
  const { steps } = whole;
  const count = steps.length;
  const start = from % count === 0 ? whole.from : steps[(from % count) - 1]?.to;
  const taken = Array.from({ length: to - from }, (_, i) => steps[(from + i) % count]);
  return [{ from: start ?? whole.from, steps: taken.flatMap((step) => step ?? []), closed: false }];
}

/** A shade along the edge of a thing: a stretch of its outline, closed through more points. */
export const shade = (edge: Outline, points: string): Outline =>
  edge.map(({ from, steps }) => {
    const inner = contour(points, false);
    return { from, steps: [...steps, { to: inner.from }, ...inner.steps], closed: true };
  });

/** A rounded rectangle around its middle. */
export function block(cx: number, cy: number, w: number, h: number, r = 0, degrees = 0): Outline {
  const [l, t, x, y] = [cx - w / 2, cy - h / 2, cx + w / 2, cy + h / 2];
  const mark = r > 0 ? `/${r}` : '!';
  const corners = `${l},${t}${mark} ${x},${t}${mark} ${x},${y}${mark} ${l},${y}${mark}`;
  return moved(area(corners), turn(degrees, cx, cy));
}

/** Four points with hollow sides. */
export function sparkle(cx: number, cy: number, rx: number, ry: number, degrees = 0): Outline {
  const at = (x: number, y: number): Point => ({ x: cx + x * rx, y: cy + y * ry });
  const side = (to: Point, a: Point, b: Point): Step => ({ to, via: [a, b] });
  const star: Contour = {
    from: at(0, -1),
    steps: [
      side(at(1, 0), at(0.1, -0.4), at(0.4, -0.1)),
      side(at(0, 1), at(0.4, 0.1), at(0.1, 0.4)),
      side(at(-1, 0), at(-0.1, 0.4), at(-0.4, 0.1)),
      side(at(0, -1), at(-0.4, -0.1), at(-0.1, -0.4)),
    ],
    closed: true,
  };
  return moved([star], turn(degrees, cx, cy));
}

/** Ink is a little uneven, as a brush pen leaves it. */
const uneven = ({ from }: Contour, done: number) => 1 + 0.1 * Math.sin(from.x + from.y + done / 17);

/** Ink along any outline: round a closed one, or a little thinner at the ends of an open one. */
export const stroke = (outline: Outline, width = 1.7): Outline =>
  outline.map((middle) =>
    band(middle, (done, total) => {
      const fromEnd = middle.closed ? 10 : Math.min(done, total - done, 10);
      return width * uneven(middle, done) * (0.72 + 0.028 * fromEnd);
    }),
  );

/** An ink line through the points. */
export const line = (points: string, width?: number): Outline => stroke(path(points), width);

/** A quick stroke that runs out into points, for movement. */
export function dash(points: string, width = 2): Outline {
  const middle = contour(points, false);
  const end = middle.steps.at(-1)?.to ?? middle.from;
  const thickness = (done: number, total: number) =>
    0.2 + 0.8 * Math.min(1, Math.min(done, total - done) / (total * 0.4)) ** 0.7;
  return [
    band(
      middle,
      (done, total) => width * uneven(middle, done) * thickness(done, total),
      length(minus(end, middle.from)) / 3.5,
    ),
  ];
}

/** A limb, strap or pipe: its widths are spread evenly along the line through the points. */
export const tube = (points: string, ...widths: [number, ...number[]]): Outline => [
  band(
    contour(points, false),
    (done, total) => {
      const place = (done / total) * (widths.length - 1);
      const [from = 0, to = from] = widths.slice(Math.floor(place));
      const share = place - Math.floor(place);
      return from + (to - from) * share * share * (3 - 2 * share);
    },
    24,
  ),
];
