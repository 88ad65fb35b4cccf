/**
 * The hand that draws: outlines from a few points that lie on them, and ink lines of slightly
 * uneven width around them.
 *
 * Points are written "x,y" with blanks between. The line runs smoothly through them; "x,y!" makes
 * a sharp corner, "x,y/6" a corner rounded from 6 units before it.
 */
import {
  angleBetween,
  bend,
  type Contour,
  cross,
  directionOn,
  dot,
  length,
  minus,
  moved,
  type Outline,
  type Point,
  plus,
  pointOn,
  type Step,
  turn,
  unit,
} from './outline';

type Mark = { at: Point; kind: 'smooth' | 'corner'; cut: number };

/** A place that the line passes; a corner has no direction of its own. */
type Anchor = { at: Point; along?: Point; smooth: boolean; toCorner?: Point };

function read(points: string): Mark[] {
  return points
    .trim()
    .split(/\s+/)
    .map((word) => {
      const match = /^(-?[\d.]+),(-?[\d.]+)(!|\/([\d.]+))?$/.exec(word);
      if (!match) throw new Error(`"${word}" is no point`);
      return {
        at: { x: Number(match[1]), y: Number(match[2]) },
        kind: match[3] ? 'corner' : 'smooth',
        cut: Number(match[4] ?? 0),
      };
    });
}

function anchors(marks: Mark[], closed: boolean): Anchor[] {
  return marks.flatMap((mark, index): Anchor[] => {
    const { at, kind, cut } = mark;
    const before = marks[index - 1] ?? (closed ? marks.at(-1) : undefined);
    const after = marks[index + 1] ?? (closed ? marks[0] : undefined);
    if (!before || !after) return [{ at, smooth: false }];
    if (kind === 'smooth') return [{ at, smooth: true }];
    if (cut === 0) return [{ at, smooth: false }];
    const back = minus(before.at, at);
    const on = minus(after.at, at);
    const reach = Math.min(cut, length(back) / 2, length(on) / 2);
    return [
      {
        at: plus(at, unit(back), reach),
        along: unit(minus(at, before.at)),
        smooth: false,
        toCorner: at,
      },
      { at: plus(at, unit(on), reach), along: unit(on), smooth: false },
    ];
  });
}

/** The direction of the circle through three points, at the middle one. */
function through(before: Point, at: Point, after: Point): Point {
  const inward = minus(at, before);
  const outward = minus(after, at);
  return unit(
    plus(plus({ x: 0, y: 0 }, unit(inward), length(outward)), unit(outward), length(inward)),
  );
}

const mirrored = (direction: Point, chord: Point): Point => {
  const axis = unit(chord);
  return minus(plus({ x: 0, y: 0 }, axis, 2 * dot(direction, axis)), direction);
};

function contour(points: string, closed: boolean): Contour {
  const bare = anchors(read(points), closed);
  const set = bare.map((anchor, index) => {
    if (!anchor.smooth) return anchor;
    const before = bare[index - 1] ?? bare.at(-1) ?? anchor;
    const after = bare[index + 1] ?? bare[0] ?? anchor;
    return { ...anchor, along: through(before.at, anchor.at, after.at) };
  });
  const [first, ...others] = set;
  if (!first) throw new Error('An outline needs points');
  const steps: Step[] = [];
  let from = first;
  for (const to of closed ? [...others, first] : others) {
    const chord = minus(to.at, from.at);
    if (from.toCorner) {
      const corner = from.toCorner;
      const handle = (end: Point) => plus(end, minus(corner, end), 0.55);
      steps.push({ to: to.at, via: [handle(from.at), handle(to.at)] });
    } else if (from.along || to.along) {
      const leaving = from.along ?? mirrored(to.along ?? chord, chord);
      const arriving = to.along ?? mirrored(from.along ?? chord, chord);
      steps.push(bend(from.at, leaving, to.at, arriving));
    } else {
      steps.push({ to: to.at });
    }
    from = to;
  }
  return { from: first.at, steps, closed };
}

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

type Station = { at: Point; along: Point; half: number };

