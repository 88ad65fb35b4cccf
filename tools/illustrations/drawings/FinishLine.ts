/*
 * Draws a runner with raised fists breaking a chequered finishing tape amid confetti. The tape is
 * computed: one function turns a place on it into canvas coordinates, and the outline and the
 * checks both go through it, so they bend together. The figure is painted first and the tape after
 * it, which puts the tape across the front of the body.
 */
import { arm, closedHand, joined, knuckles, leg, trainer } from '../body';
import { type Drawing, inked, inkLine, paint, type Shape } from '../drawing';
import { curls, ear, halfProfile } from '../heads';
import { coral, cream, darkSkin, ink, lime, orange, plum, violet } from '../palette';
import { area, block, dash, sparkle, stroke } from '../pen';
import { pose } from '../pose';

const head = pose(174, 70, 0.37, -10);
/**
 * One pose for each arm's end, with opposite signs on the third number for left and right. Both
 * the hand outlines and the knuckles come from this list, so they stay together.
 */
const fists = [pose(120, 50, -0.28, -14), pose(228, 50, 0.28, 16)];
const bib = pose(175, 121, 1, 8);

/** A place on the tape: 0 to 40 along it, 0 to 2 across. */
function onTape(along: number, across: number): string {
  // Along 0 to 40 runs from x 34 to 278.
  const x = 34 + along * 6.1;
  const wave = (x - 168) / 27;
  // The cosine peaks at x 168, where y is 147, the lowest point of the sag. Away from there the
  // waves get shorter, and the last term lifts the tape slightly towards its ends: along 0 gives y
  // 141.1.
  const y = 138 + 9 * Math.cos(wave * (1 + Math.abs(wave) * 0.08)) - Math.abs(x - 168) * 0.03;
  // The full two steps across add 1.2 to x and 12 to y, so the tape is 12 high and leans a little.
  return `${(x + across * 0.6).toFixed(1)},${(y + across * 6).toFixed(1)}`;
}
/**
 * Covers 2 to 38 along in steps of 2. The ends at 0 and 40 are left to the outline, which marks
 * them as corners.
 */
const edge = (across: number) => Array.from({ length: 19 }, (_, i) => onTape(2 + i * 2, across));
/**
 * Goes right along the top and back along the bottom. Without the reversal the path would cross
 * itself.
 */
const tapeOutline = area(
  `${onTape(0, 0)}! ${edge(0).join(' ')} ${onTape(40, 0)}! ${onTape(40, 2)}! ${edge(2).toReversed().join(' ')} ${onTape(0, 2)}!`,
);
const tape: Shape[] = [
  paint(cream, tapeOutline),
  ...Array.from({ length: 40 }, (_, i) => {
    // Alternates between the upper and lower half, so 40 dark cells over the cream make the
    // chequered pattern.
    const row = i % 2;
    const corners = [
      onTape(i, row),
      onTape(i + 1, row),
      onTape(i + 1, row + 1),
      onTape(i, row + 1),
    ];
    return paint(ink, area(`${corners.join('! ')}!`));
  }),
  paint(ink, stroke(tapeOutline, 1.5)),
];

export const drawing: Drawing = {
  nodes: [
    paint(ink, area('104,282! 156,278 222,281! 166,286')),
    ...joined(darkSkin, leg([168, 172, 218, 186, 208, 238])),
    ...inked(cream, area('204,226! 216,228! 213,243! 202,241!'), 1.4),
    ...trainer(pose(207, 240, 0.35, 22), coral, cream),
    ...inked(plum, area('160,154! 182,156! 204,165! 199,182 194,197! 160,188!')),
    ...joined(darkSkin, leg([156, 174, 128, 220, 78, 226])),
    ...inked(cream, area('89,219! 90,231! 74,232! 73,221!'), 1.4),
    ...trainer(pose(76, 226, 0.35, 96), coral, cream),
    ...inked(violet, area('147,152! 183,158! 179,178 168,192 160,206! 144,200 129,189! 138,168')),
    paint(cream, area('153,160! 158,161! 150,178 142,198! 138,195! 145,177')),
    inkLine('168,192 169,184 166,178', 1.3),
    ...joined(
      darkSkin,
      arm([156, 103, 130, 83, 120, 50], 1.1),
      arm([190, 103, 216, 84, 228, 50], 1.1),
      ...fists.map((fist) => fist.outline(closedHand)),
      area('166,80! 181,82! 182,93 192,97! 194,120! 152,120! 154,97! 165,93'),
    ),
    ...fists.flatMap(knuckles),
    ...inked(
      lime,
      area(
        '157,95! 163,93! 167,102 175,105 181,101 183,93! 189,95! 190,106 196,115! 192,136 185,163! 164,164 144,157! 151,136 150,116! 157,108',
      ),
    ),
    ...bib.inked(cream, block(0, 0, 21, 17, 2), 1.3),
    bib.line('-3,-2 1,-5! 1,5', 2.2),
    ...inked(coral, block(122, 56, 12, 6, 1.5, -15), 1.3),
    head.flat(ink, curls(-4, -30, 42, 32, 13)),
    ...halfProfile(head, { skin: darkSkin, eyes: 'laughing', mouth: 'laugh', square: true }),
    head.flat(ink, '-39,2! -40,-32 0,-56 36,-36! 0,-34 -26,-20! -29,2!'),
    ...head.inked(coral, '-42,-24! -4,-41 36,-38! 39,-25! -2,-28 -41,-11!', 1.4),
    ...ear(head, darkSkin, -36),
    ...tape,
    paint(ink, dash('62,180 112,176', 1.9)),
    paint(ink, dash('82,193 110,191', 1.9)),
    ...inked(violet, block(80, 78, 9, 5, 1, 35), 1.3),
    ...inked(lime, block(256, 92, 9, 5, 1, -40), 1.3),
    ...inked(orange, block(196, 34, 8, 5, 1, 50), 1.3),
    ...inked(coral, block(100, 106, 8, 5, 1, -25), 1.3),
    ...inked(violet, block(258, 192, 9, 5, 1, 20), 1.3),
    ...inked(cream, sparkle(266, 52, 8, 11), 1.4),
    ...inked(lime, sparkle(72, 42, 7, 10), 1.4),
  ],
};
