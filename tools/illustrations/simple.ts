/** Simple pictures that stand in until a drawing has a source of its own in `drawings/`. */
import { type Drawing, inked, inkLine, paint, place, type Shape } from './drawing';
import type { Name } from './names';
import { scale, shift, turn } from './outline';
import * as c from './palette';
import { area, block, ellipse, line, sparkle, stroke } from './pen';

const w = 3;
const ink = (points: string, width = w): Shape => inkLine(points, width);
const solid = (fill: string, points: string): Shape[] => inked(fill, area(points), w);
const disc = (fill: string, x: number, y: number, rx: number, ry = rx, degrees = 0): Shape[] =>
  inked(fill, ellipse(x, y, rx, ry, degrees), w);
const slab = (fill: string, x: number, y: number, wide: number, high: number, r = 8, turned = 0) =>
  inked(fill, block(x, y, wide, high, r, turned), w);
const star = (x: number, y: number, r = 14): Shape[] =>
  inked(c.pear, sparkle(x, y, r, r * 1.25), 2);
const picture = (...shapes: (Shape | Shape[])[]): Drawing => ({ nodes: shapes.flat() });

const face = (skin: string, x: number, y: number, r = 46): Shape[] => [
  ...disc(skin, x, y, r, r * 1.1),
  ...[-1, 1].map((side) =>
    paint(c.ink, ellipse(x + side * r * 0.36, y - r * 0.05, r * 0.07, r * 0.1)),
  ),
];
const smile = (x: number, y: number, r = 16): Shape =>
  ink(`${x - r},${y} ${x},${y + r * 0.6} ${x + r},${y}`);
const frown = (x: number, y: number, r = 14): Shape =>
  ink(`${x - r},${y + r * 0.5} ${x},${y} ${x + r},${y + r * 0.5}`);
const zed = (x: number, y: number, s: number): Shape =>
  ink(`${x},${y}! ${x + s},${y}! ${x},${y + s}! ${x + s},${y + s}!`, 4);
const person = (shirt: string, skin: string, hair: string, x: number): Shape[] => [
  ...solid(shirt, `${x - 48},250! ${x - 42},190 ${x},168 ${x + 42},190 ${x + 48},250!`),
  ...solid(hair, `${x - 36},128 ${x},78 ${x + 36},128 ${x},150`),
  ...face(skin, x, 132, 30),
  smile(x, 144, 10),
];
const wheel = (x: number): Shape[] => [
  paint(c.plum, stroke(block(x, 184, 74, 74, 10), 8)),
  ink(`${x - 34},184 ${x + 34},184`, 1.5),
  ink(`${x},150 ${x},218`, 1.5),
];
const coin = (x: number, y: number, r: number, rim: string, front: string): Shape[] => [
  ...disc(rim, x + 6, y + 6, r * 0.85, r, 35),
  ...disc(front, x, y, r * 0.85, r, 35),
  paint(
    rim,
    line(
      `${x + r * 0.3},${y - r * 0.3} ${x},${y - r * 0.45} ${x - r * 0.2},${y - r * 0.15} ${x + r * 0.2},${y + r * 0.12} ${x},${y + r * 0.42} ${x - r * 0.32},${y + r * 0.28}`,
      6,
    ),
  ),
  paint(rim, line(`${x + r * 0.1},${y - r * 0.62} ${x - r * 0.1},${y + r * 0.6}`, 5)),
];
const coins = (rim: string, front: string): Drawing =>
  picture(
    coin(210, 98, 56, rim, front),
    coin(78, 196, 38, rim, front),
    coin(120, 112, 26, rim, front),
    star(264, 176),
  );
const tree = place(slab(c.lime, 156, 236, 200, 14, 6));

