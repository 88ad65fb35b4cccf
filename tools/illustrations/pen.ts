/** The hand that draws. Points are written as `curve.ts` tells. */
import { band } from './band';
import { contour } from './curve';
import {
  type Contour,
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
