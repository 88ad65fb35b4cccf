/** Limbs, hands and shoes of the grown-up figures. */
import { paint, type Shape } from './drawing';
import { cross, dot, length, minus, type Outline, type Point, plus, unit } from './outline';
import { cream, ink } from './palette';
import { area, stroke } from './pen';
import { finger } from './people';
import type { Pose } from './pose';

/** Several outlines as one thing: the ink runs round them all and never between them. */
export const joined = (fill: string, ...outlines: Outline[]): Shape[] => [
  ...outlines.map((outline) => paint(ink, stroke(outline, 2.8))),
  ...outlines.map((outline) => paint(fill, outline)),
];

/** How far along a bone, and the flesh there on the outer and the inner side of the bend. */
type Flesh = readonly [along: number, outer: number, inner: number];
type Build = { upper: Flesh[]; joint: readonly [outer: number, inner: number]; lower: Flesh[] };
type Joints = readonly [number, number, number, number, number, number];

const limb =
  ({ upper, joint: [outer, inner], lower }: Build) =>
  ([x0, y0, x1, y1, x2, y2]: Joints, girth = 1): Outline => {
    const [root, joint, end] = [
      { x: x0, y: y0 },
      { x: x1, y: y1 },
      { x: x2, y: y2 },
    ];
    const [first, second] = [unit(minus(joint, root)), unit(minus(end, joint))];
    const side = cross(first, second) > 0 ? girth : -girth;
    const outward = ({ x, y }: Point): Point => ({ x: y * side, y: -x * side });
    const middle = outward(unit(plus(first, second)));
    const halfBend = Math.acos(Math.min(1, dot(first, second))) / 2;
    const crease = inner * girth * Math.tan(halfBend) + 5;
    const written = ({ x, y }: Point) => `${x.toFixed(2)},${y.toFixed(2)}`;
    const bone = (from: Point, to: Point, flesh: Flesh[]) => {
      const across = outward(unit(minus(to, from)));
      const places = flesh.map(([along, out, inside]) => ({
        at: plus(from, minus(to, from), along),
        out,
        inside,
      }));
      return {
        outer: places.map(({ at, out }) => written(plus(at, across, out))),
        // What the fold swallows would make the line cross itself.
        inner: places
          .filter(({ at }) => length(minus(at, joint)) > crease)
          .map(({ at, inside }) => written(plus(at, across, -inside))),
      };
    };
    const [above, below] = [bone(root, joint, upper), bone(joint, end, lower)];
    const fold = written(plus(joint, middle, -inner / Math.cos(halfBend)));
    return area(
      [
        written(plus(root, first, -(upper[0]?.[1] ?? 0) * girth)),
        ...above.outer,
        written(plus(joint, middle, outer)),
        `${below.outer.join(' ')}!`,
        below.inner.toReversed().join(' ').replace(/^\S+/, '$&!'),
        halfBend > 0.3 ? `${fold}!` : fold,
        ...above.inner.toReversed(),
      ].join(' '),
    );
  };

/** From shoulder over elbow to wrist; a hand of size 0.27 fits a girth of 1. */
export const arm = limb({
  upper: [
    [0, 7.4, 7.4],
    [0.45, 6.5, 6.6],
    [0.82, 5.4, 5.3],
  ],
  joint: [5.4, 4.7],
  lower: [
    [0.27, 5.4, 5.6],
    [0.72, 3.9, 3.9],
    [1, 3.4, 3.4],
  ],
});

/** From hip over knee to ankle; the calf lies inside the bend. */
export const leg = limb({
  upper: [
    [0, 14, 14],
    [0.45, 12.8, 12],
    [0.84, 9.2, 8.4],
  ],
  joint: [8.4, 7.2],
  lower: [
    [0.16, 7.2, 8.4],
    [0.36, 6.4, 9.4],
    [0.76, 4.7, 5],
    [1, 4.4, 4.4],
  ],
});

/** Hands point up from the wrist at 0,0 with the thumb on the left, about 100 long. */
export const openHand = [
  '-12,8! -13,-6/6 -28,-24/10',
  finger(-50, -54, 10, -38),
  '-20,-38/5',
  finger(-29, -98, 9, -12),
  '-10,-54! -6,-55!',
  finger(-1, -106, 9),
  '4,-55! 8,-54!',
  finger(25, -98, 9, 14),
  '17,-50! 20,-47!',
  finger(46, -76, 8, 32),
  '25,-36/10 21,-16/10 12,-4/6 12,8!',
].join(' ');

/** A dancer's hand, seen from the side. */
export const softHand = [
  '-12,8! -12,-8/6 -24,-26/10',
  finger(-44, -58, 9, -34),
  '-11,-38/6 -10,-62/12',
  finger(-20, -104, 8, -14),
  '0,-64! 4,-64!',
  finger(4, -108, 9, -2),
  '13,-60! 16,-58!',
  finger(32, -90, 7, 20),
  '21,-48/10 18,-20/10 12,-4/6 12,8!',
].join(' ');

export const closedHand =
  '-12,8! -13,-8 -24,-22 -27,-37 -20,-46! -18,-58 -8,-62 3,-63 14,-60 23,-54 26,-42 22,-20 12,-5 12,8!';

/** The lines inside `closedHand`. */
export const knuckles = (at: Pose): Shape[] => [
  at.line('-20,-46 -6,-43 1,-36 -4,-30 -13,-29', 1.3),
  at.line('-6,-61 -6,-44', 1.2),
  at.line('5,-62 5,-38', 1.2),
  at.line('16,-58 15,-36', 1.2),
];

/** Seen from the side, toe to the right, the ankle at 0,0; about 105 long and 45 down. */
export const trainer = (at: Pose, colour: string, trim: string): Shape[] => [
  ...at.inked(colour, '-19,-9/3 -3,0 14,-11/3 30,5 52,15 72,20 79,33! -24,34! -24,12'),
  at.flat(trim, '-22,11! -8,17 -2,32! -22,32!'),
  at.line('29,5 20,13', 1.4),
  at.line('40,11 32,19', 1.4),
  at.line('60,18 55,24 55,32', 1.3),
  ...at.inked(cream, '-27,29/4 20,33 58,33 82,27/4 77,40 54,45 20,45 -27,45/7'),
];

/** The same shoe from the front, turned a little to the right. */
export const trainerAhead = (at: Pose, colour: string): Shape[] => [
  ...at.inked(colour, '-18,-6/3 -4,-2 4,-11 17,-8/3 26,8 46,20 52,34! -23,34! -23,12'),
  at.line('22,4 6,8', 1.4),
  at.line('30,13 13,17', 1.4),
  ...at.inked(cream, '-26,29/4 14,34 55,29/4 54,45/7 -26,45/7'),
];
