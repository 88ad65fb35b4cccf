/*
 * Draws an envelope carried by two wings. The wing outline and its inner marks are written once,
 * in the coordinates of the left wing, and a fitted mapping carries them to either place. Wings
 * are painted first and the cream envelope afterwards, so it hides their inner edges. All of it is
 * clipped by a rectangle defined at the end.
 */
import { type Drawing, paint, part, type Shape, wrapper } from '../drawing';
import { intoBox, moved, type Outline } from '../outline';
import { colours } from '../palette';
import { area, into, line, path, stretch, stroke, tube } from '../pen';

const { N: lilac, H: violet, d: cream, k: ink } = colours;
const on = (points: string, width = 1.6): Shape => paint(ink, line(points, width));
const follow = (outline: Outline, from: number, to: number, width = 2): Shape =>
  paint(ink, stroke(stretch(outline, from, to), width));

/** Both wings are the same one; the second is smaller. */
const wing = (...extent: [number, number, number, number]) => {
  const whole = area(
    '49,62! 92,66 124,92 140,134 143,178 130,203 106,207 82,196 66,172! 74,168! 60,160 52,142! 68,140! 56,126 49,103! 64,102! 52,84',
  );
  // Maps the box of the original points onto the requested extent. The left wing asks for that
  // same box, so nothing moves; the right one shrinks to about 0.87, which takes 108,96 to roughly
  // 213,74.
  const fit = intoBox({ left: 48, top: 61, right: 144, bottom: 208 }, extent);
  return {
    body: into(extent, whole),
    // The points are moved before they are stroked, so line width stays the same in both wings.
    inside: (points: string, width = 1.5) => paint(ink, stroke(moved(path(points), fit), width)),
    // Here the finished tube is moved, so its thickness shrinks along with the wing.
    streak: (points: string) => paint(violet, moved(tube(points, 1.5, 4, 1.5), fit)),
  };
};
const left = wing(48, 61, 144, 208);
/**
 * Its ink runs 4 to 12 and 12 to 21. The outline has 17 points, so 21 is point 4 again and the
 * loop is complete.
 */
const right = wing(161, 44, 244.9, 171);
/**
 * This and the strings below are in left-wing coordinates; pass them through inside or streak,
 * never straight to on.
 */
const curve = '112,115 125,134 130,164';
const feather = '56.6,147 66,156 80,158';
const belly = '84,191 104,204.2 126,200.6';
const zigzag = '76,84 78,98 88,104! 86,120 98,128! 96,144 108,150';
const besideCurve = '118,112 131,134 135,160';

const envelope = into([113, 135.4, 280.6, 267.7], area('113,150/7 259,134/7 284,236/8 124,269/7'));

/**
 * The clip rectangle ends at about 281.8 and 268.9, barely outside the envelope's outer line, so a
 * larger envelope or thicker ink would be cut off.
 */
export const drawing: Drawing = {
  nodes: [
    wrapper('G', { clipPath: 'url(#clip0_1434_20504)' }, [
      part([128, 53, 152, 76], on('128.6,54 144,62 151.4,75.4', 1.9)),
      part(
        [71, 216, 128, 241],
        on('71.6,217 80,226 92,232', 1.9),
        on('98,234 112,239 127.6,240.4', 1.9),
      ),
      part([30, 135, 97, 219], on('32.2,136 33.2,158 50,178 66,196 96.4,218.4', 2.1)),
      part([48, 61, 144, 208], paint(lilac, left.body)),
      part([56, 114, 131, 207], left.streak(curve), left.streak(feather), left.streak(belly)),
      part(
        [47, 60, 144, 210],
        follow(left.body, 4, 8),
        follow(left.body, 0, 4),
        follow(left.body, 12, 17),
        follow(left.body, 8, 12),
        left.inside(zigzag),
        left.inside(besideCurve),
        left.inside('80,166 90,180 106,186'),
      ),
      part([161, 44, 244, 171], paint(lilac, right.body)),
      part([211, 101, 229, 140], right.streak('106.6,128 120,146 124.6,171')),
      part(
        [160, 43, 245, 172],
        follow(right.body, 4, 12),
        follow(right.body, 12, 21),
        right.inside('108,96 114,106'),
        right.inside(zigzag),
        right.inside(besideCurve),
      ),
      part(
        [171, 98, 204, 169],
        right.streak('61,124 70,134 84,136'),
        right.streak('74,184 84,197 97,204.4'),
      ),
      part([113, 135, 281, 268], paint(cream, envelope)),
      part([112, 135, 282, 269], paint(ink, stroke(envelope, 2.2))),
      part([115, 145, 259, 220], on('115.4,155 207,223/8 258.6,146', 2.1)),
      part([124, 198, 165, 260], on('124.6,259.4 164.4,198.6', 2)),
      part([231, 188, 282, 234], on('281.2,233.4 231.6,188.6', 2)),
      part([213, 146, 260, 216], on('213.6,215.4 259.6,146.6', 1.8)),
    ]),
    wrapper('Defs', {}, [
      wrapper('ClipPath', { id: 'clip0_1434_20504' }, [
        wrapper('Rect', {
          width: 251.613,
          height: 226.148,
          fill: 'white',
          transform: 'translate(30.1938 42.7742)',
        }),
      ]),
    ]),
  ],
};
