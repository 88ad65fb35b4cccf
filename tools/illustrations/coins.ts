/** Three coins in flight, in the metal asked for. */
import { type Drawing, paint, part, place, type Shape } from './drawing';
import { moved, type Outline, scale, turn } from './outline';
import { cream, ink, pear } from './palette';
import {
  arc,
  area,
  block,
  cornered,
  dash,
  ellipse,
  into,
  line,
  path,
  shade,
  sparkle,
  stretch,
  stroke,
  tube,
} from './pen';

type Metal = { readonly rim: string; readonly face: string; readonly dark: string };
/**
 * Face and rim are both written this way, so the same angle can be looked up on either.
 */
type Oval = readonly [cx: number, cy: number, rx: number, ry: number, degrees: number];

const around = (outline: Outline, width = 2.2): Shape => paint(ink, stroke(outline, width));

/**
 * A coin's face and rim share radii and tilt, and only the centre moves. Here the rim lies 11.5 to
 * the left and 9 below, which makes the coin about 14.6 thick.
 */
const small: Oval = [75, 192, 44, 23.5, 54];
const smallRim: Oval = [63.5, 201, 44, 23.5, 54];
/**
 * This rim lies 12.7 to the right and 7.6 below, about 14.8 away, so both coins look equally
 * thick.
 */
const big: Oval = [214, 96, 60, 46, -55];
const bigRim: Oval = [226.7, 103.6, 60, 46, -55];
/** A coin's whole shape: seven points along its rim, then seven along the far side of its face. */
const whole = (face: Oval, rim: Oval): Outline =>
  area(`${arc(rim, 0, 180)} ${arc(face, 180, 360)}`);
/**
 * A notch over the coin's edge. Because the rim is the face shifted, the same angle on both gives
 * lines that all run parallel to that shift.
 */
const across = (face: Oval, rim: Oval, angle: number): Shape =>
  paint(ink, line(`${arc(face, angle, angle)} ${arc(rim, angle, angle)}`, 2));
const oval = ([cx, cy, rx, ry, degrees]: Oval): Outline => ellipse(cx, cy, rx, ry, degrees);

const letter = tube('16,-11 8,-19 -7,-19 -15,-11 -7,-2 7,2 15,11 7,19 -8,19 -16,11', 11.5);
/**
 * A stub above the letter. Its lower edge at -23 reaches into the letter's stroke, whose middle
 * runs at -19 with a width of 11.5, so no gap shows between them.
 */
const end = area('-5,-23! -5,-34/2 5,-34/2 5,-23!');
/**
 * The stub is used twice, the second time turned by 180 degrees to sit below the letter. The box
 * is one unit smaller on each side than the extent of the part that holds the sign, which leaves
 * room for half of the 2.2 wide ink.
 */
const slanted = into(
  [187, 61, 236, 124],
  moved([letter, end, moved(end, turn(180, 0, 0))].flat(), scale(0.9, 1, 0, 0), turn(30, 0, 0)),
);
/**
 * Inks an outline as `count` separate strokes. Only the first contour is measured, so the caller
 * passes one contour at a time.
 */
const pieces = (outline: Outline, count: number): Shape[] => {
  const steps = outline[0]?.steps.length ?? 0;
  // The end of one stroke and the start of the next are rounded from the same product, so they
  // meet exactly. With 20 steps and 9 strokes the cuts fall at 0, 2, 4, 7 and so on up to 20.
  return Array.from({ length: count }, (_, i) =>
    around(
      stretch(outline, Math.round((i * steps) / count), Math.round(((i + 1) * steps) / count)),
    ),
  );
};
/**
 * The first contour, the letter, gets nine strokes; each stub gets two, over steps 0 to 3 and 3 to
 * 5. Each stroke is a path of its own, so another count changes the number of paths that
 * `faultsOf` compares.
 */
