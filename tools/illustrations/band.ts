/** Turns the middle of a line into an area of changing width. */
import {
  angleBetween,
  bend,
  type Contour,
  cross,
  directionOn,
  dot,
  length,
  minus,
  type Point,
  plus,
  pointOn,
  type Step,
  unit,
} from './outline';

/** A place on the line: half its width there, and how fast that changes along the line. */
type Station = { at: Point; along: Point; half: number; slope: number };

const bendOf = (from: Point, { to, via }: Step): number => {
  if (!via) return 0;
  const legs = [minus(via[0], from), minus(via[1], via[0]), minus(to, via[1])];
  const [a, b, c] = legs;
  if (!a || !b || !c) return 0;
  return Math.abs(angleBetween(a, b)) + Math.abs(angleBetween(b, c));
};

/** Places along the middle of a line, closer together where it bends. */
function placesOn({ from, steps }: Contour, apart: number): Pick<Station, 'at' | 'along'>[] {
  const found: Pick<Station, 'at' | 'along'>[] = [];
  let at = from;
  for (const step of steps) {
    const size = length(minus(step.to, at));
    const pieces = Math.max(1, Math.ceil(bendOf(at, step) / 0.9), Math.ceil(size / apart));
    for (let piece = 0; piece <= pieces; piece += 1) {
      const t = piece / pieces;
      const next = { at: pointOn(at, step, t), along: directionOn(at, step, t) };
      const last = found.at(-1);
      const same =
        last && length(minus(last.at, next.at)) < 0.01 && dot(last.along, next.along) > 0.995;
      if (!same) found.push(next);
    }
    at = step.to;
  }
  return found;
}

const beside = (along: Point): Point => ({ x: along.y, y: -along.x });
const edge = ({ at, along, half }: Station): Point => plus(at, beside(along), half);
const heading = ({ along, slope }: Station): Point => unit(plus(along, beside(along), slope));

function side(places: Station[]): Step[] {
  const steps: Step[] = [];
  places.forEach((place, index) => {
    const last = places[index - 1];
    if (!last) return;
    const inCorner = length(minus(place.at, last.at)) < 0.01;
    if (inCorner && cross(last.along, place.along) <= 0) {
      // The inner side of a corner goes through the corner itself, or a hole would open there.
      steps.push({ to: place.at }, { to: edge(place) });
    } else {
      steps.push(bend(edge(last), heading(last), edge(place), heading(place)));
    }
  });
  return steps;
}

const reversed = (places: Station[]): Station[] =>
  places.toReversed().map(({ at, along, half, slope }) => ({
    at,
    along: { x: -along.x, y: -along.y },
    half,
    slope: -slope,
  }));

/** `widthAt` answers the width a distance after the start of a line of a given length. */
export function band(
  middle: Contour,
  widthAt: (done: number, total: number) => number,
  apart = 90,
): Contour {
  const bare = placesOn(middle, apart);
  const total = bare.reduce((sum, { at }, i) => sum + length(minus(at, bare[i - 1]?.at ?? at)), 0);
  let done = 0;
  const sized = bare.map(({ at, along }, i) => {
    done += length(minus(at, bare[i - 1]?.at ?? at));
    return { at, along, done, half: widthAt(done, total) / 2 };
  });
  const places = sized.map(({ at, along, half, done: here }, i): Station => {
    const before = sized[i - 1] ?? { half, done: here };
    const after = sized[i + 1] ?? { half, done: here };
    return { at, along, half, slope: (after.half - before.half) / (after.done - before.done || 1) };
  });
  const back = reversed(places);
  const [start, turned] = [places[0], back[0]];
  const [finish, home] = [places.at(-1), back.at(-1)];
  if (!start || !turned || !finish || !home) throw new Error('A line needs a length');
  const cap = (a: Station, b: Station) => bend(edge(a), heading(a), edge(b), heading(b));
  return {
    from: edge(start),
    steps: [...side(places), cap(finish, turned), ...side(back), cap(home, start)],
    closed: true,
  };
}
