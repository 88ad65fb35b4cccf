/*
 * Draws three friends side by side: a bearded man in the middle, a younger friend waving on the
 * left and an older one with a ball on the right. Each has a pose for the head, which carries
 * points written around 0,0 to their place, while bodies are written straight in picture
 * coordinates. The man is painted first and the others over him; his hands come after all three,
 * so that they lie on his friends' shoulders.
 */
import { arm, joined, openHand } from '../body';
import { type Drawing, inked, inkLine, paint, rays, type Shape } from '../drawing';
import { curls, ear, glasses, halfProfile } from '../heads';
import {
  brown,
  coral,
  cream,
  darkSkin,
  ink,
  lightSkin,
  lilac,
  lime,
  orange,
  plum,
  violet,
  warmSkin,
} from '../palette';
import { area, ellipse, line, sparkle, tube } from '../pen';
import { type Pose, pose } from '../pose';

/**
 * A body doesn't follow its pose: moving a head here leaves neck and shirt behind, so change their
 * points as well.
 */
const middle = pose(156, 80, 0.5, 3);
const left = pose(98, 119, 0.47, 9);
const right = pose(214, 122, -0.47, -9);

/**
 * The finger lines start at 6,7, 0.5,10 and -5,9, the sharp notches of the outline; keep the two
 * in step.
 */
const handOnShoulder = (at: Pose): Shape[] => [
  ...at.inked(
    warmSkin,
    '-9,-3 -2,-7 8,-6 11,0 10,9 7.5,10 6,7! 5,13 2,14 0.5,10! -1,14 -4,14 -5,9! -7,11 -10,9',
    1.5,
  ),
  at.line('6,7 6,0', 1.1),
  at.line('0.5,10 0.5,0', 1.1),
  at.line('-5,9 -4.5,1', 1.1),
];

const man: Shape[] = [
  ...inked(warmSkin, area('144,96! 168,96! 169,124! 156,134 143,124!')),
  ...inked(ink, area('122,240! 190,240! 192,274! 156,278 120,274!')),
  ...inked(
    lime,
    area(
      '142,115! 156,125 170,115! 196,125 226,148! 196,180! 192,246! 156,250 120,246! 116,180! 86,146! 116,125',
    ),
  ),
  inkLine('137,118 156,132 175,118', 1.3),
  ...inked(coral, area('156,173! 148,166 144,158 149,152 156,157! 163,152 168,158 164,166'), 1.4),
  inkLine('144,226 156,231 170,230', 1.2),
  ...halfProfile(middle, {
    skin: warmSkin,
    eyes: 'laughing',
    mouth: 'laugh',
    square: true,
    beard: brown,
  }),
  ...middle.inked(
    brown,
    '-37,2! -43,-24 -32,-48 -8,-58 18,-63 40,-58! 36,-50! 44,-44! 38,-30 38,-14! 30,-32! 4,-32 -20,-34/6 -27,-18 -29,2!',
  ),
  middle.line('-14,-44 4,-49 24,-48', 1.2),
  ...ear(middle, warmSkin, -36),
];

/**
 * Set at the end of the arm, 40,138, so that hand and arm join without a gap.
 */
const wave = pose(40, 139, -0.28, -10);
/**
 * The curls come first, to lie behind the head, and the front hair follows the face. The shirt
 * covers the lower edge of the joined skin.
 */
const younger: Shape[] = [
  left.flat(ink, curls(-8, -18, 58, 56, 15)),
  ...joined(
    darkSkin,
    arm([78, 168, 46, 178, 40, 138], 1.1),
    wave.outline(openHand),
    area('86,132! 104,136! 104,149 120,156! 120,176! 80,176! 76,160! 85,150'),
  ),
  ...inked(plum, area('76,230! 124,230! 131,252 133,276! 100,274 70,266! 71,248')),
  ...inked(
    coral,
    area(
      '82,152! 88,162 97,165 104,160 107,151! 122,156 131,170 131,192 126,212 127,235! 100,239 73,234! 77,212 74,183! 63,187! 58,176 57,163! 70,157',
    ),
  ),
  inkLine('74,183 77,180 79,176', 1.3),
  inkLine('102,252 102,263 100,274', 1.3),
  inkLine('88,224 100,228 112,227', 1.2),
  ...halfProfile(left, { skin: darkSkin, eyes: 'open', mouth: 'laugh' }),
  left.flat(
    ink,
    '-40,4! -42,-34 0,-58 38,-40 40,-14! 31,-20 27,-29! 16,-27 8,-33! -4,-27 -14,-28! -20,-18 -28,-14! -30,4!',
  ),
  ...ear(left, darkSkin, -36),
  ...left.inked(lime, ellipse(-36, 29, 7, 9), 1.4),
];

const ball = pose(240, 220, 1, 20);
/**
 * Used twice: with "!" added it is a closed violet area, and as it stands an open ink line. The
 * side from 241,186 back to 244,159 thus gets no ink, and the sleeve runs into the shirt.
 */
const sleeve = '244,159 256,171 270,194 277,210 273,226! 260,222! 260,209! 241,186';
/**
 * The ball is painted before the arm, so the hand rests on it, and the sleeve then covers the top
 * of the arm.
 */
const older: Shape[] = [
  ...right.inked(cream, '-50,34 -52,-6 -40,-46 -4,-60 32,-48 46,-14 48,28 36,42! -34,46!'),
  ...inked(lightSkin, area('208,136! 225,134! 227,158! 217,170 207,158!')),
  ...inked(lilac, area('188,232! 238,232! 242,266! 212,274 181,276! 182,252')),
  inkLine('211,254 211,264 212,274', 1.3),
  ...inked(
    violet,
    area(
      '206,153! 216,165 228,152! 244,159! 256,204! 240,210! 239,238! 212,242 185,238! 186,214 181,190 183,170 191,159',
    ),
  ),
  ...inked(cream, area('206,150! 216,165! 207,169! 201,156!'), 1.4),
  ...inked(cream, area('227,149! 216,165! 227,168! 233,155!'), 1.4),
  inkLine('216,165 213,200 213,241', 1.3),
  ...ball.inked(orange, ellipse(0, 0, 24, 24)),
  ball.line('0,-24 2,0 0,24', 1.3),
  ball.line('-24,0 0,3 24,0', 1.3),
  ball.line('-16,-18 -9,0 -16,18', 1.3),
  ball.line('17,-17 12,0 17,17', 1.3),
  ...joined(
    lightSkin,
    tube('269,214 263,233', 10, 7),
    pose(263, 232, -0.23, -108).outline(openHand),
  ),
  paint(violet, area(`${sleeve}!`)),
  inkLine(sleeve),
  paint(cream, line('249,170 264,194 271,209 269,221', 2.2)),
  ...halfProfile(right, { skin: lightSkin, eyes: 'laughing', mouth: 'smile' }),
  ...right.inked(
    cream,
    '-36,36! -47,14 -46,-24 -28,-52 4,-58 30,-47 42,-22 41,-6! 30,-20 20,-36! 2,-23 -24,-14! -28,10',
  ),
  right.line('10,-46 -12,-36 -34,-26', 1.1),
  ...glasses(right),
];

export const drawing: Drawing = {
  nodes: [
    ...man,
    ...younger,
    ...older,
    ...handOnShoulder(pose(72, 159, 0.9, -22)),
    ...handOnShoulder(pose(243, 161, -0.9, 34)),
    ...rays(156, 76, 38, 50, -122, -90, -58),
    ...inked(lime, sparkle(252, 72, 9, 13), 1.4),
    ...inked(cream, sparkle(62, 62, 7, 10), 1.4),
  ],
};
