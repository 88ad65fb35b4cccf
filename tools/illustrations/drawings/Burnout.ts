/*
 * Draws a worn-out face with a mane and beard inside a tall flame. The big outlines are set into
 * exact boxes first, then used twice: once for the flat colour and once, through `edge`, for the
 * ink. Layers go from back to front: flame, rose licks, face and ears, the orange mane with a hole
 * for the face, and the features on top. The mane's ink is split into stretches, so step numbers
 * in the node list depend on the order of points in these outlines.
 */
import { type Drawing, fitted, paint, part, type Shape, wrapper } from '../drawing';
import { backwards, type Outline } from '../outline';
import { colours } from '../palette';
import { area, ellipse, into, line, stretch, stroke, tube } from '../pen';

const { V: red, p: rose, Z: skin, n: orange, d: cream, U: pale, k: ink } = colours;
const on = (points: string, width = 1.6): Shape => paint(ink, line(points, width));
const around = (outline: Outline, width = 2): Shape => paint(ink, stroke(outline, width));
/**
 * `from` and `to` count steps along the outline, beginning at its first written point. Adding or
 * removing a point shifts the numbers of those after it, and the calls below have to follow.
 */
const edge = (outline: Outline, from: number, to: number): Shape =>
  around(stretch(outline, from, to));

/**
 * Written with 25 points, and its edges together run from 0 to 25 without a gap. Apart from the
 * one at 12, the breaks between them fall on sharp points, such as 3, 5, 15 and 22, where a join
 * in the ink doesn't show.
 */
const flame = into(
  [82, 31, 229, 281],
  area(
    '177,30! 184,62 203,96 213,148! 219,138 222,124! 229,160 229,200 213,246 182,274 152,281 118,272 98,249 84,214 81,180 84,153! 86,164 92,170! 93,140 108,112 119,76! 127,90 126.4,107! 132,84 156,62',
  ),
);
/**
 * Twenty points, with the ink broken at 6, 9 and 17, which are sharp ones. The first seven points
 * make the tufts at the top.
 */
const mane = into(
  [104.3, 103.8, 206.8, 267.6],
  area(
    '146,114! 152,106 156,111! 160,103 164,111! 170,107 169,117! 190,126 203,148 207,180! 204,216 196,246 178,263 156,268 132,262 114,244 108,214 104,180! 106,146 122,122',
  ),
);
/**
 * Used backwards inside the mane it becomes a hole that lets the skin through. Ink runs from point
 * 0 to the sharp point 7, over the brow; the lower side gets none, so the beard meets the face
 * without a line.
 */
const opening = into(
  [113.4, 136, 197.8, 216],
  area(
    '114,188.4! 116,160 124,143 136,138 158,139 180,136 192,146 198,188! 186,196 176,210 158,216 138,211 126,198',
  ),
);
/**
 * Both ears begin and end with a sharp point on the side of the head. The ink covers steps 0 to 5
 * of six, which leaves that closing side open, so no line parts ear from face.
 */
const [leftEar, rightEar] = [
  area('112,182! 104,178 96,186 96.6,204 103,218 112,220!'),
  area('201,181! 209,178 216.4,186 216,203 209,217 201,219!'),
];
const teeth = area('146,224.6/3 171,223.6/4 170.6,232/4 146,232.8/4');
const drop = area('125.4,157! 125.6,168 123,175 119.6,174 119,168');
/**
 * The shape is filled and then outlined in the same ink, so the thin line adds 0.4 on each side
 * and rounds nothing away from the taper.
 */
const brow = (points: string): Shape[] => [
  paint(ink, tube(points, 3.4, 4)),
  around(tube(points, 3.4, 4), 0.8),
];
const pupil = (x: number, y: number): Shape[] => [
  paint(ink, ellipse(x, y, 2.4, 3.8)),
  around(ellipse(x, y, 2.4, 3.8), 0.8),
];

/**
 * The face is painted before the mane that frames it, and the features after both; moved earlier
 * they would vanish under skin or hair. The group's clip path in the Defs is found by its id, so
 * the two strings must agree.
 */
