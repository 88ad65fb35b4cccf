/*
 * Draws a worn sofa with a remote control and a box of popcorn on it, and a dumbbell on the floor
 * that has gathered cobwebs. Loose objects are built round their own origins, then turned and
 * shifted into place. The threads and the creature hanging beside them use canvas coordinates, so
 * they do not follow when the dumbbell is moved.
 */
import { type Drawing, inked, inkLine, paint, place } from '../drawing';
import { shift, turn } from '../outline';
import { coral, cream, ink, lilac, lime, night, orange, plum, violet } from '../palette';
import { area, block, dash, ellipse } from '../pen';

/**
 * Centred on the bar, so a negative x gives the matching plate on the other side. At 15 wide, the
 * plate at 32 ends at 39.5 and the one at 46 starts at 38.5, which leaves no gap between them.
 */
const plate = (x: number, high: number, colour: string) =>
  inked(colour, block(x, 0, 15, high, 5), 1.7);

/** Nobody has lifted it for a while. */
const dumbbell = [
  ...inked(cream, block(0, 0, 104, 10, 4), 1.6),
  ...plate(-32, 54, lime),
  ...plate(32, 54, lime),
  ...plate(-46, 38, coral),
  ...plate(46, 38, coral),
];

/**
 * Offsets from the middle of the popcorn box, painted before it. A kernel at y -8 reaches down to
 * -1, past the rim at -6, so the box hides its lower part.
 */
const kernels = [
  [-16, -14],
  [-4, -20],
  [9, -15],
  [18, -10],
  [-10, -8],
  [4, -9],
] as const;

/**
 * The legs are worked out from side and y: for side 1 and y 3 the points are 174,229, 182,229 and
 * 184,235, and side -1 mirrors them about x 174.
 */
export const drawing: Drawing = {
  nodes: [
    ...inked(violet, area('62,160! 58,104 76,84 156,80 236,84 254,104 250,160!')),
    inkLine('156,82 156,148', 1.5),
    ...[108, 204].map((x) => paint(ink, ellipse(x, 116, 2.4, 2.4))),
    ...inked(plum, block(76, 228, 12, 22, 3), 1.6),
    ...inked(plum, block(236, 228, 12, 22, 3), 1.6),
    ...inked(violet, area('48,186! 264,186! 262,220/8 50,220/8')),
    // The seat keeps the shape of whoever sat there.
    ...inked(
      lilac,
      area('70,150/10 110,148 134,160 156,163 178,160 202,148 242,150/10 240,190/8 72,190/8'),
    ),
    ...inked(violet, area('30,150 36,132 58,130 74,142 72,220/6 38,220/6')),
    ...inked(violet, area('282,150 276,132 254,130 238,142 240,220/6 274,220/6')),
    inkLine('44,146 54,142 62,148', 1.5),
    inkLine('268,146 258,142 250,148', 1.5),
    ...place(
      [
        ...inked(night, block(0, 0, 15, 40, 5), 1.5),
        ...inked(coral, ellipse(0, -12, 3.4, 3.4), 1),
        ...[-3, 3].flatMap((x) => [0, 7].map((y) => paint(cream, ellipse(x, y, 1.5, 1.5)))),
      ],
      turn(66, 0, 0),
      shift(116, 146),
    ),
    ...place(
      [
        ...kernels.flatMap(([x, y]) => inked(cream, ellipse(x, y, 8, 7), 1.4)),
        ...inked(coral, area('-26,-6! 26,-6! 18,24/5 -18,24/5')),
        paint(cream, area('-12,-5! -4,-5! -4,23! -9,23!')),
        paint(cream, area('6,-5! 14,-5! 10,23! 5,23!')),
      ],
      shift(196, 136),
    ),
    ...place(dumbbell, turn(-5, 0, 0), shift(128, 250)),
    ...[
      '106,229 148,246',
      '106,229 130,247',
      '106,229 114,249',
      '118,234 116,239 109,241',
      '129,238.6 124,244 112,245.6',
      '139,242.4 134,246.6',
    ].map((points) => inkLine(points, 1)),
    inkLine('174,222 174,196', 1.1),
    paint(ink, ellipse(174, 226, 5, 6)),
    ...[-1, 1].flatMap((side) =>
      [-3, 0, 3].map((y) =>
        inkLine(
          `174,${226 + y} ${174 + side * 8},${223 + y * 2} ${174 + side * 10},${229 + y * 2}`,
          1.1,
        ),
      ),
    ),
    ...inked(orange, ellipse(226, 256, 5, 4), 1.3),
    paint(ink, dash('60,282 140,285 224,280', 2.4)),
  ],
};
