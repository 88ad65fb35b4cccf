import { type Drawing, inked, inkLine, paint, place, rays } from '../drawing';
import { scale, shift } from '../outline';
import { coral, darkSkin, ink, lime, night, orange, pear, pink, plum, violet } from '../palette';
import { area, dash, ellipse, sparkle, tube } from '../pen';
import { features } from '../people';

const arm = inked(darkSkin, tube('-20,-46 -40,-82 -26,-116 -4,-146', 17, 16, 13, 10));

/** Whoever stands still for long enough gets a nest. */
const bird = [
  ...inked(orange, area('-12,2 -9,-10 2,-13 11,-7 12,2 6,10 -6,10')),
  ...inked(coral, area('10,-6! 19,-3! 10,1!'), 1.3),
  ...inked(pear, tube('-8,1 0,4', 7, 4), 1.3),
  paint(ink, ellipse(5, -5, 1.5, 2)),
];

export const drawing: Drawing = {
  nodes: [
    ...inked(lime, area('48,262! 252,262! 272,280/4 38,280/4')),
    inkLine('58,271 240,271', 1.3),
    ...inked(pear, ellipse(264, 267, 11, 12)),
    paint(ink, tube('264,273 259,267 264,262 268,267 264,269', 1.5)),
    ...place(
      [
        // The leg that stands, then the one that rests against it.
        ...inked(violet, tube('-10,34 -7,90 -6,138', 31, 25, 17)),
        ...inked(darkSkin, area('-14,136! 2,136! 4,146 18,152 16,158! -15,158!')),
        ...inked(violet, tube('10,38 48,58 66,72 40,84 14,90', 31, 28, 25, 22, 16)),
        ...inked(darkSkin, tube('16,89 2,95 -10,106', 14, 14, 8)),
        inkLine('58,62 62,72 56,78', 1.4),
        ...arm,
        ...place(arm, scale(-1, 1, 0, 0)),
        ...inked(darkSkin, tube('0,-66 0,-44', 15, 18)),
        ...inked(coral, area('-26,-46 -9,-52! 0,-42 9,-52! 26,-46 22,-8 27,44! -27,44! -22,-8')),
        ...inked(plum, tube('-26,38 0,42 26,38', 10), 1.5),
        ...inked(night, ellipse(0, -120, 13, 12)),
        ...inked(darkSkin, area('-20,-86 -15,-104 0,-110 15,-104 20,-86 15,-66 0,-58 -15,-66')),
        ...inked(night, area('-22,-82! -23,-104 0,-117 23,-104 22,-82! 13,-98 0,-104! -13,-98')),
        ...place(features('asleep', coral), scale(0.62, 0.62, 0, 0), shift(0, -84)),
        ...place(bird, shift(0, -160)),
      ],
      scale(0.75, 0.75, 0, 0),
      shift(150, 146),
    ),
    ...rays(150, 26, 20, 29, -165, -15),
    ...inked(pear, sparkle(66, 116, 13, 17), 1.5),
    ...inked(pear, sparkle(238, 82, 10, 14), 1.5),
    ...inked(pink, ellipse(230, 148, 5, 5), 1.4),
    paint(ink, dash('84,176 80,196 86,212', 2.2)),
  ],
};
