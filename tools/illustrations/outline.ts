/** The geometry under the drawings: outlines of straight and cubic steps, and ways to move them. */

export type Point = { readonly x: number; readonly y: number };

/** One stretch of an outline; without `via` it is straight. */
export type Step = { readonly to: Point; readonly via?: readonly [Point, Point] };

export type Contour = {
  readonly from: Point;
  readonly steps: readonly Step[];
  readonly closed: boolean;
};

export type Outline = readonly Contour[];

export type Box = {
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
};

export type Move = (point: Point) => Point;

export const plus = (a: Point, b: Point, times = 1): Point => ({
  x: a.x + b.x * times,
  y: a.y + b.y * times,
});
export const minus = (a: Point, b: Point): Point => plus(a, b, -1);
export const length = (a: Point): number => Math.hypot(a.x, a.y);
export const dot = (a: Point, b: Point): number => a.x * b.x + a.y * b.y;
export const cross = (a: Point, b: Point): number => a.x * b.y - a.y * b.x;
export const unit = (a: Point): Point => {
  const size = length(a);
  return size === 0 ? { x: 1, y: 0 } : { x: a.x / size, y: a.y / size };
};
export const angleBetween = (a: Point, b: Point): number => Math.atan2(cross(a, b), dot(a, b));

export const shift =
  (dx: number, dy: number): Move =>
  ({ x, y }) => ({ x: x + dx, y: y + dy });

export function turn(degrees: number, cx: number, cy: number): Move {
  const cos = Math.cos((degrees * Math.PI) / 180);
  const sin = Math.sin((degrees * Math.PI) / 180);
  return ({ x, y }) => ({
    x: cx + (x - cx) * cos - (y - cy) * sin,
    y: cy + (x - cx) * sin + (y - cy) * cos,
  });
}

export const scale =
  (kx: number, ky: number, cx: number, cy: number): Move =>
  ({ x, y }) => ({ x: cx + (x - cx) * kx, y: cy + (y - cy) * ky });

/** Stretches what fills the first box until it fills the second: left, top, right, bottom. */
export function intoBox(
  from: Box,
  [left, top, right, bottom]: readonly [number, number, number, number],
): Move {
  const kx = (right - left) / (from.right - from.left || 1);
  const ky = (bottom - top) / (from.bottom - from.top || 1);
  return ({ x, y }) => ({ x: left + (x - from.left) * kx, y: top + (y - from.top) * ky });
}

export function moved(outline: Outline, ...moves: Move[]): Outline {
  const move: Move = (point) => moves.reduce((at, next) => next(at), point);
  return outline.map(({ from, steps, closed }) => ({
    from: move(from),
    steps: steps.map(({ to, via }) =>
      via ? { to: move(to), via: [move(via[0]), move(via[1])] } : { to: move(to) },
    ),
    closed,
  }));
}

/** The same line drawn the other way round: inside another outline it leaves a hole. */
export function backwards({ from, steps, closed }: Contour): Contour {
  const places = [from, ...steps.map(({ to }) => to)];
  const back = steps.map(({ via }, i): Step => {
    const to = places[i] ?? from;
    return via ? { to, via: [via[1], via[0]] } : { to };
  });
  return { from: places.at(-1) ?? from, steps: back.toReversed(), closed };
}

/** A step that leaves and arrives in the given directions, bending as evenly as a circle does. */
export function bend(from: Point, leaving: Point, to: Point, arriving: Point): Step {
  const chord = minus(to, from);
  const distance = length(chord);
  const straight =
    Math.abs(angleBetween(leaving, chord)) < 0.01 && Math.abs(angleBetween(chord, arriving)) < 0.01;
  if (distance === 0 || straight) return { to };
  const angle = Math.abs(angleBetween(leaving, arriving));
  const reach = distance / (3 * Math.cos(angle / 4) ** 2);
  return { to, via: [plus(from, leaving, reach), plus(to, arriving, -reach)] };
}

export function pointOn(from: Point, { to, via }: Step, t: number): Point {
  const u = 1 - t;
  if (!via) return plus({ x: from.x * u, y: from.y * u }, to, t);
  const [a, b, c, d] = [u * u * u, 3 * u * u * t, 3 * u * t * t, t * t * t];
  return {
    x: a * from.x + b * via[0].x + c * via[1].x + d * to.x,
    y: a * from.y + b * via[0].y + c * via[1].y + d * to.y,
  };
}

export function directionOn(from: Point, { to, via }: Step, t: number): Point {
  if (!via) return unit(minus(to, from));
  const u = 1 - t;
  const slope = plus(
    plus({ x: 0, y: 0 }, minus(via[0], from), u * u),
    plus(
      plus({ x: 0, y: 0 }, minus(via[1], via[0]), 2 * u * t),
      plus({ x: 0, y: 0 }, minus(to, via[1]), t * t),
    ),
  );
  return unit(length(slope) < 1e-6 ? minus(to, from) : slope);
}

/** The area that the outlines cover. */
export function boxOf(outlines: readonly Outline[]): Box {
  const points = outlines.flat().flatMap(({ from, steps }) => {
    let at = from;
    const found = [from];
    for (const step of steps) {
      if (step.via) {
        for (let t = 0.05; t < 1; t += 0.05) found.push(pointOn(at, step, t));
      }
      found.push(step.to);
      at = step.to;
    }
    return found;
  });
  const xs = points.map(({ x }) => x);
  const ys = points.map(({ y }) => y);
  return {
    left: Math.min(...xs),
    top: Math.min(...ys),
    right: Math.max(...xs),
    bottom: Math.max(...ys),
  };
}

/** Path data in absolute commands, one letter a step. */
export function pathData(outline: Outline, decimals: number): string {
  const number = (value: number) => String(Number(value.toFixed(decimals)) + 0);
  const written = ({ x, y }: Point) => `${number(x)} ${number(y)}`;
  return outline
    .map(({ from, steps, closed }) => {
      const body = steps.map(({ to, via }) =>
        via ? `C${written(via[0])} ${written(via[1])} ${written(to)}` : `L${written(to)}`,
      );
      return `M${written(from)}${body.join('')}${closed ? 'Z' : ''}`;
    })
    .join('');
}
