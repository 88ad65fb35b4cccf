/*
 * Draws a smiling ringed planet with a rocket, a small moon and stars. The ring is made in two
 * halves, and the planet is painted between them so that the ring seems to pass round it. Ring and
 * shading share one placement, and the face goes on after the front half.
 */
import { type Drawing, inked, inkLine, paint, place, type Shape } from '../drawing';
import { backwards, type Contour, scale, shift, turn } from '../outline';
import {
  coral,
  cream,
  ink,
  lilac,
  lime,
  mist,
  orange,
  pear,
  pink,
  plum,
  sky,
  violet,
} from '../palette';
import { arc, area, cornered, ellipse, sparkle, stretch, stroke } from '../pen';
import { features } from '../people';

/**
 * Follows edge forwards, crosses to the end of other and returns along it reversed, which gives a
 * closed band. Without a second contour it retraces edge and encloses no area.
 */
const joined = (edge: Contour, other = edge): Contour => {
  const { from, steps } = backwards(other);
  return { from: edge.from, steps: [...edge.steps, { to: from }, ...steps], closed: true };
};

/** One half of the flat ring, far (0) or near (2); the planet sits between the two. */
const half = (from: 0 | 2): Shape[] => {
  // The band is 120 - 90 = 30 wide at the sides but only 32 - 18 = 14 at the front and back, which
  // makes the ring look flat.
  const edges = [ellipse(0, 0, 120, 32), ellipse(0, 0, 90, 18)].map((edge) =>
    stretch(edge, from, from + 2),
  );
  // Only the outer edge yields a filled band; the inner edge is passed in as its other side. Both
  // are then inked as open lines, so the cut ends stay without ink.
  return [
    paint(
      lime,
      edges.flatMap(([edge], i) => (edge && !i ? [joined(edge, edges[1]?.[0])] : [])),
    ),
    ...edges.map((edge) => paint(ink, stroke(edge))),
  ];
};
/**
 * Tilts about the origin first, then moves to the planet's centre at 150,164. In the other order
 * the tilt would swing the ring away from the planet.
 */
const around = [turn(-18, 0, 0), shift(150, 164)] as const;

const rocket = [
  ...inked(orange, area('-8,26! 0,50 8,26!'), 1.5),
  paint(pear, area('-4,26! 0,38 4,26!')),
  ...inked(coral, area('-12,8! -24,28! -10,24!'), 1.6),
  ...inked(coral, area('12,8! 24,28! 10,24!'), 1.6),
  ...inked(cream, area('0,-36! 14,-14 13,12 9,26! -9,26! -13,12 -14,-14')),
  ...inked(coral, area('0,-36! 9,-25 12.4,-16! 0,-14 -12.4,-16! -9,-25'), 1.5),
  ...inked(sky, ellipse(0, 0, 6, 6), 1.6),
];

/**
 * The shading has radius 67 against the planet's 68 and is painted over its first outline, so the
 * outline is inked again afterwards.
 */
export const drawing: Drawing = {
  nodes: [
    ...place(half(0), ...around),
    ...inked(violet, ellipse(150, 164, 68, 68), 2),
    ...place(
      [
        paint(
          plum,
          area(`${cornered(arc([0, 0, 67, 67], 20, 112))} ${arc([-10, -8, 66, 66], 96, 36)}`),
        ),
        paint(lilac, area(`${cornered(arc([0, 0, 67, 67], 214, 240))} -8,-40 -30,-28`)),
      ],
      ...around,
    ),
    paint(ink, stroke(ellipse(150, 164, 68, 68), 2)),
    ...place(
      [...half(2), paint(coral, stroke(stretch(ellipse(0, 0, 104, 25), 2, 4), 3))],
      ...around,
    ),
    ...place(features('glad', pink), scale(1.15, 1.15, 0, 0), turn(-8, 0, 0), shift(146, 138)),
    ...place(rocket, scale(1.05, 1.05, 0, 0), turn(38, 0, 0), shift(238, 72)),
    ...inked(mist, ellipse(62, 78, 19, 19)),
    ...inked(lilac, ellipse(56, 74, 4.4, 4), 1.2),
    ...inked(lilac, ellipse(69, 82, 3, 2.8), 1.2),
    inkLine('60,88 64,90', 1.3),
    ...inked(pear, sparkle(120, 50, 11, 15), 1.5),
    ...inked(pear, sparkle(256, 236, 13, 17), 1.5),
    ...inked(pear, sparkle(72, 258, 8, 11), 1.4),
    ...inked(orange, ellipse(168, 268, 5, 5), 1.4),
    ...[
      [284, 150],
      [34, 140],
      [196, 36],
      [118, 280],
    ].map(([x = 0, y = 0]) => paint(ink, ellipse(x, y, 2, 2))),
  ],
};
