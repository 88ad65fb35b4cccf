/*
 * Draws a girl with one arm flexed and the other hand on her hip. Both arms and the torso are
 * outlined in one piece, then the clothes go over them, and the hand comes after the clothes
 * because it rests on top of them. The head is written in its own units and placed by a single
 * pose, while the body uses canvas coordinates.
 */
import { joined } from '../body';
import { type Drawing, inked, inkLine, paint, rays } from '../drawing';
import { curls, ear, halfProfile } from '../heads';
import { coral, cream, darkSkin, ink, lilac, lime, plum, violet } from '../palette';
import { area, ellipse, sparkle, stroke, tube } from '../pen';
import { pose } from '../pose';

/**
 * The hair bunches use this pose too, although they are painted first of all, so they stay fixed
 * to the head while lying behind everything else.
 */
const head = pose(138, 92, 0.68, -7);
/**
 * Used for the body, the resting hand, the face and the ear, so a change here keeps them all
 * alike.
 */
const skin = darkSkin;

const flexed = area(
  '166,146! 180,144 191,150! 203,146 215,149 222,157! 223,140 227,117! 222,111! 213,111/4 207,103/4 208,92/5 217,84/5 230,84/6 239,95/8 241,116 245,138 247,162 241,175 226,178 204,177 182,178! 166,180!',
);
/**
 * Stops at the wrist, near 103,249 and 110,240. The fingers are painted separately, since the
 * skirt and waistband would cover them if they belonged to this shape.
 */
const akimbo = area(
  '112,149! 98,152 88,163 76,185 62,207 63,217 80,234 103,249! 110,240! 94,224 80,211! 95,196 110,180!',
);
/**
 * Kept as text rather than an outline because it serves two purposes. With two more points it
 * closes into the skin-coloured shape; on its own it is an open ink line, which leaves no stroke
 * across the wrist where hand and arm meet.
 */
const onHip =
  '101,248 106,256 114,263 118,264 119,261! 124,262 125,258! 129,257 129,253! 131,250 128,246 122,243 109,239';

/**
 * The earring is the same ellipse stroked twice, 4 wide in ink and then 1.8 in lime, which leaves
 * 1.1 of ink on either side. Change one ellipse and the other has to match.
 */
export const drawing: Drawing = {
  nodes: [
    head.flat(ink, curls(-46, -52, 29, 28, 10)),
    head.flat(ink, curls(36, -60, 26, 26, 10)),
    ...joined(
      skin,
      flexed,
      akimbo,
      area(
        '124,108! 151,116! 152,136 160,143 172,146! 176,200! 168,226 170,246! 112,246! 114,226 108,200! 104,152! 118,146 124,136',
      ),
    ),
    inkLine('222,157 224,161 227,164', 1.4),
    inkLine('191,150 193,154 193,159', 1.3),
    inkLine('222,111 227,106 225,100 219,99', 1.4),
    inkLine('208,102 214,105 220,104', 1.3),
    inkLine('209,92 219,99', 1.3),
    inkLine('215,86 224,94', 1.3),
    inkLine('223,84 230,91', 1.3),
    ...inked(lime, area('225,119/2 243,117/2 246,129/2 223,131/2'), 1.5),
    inkLine('122,153 128,154 134,157', 1.2),
    inkLine('146,157 151,153 157,152', 1.2),
    ...inked(violet, area('112,238! 141,241 170,237! 178,256 183,277! 142,284 99,277! 104,256')),
    ...inked(plum, area('112,236! 141,239 170,235! 174,246! 141,250 108,247!'), 1.5),
    inkLine('144,250 145,266 143,283', 1.3),
    ...inked(
      coral,
      area(
        '108,149! 117,145! 125,163 141,171 156,162 161,143! 170,145! 173,166 183,184 181,200 174,211! 172,221! 142,225 111,221! 109,204 104,184! 110,168',
      ),
    ),
    inkLine('110,212 142,216 174,211', 1.3),
    ...inked(cream, area('148,181! 138,196! 144,196! 141,207! 153,191! 146,191!'), 1.2),
    inkLine('142,229 142,232', 1.3),
    paint(skin, area(`${onHip}! 102,233! 95,243!`)),
    inkLine(onHip, 1.5),
    inkLine('119,261 112,254', 1.2),
    inkLine('125,258 116,250', 1.2),
    inkLine('129,253 120,247', 1.2),
    ...halfProfile(head, { skin, eyes: 'open', mouth: 'laugh' }),
    head.flat(
      ink,
      '-38,8! -44,-18 -34,-45 -4,-57 26,-49 40,-28 39,-8! 31,-26 12,-37! -6,-29 -22,-20 -29,-6 -30,6!',
    ),
    head.line('12,-39 8,-47 3,-54', 1.2, lilac),
    head.line('-4,-38 -18,-37 -28,-40', 1.2, plum),
    ...head.inked(lime, tube('-44,-30 -37,-44 -24,-54', 7), 1.3),
    ...head.inked(lime, tube('17,-55 30,-49 38,-38', 7), 1.3),
    ...ear(head, skin, -36),
    paint(ink, stroke(head.outline(ellipse(-37, 31, 9, 12)), 4)),
    paint(lime, stroke(head.outline(ellipse(-37, 31, 9, 12)), 1.8)),
    ...rays(226, 98, 28, 42, -112, -76, -40),
    ...inked(cream, sparkle(202, 127, 6, 9), 1.4),
    ...inked(lime, sparkle(58, 126, 9, 13), 1.4),
  ],
};
