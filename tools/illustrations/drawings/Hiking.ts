/*
 * Draws a mountain landscape with a boot and a rucksack in the foreground. Both objects are built
 * in their own small coordinates and shifted into place as the scene is assembled. The scene is
 * layered from sun and hills through peak, snow and ground to trail and flag, with the objects on
 * top.
 */
import { type Drawing, inked, inkLine, paint, place, rays } from '../drawing';
import { shift } from '../outline';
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
  sand,
  violet,
} from '../palette';
import { area, block, ellipse, line, stroke, tube } from '../pen';

/**
 * The upper's outline is written twice with the same points: the brown patches share its edge and
 * cover the first ink, so it is stroked again after them. Change both strings together. The laces
 * drift forward by a squared term; the last one, i = 3, runs from 63,68 to 86.6,61.
 */
const boot = [
  ...inked(lilac, area('10,6! 26,-6 52,-4 58,10! 54,26 12,26')),
  ...inked(orange, area('6,12! 30,18 60,10! 66,52 96,62 118,78 122,100! 4,100! 10,56')),
  paint(brown, area('84,100! 88,76 104,66 118,78 122,100!')),
  paint(brown, area('4,100! 9,64! 32,76 36,100!')),
  inkLine('84,100 88,76 104,66', 1.5),
  inkLine('9,64 32,76 36,100', 1.5),
  paint(ink, stroke(area('6,12! 30,18 60,10! 66,52 96,62 118,78 122,100! 4,100! 10,56'), 1.9)),
  inkLine('44,26 48,60 76,74', 1.4),
  ...[0, 1, 2, 3].flatMap((i) =>
    inked(
      cream,
      tube(`${42 + i * 4 + i * i},${32 + i * 12} ${62 + i * 4 + i * i * 1.4},${28 + i * 11}`, 4.6),
      1.2,
    ),
  ),
  ...inked(
    cream,
    area(
      '0,98/4 126,98/4 128,112/4 112,112! 108,118! 96,118! 92,112! 78,112! 74,118! 62,118! 58,112! 46,112! 42,118! 14,118! 0,114/4',
    ),
  ),
];

/**
 * The straps come after the flap so that they cross it, and the buckles, centred at y 66, then
 * cover the strap ends at 70.
 */
const pack = [
  ...inked(violet, tube('4,34 -14,70 2,116', 9)),
  ...inked(lime, block(48, -8, 104, 28, 13)),
  ...inked(pear, ellipse(96, -8, 8, 14)),
  paint(ink, line('96,0 91,-8 96,-15 100,-8 97,-4', 1.3)),
  ...inked(coral, area('6,26 14,4 48,-2 82,4 90,26 96,116 48,128 0,116')),
  ...inked(pink, area('4,22 16,2 48,-4 80,2 92,22 90,48 48,60 6,48')),
  ...inked(violet, tube('28,0 28,70', 7), 1.4),
  ...inked(violet, tube('68,0 68,70', 7), 1.4),
  ...inked(cream, block(28, 66, 12, 9, 2), 1.4),
  ...inked(cream, block(68, 66, 12, 9, 2), 1.4),
  ...inked(pink, area('14,82/6 82,82/6 84,112 48,118 12,112')),
  inkLine('16,92 48,95 80,92', 1.3),
  ...inked(violet, tube('36,-22 48,-34 60,-22', 6), 1.4),
];

/**
 * Trail dots shrink as they climb, from 4.4 by 2.8 at y 210 to 2.3 by 1.6 at y 126. The shifts put
 * the lowest points of pack (128 + 140) and boot (118 + 150) on the same ground level, 268.
 */
export const drawing: Drawing = {
  nodes: [
    ...inked(orange, ellipse(88, 82, 24, 24)),
    ...inked(lime, area('22,226! 60,150 108,128 156,170 196,226!')),
    ...inked(forest, area('92,246! 204,56/14 284,236!')),
    ...inked(cream, area('176,103! 204,56/14 225,104! 217,113 211,101 201,119 190,102 183,113')),
    ...inked(sand, area('18,226 90,218 220,220 294,226 288,262 160,272 24,262')),
    ...[0, 1, 2, 3, 4, 5, 6].map((i) =>
      paint(
        cream,
        ellipse(146 + i * 7 + Math.sin(i * 1.6) * 5, 210 - i * 14, 4.4 - i * 0.35, 2.8 - i * 0.2),
      ),
    ),
    inkLine('204,63 204,34', 2),
    ...inked(coral, area('205,34! 228,41! 205,49!'), 1.5),
    ...place(pack, shift(182, 140)),
    ...place(boot, shift(44, 150)),
    ...rays(88, 82, 32, 43, 130, 170, 210, 250, 290, 330),
  ],
};