const sign: Shape[] = slanted.flatMap((contour, i) =>
  i ? [around(stretch([contour], 0, 3)), around(stretch([contour], 3, 5))] : pieces([contour], 9),
);

/**
 * Used for the ink only. It is larger than the filled sparkle, 14.4 by 16.8 against 11 by 12, so
 * its tips stand some 3 to 5 units beyond the fill.
 */
const star = sparkle(267, 162.4, 14.4, 16.8);

/**
 * Later shapes cover earlier ones, so a coin's face is painted after its rim and the sign after
 * the coin it lies on. The array at the start of each part is its extent. `roomy` is not set, so
 * `faultsOf` tolerates a difference of 1 on each side: whoever moves a point at the border of a
 * part has to adjust these numbers with it. The coin in the middle is built upright around 115,120
 * and then tilted as a whole.
 */
export const coins = ({ rim, face, dark }: Metal): Drawing => ({
  nodes: [
    part(
      [68, 58, 184, 282],
      ...[
        '86,171 88,150 95,132',
        '68.5,140 74,122 83,108.4',
        '90,243.4 102,256 117,264',
        '113,248 138,269 169,281.6',
        '123.4,89 146,75 172,69',
        '152,64 168,59.6 184,58.6',
      ].map((points) => paint(ink, dash(points, 2.4))),
    ),
    part(
      [30, 153, 108, 240],
      paint(rim, whole(small, smallRim)),
      paint(face, area(`45,159.4! ${arc(smallRim, 180, 140)}! 46,172!`)),
      paint(dark, area(`100,227! ${arc(smallRim, 0, 47)}! 82,225!`)),
      paint(face, oval(small)),
      paint(cream, area(`${arc(small, 180, 360)}! 93,208 80,200 70,186 57,176`)),
      around(oval(small)),
      around(stretch(whole(small, smallRim), 13, 21)),
      ...[140, 110, 78, 47, 24].map((angle) => across(small, smallRim, angle)),
    ),
    part(
      [89, 67, 141, 173],
      ...place(
        [
          paint(face, block(115, 120, 22, 107, 10)),
          paint(rim, block(115, 121.5, 22, 53)),
          paint(dark, block(115, 155, 22, 15)),
          paint(dark, area('104,162! 126,162! 126,173.4/10 104,173.4/10')),
          around(block(115, 120, 22, 107, 10)),
          ...[76, 95, 148, 163].map((y) => paint(ink, line(`104,${y} 126,${y}`, 2))),
        ],
        turn(-18, 115, 120),
      ),
    ),
    part(
      [162, 39, 278, 160],
      paint(rim, whole(big, bigRim)),
      paint(dark, area(`180,145.6! ${arc(bigRim, 180, 154)}! 208,145!`)),
      paint(face, area(`247,46! ${arc(bigRim, 0, 28)}! 248,73!`)),
      paint(face, oval(big)),
      ...[154, 124, 58, 28].map((angle) => across(big, bigRim, angle)),
      around(stretch(whole(big, bigRim), 4, 7)),
      around(stretch(whole(big, bigRim), 2, 4)),
      around(stretch(whole(big, bigRim), 13, 16)),
      paint(cream, shade(path(arc(big, 205, 335)), arc([217, 98, 57, 42, -55], 330, 210))),
      paint(cream, area(`${cornered(arc(big, -22, 12))} ${cornered(arc(big, 168, 202))}`)),
      around(oval(big), 2.4),
    ),
    part([186, 60, 237, 125], paint(rim, slanted), ...sign),
    part(
      [46, 117, 61, 133],
      paint(pear, sparkle(53.5, 125, 6.6, 7.4)),
      around(sparkle(53.5, 125, 6.8, 7.4), 1.4),
    ),
    part(
      [252, 145, 282, 180],
      paint(pear, sparkle(266.6, 162.4, 11, 12)),
      ...[0, 1, 2, 3].map((side) => around(stretch(star, side, side + 1), 2)),
    ),
  ],
});
