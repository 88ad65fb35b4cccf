/**
 * Reads points into a curve. They are written "x,y" with blanks between; the line runs smoothly
 * through them. "x,y!" makes a sharp corner, "x,y/6" a corner rounded from 6 units before it.
 */
import {
  bend,
  type Contour,
  dot,
  length,
  minus,
  type Point,
  plus,
  type Step,
  unit,
} from './outline';

/**
 * A cut of 0 with kind 'corner' is a sharp point. A smooth mark carries 0 too, since the pattern
 * in `read` takes a number just after a slash.
 */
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
    // Half of the shorter leg is the limit, so that two rounded corners on one leg can't overlap:
    // a cut of 6 between legs of 8 and 20 gives min(6, 4, 10) = 4.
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
  // Each direction is weighted by the length of the other chord, so the nearer neighbour counts
  // more. Coming in by 1,0 and going out by 0,3 gives 3,1 before it is cut to unit length.
  return unit(
    plus(plus({ x: 0, y: 0 }, unit(inward), length(outward)), unit(outward), length(inward)),
  );
}

/**
 * Reflects a direction across the chord, which is how an end without a direction borrows one from
 * the other end: 0.6,0.8 over a level chord becomes 0.6,-0.8.
 */
const mirrored = (direction: Point, chord: Point): Point => {
  const axis = unit(chord);
  return minus(plus({ x: 0, y: 0 }, axis, 2 * dot(direction, axis)), direction);
};

export function contour(points: string, closed: boolean): Contour {
  const bare = anchors(read(points), closed);
  const set = bare.map((anchor, index) => {
    if (!anchor.smooth) return anchor;
    // Rounding has been done by now, so a neighbour may be the cut point of a corner. Wrapping
    // round serves closed lines; the ends of an open one are never smooth.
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
    // Of the two anchors of a rounded corner the first holds `toCorner`, so this step spans the
    // cut itself.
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
