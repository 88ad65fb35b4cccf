/*
 * Draws a magnifying glass with a large eye in its lens and short strokes flying off on both
 * sides. The handle is painted first and the rim, glass and eye follow, so each covers the one
 * before where they overlap.
 */
import { type Drawing, fitted, inkLine, paint, part } from '../drawing';
import { cream, ink, lilac, sand } from '../palette';
import { arc, area, ellipse, line, shade, stretch, stroke, tube } from '../pen';

/**
 * Centre of the lens, shared by the rim, the glass and its reflections. Handle, wedge and eye have
 * fixed coordinates and stay behind if this changes.
 */
const [x, y] = [144.6, 129.8];
const handle = tube('171.4,198 214,268.6', 20.4, 23);
/**
 * Fills the joint between handle and rim: its two upper corners lie about 69.6 from the lens
 * centre, just outside the rim's radius of 68.6.
 */
const wedge = area('163,197! 180,189.6! 177,199 168,207.4!');
const eye = area(
  '91.8,137! 109,113 132,99 158,96.8 182,107 197.6,124.7! 184,145 163,157 135,163.4 108,155',
);

/**
 * The eye's outline comes last in its part, so the dark iris and the highlight cannot cover it.
 */
export const drawing: Drawing = {
  nodes: [
    part(
      [161, 188, 227, 281],
      paint(cream, handle),
      paint(sand, tube('169,205 206,267', 7, 9)),
      paint(ink, stroke(stretch(handle, 0, 9), 2)),
      paint(ink, wedge),
      paint(ink, stroke(wedge, 1)),
    ),
    part(
      [75, 60, 215, 199],
      paint(cream, ellipse(x, y, 68.6, 68.6)),
      paint(ink, stroke(ellipse(x, y, 68.65, 68.65), 2.6)),
    ),
    part(
      [88, 74, 201, 186],
      paint(lilac, ellipse(x, y, 55.1, 55.1)),
      fitted([100, 82, 137, 111], paint(cream, tube(arc([x, y, 46, 46], 205, 258), 3, 6, 3))),
      paint(ink, stroke(ellipse(x, y, 55.05, 55.05), 2.3)),
      paint(ink, line(arc([x, y + 2, 54, 54], 184, 356), 2.6)),
      paint(ink, line(arc([x, y, 51.4, 51.4], 231, 309), 1.3)),
    ),
    part(
      [91, 96, 199, 164],
      paint(cream, eye),
      paint(ink, shade(stretch(eye, 3, 7), '155,155 143,146 136.4,130 138,115 147,104')),
      fitted([138, 106, 157, 124], paint(cream, tube('141,124 144,113 157,107', 4, 6, 3))),
      paint(ink, stroke(eye, 2)),
    ),
    part(
      [57, 30, 99, 75],
      inkLine('82,41 75.6,30.4', 1.7),
      inkLine('98.6,70 84.6,46', 1.7),
      inkLine('88,74.6 57.4,54', 1.7),
    ),
    part(
      [218, 112, 254, 176],
      inkLine('218.6,152 253.6,175.6', 1.7),
      inkLine('221,122 249.6,112.6', 1.7),
      inkLine('222.6,133.6 253.4,135.6', 1.7),
    ),
  ],
};