export const drawing: Drawing = {
  nodes: [
    wrapper('G', { clipPath: 'url(#clip0_1434_20495)' }, [
      part([82, 30, 229, 281], paint(red, flame)),
      part(
        [81, 30, 230, 282],
        edge(flame, 22, 25),
        edge(flame, 0, 3),
        edge(flame, 3, 5),
        edge(flame, 5, 12),
        edge(flame, 12, 15),
        edge(flame, 15, 20),
        edge(flame, 20, 22),
      ),
      fitted(
        [87, 60, 206, 277],
        paint(rose, tube('173,62 186,92 203,129', 4, 6, 3)),
        paint(rose, tube('89,212 104,248 143,275', 3, 6, 3)),
        paint(rose, tube('143,88 136,96 133,107', 3, 4, 3)),
        paint(rose, tube('149,77 144,81.6', 3)),
      ),
      part([100, 129, 105, 138], on('104.6,129.6 100.8,137.6')),
      part([122, 57, 226, 110], on('123,57.6 125.4,69.6', 1.9), on('222.8,90.6 225.4,109.4', 1.9)),
      part([112, 130, 202, 218], paint(skin, ellipse(157, 174, 44.8, 43.6))),
      part([95, 178, 217, 221], paint(skin, leftEar), paint(skin, rightEar)),
      part([104, 103, 207, 268], paint(orange, [...mane, ...opening.map(backwards)])),
      fitted(
        [94, 177, 218, 222],
        around(stretch(leftEar, 0, 5), 1.9),
        around(stretch(rightEar, 0, 5), 1.9),
        on('107,188.6 100,191 99.6,199 106,204', 1.4),
        on('205.6,186.6 212,190 212.6,198 206,202.6', 1.4),
      ),
      part([203, 215, 207, 225], paint(ink, tube('205,216.6 205,223.4', 3))),
      part(
        [103, 102, 208, 269],
        edge(mane, 0, 6),
        edge(mane, 17, 20),
        edge(mane, 6, 9),
        edge(mane, 9, 17),
      ),
      part([112, 135, 199, 189], edge(opening, 0, 4), edge(opening, 4, 7)),
      part([145, 223, 171, 233], paint(cream, teeth)),
      fitted(
        [144, 222, 172, 233],
        around(teeth, 1.4),
        on('151.4,224.2 151.4,232.2', 1.1),
        on('158.4,224 158.4,232.2', 1.1),
        on('165,223.8 165,232', 1.1),
      ),
      part(
        [137, 213, 195, 257],
        on('153.6,238.4 162.4,237.6', 1.4),
        on('166.6,218.6 171,219.4 173.4,222.6', 1.4),
        on('142.6,229.6 139,232 137.6,236.6', 1.4),
        on('171.6,256.4 176,254 179.6,249.6', 1.4),
        on('181.6,246.6 183.4,243.6', 1.4),
        on('194.4,213.6 193.6,218.4', 1.4),
      ),
      part(
        [107, 115, 185, 167],
        on('170.6,120.6 175.6,123.6 178.6,128.6', 1.4),
        on('183.4,130.4 184.6,131', 1),
        on('145.6,115.6 142,122.6', 1.4),
        on('109.4,158.6 107.8,166.4', 1.4),
      ),
      fitted([118, 156, 126, 177], paint(pale, drop), around(drop, 1.3)),
      part(
        [132, 152, 186, 158],
        on('132.4,152.6 133.6,154.6', 1.1),
        on('185.6,152.6 183.6,157.6', 1.2),
      ),
      fitted(
        [148, 171, 170, 216],
        on('167,172.4 165,186 169,203 163,211 154,213 149,208.6', 1.9),
        on('150,171.6 154,180 154.6,190.4', 1.5),
      ),
      part(
        [127, 164, 189, 177],
        ...brow('187,172.6 178,170 170.6,168.6'),
        on('169.6,168 168.6,164.6', 1.4),
        ...brow('129.4,174.6 139,171.6 148,169.6'),
        on('149.4,169 150.4,165.6', 1.4),
      ),
      part(
        [135, 182, 182, 199],
        ...pupil(176, 187),
        on('170.6,187 175.6,182.8 181.4,187', 1.5),
        on('170.6,193 176,195.6 181.4,198.4', 1.3),
        ...pupil(140.4, 188),
        on('135.6,187.4 141,182.8 146.4,187', 1.5),
        on('146.4,193.4 141,196 135.8,198.4', 1.3),
      ),
    ]),
    wrapper('Defs', {}, [
      wrapper('ClipPath', { id: 'clip0_1434_20495' }, [
        wrapper('Rect', {
          width: 149.9,
          height: 251.613,
          fill: 'white',
          transform: 'translate(80.5161 30.1935)',
        }),
      ]),
    ]),
  ],
};
