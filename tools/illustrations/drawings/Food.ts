/*
 * Draws a bowl of fruit with a caterpillar coming out of the apple. Pineapple and apple are built
 * round their own origins and shifted into place, and the bowl is painted after the fruit so that
 * it hides their lower parts. The bowl's edge is then drawn again, because the band across it
 * covers some of the first outline.
 */
import { type Drawing, inked, inkLine, paint, place, rays } from '../drawing';
import { shift, turn } from '../outline';
import {
  brown,
  coral,
  cream,
  forest,
  ink,
  lilac,
  lime,
  orange,
  pear,
  pink,
  plum,
  violet,
} from '../palette';
import { area, dash, ellipse, sparkle, stroke, tube } from '../pen';

const bowl = area('36,160! 276,160! 266,206 232,244 196,254! 116,254! 80,244 46,206');

const apple = area(
  '0,-34! 16,-44 40,-36 46,-6 34,28 14,40 0,36 -14,40 -34,28 -46,-6 -40,-36 -16,-44',
);

/**
 * Offsets from the first grape at 142,142. The last two lie lowest, and their highlights would
 * fall behind the bowl's rim at y 160, so the drawing gives highlights to the first six.
 */
const grapes = [
  [0, 0],
  [17, -4],
  [34, -2],
  [8, 14],
  [25, 12],
  [42, 14],
  [16, 28],
  [33, 28],
] as const;

/** A slanting line from edge to edge of the pineapple. */
const chord = (slope: number, at: number) => {
  // Coefficients of the quadratic that comes from putting y = slope * x + at into the ellipse with
  // radii 36 and 52. Those radii must match the pineapple's body.
  const [a, b, c] = [
    1 / 36 ** 2 + slope ** 2 / 52 ** 2,
    (2 * slope * at) / 52 ** 2,
    at ** 2 / 52 ** 2 - 1,
  ];
  // The line has to cross the ellipse, or this is the root of a negative number and the points
  // become NaN. With slope 0.7 that means at must stay within about 57.7 of zero; the calls go up
  // to 36.
  const root = Math.sqrt(b * b - 4 * a * c);
  const end = (x: number) => `${x.toFixed(1)},${(slope * x + at).toFixed(1)}`;
  // The two roots are the left and right ends. Slope 0.7 through the centre runs from -32.4,-22.7
  // to 32.4,22.7.
  return inkLine(`${end((-b - root) / (2 * a))} ${end((-b + root) / (2 * a))}`, 1.3);
};

/**
 * The leaves come first so that the body covers their shared root at 0,-48. The outline is
 * repeated at the end to tidy the tips of the slanting lines.
 */
const pineapple = [
  ...[
    '0,-48 -26,-76 -40,-74',
    '0,-48 26,-76 40,-74',
    '0,-48 -14,-88 -20,-98',
    '0,-48 14,-88 20,-98',
    '0,-48 0,-90 0,-104',
  ].flatMap((points) => inked(forest, tube(points, 13, 11, 2), 1.5)),
  ...inked(orange, ellipse(0, 0, 36, 52)),
  ...[-36, -18, 0, 18, 36].flatMap((at) => [chord(0.7, at), chord(-0.7, at)]),
  paint(ink, stroke(ellipse(0, 0, 36, 52), 1.8)),
];

export const drawing: Drawing = {
  nodes: [
    ...place(pineapple, turn(10, 0, 0), shift(188, 122)),
    ...inked(
      lime,
      area('222,170! 256,152 272,118 268,88 260,78! 252,82! 250,108 232,136 204,152!'),
    ),
    inkLine('214,160 246,138 260,104 258,84', 1.5),
    ...place(
      [
        ...inked(coral, apple, 1.9),
        paint(pink, tube('-32,-2 -30,-18 -20,-28', 3, 7, 3)),
        paint(ink, tube('0,-33 2,-46 10,-56', 4, 3)),
        ...inked(lime, area('6,-46! 18,-62 40,-60! 30,-44 16,-42'), 1.5),
      ],
      shift(98, 130),
    ),
    // Somebody got to the apple first.
    paint(ink, ellipse(118, 128, 10, 9)),
    ...inked(lime, tube('118,130 134,124 138,108 132,98', 12, 13, 13), 1.6),
    inkLine('125,121 130,132', 1.2),
    inkLine('132,113 144,117', 1.2),
    paint(ink, ellipse(128, 97, 1.6, 2.2)),
    paint(ink, ellipse(135, 96, 1.6, 2.2)),
    inkLine('128,102 132,105 136,101', 1.4),
    inkLine('129,91 126,84', 1.3),
    inkLine('135,90 139,83', 1.3),
    ...grapes.flatMap(([x, y]) => inked(plum, ellipse(142 + x, 142 + y, 10.5, 10.5), 1.6)),
    ...grapes.slice(0, 6).map(([x, y]) => paint(lilac, ellipse(139 + x, 138.6 + y, 2.2, 2.6))),
    paint(ink, tube('158,133 154,122 160,114', 3)),
    ...inked(violet, bowl, 2),
    paint(lilac, area('38,172! 274,172! 272,186! 41,186!')),
    ...[60, 92, 124, 156, 188, 220, 252].map((x) => paint(coral, ellipse(x, 179, 4, 4))),
    inkLine('38,172 274,172', 1.5),
    inkLine('41,186 272,186', 1.5),
    paint(ink, stroke(bowl, 2)),
    ...inked(cream, area('112,254! 200,254! 206,268/4 106,268/4')),
    ...rays(98, 130, 56, 68, -165, -140, -115),
    ...inked(pear, sparkle(48, 66, 11, 15), 1.5),
    ...inked(brown, ellipse(286, 60, 4, 4), 1.3),
    paint(ink, dash('70,282 156,285 244,281', 2.4)),
  ],
};
