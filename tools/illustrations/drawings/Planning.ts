/*
 * Draws a ring-bound calendar sheet with coloured cells and pen marks, exported as a tree of
 * nodes. Grid points come from at, which bends a flat grid of columns and rows. The sheet's
 * outline, its cells and its rules are built from those points, so they stay aligned when the curl
 * changes. Later nodes lie over earlier ones: backing pages first, then the sheet, cells, rules,
 * rings and marks.
 */
import { type Drawing, fitted, paint, part, place, type Shape, wrapper } from '../drawing';
import { shift } from '../outline';
import { colours } from '../palette';
import { area, ellipse, line, sparkle, stroke } from '../pen';

const { R: beige, V: coral, d: cream, U: lilac, X: lime, k: ink, l: night } = colours;
const inkOn = (points: string, width = 1.5) => paint(ink, line(points, width));

// The sheet hangs straight at the top and curls to the right further down.
const columns = [81.5, 106.4, 136, 165, 194, 224, 251.6];
/**
 * These are edges, not cells: five rows of points bound four rows of cells, and seven columns
 * bound six. down and up list the five row indexes by hand, so a new row must be added there too.
 */
const rows = [124, 153, 184, 215.4, 244.6];
const curl = [0, 0.5, 4, 12.5, 29];
/**
 * Lift per column for each row. At the bottom row column 6 rises by 6 * 1.5 = 9, while the first
 * three rows stay level.
 */
const fall = [0, 0, 0, 0.52, 1.5];
/**
 * For example, at(6, 4) is x 251.6 + 29 = 280.6 and y 244.6 - 9 = 235.6. An index outside the
 * tables falls back to 0 and misplaces the point without an error.
 */
const at = (column: number, row: number) =>
  `${(columns[column] ?? 0) + (curl[row] ?? 0)},${(rows[row] ?? 0) - column * (fall[row] ?? 0)}`;
/**
 * Row and column count from 1 and name the cell's lower right grid point, so cell(lilac, 4, 2)
 * spans rows 3 to 4 and columns 1 to 2 of at.
 */
const cell = (fill: string, row: number, column: number) =>
  paint(
    fill,
    area(
      `${at(column - 1, row - 1)}! ${at(column, row - 1)}! ${at(column, row)}! ${at(column - 1, row)}!`,
    ),
  );
/**
 * The vertical rules swap the first ",124" of this string for ",125" to start just below the top
 * edge, which works only while rows[0] is 124.
 */
const down = (column: number) => [0, 1, 2, 3, 4].map((row) => at(column, row)).join(' ');
/**
 * Runs upwards so that it can follow down(0) and the bottom edge in one continuous outline.
 */
const up = (column: number) => [4, 3, 2, 1, 0].map((row) => at(column, row)).join(' ');
/**
 * Replaces the first point of down(0) in the sheet's fill. The slice there cuts top.length - 1
 * characters, the 1 being the added mark, so the point is not repeated.
 */
const top = `${at(0, 0)}!`;
const rule = (points: string) => paint(night, line(points, 1.1));

const hole = ellipse(92.66, 113.9, 1.75, 2.2);
const ring = [
  inkOn('78.2,109 78.6,102.4 84,96 91,94.8 97.6,99.4 99,106 95,112', 1.9),
  paint(ink, hole),
  paint(ink, stroke(hole, 1)),
];
/**
 * The last ring moves by 7 * 21.258 = 148.806. The boxes in the drawing repeat this step, so
 * change both together.
 */
const rings = [0, 1, 2, 3, 4, 5, 6, 7].map((n): readonly Shape[] =>
  place(ring, shift(n * 21.258, 0)),
);

/**
 * The clip id must be the same in the group and in the definitions, or the group loses its
 * clipping.
 */
