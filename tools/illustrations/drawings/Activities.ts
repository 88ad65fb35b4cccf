/*
 * Composes a phone showing a heart with a face, ringed by a plum line, with a dumbbell, a ball and
 * a rolled mat around it. The phone is drawn in its place and turned about its own centre. The
 * other three are drawn around 0,0, turned there and then shifted; the other order would swing
 * them away from their places. Nodes are painted in turn, so one half of the ring runs behind the
 * phone and the other in front.
 */
import { type Drawing, inked, inkLine, paint, place, rays, type Shape } from '../drawing';
import { shift, turn } from '../outline';
import {
  coral,
  cream,
  ink,
  lilac,
  lime,
  mist,
  night,
  orange,
  pear,
  pink,
  plum,
  violet,
} from '../palette';
import { area, block, ellipse, line, sparkle, stroke, tube } from '../pen';

const orbit = (points: string): Shape => paint(plum, line(points, 2.2));

const phone = [
  ...inked(violet, block(162, 158, 92, 156, 16)),
  ...inked(night, block(156, 156, 92, 156, 16)),
  paint(mist, block(156, 156, 78, 140, 10)),
  paint(
    coral,
    area('156,191! 134,172 121,148 129,127 146,125 156,138! 166,125 183,127 191,148 178,172'),
  ),
  paint(
    ink,
    stroke(
      area('156,191! 134,172 121,148 129,127 146,125 156,138! 166,125 183,127 191,148 178,172'),
      1.7,
    ),
  ),
  paint(ink, ellipse(146, 147, 2.2, 3.2)),
  paint(ink, ellipse(166, 147, 2.2, 3.2)),
  inkLine('147,158 156,164 165,158', 1.8),
  paint(violet, block(156, 206, 46, 7, 3.5)),
  paint(lilac, block(156, 94, 24, 5, 2.5)),
];

/**
 * Plates are 13 wide but their centres, 30 and 42, lie 12 apart, so the outer one, painted later,
 * covers one unit of the inner.
 */
const plate = (x: number, high: number, colour: string) =>
  inked(colour, block(x, 0, 13, high, 5), 1.6);
const dumbbell = [
  ...inked(cream, block(0, 0, 96, 9, 4), 1.6),
  ...plate(-30, 50, violet),
  ...plate(30, 50, violet),
  ...plate(-42, 34, lime),
  ...plate(42, 34, lime),
];

const ball = [
  ...inked(orange, ellipse(0, 0, 32, 32)),
  inkLine('-31,-6 0,4 31,-8', 1.5),
  inkLine('-4,-32 6,0 0,32', 1.5),
  inkLine('-22,-23 -9,0 -20,25', 1.5),
  inkLine('21,-24 17,0 23,22', 1.5),
];

const mat = [
  ...inked(lime, block(0, 0, 100, 34, 14)),
  ...inked(pear, ellipse(44, 0, 10, 17)),
  paint(ink, line('44,10 38,0 44,-10 49,0 45,5 42,0', 1.4)),
  ...inked(coral, tube('-22,-17 -17,0 -22,17', 6), 1.4),
  ...inked(coral, tube('12,-17 17,0 12,17', 6), 1.4),
];

/**
 * Both halves of the ring end at 44,214 and 268,198; move such a point in both or the ring breaks.
 */
export const drawing: Drawing = {
  nodes: [
    orbit('44,214 28,160 66,104 150,74 240,88 284,140 268,198'),
    ...place(phone, turn(7, 156, 156)),
    orbit('268,198 214,238 130,246 44,214'),
    ...place(dumbbell, turn(-24, 0, 0), shift(78, 88)),
    ...place(ball, turn(12, 0, 0), shift(244, 92)),
    ...place(mat, turn(-14, 0, 0), shift(84, 232)),
    ...inked(pear, sparkle(262, 222, 13, 17), 1.5),
    ...inked(pink, ellipse(38, 150, 6, 6), 1.4),
    ...rays(244, 92, 42, 54, -70, -40, -10),
    ...rays(78, 88, 50, 62, 190, 215, 240),
  ],
};
