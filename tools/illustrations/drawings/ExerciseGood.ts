/*
 * Draws a grinning kettlebell that flexes two arms above a skipping rope. One arm is drawn and the
 * other is its mirror image, and the body is painted after the handle and arms so that it covers
 * where they join.
 */
import { type Drawing, inked, inkLine, paint, place, rays } from '../drawing';
import { scale, shift } from '../outline';
import { coral, cream, ink, lilac, lime, orange, pear, pink, plum, violet } from '../palette';
import { area, dash, ellipse, sparkle, stroke, tube } from '../pen';
import { features } from '../people';

/**
 * Stroked twice, 23 wide in ink and then 19 in plum, which leaves an ink edge of 2 on either side.
 * The lower ends disappear behind the body.
 */
const handle = area('120,128 112,88 132,60 156,54 180,60 200,88 192,128');

/** An arm that shows off its muscle, hand up. */
const arm = [
  ...inked(violet, tube('92,196 58,204 42,180 58,150', 17, 22, 17, 13)),
  ...inked(violet, ellipse(62, 143, 12, 11.5), 1.7),
  inkLine('56,138 62,142 68,138', 1.4),
  inkLine('48,176 56,170 64,173', 1.5),
];

/**
 * The mirror line is x 156, so the fist at 62 lands on 250, where the second set of rays is
 * centred. Their angles are mirrored as well: -160 becomes -20 and -125 becomes -55.
 */
export const drawing: Drawing = {
  nodes: [
    ...inked(coral, tube('60,250 30,264 44,282 150,280 268,284 286,266 258,248', 4.5), 1.4),
    ...inked(lime, tube('60,250 84,238', 11), 1.6),
    ...inked(lime, tube('258,248 232,238', 11), 1.6),
    ...arm,
    ...place(arm, scale(-1, 1, 156, 0)),
    paint(ink, stroke(handle, 23)),
    paint(plum, stroke(handle, 19)),
    ...inked(
      violet,
      area('156,112 208,128 230,176 222,226 196,262/8 116,262/8 90,226 82,176 104,128'),
      2,
    ),
    paint(lilac, tube('98,190 98,166 110,146', 4, 8, 4)),
    ...place(features('grin', pink), scale(1.5, 1.5, 0, 0), shift(156, 172)),
    ...inked(coral, tube('101,139 128,128 156,125 184,128 211,139', 12), 1.6),
    ...rays(62, 143, 22, 34, -160, -125, -90),
    ...rays(250, 143, 22, 34, -90, -55, -20),
    ...inked(pear, sparkle(242, 76, 13, 17), 1.5),
    ...inked(pear, sparkle(72, 84, 9, 12), 1.4),
    ...inked(orange, ellipse(216, 44, 5, 5), 1.4),
    ...inked(cream, ellipse(100, 48, 4, 4), 1.3),
    paint(ink, dash('118,270 156,272 196,270', 2)),
  ],
};
