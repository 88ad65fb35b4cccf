/*
 * Composes a sports bag with a mat, a racket, a bottle and headphones sticking out of it. These
 * four are drawn around their own origin, then turned and shifted into the bag's mouth. They come
 * after the plum mouth and before the violet front, which hides their lower ends.
 */
import { type Drawing, inked, inkLine, paint, place, rays } from '../drawing';
import { scale, shift, turn } from '../outline';
import { coral, cream, ink, lime, orange, pear, pink, plum, sky, violet } from '../palette';
import { area, block, ellipse, line, sparkle, stroke, tube } from '../pen';

const racket = [
  ...inked(violet, tube('0,60 0,130', 12), 1.6),
  paint(cream, ellipse(0, 0, 36, 46)),
  ...[-24, -12, 0, 12, 24].map((x) => {
    // Half the height of the 36 by 46 ellipse at this x, so that the string ends on its edge: x =
    // 24 gives 46 × √(1 − 4/9) ≈ 34.3. The frame, painted later, covers the string ends.
    const y = 46 * Math.sqrt(1 - (x / 36) ** 2);
    return inkLine(`${x},${-y} ${x},${y}`, 1.1);
  }),
  ...[-36, -24, -12, 0, 12, 24, 36].map((y) => {
    const x = 36 * Math.sqrt(1 - (y / 46) ** 2);
    return inkLine(`${-x},${y} ${x},${y}`, 1.1);
  }),
  paint(ink, stroke(ellipse(0, 0, 38, 48), 9.5)),
  paint(coral, stroke(ellipse(0, 0, 38, 48), 6.2)),
];

const bottle = [
  ...inked(sky, area('-17,-10/8 17,-10/8 17,90! -17,90!')),
  paint(cream, block(-9, 30, 4, 50, 2)),
  inkLine('4,8 14,8', 1.3),
  inkLine('4,22 14,22', 1.3),
  inkLine('4,36 14,36', 1.3),
  ...inked(lime, block(0, -18, 30, 16, 4)),
  ...inked(lime, block(0, -32, 12, 14, 4), 1.5),
];

/**
 * The pink band lies on a wider ink one, which leaves (12 − 8.4) / 2 = 1.8 units of ink on either
 * side.
 */
const headphones = [
  paint(ink, line('-34,10 -30,-30 0,-46 30,-30 34,10', 12)),
  paint(pink, line('-34,10 -30,-30 0,-46 30,-30 34,10', 8.4)),
  ...inked(plum, block(-33, 14, 18, 36, 8)),
  ...inked(plum, block(33, 14, 18, 36, 8)),
];

const mat = [
  ...inked(lime, area('-20,0! 20,0! 20,110! -20,110!')),
  ...inked(pear, ellipse(0, 0, 20, 11)),
  paint(ink, line('-11,0 0,-7 10,0 0,5 -6,1 1,-2', 1.4)),
  ...inked(orange, tube('-20,34 0,43 20,34', 6), 1.4),
];

/**
 * Filled and inked first, then inked again, because the plum panel along the bottom paints over
 * the inner half of the first line.
 */
const bag = area('52,176/10 260,176/10 272,196 276,262/12 156,272 36,262/12 40,196');

export const drawing: Drawing = {
  nodes: [
    ...inked(plum, area('58,180 80,164 156,158 232,164 254,180 156,196')),
    ...place(mat, turn(-13, 0, 0), shift(84, 104)),
    ...place(racket, turn(9, 0, 0), shift(146, 82)),
    ...place(bottle, turn(5, 0, 0), shift(206, 122)),
    ...place(headphones, scale(0.92, 0.92, 0, 0), turn(20, 0, 0), shift(240, 162)),
    ...inked(violet, bag),
    paint(plum, area('37,236! 98,246 216,246 275,236! 276,262/12 156,272 36,262/12')),
    inkLine('37,236 98,246 216,246 275,236', 1.5),
    paint(ink, stroke(bag, 1.9)),
    paint(ink, line('58,188 108,193 204,193 254,188', 1.5)),
    ...inked(coral, tube('92,252 92,214 108,158 156,142 204,158 220,214 220,252', 9), 1.6),
    ...inked(pink, block(156, 142, 34, 15, 6), 1.5),
    ...inked(cream, block(156, 219, 54, 30, 7), 1.5),
    paint(ink, ellipse(147, 215, 2, 3)),
    paint(ink, ellipse(165, 215, 2, 3)),
    inkLine('148,222 156,227 164,222', 1.7),
    ...rays(150, 88, 68, 80, -125, -100, -75, -50),
    ...inked(pear, sparkle(46, 66, 11, 15), 1.5),
    ...inked(orange, ellipse(270, 84, 5, 5), 1.4),
  ],
};
