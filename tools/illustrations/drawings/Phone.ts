/*
 * Draws a tilted phone circled by long curved lines, with small coloured tiles, dots and stars
 * around it. The phone is modelled upright around the origin, and upright gives all its parts the
 * same scale, tilt and position, so they stay aligned even though they sit in separate entries.
 * The surroundings are placed directly in the drawing's coordinates. Their curves are painted
 * before the tiles, which cover them where they meet.
 */
import { type Drawing, inkLine, paint, part, place, type Shape } from '../drawing';
import { type Outline, scale, shift, turn } from '../outline';
import { coral, ink, lilac, lime, night, pear, violet } from '../palette';
import { area, block, ellipse, line, shade, sparkle, stretch, stroke } from '../pen';

const around = (outline: Outline, width = 2): Shape => paint(ink, stroke(outline, width));
/**
 * Scaling and turning happen about the origin, before the shift; the phone's 0,0 therefore ends up
 * at 152,154.8.
 */
const upright = (...shapes: Shape[]): Shape[] =>
  place(shapes, scale(1.02, 1.01, 0, 0), turn(-4.8, 0, 0), shift(152, 154.8));

/**
 * The screen block spans -46 to 46 and -76 to 76. The body reaches 6 further left and 7 further
 * down, and that margin shows as the phone's thickness.
 */
const body = area('-52,-76/16 46,-76/16 46,83/16 -52,83/18');
const keys = block(-49.6, -24.4, 8.4, 38, 3);
/**
 * Three holes 5.68 apart: starting at 17.5 they sit at 17.5, 23.18 and 28.86. Their height, 79.9,
 * lies in the strip below the screen, between 76 and 83.
 */
const holes = (x: number) =>
  [0, 5.68, 11.36].map((at) => paint(ink, ellipse(x + at, 79.9, 1.4, 1)));

/** Three edges of a star; each is inked again, the second time with a fine line around it. */
const star = (x: number, y: number, rx: number, ry: number): Shape[] => {
  const edge = sparkle(x, y, rx, ry);
  // The stretches 3 to 4, 2 to 3 and 0 to 2 together cover the four steps from 0 to 4. They are
  // already stroked here, so around later draws a line about the ink itself and thickens it.
  const edges = [stretch(edge, 3, 4), stretch(edge, 2, 3), stretch(edge, 0, 2)].map((piece) =>
    stroke(piece, 1.5),
  );
  // The fill is smaller than the edge, 9.92 by 11.23 for radii of 12.4 and 15.6, which leaves a
  // gap inside the ink.
  return [
    paint(lime, sparkle(x, y, rx * 0.8, ry * 0.72)),
    ...edges.map((piece) => paint(ink, piece)),
    ...edges.flatMap((piece) => [paint(ink, piece), around(piece, 0.8)]),
  ];
};
const [red, green, small] = [
  block(45.8, 109.8, 29, 29, 7.3),
  block(268.2, 169.2, 25.2, 25.2, 4.9),
  block(82.2, 256.8, 15.4, 15.4, 3.1),
];

/**
 * The tiles differ in order: the small one is inked first and then filled, so its fill covers the
 * inner part of the line, whereas the other two are inked over their fill.
 */
export const drawing: Drawing = {
  nodes: [
    part(
      [92, 74, 206, 242],
      ...upright(
        paint(night, block(0, 0, 92, 152, 15)),
        paint(lilac, shade(stretch(body, 4, 9), '-44,-73! -46,-60! -46,76/15 46,76/15 46,66')),
        paint(violet, area('-46,-76/16 34,-76! -45,70!')),
        around(body, 2.2),
        paint(ink, line('-44,-72 -46,-60! -46,76/15 46,76/15 46,66', 1.8)),
      ),
    ),
    part(
      [93, 114, 106, 155],
      ...upright(
        paint(lilac, keys),
        paint(ink, [...stroke(keys, 1.8), ...line('-53,-24 -46,-24', 1.6)]),
      ),
    ),
    part(
      [132, 231, 190, 239],
      ...upright(paint(ink, block(1.6, 79.9, 19, 3.4, 1.7)), ...holes(-25.4), ...holes(17.5)),
    ),
    part([100, 151, 106, 157], paint(ink, area('100.4,157! 100,151.4! 106,151!'))),
    part(
      [142, 80, 147, 85],
      paint(night, ellipse(144.6, 82.4, 2.3, 2.2)),
      paint(ink, area('144,82! 144.01,82! 144,82.01!')),
    ),
    part(
      [196, 107, 206, 116],
      paint(pear, ellipse(201, 111.6, 3.42, 3.42)),
      around(ellipse(201, 111.6, 3.8, 3.3), 1.6),
    ),
    part([55, 117, 146, 222], inkLine('80,118 62,146 56,180 64,204 90,219 120,218 145,206', 2)),
    part([208, 119, 229, 183], inkLine('208.8,120 224,138 228,160 221,182', 2)),
    part([193, 90, 273, 249], inkLine('216,91 252,116 271,150 262,196 236,230 194,248', 2)),
    part([31, 161, 124, 264], inkLine('35,162 32,190 44,226 74,252 104,262 123.4,263', 2)),
    part([91, 67, 96, 72], paint(ink, ellipse(93.5, 69.5, 2.5, 2.5))),
    part([179, 254, 186, 260], paint(ink, ellipse(182.5, 257, 3.4, 3))),
    part([31, 95, 61, 125], paint(coral, red)),
    part([255, 156, 281, 182], paint(lime, green)),
    part([73, 248, 92, 266], around(small, 2.4)),
    part([30, 94, 62, 125], around(red)),
    part([254, 155, 282, 183], around(green)),
    part([74, 249, 90, 265], paint(violet, small)),
    part([168, 46, 183, 65], ...star(175.4, 55.4, 6.2, 8)),
    part([52, 187, 80, 221], ...star(66, 204, 12.4, 15.6)),
  ],
};
