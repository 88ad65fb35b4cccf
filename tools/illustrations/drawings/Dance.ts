import { type Drawing, inked, inkLine, paint, place, rays, type Shape } from '../drawing';
import { scale, shift, turn } from '../outline';
import {
  brown,
  coral,
  cream,
  ink,
  lime,
  orange,
  pear,
  pink,
  plum,
  violet,
  warmSkin,
} from '../palette';
import { area, ellipse, line, sparkle, tube } from '../pen';
import { features } from '../people';

const shoe = [
  ...inked(lime, area('-9,-12! 9,-12! 12,-2 28,4 30,13! -10,13!')),
  ...inked(cream, tube('-8,14 28,14', 5), 1.4),
];

const note = (x: number, y: number, degrees: number): Shape[] =>
  place(
    [
      ...inked(violet, ellipse(0, 0, 8, 6, -18), 1.6),
      ...inked(violet, ellipse(24, -4, 8, 6, -18), 1.6),
      paint(ink, line('7,-2 7,-34', 2.6)),
      paint(ink, line('31,-6 31,-38', 2.6)),
      paint(ink, line('7,-32 31,-36', 6)),
    ],
    turn(degrees, 12, -16),
    shift(x, y),
  );

const head = [
  ...inked(brown, area('-22,-10 -36,-30 -62,-30 -72,-8 -58,8 -66,24 -44,18 -26,8')),
  ...inked(warmSkin, area('-25,-6 -20,-26 0,-33 20,-26 25,-6 20,20 0,33 -20,20')),
  ...inked(brown, area('-27,4! -29,-24 -8,-40 18,-34 28,-10 26,2! 16,-16 0,-22 -16,-14')),
  ...inked(coral, tube('-27,-16 -12,-30 14,-35', 7), 1.4),
  ...place(features('glad', coral), scale(0.72, 0.72, 0, 0), shift(1, 0)),
];

export const drawing: Drawing = {
  nodes: [
    ...inked(
      pink,
      tube('248,82 282,58 264,30 238,48 258,86 292,120 276,152 252,140', 8, 8, 7, 6),
      1.5,
    ),
    ...place(shoe, turn(-28, 0, 0), shift(252, 214)),
    ...inked(plum, tube('156,178 218,162/26 240,206', 38, 32, 27)),
    ...place(shoe, shift(126, 272)),
    ...inked(plum, tube('142,180 108,220/26 126,262', 38, 34, 28)),
    ...inked(warmSkin, tube('132,116 88,116/18 78,58', 18, 15, 11)),
    ...inked(warmSkin, ellipse(76, 50, 9, 10, -10), 1.6),
    ...inked(warmSkin, tube('172,118 218,138/18 246,90', 18, 15, 11)),
    ...inked(warmSkin, ellipse(249, 83, 9, 10, 30), 1.6),
    ...inked(warmSkin, tube('152,90 152,120', 18, 20)),
    ...inked(
      coral,
      area('126,108 140,103! 152,113 164,103! 178,110 174,140 176,186! 126,186! 130,142'),
    ),
    ...inked(orange, tube('128,182 152,187 174,182', 9), 1.5),
    inkLine('136,124 140,134', 1.4),
    inkLine('168,126 164,136', 1.4),
    ...place(head, turn(-9, 0, 0), shift(150, 68)),
    ...note(40, 132, -10),
    ...note(196, 46, 12),
    ...rays(76, 50, 18, 30, -150, -115, -80),
    ...inked(pear, sparkle(58, 208, 11, 15), 1.5),
    inkLine('92,292 130,290 196,292', 1.8),
  ],
};
