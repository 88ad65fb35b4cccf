/*
 * Draws a bowl of food with a glass behind it. One ellipse, rim, ties the bowl together: it shapes
 * the bowl's body, its opening, the rim lines and the lower edge of the food. The list paints the
 * glass first, then the bowl and the back of its rim, then the food from back to front. The front
 * of the rim is inked near the very end, so that it runs over the food and makes it look
 * contained.
 */
import { type Drawing, fitted, inkLine, paint, part, type Shape } from '../drawing';
import type { Outline } from '../outline';
import {
  brown,
  colours,
  cream,
  forest,
  ink,
  lightSkin,
  lilac,
  lime,
  mist,
  orange,
  sand,
} from '../palette';
import { arc, area, cornered, ellipse, into, path, stretch, stroke } from '../pen';

const { c: china, A: pine, W: toast } = colours;
const on = (points: string, width = 1.8): Shape => inkLine(points, width);
const around = (outline: Outline, width = 2): Shape => paint(ink, stroke(outline, width));

/** The food ends where the bowl's front rim runs. */
const rim = [126, 162, 95, 48] as const;
/**
 * Returns points along the rim as a string to splice into an area. Angles grow from the right,
 * through the bottom at 90, to the left at 180, so a rising range runs right to left.
 */
const front = (from: number, to: number) => cornered(arc(rim, from, to));

/**
 * One shape, 68 wide and 54 high, is fitted to four given edges, so each floret gets its own
 * proportions. Ink is added after fitting, which keeps its width the same on all four.
 */
const floret = (...extent: [number, number, number, number]): Outline =>
  into(
    extent,
    area('0,40 4,26! 6,12 20,12! 28,0 44,2 48,12! 62,10 68,24 62,32! 66,46 50,54 34,50 14,54'),
  );
const rightFloret = floret(150, 136, 192, 178);
const leftFloret = floret(90, 132, 131, 162);
const darkFloret = floret(114, 137, 151, 166);
const topFloret = floret(116, 118, 159, 154);

const backLeaf = area(
  '52,172! 40,160 46,148! 42,134 56,132! 60,118 76,122! 88,113 100,124! 116,120 123,136! 112,156 90,176',
);
/**
 * The ink on both leaves covers the lobed side only, here points 0 to 8. The underside stays open,
 * because the bed of food painted next overlaps it.
 */
const frontLeaf = area(
  '48,190! 36,178 42,168! 38,156 52,154! 62,146 72,156! 88,156 92,170! 84,186 66,194',
);
/**
 * The rim part starts at 62 degrees, about 170.6,204.4, and ends at 119 degrees, about 79.9,204.
 * That continues from 172.6,182 and closes up to 76,186 without crossing itself.
 */
const portion = into(
  [76, 168, 172, 210],
  area(`76,186! 92,172 124,167 158,170 172.6,182! ${front(62, 119)}`),
);
/**
 * With 12 points, the ink stretch 5 to 15 wraps past the start and stops at point 3. It leaves a
 * gap along the top, from 98,154 to 138,160.
 */
const white = area(
  '59,176 66,160 84,161 98,154 122,155 138,160 155,168 150,184 132,186 118,197 98,190 78,193',
);
const yolk = ellipse(111.4, 163, 18.6, 12.4, -4);
/**
 * Filled well before it is inked: the left floret, the dark floret and the egg are painted in
 * between, and then its top edge and grill marks go over them.
 */
const grilled = into(
  [123, 143.6, 208, 209.4],
  area(`128,190! 146,160 170,142 196,141 208.6,158 208.6,184! ${front(30, 91)}`),
);
const wedge = area('133,137! 184.4,129! 183,144 168,155.6 148,154.6');
/**
 * The top half of the mouth is an arc, followed by three rounded points at the base. The ink
 * splits at step 12, so the closing left side is a stroke of its own.
 */
const glass = into(
  [194.6, 65.2, 274.4, 201.6],
  area(`${cornered(arc([234.6, 81, 39.6, 15], 180, 360))} 264,194/12 238,202.4/14 208,196/10`),
);
/**
 * The upper edge is the back half of the rim, from 180 to 360 degrees. The ink stretch 6 to 15
 * skips that half and follows only the sides and base.
 */
const bowl = area(
  `${cornered(arc(rim, 180, 360))} 213,198 190,226 164,245.6/6 88,245.6/6 60,226 38,198`,
);

/**
 * The back rim is two arcs, 184 to 268 and 272 to 362, which leave a small break at the top. The
 * second runs 2 degrees past the right end and so overlaps the front arc, which starts at 0.
 */
