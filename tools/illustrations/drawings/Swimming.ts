/*
 * Draws a swimmer diving into a pool, legs in the air and one arm reaching below the surface. The
 * water is painted first and the body over it, in the order head, legs, suit, arm. Skin and cloth
 * are filled whole, then inked in runs picked by stretch, which counts an outline's points from 0
 * and wraps past the last. Sides left without ink are where body parts meet or where a separate
 * line is drawn instead.
 */
import { type Drawing, fitted, inkLine, paint, part, type Shape, wrapper } from '../drawing';
import type { Outline } from '../outline';
import { colours, coral, ink, lime, mist, pear, sky, violet } from '../palette';
import { arc, area, ellipse, into, shade, sparkle, stretch, stroke, tube } from '../pen';

const { L: skin, c: sand } = colours;
const on = (points: string, width = 1.7): Shape => inkLine(points, width);
const around = (outline: Outline, width = 1.8): Shape => paint(ink, stroke(outline, width));

/**
 * Lies under the whole figure, so it cannot tint the arm; the arm gets its own pale layer later.
 */
const water = into(
  [37.6, 199.4, 282, 259.2],
  area(
    '60,200! 262,200! 278,204 282,216 268,228 246,231 240,242 222,248 200,250 190,258 166,259 146,252 120,250 112,240 90,238 62,236 54,224 40,218 38,206',
  ),
);
/**
 * Has 15 points, so the run from 13 to 17 wraps round the feet: points 13, 14, 0, 1 and 2. The end
 * at the hips gets no ink, as the suit is painted over it.
 */
const legs = into(
  [31, 74, 149, 142],
  area(
    '31,74! 42,75 52,83 70,86 96,96 122,101 149,114! 149,130 138,142! 112,128 88,112 66,103 50,96 42,88 34,80',
  ),
);
/**
 * With 11 points, the run from 10 to 11 is the closing side back to the start. The long lower edge
 * is a separate line that carries on past the suit to 168.4,193.6.
 */
const suit = into(
  [130, 115.6, 178.8, 188],
  area(
    '149,115.6! 164,124 174,140 178,160 179,180! 176,186 168,188! 156,180 146,166 136,152 130,137!',
  ),
);
/**
 * Points 4 and 10, near 211,221 and 200,222, lie where the arm meets the surface. The run between
 * them goes round the hand, and shade closes it at 201,221.4, so the sky layer at 0.4 opacity
 * covers just the part under water. New points must keep those indexes in step.
 */
const arm = into(
  [167.6, 158.6, 228, 251],
  area(
    '176,159! 186,168 194,184 203,205 211,221! 220,234 228,246! 225,251 218,247 208,238 200,222! 188,206 176,190 168,174!',
  ),
);
/**
 * Six points, so the run from 1 to 6 inks every side but the first. That one, towards the face, is
 * drawn separately with a thinner line.
 */
const cap = area('174.6,208! 182,196! 190,198 192.4,204 188,211 180,211.6');
/**
 * The run from 0 to 5 inks the profile from 171,188.4 down to 165,203.4. The remaining sides face
 * the cap and neck and stay without ink.
 */
const face = area(
  '171,188.4! 166,190 167,194! 165.6,196.6 167.4,199! 165,203.4! 170,206 174,205! 186,199 182,188.4!',
);

/** A star with its four sides inked one by one: upper left, lower left, upper right, lower right. */
const star = (fill: string, x: number, y: number, rx: number, ry: number): Shape[] => {
  // One outline feeds both the fill and the four inked sides, so they cannot drift apart.
  const outline = sparkle(x, y, rx, ry);
  // Sides are numbered clockwise from the top point: 0 upper right, 1 lower right, 2 lower left, 3
  // upper left. The fill comes first so that it does not cover the ink.
  return [
    paint(fill, outline),
    ...[3, 2, 0, 1].map((side) => around(stretch(outline, side, side + 1), 1.2)),
  ];
};

/**
 * Moving the surface means changing several places: the water, the line at y 200, the ripples, and
 * the arm's tint with the short line across it near y 220.
 */
