import { type Drawing, inked, inkLine, paint, place, rays } from '../drawing';
import { scale, shift } from '../outline';
import {
  brown,
  coral,
  cream,
  darkSkin,
  ink,
  lightSkin,
  lime,
  night,
  orange,
  pear,
  pink,
  plum,
  violet,
  warmSkin,
} from '../palette';
import { area, ellipse, sparkle, stroke, tube } from '../pen';
import { features } from '../people';

const curls = [
  [-38, -6],
  [-42, -28],
  [-28, -48],
  [-6, -57],
  [17, -53],
  [35, -36],
  [42, -14],
  [37, 4],
] as const;

/** Head around 0,0; neck and shoulders below. */
const left = [
  ...curls.map(([x, y]) => paint(ink, ellipse(x, y, 18.6, 18.6))),
  ...curls.map(([x, y]) => paint(night, ellipse(x, y, 17, 17))),
  paint(night, ellipse(0, -20, 38, 34)),
  ...inked(darkSkin, tube('0,30 0,66', 25, 27)),
  ...inked(violet, area('-60,132! -54,74 -28,60 -13,54! 0,68 14,54! 30,60 56,76 62,132!')),
  ...inked(darkSkin, area('-31,-6 -24,-30 0,-37 24,-30 31,-6 24,26 0,42 -24,26')),
  paint(night, area('-33,-8 -30,-36 0,-46 30,-36 33,-8! 22,-24 0,-29 -22,-24')),
  ...inked(lime, ellipse(-33, 22, 4.5, 7), 1.4),
  ...inked(lime, ellipse(33, 22, 4.5, 7), 1.4),
  ...place(features('glad', coral), scale(0.88, 0.88, 0, 0), shift(0, 2)),
];

const middle = [
  ...inked(orange, ellipse(2, -52, 18, 16)),
  ...inked(lightSkin, tube('0,30 0,66', 25, 27)),
  ...inked(coral, area('-62,118! -56,76 -30,60 -13,55! 0,68 14,55! 30,60 58,76 64,118!')),
  ...inked(orange, area('-35,24 -40,-12 -22,-42 2,-46 26,-40 39,-12 35,24 20,30 -20,30')),
  ...inked(lightSkin, area('-30,-4 -23,-26 0,-31 23,-26 30,-4 24,27 0,42 -24,27')),
  ...inked(
    orange,
    area('-33,-2! -34,-28 -10,-43 20,-40 35,-18 33,-2! 24,-18 8,-27! -12,-12 -33,-2'),
  ),
  ...place(features('smile'), scale(0.88, 0.88, 0, 0), shift(0, 3)),
  paint(ink, stroke(ellipse(-11.5, 3, 9, 8.5), 1.8)),
  paint(ink, stroke(ellipse(11.5, 3, 9, 8.5), 1.8)),
  inkLine('-3,2 0,0 3,2', 1.8),
];

const right = [
  ...inked(warmSkin, tube('0,30 0,66', 28, 30)),
  ...inked(lime, area('-62,134! -56,76 -30,60 -14,55! 0,66 15,55! 30,60 58,76 64,134!')),
  ...inked(warmSkin, ellipse(-32, 2, 5.5, 8), 1.6),
  ...inked(warmSkin, ellipse(32, 2, 5.5, 8), 1.6),
  ...inked(warmSkin, area('-31,-6 -25,-30 0,-36 25,-30 31,-6 25,28 0,42 -25,28')),
  ...inked(brown, area('-32,2! -24,12 0,9 24,12 32,2! 30,32 16,47 0,51 -16,47 -30,32')),
  ...place(features('grin', coral), scale(0.88, 0.88, 0, 0), shift(0, 0)),
  ...inked(plum, area('-34,-14! -34,-44 -14,-56 0,-58 14,-56 34,-44 34,-14!')),
  ...inked(violet, tube('-33,-16 0,-22 33,-16', 12), 1.6),
  ...inked(cream, ellipse(0, -60, 8, 8), 1.5),
];

const hand = (skin: string, flip: 1 | -1) =>
  place(
    [-9, -3, 3, 9].flatMap((x, i) =>
      inked(skin, tube(`${x},0 ${x - 1},${15 - Math.abs(i - 1.5)}`, 7.5), 1.3),
    ),
    scale(flip, 1, 0, 0),
  );

export const drawing: Drawing = {
  nodes: [
    ...place(left, shift(84, 132)),
    ...place(right, shift(230, 130)),
    ...place(middle, shift(157, 146)),
    ...place(hand(darkSkin, 1), shift(112, 212)),
    ...place(hand(warmSkin, -1), shift(203, 212)),
    ...rays(157, 100, 40, 52, -110, -90, -70),
    ...inked(pear, sparkle(30, 62, 10, 14), 1.5),
    ...inked(pink, ellipse(284, 66, 5, 5), 1.4),
  ],
};