export const drawing: Drawing = {
  roomy: true,
  nodes: [
    fitted([239, 184, 283, 202], paint(ink, area('239,202! 262,184! 283,190 270,200'))),
    part(
      [194, 62, 275, 203],
      paint(mist, glass),
      paint(lilac, area('197,92! 204,98! 213,198! 206,192! 200,140')),
      paint(cream, area('198,76! 208,69 224,66.4! 212,71 203,78')),
    ),
    fitted(
      [199, 69, 269, 94],
      paint(lilac, ellipse(234, 81.5, 34, 11.6)),
      around(ellipse(234, 81.5, 34, 11.6), 1.7),
    ),
    fitted(
      [202, 104, 266, 197],
      paint(cream, area('250,120! 265,114! 261,160 257,190! 244,195! 249,160')),
      paint(cream, area('212,112 234,104 258,107 265,113 250,120 226,119')),
      on('206,190 203,150 203,114! 222,105.4 248,105 265,112! 252,120 238,121', 1.6),
      on('265,114 262,160 258,188 240,196 222,194', 1.6),
    ),
    part([193, 65, 275, 202], around(stretch(glass, 12, 13)), around(stretch(glass, 0, 12))),
    part([205, 114, 221, 120], on('205.6,115 212,118 220.4,119.4', 1.6)),
    fitted(
      [119, 213, 223, 248],
      paint(ink, area('119,247.6! 160,236 196,213.6! 223,222 206,240 170,247.6')),
    ),
    part([26, 113, 222, 246], paint(china, bowl), paint(sand, ellipse(...rim))),
    part([30, 113, 223, 166], around(path(arc(rim, 272, 362))), around(path(arc(rim, 184, 268)))),
    fitted(
      [36, 116, 124, 194],
      paint(lime, backLeaf),
      around(stretch(backLeaf, 0, 10)),
      paint(lime, frontLeaf),
      around(stretch(frontLeaf, 0, 8)),
    ),
    fitted(
      [47, 169, 160, 210],
      paint(sand, area(`47,188! 54,176 70,169.6 100,176 130,182 160,192! ${front(69, 144)}`)),
    ),
    part([149, 135, 193, 179], paint(forest, rightFloret), around(rightFloret, 1.8)),
    part([75, 167, 173, 211], paint(brown, portion), around(portion, 1.8)),
    part([122, 139, 209, 210], paint(toast, grilled)),
    part([90, 131, 131, 162], paint(forest, leftFloret), around(stretch(leftFloret, 1, 11), 1.8)),
    part(
      [52, 129, 87, 173],
      on('86.6,129.6 78,142 74,154', 1.5),
      on('64,137 70,145 76,148', 1.5),
      on('52.6,164 62,166 72,172.6', 1.5),
    ),
    part([113, 136, 152, 167], paint(pine, darkFloret), around(darkFloret, 1.8)),
    part(
      [46, 171, 76, 195],
      on('46.6,194 52,180 62,173 75.6,171.8', 1.6),
      on('60,186 66,183 71,184', 1.4),
    ),
    part(
      [98, 185, 131, 205],
      on('98.6,199 106,201', 1.6),
      on('121,203.6 130.6,198', 1.6),
      paint(ink, ellipse(126, 186.6, 1.1, 1.1)),
    ),
    part([31, 161, 222, 247], around(stretch(bowl, 6, 15), 1.9)),
    fitted([58, 154, 156, 198], paint(cream, white), around(stretch(white, 5, 15), 1.8)),
    fitted(
      [92, 149, 131, 175],
      paint(orange, yolk),
      around(yolk, 1.8),
      paint(lightSkin, area('98,162 101,155 110,152.6 106,157 102,163')),
    ),
    part(
      [121, 143, 209, 211],
      around(stretch(grilled, 0, 5)),
      on('200,150 203,166 200,186', 1.5),
      on('122.4,208.4 142,197 164,182 200,160', 1.6),
      on('148,208 178,188 206,172', 1.6),
      on('160,160 162,176 160,192', 1.6),
      on('176,150 179,170 177,190', 1.6),
      on('190,148 194,166 192,186', 1.6),
    ),
    part(
      [115, 117, 160, 155],
      paint(forest, topFloret),
      around(topFloret, 1.8),
      on('126,134 131,129 136,133', 1.5),
      on('140,129 145,126 149,131', 1.5),
    ),
    fitted(
      [132, 128, 185, 157],
      paint(lime, wedge),
      around(wedge, 1.8),
      on('138,140 150,150 166,151 178,142 180,133', 1.4),
      on('160,133 156,149', 1.3),
      on('160,133 171,147', 1.3),
      paint(ink, ellipse(160, 133.6, 1.4, 1)),
    ),
    part([29, 159, 222, 211], around(path(arc(rim, 0, 180)), 2.2)),
    part(
      [94, 153, 176, 210],
      on('162,156.4 169,156.6 175.4,153.6', 1.5),
      paint(ink, area('154,165! 156.4,167! 154.4,169!')),
      paint(ink, area('94.4,203! 104,209.4! 98,207!')),
    ),
  ],
};