export const drawing: Drawing = {
  roomy: true,
  nodes: [
    part([37.1, 198.7, 282.8, 259.7], paint(sky, water)),
    paint(ink, area('132,246.5! 132.05,246.5! 132,246.55!')),
    part([35.1, 198.8, 267.7, 201.7], on('36,200.4 150,200 266.6,200.2', 1.9)),
    part(
      [103.7, 209.1, 259.1, 230.4],
      on(arc([196, 219.6, 92, 10], 138, 236), 1.6),
      on('130,229.4 146,229.6', 1.5),
      on(arc([206, 219.6, 28, 7], -56, 56), 1.6),
      on(arc([200, 219.6, 54, 7], 134, 240), 1.6),
      on(arc([206, 219.6, 52, 10], -54, 50), 1.6),
    ),
    part(
      [164.9, 187.6, 186.4, 208.9],
      paint(skin, face),
      paint(skin, area('170,205! 176,201 178,205! 173.6,208.4!')),
    ),
    part(
      [164.3, 187.7, 193.7, 212],
      around(stretch(face, 0, 5), 1.3),
      around(stretch(cap, 1, 6), 1.5),
      on('174.6,208 177,202 182,196.4', 1.3),
      on('167.4,199 165,203.4! 169.6,205.4', 1.3),
      paint(ink, ellipse(168.2, 202, 0.6, 0.5)),
      on('167,194 170.4,194.6', 1.2),
    ),
    part(
      [172.1, 197.2, 191, 205.3],
      paint(
        lime,
        area('172.4,201 175,198.4 180,199! 190.6,197.6! 190.6,200.6! 180.4,203.6! 176,205 173,204'),
      ),
    ),
    part(
      [168.8, 196.9, 191, 206.4],
      on('172,201 173,205 177,205.4 190.4,201', 1.2),
      on('173,199.4 179,198.6 190,197.4', 1.2),
      on('179.4,199.6 180.6,203', 1),
      paint(ink, ellipse(175.8, 202, 2.6, 2, -14)),
    ),
    part([174.2, 195.7, 192.5, 211.7], paint(ink, cap)),
    part([30.8, 73.6, 149.7, 142.6], paint(skin, legs)),
    part(
      [30.2, 72.9, 143, 140.9],
      on('134,139 122,133 112,128 88,112'),
      on('122,101 132,106.4 142,111'),
      around(stretch(legs, 2, 5)),
      around(stretch(legs, 10, 13)),
      on('90,104 94,108 95,112', 1.4),
      around(stretch(legs, 13, 17)),
      on('53,87 54,90', 1.3),
      on('34,75.6 38,78', 1.2),
    ),
    part([130, 115.5, 179.1, 188.1], paint(coral, suit)),
    fitted(
      [131.6, 122, 178, 178.9],
      paint(violet, tube('164,128 167,140 173,150 172,162 177,174', 4, 5, 4)),
      paint(violet, tube('140,128 137,134 141,142', 5, 4)),
      paint(violet, tube('160,170 164,174 165,179', 3, 5, 3)),
      paint(violet, tube('141,148 149,152 150,162 158,168', 3, 5, 3)),
    ),
    part(
      [128.4, 115.5, 179.6, 194.4],
      on('168.4,193.6 164,186 156,180 146,166 136,152 130,137', 2),
      around(stretch(suit, 0, 5), 2),
      around(stretch(suit, 10, 11), 2),
    ),
    part(
      [140.3, 128.7, 169.3, 169.7],
      paint(mist, tube('144,131.4 154,145 161,156 165.6,167', 5)),
      around(tube('144,131.4 154,145 161,156 165.6,167', 5), 1.1),
    ),
    part([146.1, 163.7, 148.7, 177], on('147,164.6 148,170 147.4,176', 1.2)),
    part([167.4, 158.4, 228.2, 251.1], paint(skin, arm)),
    wrapper('G', { opacity: 0.4 }, [
      part([200.4, 220.4, 228.2, 251.1], paint(sky, shade(stretch(arm, 4, 10), '201,221.4'))),
    ]),
    part(
      [167.1, 158.1, 228.9, 251.4],
      around(stretch(arm, 10, 12), 1.6),
      around(stretch(arm, 0, 4), 1.7),
      on('183,172 187,178', 1.2),
      around(stretch(arm, 12, 14), 1.6),
      around(stretch(arm, 8, 10), 1.5),
      around(stretch(arm, 6, 8), 1.5),
      around(stretch(arm, 4, 6), 1.5),
      on('216,238 222,246', 1.1),
      on('219,236 225,245', 1.1),
    ),
    part([177, 218.5, 219.4, 221.8], on('178,220 198,221 218.6,219.6', 1.7)),
    part(
      [106.5, 147.7, 151.4, 193.3],
      on('108,148.6 120,164 128,182', 1.8),
      on('130,163 134,169', 1.8),
      on('137.6,174.6 150.4,192.4', 1.8),
    ),
    part(
      [203.5, 152.9, 208.8, 195.2],
      on('204.6,165.6 207.6,194.4', 1.8),
      on('204.6,153.8 204.8,159', 1.8),
    ),
    part([187.6, 136.9, 198.7, 149.6], ...star(pear, 193.2, 143.2, 5, 5.8)),
    part([195.3, 239.1, 203.9, 247.6], ...star(sand, 199.6, 243.4, 3.8, 3.8)),
  ],
};
