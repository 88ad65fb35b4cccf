import { type Drawing, inked, inkLine, paint, place, rays } from '../drawing';
import { scale, shift } from '../outline';
import {
  brown,
  coral,
  cream,
  darkSkin,
  ink,
  lime,
  mist,
  orange,
  pear,
  pink,
  plum,
  sky,
  violet,
} from '../palette';
import { area, block, ellipse, sparkle, tube } from '../pen';
import { features, fist } from '../people';

const plates = [
  ...inked(plum, block(-106, 0, 14, 52, 5), 1.7),
  ...inked(violet, block(-92, 0, 16, 96, 7)),
  ...inked(coral, block(-75, 0, 15, 74, 6)),
  ...inked(cream, block(-64, 0, 7, 20, 2), 1.5),
];

const arm = [
  ...inked(darkSkin, tube('-54,126 -74,92 -48,54 -44,20', 36, 30, 26, 21)),
  inkLine('-66,78 -58,84 -50,82', 1.5),
];

/** It came along for the ride, and counts. */
const bird = [
  ...inked(lime, area('-16,2 -12,-14 2,-18 14,-10 16,2 8,13 -8,13')),
  ...inked(pear, area('-15,2! -26,-4! -22,8 -10,10!'), 1.4),
  ...inked(orange, area('14,-8! 25,-4! 14,0!'), 1.4),
  paint(ink, ellipse(7, -7, 1.9, 2.4)),
  inkLine('-3,14 -3,20', 1.6),
  inkLine('4,14 4,20', 1.6),
];

export const drawing: Drawing = {
  nodes: [
    ...inked(
      coral,
      area('92,282! 94,238 116,212 142,206! 156,216 170,206! 196,212 218,238 220,282!'),
    ),
    ...inked(darkSkin, tube('156,186 156,212', 34, 38)),
    paint(darkSkin, area('142,208! 156,219 170,208! 170,200! 142,200!')),
    inkLine('141,207 156,219 171,207', 1.7),
    ...place(arm, shift(156, 100)),
    ...place(arm, scale(-1, 1, 0, 0), shift(156, 100)),
    ...inked(cream, block(156, 100, 240, 9, 4), 1.7),
    ...place(plates, shift(156, 100)),
    ...place(plates, scale(-1, 1, 0, 0), shift(156, 100)),
    ...place(fist(darkSkin), scale(0.78, 0.78, 0, 0), shift(111, 101)),
    ...place(fist(darkSkin), scale(-0.78, 0.78, 0, 0), shift(201, 101)),
    ...inked(darkSkin, ellipse(123, 162, 6, 9), 1.6),
    ...inked(darkSkin, ellipse(189, 162, 6, 9), 1.6),
    ...inked(darkSkin, area('124,156 129,132 156,124 183,132 188,156 181,186 156,202 131,186')),
    ...inked(
      brown,
      area('123,154! 122,130 138,116 156,114 174,116 190,130 189,154! 180,138 156,134 132,138'),
    ),
    ...inked(mist, tube('123,144 156,135 189,144', 9), 1.5),
    ...place(features('grin', coral), scale(0.92, 0.92, 0, 0), shift(156, 162)),
    ...inked(sky, area('204,138! 210,148 206,155 200,151'), 1.4),
    ...place(bird, shift(156, 75)),
    ...rays(156, 72, 32, 42, -130, -90, -50),
    ...inked(pear, sparkle(56, 208, 12, 16), 1.5),
    ...inked(pink, ellipse(262, 196, 5, 5), 1.4),
  ],
};
