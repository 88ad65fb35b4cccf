/*
 * Draws a person lifting a loaded barbell overhead, seen from the front. The figure is symmetric
 * about x 156, so legs, hands, plates and sweat marks are drawn for one side and mirrored by both.
 * The order runs from the floor and the bar through limbs and clothes to the head, so that hands
 * close over the bar and clothes cover the joints.
 */
import { arm, joined, leg, trainerAhead } from '../body';
import { type Drawing, inked, inkLine, paint, place, type Shape } from '../drawing';
import { ear, halfProfile } from '../heads';
import { scale } from '../outline';
import { coral, cream, ink, lightSkin, lime, plum, sky, violet } from '../palette';
import { area, block, dash, tube } from '../pen';
import { pose } from '../pose';

const head = pose(156, 92, 0.36, -3);
/**
 * Mirroring turns x into 312 - x, so plates placed at 62 reappear at 250. The mirrored copies come
 * after the originals and lie on top where they overlap.
 */
const both = (shapes: Shape[]) => [...shapes, ...place(shapes, scale(-1, 1, 156, 0))];

/**
 * The tilt of -8 roughly follows the bar, which climbs 9 units over 60 at this end.
 */
const end = pose(62, 58, 1, -8);
/**
 * The plates touch: their spans are -23.5 to -14.5, -14.5 to -3.5 and -3.5 to 9.5. Changing one
 * width means moving its neighbours.
 */
const plates: Shape[] = [
  ...end.inked(plum, block(-19, 0, 9, 32, 3)),
  ...end.inked(coral, block(-9, 0, 11, 48, 4)),
  ...end.inked(violet, block(3, 0, 13, 62, 5)),
  end.line('2,-23 2,-10', 2, cream),
  ...end.inked(ink, block(12, 0, 4, 12, 1)),
];

/**
 * Three short lines split the fist into four fingers.
 */
const grip: Shape[] = [
  ...inked(lightSkin, area('100,46/4 117,44/4 118,56/4 113,62/3 103,62/4 100,56/3'), 1.5),
  ...[104.5, 108.7, 113].map((x) => inkLine(`${x},46 ${x + 0.4},53`, 1)),
  inkLine('118,54 109,55 107,58', 1.1),
  ...inked(lime, block(108.5, 65, 13, 7, 1.5, -5), 1.4),
];

/**
 * The arms do not go through both, as they are joined with the torso in one call. Their points are
 * mirrored by hand, 112 against 200 for the elbows, so a change to one arm must be repeated in the
 * other.
 */
export const drawing: Drawing = {
  nodes: [
    paint(ink, area('66,281! 156,277 246,281! 156,286')),
    ...inked(cream, tube('36,62 96,53 156,50 216,53 276,62', 4.4), 1.5),
    ...both(plates),
    ...both([
      ...joined(lightSkin, leg([142, 190, 108, 220, 106, 264], 1.12)),
      ...inked(cream, area('99,251! 113,251! 112,267! 100,267!'), 1.4),
      ...trainerAhead(pose(106, 266, -0.36), coral),
    ]),
    ...joined(
      lightSkin,
      arm([136, 122, 112, 98, 108, 62], 1.28),
      arm([176, 122, 200, 98, 204, 62], 1.28),
      area('147,102! 165,102! 166,112 178,116! 178,146! 134,146! 134,116! 146,112'),
    ),
    ...both(grip),
    ...inked(
      plum,
      area(
        '135,170! 177,170! 188,183 204,197! 197,210 186,219! 156,203/6 126,219! 115,210 108,197! 124,183',
      ),
    ),
    ...both([paint(lime, area('131,178! 134,181! 114,204! 111,199!'))]),
    ...inked(
      coral,
      area(
        '139,114! 145,112! 149,122 156,125 163,122 167,112! 173,114! 175,127 183,136! 179,154 176,170! 136,170! 133,154 129,136! 137,127',
      ),
    ),
    inkLine('141,153 149,157 158,157', 1.2),
    ...inked(ink, area('134,164/2 178,164/2 179,176/2 133,176/2')),
    ...inked(lime, block(156, 170, 11, 9, 2), 1.2),
    ...halfProfile(head, { skin: lightSkin, eyes: 'open', mouth: 'laugh', square: true }),
    head.flat(
      ink,
      '-38,4! -44,-24 -32,-50 -6,-60 10,-70! 12,-61! 32,-66! 30,-57! 44,-54! 39,-34 38,-16! 30,-33! 2,-31 -20,-33/6 -27,-18 -29,4!',
    ),
    ...ear(head, lightSkin, -36),
    ...inked(sky, area('176,84! 180,77 184,75 186,79 183,82'), 1.1),
    ...both([
      paint(ink, dash('42,98 54,103 68,101', 1.7)),
      paint(ink, dash('88,204 85,218 87,232', 1.7)),
    ]),
  ],
};
