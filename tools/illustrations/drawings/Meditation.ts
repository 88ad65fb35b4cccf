import { type Drawing, inked, inkLine, paint, place } from '../drawing';
import { scale, shift } from '../outline';
import {
  brown,
  coral,
  cream,
  ink,
  lilac,
  lime,
  orange,
  pear,
  plum,
  violet,
  warmSkin,
} from '../palette';
import { area, dash, ellipse, sparkle, tube } from '../pen';
import { features } from '../people';

const arm = [
  ...inked(warmSkin, tube('-36,-40 -62,-8 -74,30', 24, 19, 14)),
  ...inked(lime, tube('-30,-46 -44,-34', 30, 28)),
  ...inked(warmSkin, ellipse(-76, 34, 10, 7, 10), 1.6),
  inkLine('-82,30 -78,34 -82,38', 1.3),
];

const leg = [
  ...inked(violet, tube('-12,38 -60,34 -92,52 -58,66 10,70', 34, 34, 30, 27, 22)),
  inkLine('-84,42 -78,50 -80,58', 1.4),
];
const foot = inked(warmSkin, area('6,60! 24,56 40,62 40,72 20,78 6,78!'), 1.7);

export const drawing: Drawing = {
  nodes: [
    // So calm that the mat has left the floor.
    paint(plum, ellipse(156, 290, 66, 4.6)),
    ...inked(
      coral,
      area('26,244! 92,252 156,246 220,240 286,248! 284,264! 220,256 156,262 92,268 28,260!'),
    ),
    ...[27, 285].flatMap((x) =>
      [0, 5, 10].map((y) => inkLine(`${x},${248 + y} ${x < 100 ? 14 : 298},${250 + y}`, 1.5)),
    ),
    ...place(
      [
        ...inked(warmSkin, tube('0,-74 0,-50', 22, 26)),
        ...inked(lime, area('-40,-50 -14,-58! 0,-48 14,-58! 40,-50 36,-16 34,50! -34,50! -36,-16')),
        inkLine('-20,20 -8,26', 1.4),
        paint(violet, ellipse(0, 58, 40, 17)),
        ...place(leg, scale(-1, 1, 0, 0)),
        ...place(foot, scale(-1, 1, 0, 0)),
        ...leg,
        ...foot,
        ...arm,
        ...place(arm, scale(-1, 1, 0, 0)),
        ...inked(brown, ellipse(0, -148, 15, 14)),
        ...inked(brown, area('-33,-92 -34,-124 0,-142 34,-124 33,-92 20,-78 -20,-78')),
        ...inked(warmSkin, area('-27,-106 -20,-126 0,-131 20,-126 27,-106 20,-76 0,-64 -20,-76')),
        ...inked(brown, area('-30,-98! -32,-124 0,-140 32,-124 30,-98! 20,-118 0,-127! -20,-118')),
        ...place(features('asleep', coral), scale(0.82, 0.82, 0, 0), shift(0, -99)),
        ...inked(coral, tube('-11,-138 0,-135 11,-138', 5), 1.3),
      ],
      shift(156, 172),
    ),
    ...inked(pear, sparkle(58, 96, 12, 16), 1.5),
    ...inked(pear, sparkle(250, 70, 10, 14), 1.5),
    ...inked(orange, ellipse(84, 52, 5, 5), 1.4),
    ...inked(lilac, ellipse(262, 132, 5, 5), 1.4),
    ...inked(cream, ellipse(42, 152, 4, 4), 1.3),
    paint(ink, dash('52,274 60,281 76,283', 2)),
    paint(ink, dash('260,270 252,278 236,281', 2)),
  ],
};