export const drawing: Drawing = {
  nodes: [
    wrapper('G', { clipPath: 'url(#clip0_1434_20483)' }, [
      part(
        [47, 105, 85, 254],
        paint(beige, area('76,105.6! 85,105.6! 62,252.6! 48,249!')),
        inkOn('80.6,107 55,250.6', 1.2),
        inkOn('48.4,249.6 62,253 74,253', 1.6),
        inkOn('84.4,106 76,106! 47.8,249.4', 1.6),
      ),
      part([60, 136, 85, 253], paint(night, area('80,136! 84.8,140! 76,252.8! 60.4,252.8!'))),
      part(
        [71, 105, 272, 254],
        paint(beige, area('82,105.4! 250,105.4! 251,180 261,222 271.6,250! 170,253.4 71.4,253.6!')),
      ),
      part([58, 105, 77, 253], inkOn('76.4,105.8 58.8,252.6', 1.3)),
      part(
        [69, 105, 273, 255],
        inkOn('82,106 84,170 87,247! 180,249 272,243', 1.3),
        inkOn('82,106 80,180 78.6,251', 1.2),
        inkOn('82,124 76,196 70.6,252.8! 170,252.8 271.6,249.4', 1.7),
        paint(ink, area('70,254! 71,246! 74,254!')),
      ),
      part([82, 105, 252, 124], paint(coral, area('82,105! 251.6,105! 251.6,124! 82,124!'))),
      part(
        [81, 124, 281, 245],
        paint(
          cream,
          area(
            `${top}${down(0).slice(top.length - 1)}! 196,239 ${at(6, 4)}!${up(6).slice(at(6, 4).length)}!`,
          ),
        ),
      ),
      part([119, 212, 254, 244], cell(lilac, 4, 2), cell(lime, 4, 5)),
      part(
        [80, 104, 282, 245],
        inkOn(`82,105! ${down(0)}! 196,239 ${up(6).replace(' ', '! ')} 251.6,105! 81.5,105`, 1.7),
      ),
      part(
        [106, 124, 252, 214],
        cell(lilac, 2, 2),
        cell(lilac, 3, 5),
        cell(lime, 3, 3),
        cell(lime, 1, 6),
        cell(lilac, 1, 4),
      ),
      fitted(
        [106, 125, 253, 242],
        ...[1, 2, 3, 4, 5].map((column) => rule(down(column).replace(',124', ',125'))),
      ),
      part(
        [82, 152, 264, 216],
        ...[1, 2, 3].map((row) => rule(`${at(0, row)} ${at(3, row)} ${at(6, row)}`)),
      ),
      part([83, 122, 252, 125], inkOn('83,123.8 170,123.2 251.6,123.8', 1.5)),
      ...rings.map((shapes, n) =>
        part([77.4 + n * 21.258, 93.8, 99.9 + n * 21.258, 116.6], ...shapes),
      ),
      part(
        [30, 56, 78, 119],
        inkOn('45,73 66,96', 2),
        inkOn('31.1,57.5 37,64', 2),
        inkOn('75,66 77,86', 2),
        inkOn('37,118 56,115', 2),
      ),
      fitted(
        [106, 148, 149, 182],
        paint(coral, line('146,158 132,149.4 114,154 107.4,168 118,180.4 138,180 148,168', 2.2)),
      ),
      part([198, 176, 240, 221], paint(coral, stroke(sparkle(219, 198.5, 19.5, 21), 2))),
      part([135, 206, 160, 239], paint(night, line('159.4,206.6 148,222 135.8,238.4', 2.2))),
      part(
        [174, 134, 186, 145],
        paint(night, line('181,135 175.4,138 176,143.6 182,143.6 185,139 180,134.6', 1.8)),
      ),
    ]),
    wrapper('Defs', {}, [
      wrapper('ClipPath', { id: 'clip0_1434_20483' }, [
        wrapper('Rect', {
          width: 251.613,
          height: 197.579,
          fill: 'white',
          transform: 'translate(30.1934 56.6129)',
        }),
      ]),
    ]),
  ],
};
