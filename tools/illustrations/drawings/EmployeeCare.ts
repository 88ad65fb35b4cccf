/*
 * Draws an open hand holding up a smiling heart that wears a tie. Heart and tie are built round
 * their own origins and then placed, the face being fitted to the heart first so that it tilts and
 * grows with it.
 */
import { type Drawing, inked, inkLine, paint, place, rays } from '../drawing';
import { scale, shift, turn } from '../outline';
import { coral, cream, ink, lime, pear, pink, plum, violet, warmSkin } from '../palette';
import { area, block, dash, ellipse, sparkle, tube } from '../pen';
import { features } from '../people';

const heart = area('0,62! -44,28 -66,-8 -52,-44 -20,-46 0,-22! 20,-46 52,-44 66,-8 44,28');

/** The heart is at work, too. */
const tie = [
  ...inked(violet, area('-6,6! 6,6! 11,40! 0,52! -11,40!')),
  inkLine('-7,20 8,28', 1.3),
  inkLine('-9,30 9,38', 1.3),
  ...inked(cream, area('0,0! -22,-8! -17,10!'), 1.5),
  ...inked(cream, area('0,0! 22,-8! 17,10!'), 1.5),
  ...inked(violet, area('-7,-1/2 7,-1/2 5,9/2 -5,9/2'), 1.5),
];

/**
 * Painted before the heart, so the heart appears in front of the palm and fingers.
 */
const hand = area(
  '74,212! 108,206 126,190 146,178 160,181 158,194 148,212! 176,220 214,214 252,198 270,196 274,206 262,218 226,240 184,254 130,254 74,250!',
);

/**
 * The tie is placed on its own, with the heart's 5 degree turn but without its 1.12 scale. Change
 * the heart's tilt and the tie needs the same. The rays step by 25 degrees from -140 to -40, even
 * on both sides of straight up at -90.
 */
export const drawing: Drawing = {
  nodes: [
    ...inked(plum, area('28,212/6 64,208! 66,258! 28,262/6')),
    ...inked(cream, block(70, 232, 14, 52, 4), 1.6),
    ...inked(warmSkin, hand),
    inkLine('148,212 138,218 124,219', 1.6),
    inkLine('196,232 232,222 266,203', 1.5),
    inkLine('190,243 220,236 246,224', 1.5),
    ...place(
      [
        ...inked(coral, heart, 2),
        paint(pink, tube('-52,-6 -48,-26 -34,-36', 3, 6, 3)),
        ...place(features('glad', pink), scale(1.05, 1.05, 0, 0), shift(0, -18)),
      ],
      turn(5, 0, 0),
      scale(1.12, 1.12, 0, 0),
      shift(174, 122),
    ),
    ...place(tie, turn(5, 0, 0), shift(170, 152)),
    ...rays(174, 116, 88, 102, -140, -115, -90, -65, -40),
    ...inked(pear, sparkle(58, 128, 12, 16), 1.5),
    ...inked(lime, ellipse(268, 150, 5, 5), 1.4),
    paint(ink, dash('110,276 166,279 222,272', 2.2)),
  ],
};
