import { type Drawing, inked, inkLine, paint, place } from '../drawing';
import { scale, shift, turn } from '../outline';
import {
  coral,
  cream,
  darkSkin,
  ink,
  lime,
  night,
  orange,
  pear,
  pink,
  plum,
  violet,
} from '../palette';
import { area, block, ellipse, stroke, tube } from '../pen';
import { features } from '../people';

const squares = [0, 1, 2].flatMap((row) =>
  [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13]
    .filter((column) => (row + column) % 2 === 0)
    .map((column) => paint(ink, block(52 + column * 16, 44 + row * 14, 16, 14))),
);

const shoe = [
  ...inked(lime, area('-11,-8! 11,-8! 14,8 12,18! -12,18! -14,8')),
  ...inked(cream, tube('-11,19 11,19', 6), 1.4),
  inkLine('-6,0 6,0', 1.3),
  inkLine('-6,6 6,6', 1.3),
];

const head = [
  ...inked(darkSkin, ellipse(-25, 0, 5, 7), 1.5),
  ...inked(darkSkin, ellipse(25, 0, 5, 7), 1.5),
  ...inked(darkSkin, area('-24,-6 -19,-26 0,-32 19,-26 24,-6 19,22 0,34 -19,22')),
  ...inked(night, area('-26,-6! -27,-30 -12,-42 12,-42 27,-30 26,-6! 18,-22 -18,-22')),
  ...inked(coral, tube('-26,-15 0,-20 26,-15', 8), 1.4),
  ...place(features('glad', coral), scale(0.7, 0.7, 0, 0), shift(0, 2)),
];

const confetti = [
  [84, 96, coral, 20],
  [66, 130, violet, -30],
  [238, 104, orange, 40],
  [250, 196, violet, 10],
  [62, 210, lime, 60],
  [214, 124, pear, -20],
  [98, 238, pink, 15],
  [232, 236, coral, -40],
  [108, 120, orange, 70],
  [262, 146, lime, 30],
] as const;

export const drawing: Drawing = {
  nodes: [
    ...inked(violet, block(40, 160, 10, 240, 4)),
    ...inked(violet, block(272, 160, 10, 240, 4)),
    paint(cream, block(156, 58, 224, 42)),
    ...squares,
    paint(ink, stroke(block(156, 58, 224, 42, 2), 1.9)),
    ...inked(plum, tube('26,281 54,281', 9)),
    ...inked(plum, tube('258,281 286,281', 9)),
    ...confetti.flatMap(([x, y, colour, degrees]) =>
      inked(colour, block(x, y, 9, 6, 1, degrees), 1.2),
    ),
    ...place(shoe, turn(14, 0, 0), scale(0.9, 0.9, 0, 0), shift(186, 246)),
    ...inked(darkSkin, tube('170,196 200,216/12 186,246', 25, 21, 14)),
    ...inked(darkSkin, tube('142,196 136,232 140,262', 25, 19, 14)),
    ...place(shoe, shift(140, 266)),
    ...inked(darkSkin, tube('132,142 100,120/16 100,64', 19, 16, 12)),
    ...inked(darkSkin, tube('180,142 212,120/16 212,64', 19, 16, 12)),
    ...inked(darkSkin, ellipse(100, 55, 10, 11), 1.7),
    ...inked(darkSkin, ellipse(212, 55, 10, 11), 1.7),
    ...inked(coral, tube('97,76 108,76', 8), 1.4),
    ...inked(coral, tube('205,76 216,76', 8), 1.4),
    ...inked(darkSkin, tube('156,118 156,142', 20, 22)),
    ...inked(violet, area('126,180! 186,180! 194,214/4 162,216/4 156,200! 150,216/4 118,214/4')),
    ...inked(
      lime,
      area('126,134 138,130! 156,144 174,130! 186,134 182,158 186,190! 126,190! 130,158'),
    ),
    ...place(head, shift(156, 98)),
    ...inked(coral, tube('54,176 84,148 112,168 156,162 200,168 230,146 260,178', 11), 1.7),
    inkLine('140,161 172,161', 1.2),
  ],
};
