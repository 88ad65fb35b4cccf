/*
 * Draws a person asleep under a spotted blanket, with a moon, stars and two letters Z. The bed is
 * built around its own origin, where the blanket's top edge lies at y 0, the head above it and the
 * foot below. It is then scaled, turned and shifted into place as a whole.
 */
import { type Drawing, inked, inkLine, paint, place } from '../drawing';
import { scale, shift, turn } from '../outline';
import {
  brown,
  coral,
  cream,
  ink,
  lightSkin,
  lilac,
  lime,
  mist,
  pear,
  plum,
  violet,
} from '../palette';
import { area, ellipse, line, sparkle, stroke, tube } from '../pen';
import { features } from '../people';

const blanket = area('-88,0/8 88,0/8 98,60 92,132/16 0,138 -92,132/16 -98,60');
/**
 * The as const keeps each entry a fixed pair, so x and y can be unpacked without fallbacks.
 */
const dots = [
  [-66, 44],
  [-24, 40],
  [20, 46],
  [62, 42],
  [-44, 72],
  [0, 76],
  [42, 72],
  [76, 74],
  [-76, 98],
  [-22, 104],
  [22, 104],
  [60, 104],
] as const;

/**
 * Index 0 counts as false, so the first toe gets the larger radii 5 and 5.6. The heights follow a
 * slight arch: 22.4, 22.6, 21.6, 20.6.
 */
const foot = [
  ...inked(lightSkin, tube('0,-16 0,12', 19, 24)),
  ...[-9.5, -3, 3, 9].flatMap((x, i) =>
    inked(lightSkin, ellipse(x, 23 - Math.abs(i - 0.6), i ? 3.6 : 5, i ? 4.4 : 5.6), 1.3),
  ),
];

/**
 * The head and foot come before the blanket and its cream fold, which hide the chin and the ankle.
 * The fingers come last, to grip the fold.
 */
const bed = [
  ...inked(
    mist,
    area('-78,-92 -60,-104 0,-98 60,-104 78,-92 74,-50 80,-8 60,0 0,-6 -60,0 -80,-8 -74,-50'),
  ),
  inkLine('-66,-90 -54,-82', 1.4),
  inkLine('66,-90 54,-82', 1.4),
  ...inked(brown, area('-40,-30 -46,-66 -24,-88 4,-94 32,-84 46,-58 42,-26 20,-8 -20,-8')),
  ...inked(lightSkin, area('-32,-46 -24,-70 0,-76 24,-70 32,-46 25,-14 0,2 -25,-14')),
  ...inked(
    brown,
    area('-36,-38! -38,-72 -8,-90 24,-82 38,-58 35,-38! 26,-56 6,-68! -12,-56 -36,-38'),
  ),
  ...place(features('asleep', coral), shift(0, -40)),
  ...place(foot, turn(-24, 0, 0), shift(74, 140)),
  paint(violet, blanket),
  ...dots.map(([x, y]) => paint(lilac, ellipse(x, y, 5, 5))),
  paint(ink, stroke(blanket, 1.9)),
  ...inked(cream, area('-90,-6/8 90,-6/8 92,20/8 0,24 -92,20/8')),
  ...[-38, 38].flatMap((x) =>
    [-7, 0, 7].flatMap((at) => inked(lightSkin, tube(`${x + at},-10 ${x + at},2`, 8.4), 1.4)),
  ),
];

/**
 * Offsets scale with size: zed(200, 26, 18, 4.2) goes through 200,26 then 218,23.84 then 201.08,44
 * and ends at 219.44,42.2.
 */
const zed = (x: number, y: number, size: number, width: number) =>
  paint(
    plum,
    line(
      `${x},${y}! ${x + size},${y - size * 0.12}! ${x + size * 0.06},${y + size}! ${x + size * 1.08},${y + size * 0.9}!`,
      width,
    ),
  );

export const drawing: Drawing = {
  nodes: [
    ...place(bed, scale(0.95, 0.95, 0, 0), turn(-8, 0, 0), shift(140, 138)),
    ...inked(lime, area('256,40! 226,52 224,88 254,104 276,92! 250,86 242,60'), 1.8),
    zed(186, 58, 13, 3.4),
    zed(200, 26, 18, 4.2),
    ...inked(pear, sparkle(284, 58, 8, 11), 1.4),
    ...inked(pear, sparkle(34, 84, 9, 12), 1.4),
    paint(ink, ellipse(268, 122, 2, 2)),
    paint(ink, ellipse(48, 52, 2, 2)),
  ],
};
