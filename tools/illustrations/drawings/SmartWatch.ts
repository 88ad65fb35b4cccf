/*
 * Draws a smart watch lying at an angle, with its strap curling round behind it. Each big piece is
 * one outline that serves twice: whole for its fill, and cut into runs by stretch for shading and
 * ink. The strap goes down first, then the body, the screen and the crown, and the icons on the
 * screen come last. Because stretch takes point indexes, adding or removing a point in an outline
 * shifts the runs taken after it.
 */
import { type Drawing, fitted, paint, part, type Shape } from '../drawing';
import type { Outline } from '../outline';
import { colours, coral, ink, lilac, lime, night, pink, violet } from '../palette';
import { area, ellipse, into, line, shade, stretch, stroke } from '../pen';

const { c: sand } = colours;
const on = (points: string, width = 1.8): Shape => paint(ink, line(points, width));
/**
 * Inks a whole outline or just a run of it, depending on what is passed in.
 */
const around = (outline: Outline, width = 1.7): Shape => paint(ink, stroke(outline, width));

/**
 * The box is repeated where the screen is painted, so the two should change together.
 */
const screen = into([58.6, 58.9, 194.1, 188.2], area('92,59/24 195,59/20 150,189/26 56,164/26'));
/**
 * A point with a slash counts as two in stretch, as its corner has a start and an end. The seven
 * points therefore make ten, and the run from 6 to 11 passes the last one and closes at the first.
 */
const body = into(
  [57, 59.8, 204.2, 206],
  area('92,59/24 137,59 199,59/22 205,92 187,146 164,207/28 53,180/28'),
);
// Both ends of the strap; the upper one comes round the right side and lies over the lower one.
const upper = into(
  [130.2, 56, 274, 266.8],
  area(
    '131,60! 180,55 232,60 262,86! 274,134 271,190 256,240 226,267 190,264 172,240 178,216 202,204 226,206! 238,170 236,126 222,98 186,92!',
  ),
);
/**
 * There are 13 points, so index 13 is the start again and the shading run from 10 to 14 ends at
 * point 1, near 146,206. The points handed to shade lead back from there to 117,275, and an ink
 * line follows the same path.
 */
const lower = into(
  [63.2, 181, 253.4, 279],
  area(
    '64,181! 146,206! 158,221 178,226! 190,206 224,204 252,222 250,246 222,268 170,279 116,276 80,248 66,216',
  ),
);
const tile = area('78,66/9 116,58/9 126,99/9 86,109/9');
const square = area('122,122/8 154,129/8 144,160/8 111,152/8');
/**
 * The last number tilts the ellipse. The crown's violet inner face uses the same 24 but sits 2
 * right and 1 down, which leaves a lilac rim on the upper left.
 */
const [stud, crown] = [ellipse(194, 230, 8, 5.6, -14), ellipse(191, 143, 9.5, 13.6, 24)];
const [hole, other] = [ellipse(138, 266, 6, 3.4, -8), ellipse(158, 261, 6, 3.6, -16)];
/**
 * Filled with ink and also outlined at 0.9, which thickens it slightly.
 */
const shadow = area('178,215! 192,206 212,202 228,206! 212,208 196,210');

/**
 * Both strap fills come before the strap's ink, so a hidden edge would show through if it were
 * inked. That is why the runs of lower skip points 3 to 6, which lie under the upper end. The side
 * of upper from its last point back to its first is skipped too, and the body covers that place.
 */
