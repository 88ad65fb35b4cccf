/*
 * Draws a head in profile wearing a headphone: the outlines are built first as constants, then the
 * exported list paints them from back to front. Neck ribs come first, then skin and facial lines,
 * hair, and finally the ear cup and band, so a later fill hides what it overlaps. Fill and ink are
 * mostly separate entries, because the ink is laid in stretches along the same outline the fill
 * used. Those stretches count points from the start of an outline's string, so inserting a point
 * in head or hair shifts the cuts after it.
 */
import { type Drawing, fitted, inkLine, paint, part, type Shape } from '../drawing';
import type { Outline } from '../outline';
import { colours, coral, cream, ink, lime, mist, pear } from '../palette';
import { arc, area, ellipse, into, stretch, stroke, tube } from '../pen';

const { L: skin, F: maroon } = colours;
const on = (points: string, width = 1.9): Shape => inkLine(points, width);
const around = (outline: Outline, width = 2): Shape => paint(ink, stroke(outline, width));

/**
 * Counting from 0, point 10 is 250,164.6 at the mouth and point 19 is 188.6,260.4 at the base of
 * the neck. The ink runs 0 to 10, 10 to 15 and 15 to 19; the way back up to the crown stays
 * unlined.
 */
const head = into(
  [107.6, 52, 265.6, 260.6],
  area(
    '217,52! 232,70 238,92 240,108 251,122 265,134 262,142 250,145! 253,152 256,160 250,164.6! 254,171 249,180 258,190 259.6,203 248,212! 224,213 203,219 194,238 188.6,260.4! 160,261 128,250 107,230! 120,212 125,190 130,110 170,52',
  ),
);
/**
 * There are 29 points, so the stretch 26 to 29 ends by closing onto the first one. Steps 22 to 26,
 * which pass the lower right of the ear cup, get no ink.
 */
const hair = into(
  [40.6, 39.4, 218.6, 202.6],
  area(
    '217,56! 192,42 154,39 118,58 100,92 97,134! 84,128 66,134 61,147! 47,147 41,162 49,174! 46,190 62,199 74,191! 84,198 97,192 99,180! 104,194 117,202! 116,191 122,200 130,201! 132,188 160,182 190,150 197,120! 190,98 200,74',
  ),
);
const lips = area('236,163! 246,157.6 256.4,160! 251,165.6 254.4,171 247,172.6 240,168');
const band = tube('152.8,100 133.6,47.4', 21);
/**
 * Starts at 148.8,95.4, above the band's lower end at 152.8,100, so the two overlap and no gap
 * opens between band and cup.
 */
const slider = tube('148.8,95.4 160,126.6', 7);
const ring = ellipse(161.5, 142.5, 33.6, 38.2, -12);
const face = ellipse(161.5, 143.5, 23.8, 28.4, -12);
const brow = area('209.6,102.6! 212,90 222,83 232.4,86! 224,91 216,96');
const light = ellipse(171.5, 164.5, 3.3, 2.2, -20);
/**
 * The upper end has to reach under the head: the rib from 160,254 starts above the neck's lower
 * edge at about 261, and the skin painted later covers that end.
 */
const rib = (x: number, y: number, toX: number, toY: number): Shape =>
  paint(mist, tube(`${x},${y} ${toX},${toY}`, 5.5));

/**
 * Arc angles grow clockwise because y points down. The breaks in the curved lines are gaps between
 * angles, such as 232 to 238 above the hair.
 */
export const drawing: Drawing = {
  nodes: [
    fitted(
      [96, 224, 206, 282],
      rib(196, 250, 203, 272),
      rib(110, 226, 99, 244),
      rib(120, 238, 109, 258),
      rib(132, 246, 124, 268),
      rib(146, 252, 141, 276),
      rib(160, 254, 158, 279),
      rib(174, 254, 175, 279),
      rib(186, 252, 190, 277),
    ),
    part([107, 52, 266, 261], paint(skin, head)),
    part([216, 55, 267, 167], around(stretch(head, 0, 10))),
    part([235, 157, 257, 173], paint(coral, lips)),
    fitted([188, 163, 261, 262], around(stretch(head, 10, 15)), around(stretch(head, 15, 19))),
    part(
      [242, 132, 259, 145],
      on('246,133 242.8,138 246,143', 1.6),
      paint(ink, area('251,143.6 255,140.6 258.6,142.4 255,144.6')),
    ),
    part(
      [232, 156, 258, 174],
      on('232.6,160 238,165 250,165.4 254,168', 1.6),
      on('239,169 247,173 254.6,171', 1.3),
      on('236,162.6 246,157 257,160', 1.3),
    ),
    part([216, 108, 239, 119], on('216.8,111.6 224,118 234,115.6 238.4,108.8', 2.1)),
    part([199, 211, 242, 216], on('199.6,215 220,213.6 241.6,211.8', 1.4)),
    part([41, 39, 218, 202], paint(maroon, hair)),
    part(
      [39, 38, 220, 204],
      around(stretch(hair, 0, 5)),
      around(stretch(hair, 26, 29)),
      around(stretch(hair, 17, 19)),
      around(stretch(hair, 19, 22)),
      around(stretch(hair, 5, 17), 2.2),
      on('84,146 68,152 64,166 74,178', 1.7),
      on('122,72 112,92 110,112', 1.7),
      on('108,124 106,138 112,152', 1.7),
      on('196,66 184,84 183,104', 1.7),
    ),
    part([106, 193, 126, 231], on('125,194 121,212 107,230.4')),
    part(
      [212, 204, 274, 236],
      on(arc([236, 198, 37, 37], 128, 34)),
      on(arc([236, 198, 37, 37], 24, 10)),
    ),
    part(
      [90, 216, 208, 277],
      on('106,229 126,249 158,260 188,260 206,251'),
      on('106,217 96,236 91,262'),
      on('202,250 206,262 207,276'),
      paint(ink, area('196,256! 206,249! 204,256!')),
      paint(ink, area('106,224! 112,236! 104,232!')),
    ),
    part([127, 104, 196, 181], paint(lime, ring)),
    part([137, 115, 186, 172], paint(pear, face)),
    part([123, 37, 164, 110], paint(pear, band)),
    part([145, 92, 164, 130], paint(cream, slider)),
    part(
      [122, 36, 197, 186],
      around(slider, 1.6),
      around(band),
      around(stretch(ring, 3, 5)),
      around(stretch(ring, 1, 3)),
      on('152,182 170,185 186,176 194,162'),
      around(stretch(face, 3, 5), 1.7),
      around(stretch(face, 1, 3), 1.7),
    ),
    part([168, 162, 175, 167], paint(cream, light)),
    part([166, 162, 176, 168], around(ellipse(171, 165, 4.1, 2.3, -12), 1.5)),
    part([158, 166, 194, 185], paint(ink, area('158.4,182! 178,177 193,166.6! 186,178 172,185'))),
    fitted(
      [58, 30, 103, 116],
      on(arc([128, 95, 68, 68], 163, 232), 2.1),
      on(arc([128, 95, 68, 68], 238, 249.5), 2.1),
    ),
    part([209, 82, 233, 103], paint(ink, brow), around(brow, 1)),
  ],
};
