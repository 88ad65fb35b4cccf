import { type Drawing, inked, inkLine, paint, place, rays } from '../drawing';
import { scale, shift } from '../outline';
import { coral, cream, ink, lime, mist, orange, pear, pink, plum, violet } from '../palette';
import { area, block, dash, ellipse, sparkle, tube } from '../pen';
import { features } from '../people';

// A bicycle from the front: its lamp looks out from under the helmet.
const helmet = area('106,134! 104,98 128,66 156,58 184,66 208,98 206,134! 184,126 156,123 128,126');

export const drawing: Drawing = {
  nodes: [
    ...inked(plum, block(156, 236, 20, 92, 10)),
    ...[204, 218, 232, 246, 260].map((y) => inkLine(`149,${y} 156,${y + 5} 163,${y}`, 1.4)),
    ...inked(coral, tube('156,186 138,200 138,240', 9), 1.6),
    ...inked(coral, tube('156,186 174,200 174,240', 9), 1.6),
    ...inked(cream, ellipse(138, 240, 6.5, 6.5), 1.5),
    ...inked(cream, ellipse(174, 240, 6.5, 6.5), 1.5),
    ...inked(violet, tube('48,158 74,146 110,162 156,176 202,162 238,146 264,158', 9), 1.7),
    ...inked(coral, tube('34,166 62,151', 15), 1.7),
    ...inked(coral, tube('278,166 250,151', 15), 1.7),
    ...[42, 48, 54].map((x) =>
      inkLine(`${x - 3},${166 - (x - 42) / 2} ${x},${157 - (x - 42) / 2}`, 1.2),
    ),
    ...[270, 264, 258].map((x) =>
      inkLine(`${x + 3},${166 - (270 - x) / 2} ${x},${157 - (270 - x) / 2}`, 1.2),
    ),
    ...inked(lime, area('214,146! 212,130 226,122 240,130 240,144!')),
    ...inked(lime, ellipse(226, 121, 4, 3), 1.3),
    ...inked(pear, ellipse(156, 146, 43, 41)),
    paint(cream, ellipse(156, 147, 34, 32)),
    ...place(features('smile', pink), scale(1.05, 1.05, 0, 0), shift(156, 141)),
    paint(ink, tube('114,128 120,164 150,189', 3, 3)),
    paint(ink, tube('198,128 192,164 162,189', 3, 3)),
    ...inked(orange, block(156, 190, 16, 9, 3), 1.5),
    ...inked(coral, helmet, 1.9),
    ...inked(mist, tube('156,72 156,104', 6, 13, 7), 1.5),
    ...inked(mist, tube('134,79 128,108', 6, 12, 6), 1.5),
    ...inked(mist, tube('178,79 184,108', 6, 12, 6), 1.5),
    ...rays(226, 128, 26, 36, -100, -65, -30),
    ...inked(pear, sparkle(56, 92, 11, 15), 1.5),
    paint(ink, dash('112,284 156,287 200,284', 2.4)),
  ],
};
