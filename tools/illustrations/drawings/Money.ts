/*
 * Draws a thick coin bearing a currency sign, with a hand pointing up at it. Two tilted ellipses
 * give the coin its depth: rim is the back edge and face the front, and the shading between them
 * is built from arcs of both. The sign is modelled around the origin, then scaled, turned and
 * fitted onto the face. Fills come before their ink, and the hand is painted after the coin so
 * that the raised finger overlaps it.
 */
import { type Drawing, inkLine, paint, part, type Shape } from '../drawing';
import { moved, type Outline, scale, turn } from '../outline';
import { colours, cream, forest, ink, lightSkin, lime, pear } from '../palette';
import {
  arc,
  area,
  cornered,
  dash,
  ellipse,
  into,
  line,
  path,
  sparkle,
  stretch,
  stroke,
  tube,
} from '../pen';

const around = (outline: Outline, width = 1.9): Shape => paint(ink, stroke(outline, width));

/**
 * Centre, two radii and tilt in degrees, spread into both ellipse and arc, so shading and outline
 * stay on the same curve.
 */
const face = [164.5, 84.5, 39.6, 53.4, 7] as const;
const rim = [151, 87.5, 38.1, 57.1, -11.4] as const;
const across = (from: string, to: string): Shape => paint(ink, line(`${from} ${to}`, 1.8));

const letter = tube('15,-12 7,-20 -7,-20 -14,-11 -7,-3 7,2 14,11 7,20 -7,20 -15,12', 9.5);
const end = area('-4.4,-23! -4.4,-34/2 4.4,-34/2 4.4,-23!');
/**
 * The upper stub is turned half a circle to make the lower one. Flattening puts the letter's
 * contour first and the stubs after it, and signLines depends on that order.
 */
const sign = into(
  [153.4, 51.4, 188.6, 115.6],
  moved([letter, end, moved(end, turn(180, 0, 0))].flat(), scale(0.8, 1, 0, 0), turn(9, 0, 0)),
);
/**
 * Counted before the sign is moved but used on the moved contour, so it relies on those moves
 * keeping the number of steps.
 */
const letterSteps = letter[0]?.steps.length ?? 0;
/**
 * Index 0 is the letter, inked in ten pieces; the stubs get two stretches that stop at step 5,
 * leaving the base unlined where it joins the letter. Each piece ends at the rounded step where
 * the next begins, so none is skipped: 24 steps would give cuts at 0, 2, 5, 7, 10 and so on.
 */
const signLines = sign.flatMap((contour, i) =>
  i
    ? [around(stretch([contour], 0, 3)), around(stretch([contour], 3, 5))]
    : Array.from({ length: 10 }, (_, piece) =>
        around(
          stretch(
            [contour],
            Math.round((piece * letterSteps) / 10),
            Math.round(((piece + 1) * letterSteps) / 10),
          ),
        ),
      ),
);

// One finger up, three folded beside it, the thumb behind.
const hand = into(
  [130.8, 140.2, 205, 282],
  area(
    '137,276 132,240 134,214 148,202! 152,170 155,148 166,140.6 176,148 177,176 177,196! 186,190 194,200! 201,204 201,218! 206,226 203,240 198,262 190,275 166,282',
  ),
);

/**
 * Point 3 is the base of the raised finger and 9 its other side; 11 and 13 end the next two folds.
 * The bottom edge, from point 16 round to the start, gets no ink.
 */
const follow = (from: number, to: number): Shape => around(stretch(hand, from, to));

/**
 * Where a shape uses two arcs, the second may run backwards, as in 66 to 127 on the rim and then
 * 118 to 65 on the face. That keeps the outline from crossing itself.
 */
export const drawing: Drawing = {
  nodes: [
    part([112, 31, 190, 144], paint(forest, ellipse(...rim))),
    part(
      [112, 32, 144, 77],
      paint(lime, area(`${cornered(arc(rim, 199, 235))} 142,44! 127,75!`)),
      paint(lime, area(`${cornered(arc(rim, 235, 275))} 143.6,44!`)),
    ),
    part([124, 31, 205, 138], paint(lime, ellipse(...face))),
    part(
      [124, 31, 205, 138],
      paint(cream, area(`${cornered(arc(face, 218, 262))} ${cornered(arc(face, -34, -2))}`)),
      paint(cream, area(`${cornered(arc(face, 150, 189))} ${cornered(arc(face, 36, 84))}`)),
    ),
    part(
      [137, 129, 176, 144],
      paint(colours.A, area(`${cornered(arc(rim, 66, 127))} ${cornered(arc(face, 118, 65))}`)),
    ),
    part([123, 30, 206, 139], around(ellipse(...face), 2)),
    part(
      [111, 30, 191, 145],
      around(
        path(`${arc(face, 300, 289)} ${arc(face, 282, 274)}! ${cornered(arc(rim, 276, 64))}`),
        2,
      ),
    ),
    part(
      [112, 44, 150, 135],
      across('141,44', '121,46'),
      across('125.4,75.6', '112.8,77.4'),
      across('127.6,105', '117,107.6'),
      across('149.6,134', '137.4,135'),
    ),
    part(
      [171, 138, 183, 143],
      paint(ink, area('171,142! 171.1,142! 171,142.1!')),
      paint(ink, area('172,142! 172.1,142! 172,142.1!')),
      paint(ink, area('171,143! 176,138.6! 183,138!')),
    ),
    part([153, 51, 189, 116], paint(forest, sign)),
    part([152, 50, 189, 117], ...signLines),
    part([156, 139, 163, 144], paint(ink, area('156,143.6! 162.8,139.4! 161,144!'))),
    part([131, 140, 205, 282], paint(lightSkin, hand)),
    part(
      [130, 139, 206, 276],
      follow(3, 9),
      paint(ink, [...stroke(stretch(hand, 9, 11)), ...line('194,200 191,212 182,218', 1.6)]),
      paint(ink, ellipse(193.6, 200, 0.4, 0.4)),
      paint(ink, [...stroke(stretch(hand, 11, 13)), ...line('201,218 196,227 187,230', 1.6)]),
      paint(ink, ellipse(200.6, 218, 0.4, 0.4)),
      follow(13, 16),
      follow(0, 3),
      inkLine('177,196 176,210 168,220', 1.7),
    ),
    part(
      [161, 141, 171, 155],
      around(area('162,147 166.2,142 170.2,147 169.6,153 166,154.4 162.6,153'), 1.2),
      inkLine('170.2,147 170.8,149', 0.8),
      inkLine('169.8,151 170.4,153', 0.8),
    ),
    part(
      [92, 95, 141, 162],
      paint(ink, dash('95,96 96,122 112,144', 2.4)),
      paint(ink, dash('108,152 122,160 140.6,161.6', 2.4)),
    ),
    part(
      [206, 42, 231, 141],
      paint(ink, dash('206.6,42.4 212,47 216,52', 2.4)),
      paint(ink, dash('222,62 230.6,92 224,120 212,140.6', 2.4)),
    ),
    part(
      [196, 151, 200, 154],
      paint(ink, ellipse(198, 152.5, 1.4, 1.1)),
      around(ellipse(198, 152.5, 1.5, 1.2), 0.7),
    ),
    part([83, 58, 99, 74], paint(pear, sparkle(91, 66, 8, 8.4))),
    part([81, 54, 101, 77], around(sparkle(91, 65.6, 9.2, 10.8), 1.7)),
  ],
};
