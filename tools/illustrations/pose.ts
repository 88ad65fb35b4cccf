/** Draws a part in its own coordinates and inks it where it lands, so small parts keep their line. */
import { inked, paint, type Shape } from './drawing';
import { moved, type Outline, scale, shift, turn } from './outline';
import { ink } from './palette';
import { area, path, stroke } from './pen';

type Figure = string | Outline;

export type Pose = {
  readonly outline: (figure: Figure) => Outline;
  readonly flat: (fill: string, figure: Figure) => Shape;
  readonly inked: (fill: string, figure: Figure, width?: number) => Shape[];
  readonly line: (points: string, width?: number, colour?: string) => Shape;
};

/** A negative size mirrors the part before it is turned. */
export function pose(x: number, y: number, size: number, degrees = 0): Pose {
  const moves = [scale(size, Math.abs(size), 0, 0), turn(degrees, 0, 0), shift(x, y)];
  const weight = Math.min(1, 0.58 + Math.abs(size) * 0.6);
  const outline = (figure: Figure) =>
    moved(typeof figure === 'string' ? area(figure) : figure, ...moves);
  return {
    outline,
    flat: (fill, figure) => paint(fill, outline(figure)),
    inked: (fill, figure, width = 1.7) => inked(fill, outline(figure), width * weight),
    line: (points, width = 1.5, colour = ink) =>
      paint(colour, stroke(outline(path(points)), width * weight)),
  };
}