const bendOf = (from: Point, { to, via }: Step): number => {
  if (!via) return 0;
  const legs = [minus(via[0], from), minus(via[1], via[0]), minus(to, via[1])];
  const [a, b, c] = legs;
  if (!a || !b || !c) return 0;
  return Math.abs(angleBetween(a, b)) + Math.abs(angleBetween(b, c));
};

/** Places along the middle of a line, closer together where it bends. */
function stations({ from, steps }: Contour): Omit<Station, 'half'>[] {
  const found: Omit<Station, 'half'>[] = [];
  let at = from;
  for (const step of steps) {
    const size = length(minus(step.to, at));
    const pieces = Math.max(1, Math.ceil(bendOf(at, step) / 0.9), Math.ceil(size / 90));
    for (let piece = 0; piece <= pieces; piece += 1) {
      const next = {
        at: pointOn(at, step, piece / pieces),
        along: directionOn(at, step, piece / pieces),
      };
      const last = found.at(-1);
      const same =
        last && length(minus(last.at, next.at)) < 0.01 && dot(last.along, next.along) > 0.995;
      if (!same) found.push(next);
    }
    at = step.to;
  }
  return found;
}

type Ends = 'even' | 'soft' | 'pointed';

/** How thick the line is, as a share of its width, `done` of `total` units after its start. */
function weight(done: number, total: number, seed: number, ends: Ends): number {
  const uneven = 1 + 0.1 * Math.sin(seed + done / 17);
  if (ends === 'even') return uneven;
  const fromEnd = Math.min(done, total - done);
  if (ends === 'pointed') return uneven * (0.2 + 0.8 * Math.min(1, fromEnd / (total * 0.4)) ** 0.7);
  return uneven * (0.72 + 0.28 * Math.min(1, fromEnd / 10));
}

const edge = ({ at, along, half }: Station) => plus(at, { x: along.y, y: -along.x }, half);

function side(places: Station[]): Step[] {
  const steps: Step[] = [];
  places.forEach((place, index) => {
    const last = places[index - 1];
    if (!last) return;
    const turning = cross(last.along, place.along);
    if (length(minus(place.at, last.at)) > 0.01) {
      steps.push(bend(edge(last), last.along, edge(place), place.along));
    } else if (turning > 0) {
      steps.push(bend(edge(last), last.along, edge(place), place.along));
    } else {
      // The inner side of a corner goes through the corner itself, or a hole would open there.
      steps.push({ to: place.at }, { to: edge(place) });
    }
  });
  return steps;
}

const reversed = (places: Station[]): Station[] =>
  places
    .toReversed()
    .map(({ at, along, half }) => ({ at, along: { x: -along.x, y: -along.y }, half }));

function band(middle: Contour, width: number, ends: Ends): Contour {
  const bare = stations(middle);
  const total = bare.reduce((sum, { at }, i) => sum + length(minus(at, bare[i - 1]?.at ?? at)), 0);
  const seed = middle.from.x + middle.from.y;
  let done = 0;
  const places = bare.map(({ at, along }, i): Station => {
    done += length(minus(at, bare[i - 1]?.at ?? at));
    return { at, along, half: (width / 2) * weight(done, total, seed, ends) };
  });
  const back = reversed(places);
  const [start, turned] = [places[0], back[0]];
  const [finish, home] = [places.at(-1), back.at(-1)];
  if (!start || !turned || !finish || !home) throw new Error('A line needs a length');
  const cap = (a: Station, b: Station) => bend(edge(a), a.along, edge(b), b.along);
  return {
    from: edge(start),
    steps: [...side(places), cap(finish, turned), ...side(back), cap(home, start)],
    closed: true,
  };
}

/** Ink along any outline; round a closed one the line meets its own start. */
export const stroke = (outline: Outline, width = 1.7): Outline =>
  outline.map((middle) => band(middle, width, middle.closed ? 'even' : 'soft'));

/** An ink line through the points, a little thinner at its ends. */
export const line = (points: string, width?: number): Outline => stroke(path(points), width);

/** A quick stroke that runs out into points, for movement. */
export const dash = (points: string, width = 2): Outline => [
  band(contour(points, false), width, 'pointed'),
];
