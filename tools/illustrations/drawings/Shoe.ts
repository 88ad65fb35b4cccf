/*
 * Draws a tilted trainer with loose laces tied in a bow, plus a sparkle and some motion dashes.
 * The shoe is built level from overlapping patches and then turned as one piece, while the bow and
 * the marks are given directly in their final positions.
 */
import { type Drawing, inked, inkLine, paint, place } from '../drawing';
import { turn } from '../outline';
import { coral, cream, ink, lilac, lime, pear, pink, plum, violet } from '../palette';
import { area, dash, ellipse, sparkle, stroke, tube } from '../pen';

/**
 * Yields a fill and its ink edge as separate shapes, so callers spread the result.
 */
const lace = (points: string) => inked(cream, tube(points, 5.5), 1.4);
const hole = (x: number, y: number) => inked(violet, ellipse(x, y, 6.5, 3.8), 1.3);

/**
 * Its points recur in the violet heel and pink toe patches, so moving one here means moving it
 * there too.
 */
const upper = area(
  '55,208! 47,168 51,112 64,98 78,103 88,122 112,130 134,120! 164,124 206,156 244,166 270,184 276,206!',
);
const sole = area(
  '44,200 56,206 150,208 236,204 272,198 287,208 280,229/10 214,237 130,233 58,241/10 37,224',
);

/**
 * Order matters: the patches cover the coral upper, its outline is inked over their edges, and the
 * sole then hides the upper's bottom edge.
 */
const shoe = [
  ...inked(plum, area('66,102 104,104 140,96 138,124 108,136 80,122')),
  ...inked(lilac, area('122,126! 130,84 148,71 167,82 182,140!')),
  paint(coral, upper),
  paint(
    lime,
    area('98,208! 84,182! 108,170 122,184 140,160 160,178 182,154 196,174 216,166! 218,206!'),
  ),
  paint(pink, area('212,206! 209,182 222,161 246,167 270,184 276,206!')),
  paint(violet, area('55,208! 47,168 51,112 64,98 78,103! 72,140 82,176 104,208!')),
  inkLine('84,182! 108,170 122,184 140,160 160,178 182,154 196,174 209,169', 1.5),
  inkLine('214,206 209,182 222,161', 1.5),
  inkLine('78,103 72,140 82,176 104,208', 1.5),
  inkLine('128,134 148,139 176,152', 1.3),
  paint(ink, stroke(upper, 1.9)),
  ...lace('148,142 163,114'),
  ...lace('164,151 179,124'),
  ...lace('179,161 194,136'),
  ...lace('194,170 208,149'),
  paint(cream, sole),
  paint(lime, area('38,227! 130,222 214,226 285,216! 280,229/10 214,237 130,233 58,241/10')),
  inkLine('38,227 130,222 214,226 285,216', 1.4),
  paint(ink, stroke(sole, 1.9)),
  ...hole(66, 216),
  ...hole(85, 216),
  ...hole(104, 215.5),
];

/**
 * Both laces start at 140,94 and the violet knot is painted after them to cover the join. They do
 * not follow the shoe's turn, so a new angle means moving them by hand.
 */
export const drawing: Drawing = {
  nodes: [
    ...place(shoe, turn(-9, 156, 190)),
    ...inked(cream, tube('140,94 116,70 78,76 66,50 92,34 108,56 84,86 40,74', 5.5), 1.4),
    ...inked(cream, tube('140,94 160,62 186,50 196,66 176,84 144,94', 5.5), 1.4),
    ...inked(violet, ellipse(142, 95, 6.5, 5.5, -20), 1.4),
    ...inked(pear, sparkle(246, 96, 13, 17), 1.5),
    paint(ink, dash('272,118 279,110', 2)),
    paint(ink, dash('14,178 38,176', 2.6)),
    paint(ink, dash('8,200 32,199', 2.6)),
    paint(ink, dash('20,222 36,221', 2.6)),
    paint(ink, dash('92,268 160,265 236,267', 2.4)),
  ],
};
