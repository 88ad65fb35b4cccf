import { arm, closedHand, joined, openHand } from '../body';
import { type Drawing, inked, inkLine, paint, type Shape } from '../drawing';
import { curls, ear, glasses, halfProfile } from '../heads';
import { coral, cream, darkSkin, ink, lilac, lime, pink, sand, violet, warmSkin } from '../palette';
import { area, block, dash, ellipse, tube } from '../pen';
import { pose } from '../pose';

const her = pose(96, 134, 0.48, 4);
const him = pose(220, 112, -0.48, -5);
const dumbbell = pose(152, 62, 1, -14);
const mug = pose(232, 208, 1);

const woman: Shape[] = [
  ...inked(
    violet,
    area('78,168! 112,168! 128,178 136,204 142,254! 62,254! 50,246 46,232 52,198 61,177'),
  ),
  inkLine('70,200 68,216 67,230', 1.5),
  ...her.inked(
    coral,
    '-2,-64 32,-52 48,-18 48,24 38,58! 46,76 26,104 -10,112 -46,96 -58,72! -44,52! -54,14 -54,-24 -36,-54',
  ),
  her.flat(pink, '-44,54! -14,76 36,62! 8,84 -22,80'),
  her.line('-44,52 -12,72 38,58', 1.4),
  her.line('-40,78 -8,96 26,88', 1.3),
  ...halfProfile(her, { skin: warmSkin, eyes: 'open', mouth: 'smile' }),
  her.flat(coral, '-22,42! -42,26! -44,-30! -4,-58! 36,-42! 42,-10! 30,-28 10,-38 -16,-24 -28,4'),
  her.line('39,-12 30,-28 10,-38 -16,-24 -28,4 -20,38', 1.7),
  her.line('30,-46 2,-51 -28,-34 -41,0', 1.2),
  ...inked(warmSkin, area('94,239! 104,238 120,236! 120,254! 94,254!'), 1.5),
  ...inked(lilac, area('89,235/2 97,236/2 96,254! 88,254!'), 1.4),
  inkLine('64,228 76,232 89,236'),
];

const man: Shape[] = [
  ...joined(
    darkSkin,
    arm([198, 166, 179, 192, 160, 164], 1.15),
    pose(161, 165, -0.29, -42).outline(openHand),
  ),
  ...inked(darkSkin, area('212,128! 232,126! 233,152! 221,164 211,152!')),
  ...inked(
    lime,
    area(
      '210,146! 221,160 234,145! 254,153 265,170 271,192! 254,198! 254,254! 194,254! 195,192! 178,184! 184,166 194,153',
    ),
  ),
  inkLine('195,192 197,180', 1.4),
  inkLine('254,198 251,181', 1.4),
  ...inked(cream, area('210,143! 221,160! 211,165! 205,150!'), 1.4),
  ...inked(cream, area('233,142! 221,160! 233,165! 239,149!'), 1.4),
  inkLine('221,160 219,200 219,253', 1.3),
  ...mug.inked(cream, tube('8,-6 16,-5 16,4 8,6', 3), 1.3),
  ...mug.inked(coral, '-11,-12/1 9,-12/1 8,12/5 -10,12/5', 1.5),
  ...joined(
    darkSkin,
    tube('262,198 267,222/6 248,212', 14, 13, 9),
    pose(251, 213, -0.25, -70).outline(closedHand),
  ),
  inkLine('237,205 243,207', 1),
  inkLine('236,209.5 242,211', 1),
  ...inked(lime, area('252,192! 270,186! 273,195! 254,201!'), 1.5),
  paint(ink, dash('229,191 226,185 230,179 228,173', 1.4)),
  him.flat(ink, curls(-4, -28, 42, 34, 14)),
  ...halfProfile(him, { skin: darkSkin, eyes: 'laughing', mouth: 'laugh', square: true }),
  him.flat(ink, '-39,4! -41,-32 0,-56 38,-34! 36,-24! 28,-34! 2,-35 -20,-32/6 -27,-18 -29,4!'),
  ...glasses(him),
  ...ear(him, darkSkin, -36),
];

export const drawing: Drawing = {
  nodes: [
    ...woman,
    ...man,
    ...inked(lilac, area('116,210/4 180,210/4 171,254/2 107,254/2')),
    ...inked(cream, ellipse(143, 232, 6, 6), 1.3),
    ...inked(sand, block(156, 259, 248, 10, 4)),
    paint(ink, area('58,264! 66,264! 61,282! 56,282!')),
    paint(ink, area('246,264! 254,264! 256,282! 251,282!')),
    ...inked(cream, area('116,36/16 188,36/16 188,80/10 192,96! 174,88/3 116,88/16')),
    ...dumbbell.inked(sand, block(0, 0, 48, 5, 2), 1.3),
    ...[-1, 1].flatMap((side) => [
      ...dumbbell.inked(coral, block(side * 19, 0, 6, 16, 2), 1.3),
      ...dumbbell.inked(violet, block(side * 13, 0, 7, 25, 2.5), 1.3),
    ]),
  ],
};