export const drawing: Drawing = {
  roomy: true,
  nodes: [
    part(
      [130.2, 55.1, 274.4, 267.2],
      paint(coral, upper),
      paint(pink, shade(stretch(upper, 0, 3), '246,82 218,82 186,92')),
    ),
    part(
      [62.8, 180.6, 253.7, 279.4],
      paint(coral, lower),
      paint(pink, shade(stretch(lower, 10, 14), '134,218 124,242 117,275')),
    ),
    part(
      [62.8, 55.7, 274.5, 279.6],
      around(stretch(lower, 1, 2)),
      around(stretch(lower, 6, 13)),
      around(stretch(lower, 2, 3)),
      around(stretch(upper, 0, 6)),
      around(stretch(upper, 12, 16)),
      around(stretch(upper, 8, 11)),
      around(stretch(upper, 6, 8)),
      on('264,104 266,140 261,186 249,222', 1.3),
      on('146,206 134,218 124,242 117,275', 1.4),
      on('262,86 246,82 218,82 186,92', 1.4),
      around(stretch(upper, 10, 12)),
      on('236,222 238,240 220,254 196,252 188,244', 1.3),
      paint(ink, shadow),
      around(shadow, 0.9),
    ),
    fitted([185.9, 224.2, 202.6, 236.6], paint(lilac, stud), around(stud, 1.5)),
    fitted([132.1, 262, 145.1, 270.3], paint(ink, hole), around(hole, 0.9)),
    fitted([208.4, 79.6, 261.6, 109], paint(ink, area('209,89! 234,80 261,86! 242,92 228,109!'))),
    fitted([152, 256.9, 164.6, 265.6], paint(ink, other), around(other, 0.9)),
    part([56, 58.9, 204.6, 205.3], paint(lilac, body)),
    part(
      [130.8, 90.8, 204.6, 205.3],
      paint(violet, shade(stretch(body, 7, 8), '131,203.6 133,180')),
      paint(violet, shade(stretch(body, 5, 7), '140,184 190,91')),
    ),
    part([58.6, 58.9, 194.1, 188.2], paint(night, screen)),
    part(
      [55.9, 58.7, 195.9, 206.5],
      around(screen, 1.5),
      around(stretch(body, 6, 11), 2.3),
      on('64,170 100,182 130,189', 1.2),
      on('190,62 195,69 194,77', 1.2),
    ),
    fitted(
      [132.1, 162, 163.3, 204.2],
      on('133.4,188 132.4,204', 1.5),
      on('147,187 146,199', 1.5),
      on('155,178 154.2,188', 1.5),
      on('162.4,163 161.8,172', 1.5),
    ),
    part(
      [133.7, 59.8, 204.4, 160.1],
      paint(ink, area('178,158! 181,150! 184,158!')),
      paint(ink, area('134,159.4! 150,159.4! 150,160!')),
      paint(ink, area('195,72! 197,78! 194,80!')),
      around(stretch(body, 2, 6)),
    ),
    fitted(
      [180.1, 129.2, 202.8, 156.8],
      paint(lilac, crown),
      paint(violet, ellipse(193, 144, 6.6, 11, 24)),
      on('190.6,153 188,145 193,135', 1.3),
      around(crown, 1.6),
    ),
    fitted(
      [184.7, 82.4, 211.5, 93.9],
      on('202,93 211,89', 1.6),
      paint(ink, area('185,83! 185.1,83! 185,83.1!')),
    ),
    fitted(
      [37.6, 30, 182.6, 218],
      on('50,96 40,122 39,150', 2),
      on('104,38 136,31 170,36', 2),
      on('160,190 168,206 182,213', 1.6),
      around(ellipse(56, 78, 4.2, 4.2), 1.7),
    ),
    fitted(
      [77.3, 89.6, 155.7, 154.4],
      paint(coral, stroke(ellipse(90, 141, 10, 10.4), 4.4)),
      paint(lime, stroke(ellipse(149, 96, 4.8, 4.8), 2.8)),
    ),
    fitted(
      [158.9, 101.6, 177.6, 120.9],
      ...[
        '168,101.6! 171,108 177.6,111! 168,108.4',
        '168,101.6! 165,108 158.9,111! 166,111',
        '158.9,111! 165,114 168,120.9! 168,113.6',
        '168,120.9! 171,114 177.6,111! 170,111',
      ].map((side) => paint(sand, area(side))),
    ),
    fitted([111.2, 121.9, 153.7, 160.5], paint(lime, square), around(square)),
    fitted([69.3, 58, 125.8, 109.8], paint(violet, tile), around(tile)),
  ],
};
