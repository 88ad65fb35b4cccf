import { type Drawing, inked, inkLine, paint, place } from '../drawing';
import { shift } from '../outline';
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
  sand,
  violet,
} from '../palette';
import { area, block, dash, ellipse, sparkle, tube } from '../pen';

/** The colleague who sleeps on the keyboard. */
const cat = [
  ...inked(orange, tube('58,8 84,10 92,34 84,54 92,64', 10, 10, 9, 8, 6)),
  ...inked(orange, area('-40,14 -30,-14 0,-26 34,-22 58,-2 60,14/6 -36,16/6')),
  inkLine('14,-25 18,-14', 1.5),
  inkLine('26,-24 29,-13', 1.5),
  inkLine('38,-20 39,-10', 1.5),
  ...inked(
    orange,
    area('-58,2 -56,-18! -52,-32! -42,-22 -30,-22 -20,-32! -16,-16 -14,2 -24,14 -48,14'),
  ),
  paint(pink, area('-50,-26! -46,-20! -52,-18!')),
  paint(pink, area('-22,-26! -26,-20! -20,-17!')),
  inkLine('-50,-6 -46,-3 -42,-6', 1.6),
  inkLine('-30,-6 -26,-3 -22,-6', 1.6),
  paint(ink, ellipse(-36, 0, 2.2, 1.6)),
  inkLine('-41,5 -36,3! -31,5', 1.4),
  ...inked(cream, tube('-22,14 -8,14', 9), 1.4),
];

export const drawing: Drawing = {
  nodes: [
    ...inked(plum, area('52,212! 66,212! 60,284! 50,284!')),
    ...inked(plum, area('260,212! 246,212! 252,284! 262,284!')),
    ...inked(violet, block(222, 238, 58, 40, 5)),
    ...inked(lime, ellipse(222, 236, 4, 4), 1.4),
    ...inked(sand, block(156, 208, 256, 15, 6)),
    ...inked(coral, area('228,201! 230,193 246,190 262,193 264,201!')),
    paint(ink, tube('246,192 262,140 226,104', 6.5)),
    paint(coral, tube('246,192 262,140 226,104', 3.4)),
    ...inked(pear, ellipse(206, 126, 13, 10, -38)),
    ...inked(coral, area('184,112! 196,92 220,88 234,98 228,122 216,138!')),
    ...inked(plum, area('70,102/8 178,102/8 184,186! 64,186!')),
    paint(night, area('78,110/3 170,110/3 175,180! 73,180!')),
    ...[122, 132, 142].map((y, i) =>
      paint(i === 1 ? lime : lilac, block(104 + i * 5, y, 36 + i * 10, 4.4, 2)),
    ),
    paint(coral, ellipse(154, 124, 6, 6)),
    ...inked(mist, area('56,188/3 192,188/3 198,200/4 50,200/4')),
    ...place(cat, shift(126, 182)),
    ...inked(cream, area('30,176! 52,176! 50,200/4 32,200/4')),
    paint(ink, tube('31,181 21,184 24,193 32,194', 2)),
    paint(ink, dash('36,168 33,160 38,152', 2)),
    paint(ink, dash('45,168 42,160 47,152', 2)),
    ...inked(pear, sparkle(44, 92, 11, 15), 1.5),
    ...inked(pink, ellipse(142, 72, 5, 5), 1.4),
    paint(ink, dash('84,287 156,289 228,286', 2.2)),
  ],
};
