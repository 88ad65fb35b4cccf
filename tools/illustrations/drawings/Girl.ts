import { type Drawing, inked, inkLine, paint, place, rays } from '../drawing';
import { shift, turn } from '../outline';
import { brown, coral, cream, lime, orange, pear, violet, warmSkin } from '../palette';
import { area, block, ellipse, sparkle, tube } from '../pen';
import { features, fist } from '../people';

const fringe = area(
  '100,126! 98,88 128,60 164,62 190,90 190,124! 182,104 160,90 138,98 116,92 106,108',
);

const head = [
  ...inked(brown, area('112,72 84,50 46,66 34,110 54,150 40,184 74,176 84,140 78,108 104,96')),
  inkLine('96,72 66,84 58,118 68,146', 1.4),
  ...inked(coral, ellipse(104, 80, 8, 14, -40), 1.5),
  ...inked(warmSkin, area('102,112 110,82 146,68 182,82 190,112 182,148 147,176 112,150')),
  ...inked(warmSkin, ellipse(189, 126, 7, 10, 12), 1.6),
  ...place(features('glad', coral), shift(143, 124)),
  ...inked(brown, fringe),
  inkLine('128,62 142,78 160,90', 1.3),
  ...inked(coral, tube('103,99 114,76 140,62', 9), 1.4),
];

const shirt = area('68,282! 74,238 104,216 124,208! 144,226 166,208! 196,214 224,240 228,282!');

export const drawing: Drawing = {
  nodes: [
    ...inked(warmSkin, tube('144,160 144,222', 32, 34)),
    ...inked(warmSkin, tube('206,246 250,226 252,160 248,126', 34, 34, 27, 22)),
    ...inked(lime, shirt),
    ...inked(lime, tube('206,248 238,240', 46, 42)),
    paint(lime, area('150,230 196,219 214,244 214,262 180,279 140,270')),
    inkLine('202,281 201,270 196,260', 1.5),
    inkLine('100,281 102,264 97,252', 1.5),
    ...inked(violet, sparkle(145, 256, 11, 13), 1.5),
    ...place(head, shift(0, 14)),
    ...place(inked(coral, block(0, 0, 30, 15, 5)), turn(-5, 0, 0), shift(249, 138)),
    inkLine('236,138 262,136', 1.2),
    ...place(fist(warmSkin), turn(-5, 0, 0), shift(247, 102)),
    ...rays(246, 98, 40, 54, -150, -120, -90, -60, -30),
    ...inked(pear, sparkle(190, 46, 11, 15), 1.5),
    ...inked(orange, ellipse(60, 40, 5, 5), 1.4),
    ...inked(cream, sparkle(28, 226, 9, 12), 1.4),
  ],
};
