/*
 * Draws a tennis racket and a smiling ball with motion dashes. Both are built around their own
 * origin and then placed, the racket after a turn of 32 degrees about the centre of its head.
 */
import { type Drawing, inked, inkLine, paint, place, rays } from '../drawing';
import { shift, turn } from '../outline';
import { coral, cream, ink, lime, pink, plum, violet } from '../palette';
import { area, dash, ellipse, line, stroke, tube } from '../pen';

const [wide, high] = [52, 66];
/**
 * Half the length of a chord through an ellipse: reach(40, 52, 66) is about 42.2, so that string
 * runs from -42.2 to 42.2. The position must stay within across, or the root gives NaN.
 */
const reach = (at: number, across: number, along: number) =>
  along * Math.sqrt(1 - (at / across) ** 2);
const strings = [
  ...[-40, -30, -20, -10, 0, 10, 20, 30, 40].map((x) => {
    const y = reach(x, wide, high);
    return inkLine(`${x},${-y} ${x},${y}`, 1);
  }),
  ...[-50, -40, -30, -20, -10, 0, 10, 20, 30, 40, 50].map((y) => {
    // The radii swap places here because these strings run across.
    const x = reach(y, high, wide);
    return inkLine(`${-x},${y} ${x},${y}`, 1);
  }),
];

/**
 * The frame goes over the string ends. Its 12 wide ink stroke under an 8.4 wide coral one leaves a
 * 1.8 rim on both sides.
 */
const racket = [
  ...inked(coral, tube('-26,58 -16,82 0,100', 8), 1.6),
  ...inked(coral, tube('26,58 16,82 0,100', 8), 1.6),
  ...inked(violet, tube('0,96 0,170', 15, 17), 1.8),
  ...[108, 120, 132, 144, 156].map((y) => inkLine(`-8,${y + 5} 8,${y - 3}`, 1.4)),
  ...inked(plum, tube('-7,172 7,172', 9), 1.6),
  paint(cream, ellipse(0, 0, wide, high)),
  ...strings,
  paint(ink, stroke(ellipse(0, 0, wide + 3, high + 3), 12)),
  paint(coral, stroke(ellipse(0, 0, wide + 3, high + 3), 8.4)),
  paint(pink, line('-46,-32 -34,-54 -10,-67', 3)),
];

const ball = [
  ...inked(lime, ellipse(0, 0, 30, 30)),
  paint(cream, line('-25,-15 -6,-12 2,-29', 3)),
  paint(cream, line('-2,29 7,14 27,12', 3)),
  paint(ink, ellipse(-8, 0, 2.4, 3.6)),
  paint(ink, ellipse(7, -4, 2.4, 3.6)),
  ...inked(coral, area('-3,9! 4,8 10,4! 9,13 1,15'), 1.3),
];

/**
 * The rays share the ball's centre at 74,92, so move the two together.
 */
export const drawing: Drawing = {
  nodes: [
    ...place(racket, turn(32, 0, 0), shift(190, 112)),
    ...place(ball, shift(74, 92)),
    paint(ink, dash('42,142 60,168 92,184', 2.4)),
    paint(ink, dash('28,126 34,144 40,154', 2.4)),
    paint(ink, dash('70,196 84,204 104,208', 2.4)),
    ...rays(74, 92, 38, 50, 180, 215, 250, 285),
    paint(ink, dash('240,214 262,196 276,170', 2.4)),
    paint(ink, dash('256,224 272,212 284,196', 2.4)),
  ],
};
