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
  orange,
  pear,
  pink,
  plum,
  violet,
} from '../palette';
import { area, ellipse, sparkle, stroke, tube } from '../pen';
import { features } from '../people';

/** Heads around 0,0, shoulders below. */
const left = [
  ...inked(violet, area('-66,128! -62,82 -38,64 -12,56! 0,68 12,56! 38,64 62,82 66,128!')),
  ...inked(
    coral,
    area('-42,10 -40,-26 -18,-46 4,-48 30,-40 42,-14 40,20 36,46 44,66 18,80 -18,80 -44,66 -36,46'),
  ),
  ...inked(darkSkin, area('-28,-6 -22,-26 0,-33 22,-26 28,-6 22,26 0,40 -22,26')),
  inkLine('-32,40 -8,54 20,50', 1.5),
  inkLine('-28,60 0,70 30,58', 1.5),
  ...place(features('glad', pink), scale(0.84, 0.84, 0, 0), shift(0, 3)),
];

const right = [
  ...inked(lightSkin, tube('0,30 0,66', 28, 30)),
  ...inked(lime, area('-66,128! -60,78 -32,62 -15,56! 0,68 15,56! 32,62 60,78 66,128!')),
  ...inked(lightSkin, ellipse(-33, 2, 6, 9), 1.6),
  ...inked(lightSkin, ellipse(33, 2, 6, 9), 1.6),
  ...inked(lightSkin, area('-32,-8 -26,-36 0,-46 26,-36 32,-8 26,28 0,42 -26,28')),
  ...inked(brown, area('-33,4! -22,14 0,10 22,14 33,4! 31,34 16,50 0,54 -16,50 -31,34')),
  inkLine('-12,-38 0,-41 10,-39', 1.3),
  ...place(features('grin', coral), scale(0.88, 0.88, 0, 0), shift(0, 0)),
  paint(ink, stroke(ellipse(-12, -1, 10, 9), 1.9)),
  paint(ink, stroke(ellipse(12, -1, 10, 9), 1.9)),
  inkLine('-2.4,-2 0,-4 2.4,-2', 1.8),
];

const mug = [
  paint(ink, stroke(ellipse(17, 2, 8, 9), 4.6)),
  paint(cream, stroke(ellipse(17, 2, 8, 9), 1.8)),
  ...inked(cream, area('-15,-16! 15,-16! 13,18/4 -13,18/4')),
  paint(coral, area('0,11! -9,1 -5,-5 0,-1! 5,-5 9,1')),
];

export const drawing: Drawing = {
  nodes: [
    ...place(left, shift(92, 156)),
    ...place(right, shift(220, 156)),
    // One has the idea, the other the words for it.
    ...inked(cream, area('26,26/14 118,26/14 118,78/14 86,78! 80,94! 70,78! 26,78/14')),
    ...inked(pear, area('62,44 72,33 84,44 80,54! 66,54!'), 1.6),
    ...inked(orange, area('67,56! 79,56! 77,66/3 69,66/3'), 1.5),
    inkLine('70,52 72,45! 76,45 77,52', 1.2),
    ...rays(73, 50, 18, 25, -180, -150, -30, 0),
    ...inked(plum, area('172,18/14 284,18/14 284,74/14 240,74! 230,92! 222,74! 172,74/14')),
    paint(pear, tube('188,36 266,36', 6)),
    paint(pink, tube('188,48 250,48', 6)),
    paint(lime, tube('188,60 228,60', 6)),
    ...place(mug, shift(156, 262)),
    ...inked(darkSkin, tube('126,262 142,262', 13), 1.6),
    inkLine('134,256 142,258', 1.2),
    paint(ink, tube('150,236 146,229 152,222', 2)),
    paint(ink, tube('160,236 156,229 162,222', 2)),
    ...inked(pear, sparkle(146, 112, 9, 13), 1.4),
  ],
};
