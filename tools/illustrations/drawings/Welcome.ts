import { type Drawing, inked, inkLine, paint, place } from '../drawing';
import { shift, turn } from '../outline';
import {
  coral,
  cream,
  forest,
  ink,
  lightSkin,
  lilac,
  lime,
  orange,
  pear,
  plum,
  violet,
} from '../palette';
import { area, block, dash, ellipse, sparkle, stroke, tube } from '../pen';
import { finger } from '../people';

const hand = area(
  `-14,22! -17,2 ${finger(-31, -14, 11, -40)} -14,-12! ${finger(-14, -38, 10.5, -10)} -6.5,-18! ${finger(-2, -43, 10.5, 0)} 3.5,-18! ${finger(10, -38, 10.5, 10)} 12,-14! ${finger(21, -27, 9.5, 22)} 18,2 12,22!`,
);

export const drawing: Drawing = {
  nodes: [
    ...inked(plum, area('84,262! 84,48/8 222,48/8 222,262!'), 2),
    paint(pear, area('97,262! 97,61! 209,61! 209,262!')),
    paint(orange, area('97,262! 97,222! 209,222! 209,262!')),
    inkLine('97,222 209,222', 1.5),
    paint(ink, stroke(area('97,262! 97,61! 209,61! 209,262!'), 1.7)),
    // Somebody is already waving from behind the door.
    ...inked(coral, tube('150,196 180,182 186,152', 32, 30, 25)),
    ...inked(cream, tube('173,151 199,149', 9), 1.5),
    ...place(inked(lightSkin, hand), turn(12, 0, 0), shift(188, 124)),
    paint(ink, dash('222,84 230,92 233,104', 2.4)),
    paint(ink, dash('234,74 243,86 246,100', 2.4)),
    ...inked(violet, area('97,61! 152,80! 152,282! 97,262!'), 2),
    ...inked(lilac, area('107,80! 142,92! 142,158! 107,148!'), 1.6),
    ...inked(lilac, area('107,168! 142,178! 142,258! 107,244!'), 1.6),
    ...inked(lime, ellipse(146, 172, 4.6, 5.6), 1.6),
    ...inked(cream, ellipse(124, 118, 9, 10), 1.5),
    paint(ink, ellipse(121, 116, 1.2, 1.7)),
    paint(ink, ellipse(127.4, 117, 1.2, 1.7)),
    inkLine('120,121 124,124 128,122', 1.3),
    ...inked(coral, area('164,268! 256,268! 276,288! 174,288!')),
    inkLine('176,273 253,273! 264,283! 185,283! 176,273', 1.3),
    paint(cream, area('221,281.6! 211,278.6 212,274.8 220,276.6! 226,274.8 230,278.4')),
    ...['58,222 50,186 30,170', '58,222 58,180 54,150', '58,222 68,184 84,172'].flatMap((points) =>
      inked(forest, tube(points, 5, 19, 3), 1.6),
    ),
    ...inked(orange, area('34,220! 82,220! 76,262/5 40,262/5')),
    ...inked(coral, block(58, 222, 54, 11, 4), 1.6),
    ...inked(pear, sparkle(52, 92, 12, 16), 1.5),
    ...inked(pear, sparkle(262, 180, 9, 13), 1.4),
  ],
};