export const simple: Partial<Record<Name, Drawing>> = {
  Bike: picture(
    wheel(90),
    wheel(232),
    ...['90,184 126,108! 206,108! 150,184! 90,184', '126,108 150,184', '206,92 232,184'].map((p) =>
      paint(c.coral, line(p, 6)),
    ),
    ink('102,92 138,94', 9),
    ink('204,90 238,90 234,108', 5),
  ),
  Broke: picture(
    disc(c.rose, 152, 170, 84, 62),
    disc(c.pink, 226, 176, 18, 22),
    slab(c.rose, 112, 236, 22, 34, 6),
    slab(c.rose, 192, 236, 22, 34, 6),
    ink('140,108 152,134! 138,150! 158,176! 146,198', 4),
    paint(c.ink, ellipse(204, 152, 5, 6)),
    frown(196, 196, 10),
  ),
  Burnout: picture(
    solid(c.coral, '156,34! 196,90 226,116 240,196 156,262 72,196 92,110 128,104'),
    face(c.lightSkin, 156, 178, 50),
    frown(156, 200),
  ),
  CheckList: picture(
    slab(c.mist, 156, 156, 160, 200, 10, -6),
    ...[0, 1, 2, 3].flatMap((i) => [
      ...disc(c.lime, 104 + i * 4, 96 + i * 40, 11),
      ink(`${128 + i * 4},${96 + i * 40} ${206 + i * 4},${88 + i * 40}`),
    ]),
  ),
  CoffeeBreak: picture(
    solid(c.cream, '84,120! 212,120! 196,238/14 100,238/14'),
    disc(c.brown, 148, 120, 64, 14),
    ink('208,146 246,150 234,196 200,198', 8),
    ...[120, 148, 176].map((x) => ink(`${x},92 ${x + 8},76 ${x - 4},62 ${x + 4},46`)),
  ),
  Coins: coins(c.violet, c.lilac),
  CoinsGreen: {
    ...picture(
      place(
        coins(c.forest, c.lime).nodes.flatMap((node) => (node.kind === 'shape' ? [node] : [])),
        scale(31 / 39, 31 / 39, 0, 0),
        shift(0.5, 0),
      ),
    ),
    width: 249,
    height: 248,
  },
  Computer: picture(
    slab(c.mist, 156, 130, 190, 130, 10),
    slab(c.night, 156, 126, 168, 104, 5),
    slab(c.violet, 156, 218, 230, 20, 8),
    disc(c.lime, 126, 126, 16),
    ink('156,60 156,62'),
  ),
  Cycling: picture(
    solid(c.coral, '64,170 96,96 176,78 244,128 250,176! 64,180!'),
    ink('104,168 120,110', 7),
    ink('152,168 160,96', 7),
    ink('200,168 196,104', 7),
    ink('92,180 130,238 176,180'),
  ),
  EmployeeCare: picture(
    solid(c.coral, '156,196! 92,130 120,76 156,104! 192,76 220,130'),
    solid(c.warmSkin, '50,206/10 120,200 180,214 262,186 250,220 170,262 50,250/10'),
  ),
  ExerciseBad: picture(
    slab(c.violet, 156, 160, 200, 90, 24),
    slab(c.lilac, 156, 206, 216, 50, 16),
    slab(c.violet, 62, 196, 36, 84, 16),
    slab(c.violet, 250, 196, 36, 84, 16),
    slab(c.ink, 156, 174, 18, 44, 6, 60),
  ),
  ExerciseGood: picture(
    paint(c.ink, stroke(ellipse(156, 110, 40, 42), 18)),
    disc(c.violet, 156, 194, 66, 62),
    disc(c.lilac, 156, 196, 26),
    star(250, 86, 18),
  ),
  Exploration: picture(
    paint(c.sand, line('196,200 248,258', 22)),
    disc(c.cream, 138, 134, 84),
    disc(c.lilac, 138, 134, 66),
    ink('98,116 120,92 146,86', 5),
  ),
  Fighting: picture(
    ink('216,20 216,60', 5),
    slab(c.violet, 216, 146, 70, 170, 20),
    disc(c.coral, 148, 138, 34, 30),
    slab(c.cream, 106, 142, 22, 44, 5),
    paint(c.rose, line('96,142 40,170', 26)),
    star(192, 66, 14),
  ),
  Food: picture(
    disc(c.coral, 116, 136, 36),
    disc(c.orange, 190, 136, 36),
    disc(c.lime, 154, 112, 36),
    solid(c.violet, '60,156! 252,156! 222,232 156,244 90,232'),
    ink('154,78 162,56', 5),
  ),
  Headphones: picture(
    paint(c.ink, line('76,186 84,96 156,58 228,96 236,186', 18)),
    paint(c.mist, line('76,186 84,96 156,58 228,96 236,186', 11)),
    slab(c.coral, 78, 200, 40, 78, 16),
    slab(c.coral, 234, 200, 40, 78, 16),
    star(156, 150, 16),
  ),
  HiFive: picture(
    ...(
      [
        [112, c.darkSkin, -14],
        [200, c.lightSkin, 14],
      ] as const
    ).flatMap(([x, skin, lean]) =>
      place(
        [
          ...slab(skin, x, 220, 44, 100, 12),
          ...[-27, -9, 9, 27].flatMap((at) =>
            slab(skin, x + at, 112 + Math.abs(at) / 2, 17, 74, 8),
          ),
          ...slab(skin, x, 164, 74, 70, 22),
        ],
        turn(lean, x, 200),
      ),
    ),
  ),
  Meal: picture(
    disc(c.cream, 156, 160, 96, 90),
    disc(c.mist, 156, 160, 68, 62),
    disc(c.lime, 136, 144, 26),
    disc(c.coral, 184, 160, 24),
    solid(c.orange, '110,186 150,176 166,206 126,210'),
    ink('36,90 36,230', 6),
    ink('278,90 278,230', 6),
  ),
  Meditation: picture(
    face(c.warmSkin, 156, 84, 28),
    solid(c.violet, '124,124 188,124 196,206! 116,206!'),
    solid(c.plum, '66,226 110,196 156,214 202,196 246,226 156,246'),
    ink('126,134 92,176 78,212', 9),
    ink('186,134 220,176 234,212', 9),
  ),
  Message: picture(
    slab(c.lilac, 156, 164, 210, 138, 10),
    ink('54,102 156,184! 258,102', 4),
    disc(c.coral, 252, 98, 20),
  ),
  Money: picture(
    slab(c.lime, 150, 138, 210, 104, 8, -8),
    disc(c.cream, 150, 138, 32),
    solid(c.lightSkin, '112,280! 118,206 150,176 204,180 218,214 196,280!'),
    paint(c.forest, line('162,122 142,122 158,142 140,154', 6)),
  ),
  NutritionBad: picture(
    solid(c.coral, '74,130! 168,130! 156,244! 86,244!'),
    ...[84, 102, 120, 138, 156].map((x, i) => slab(c.orange, x, 106 - (i % 2) * 12, 12, 64, 3)),
    slab(c.violet, 226, 182, 60, 116, 8),
    ink('230,122 240,72! 260,66', 5),
  ),
  Phone: picture(
    slab(c.night, 156, 156, 116, 210, 18, 8),
    slab(c.lilac, 156, 156, 98, 184, 10, 8),
    disc(c.lime, 150, 130, 22),
    slab(c.coral, 152, 192, 60, 18, 8, 8),
  ),
  Planning: picture(
    slab(c.cream, 162, 170, 200, 140, 8),
    slab(c.coral, 162, 112, 200, 30, 6),
    ...[0, 1, 2, 3, 4, 5].map((i) => ink(`${84 + i * 31},88 ${84 + i * 31},112`, 5)),
    ...[0, 1, 2, 3, 4].map((i) => ink(`${95 + i * 33},128 ${95 + i * 33},238`, 1.5)),
    ink('64,164 260,164', 1.5),
    ink('64,200 260,200', 1.5),
  ),
  Report: picture(
    slab(c.cream, 156, 156, 160, 208, 8, 5),
    disc(c.violet, 136, 114, 34),
    disc(c.cream, 136, 114, 14),
    ...[0, 1, 2].map((i) => slab(c.lime, 116 + i * 34, 214 - i * 12, 20, 40 + i * 24, 3)),
  ),
  SleepBad: picture(
    slab(c.mist, 156, 214, 230, 96, 20),
    face(c.warmSkin, 156, 140, 46),
    frown(156, 164),
    slab(c.night, 228, 154, 34, 58, 6, 14),
  ),
  SleepingMask: picture(
    ink('40,150 272,150', 8),
    solid(c.mist, '66,150 96,112 156,122 216,112 246,150 216,194 168,176! 156,160 144,176! 96,194'),
    ink('96,152 112,164 128,152'),
    ink('184,152 200,164 216,152'),
    zed(230, 52, 28),
  ),
  SmartWatch: picture(
    slab(c.coral, 156, 156, 72, 240, 16),
    slab(c.lilac, 156, 156, 124, 124, 30),
    slab(c.night, 156, 156, 102, 102, 22),
    paint(c.lime, stroke(ellipse(156, 156, 28, 28), 8)),
    slab(c.lilac, 224, 156, 12, 26, 4),
  ),
  Swimming: picture(
    solid(c.sky, '30,196/12 282,196/12 262,252/12 52,252/12'),
    paint(c.darkSkin, line('48,92 150,140', 22)),
    paint(c.coral, line('130,130 186,178', 34)),
    disc(c.ink, 200, 186, 18),
    paint(c.darkSkin, line('196,176 240,212', 14)),
    ink('60,220 90,214 120,222'),
  ),
  Universe: picture(
    disc(c.violet, 156, 156, 70),
    paint(c.ink, stroke(ellipse(156, 156, 122, 30, -18), 10)),
    paint(c.lime, stroke(ellipse(156, 156, 122, 30, -18), 5)),
    star(60, 70),
    star(256, 230, 12),
  ),
  WeightTraining: picture(
    slab(c.cream, 156, 156, 260, 12, 5),
    ...[-1, 1]
      .flatMap((side) => [
        slab(c.violet, 156 + side * 84, 156, 24, 130, 8),
        slab(c.coral, 156 + side * 108, 156, 18, 92, 7),
      ])
      .flat(),
  ),
  Welcome: picture(
    slab(c.lilac, 156, 148, 130, 200, 6),
    solid(c.violet, '92,50! 168,72! 168,262! 92,246!'),
    disc(c.lime, 154, 164, 6),
    solid(c.coral, '70,258! 242,258! 262,286! 50,286!'),
  ),
  Work: picture(
    slab(c.sand, 156, 216, 250, 14, 5),
    ink('54,222 54,282', 7),
    ink('258,222 258,282', 7),
    slab(c.night, 144, 160, 110, 76, 6),
    slab(c.lilac, 144, 204, 140, 10, 4),
    ink('252,208 238,130! 214,106', 5),
    solid(c.coral, '196,118! 212,84 236,104!'),
  ),
  WorkColleagues: picture(
    person(c.violet, c.darkSkin, c.ink, 96),
    person(c.lime, c.lightSkin, c.brown, 216),
    slab(c.cream, 80, 52, 70, 36, 14),
    slab(c.coral, 226, 50, 70, 36, 14),
  ),
  Yoga: picture(
    tree,
    face(c.darkSkin, 156, 82, 20),
    ink('140,108 136,60 156,28', 8),
    ink('172,108 176,60 156,28', 8),
    solid(c.coral, '138,106 174,106 168,160! 144,160!'),
    ink('154,160 154,230', 12),
    ink('162,162 200,186 160,204', 10),
  ),
};
