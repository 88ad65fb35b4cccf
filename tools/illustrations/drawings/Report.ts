/*
 * Draws a two-page report: a back page with text, bars and a ring chart, and a front page with a
 * table laid over its left side. Small helpers turn angles and heights into shapes, and the
 * exported node list stacks them from back to front. Fills come before the ink lines that cover
 * their seams.
 */
import { type Drawing, inkLine, paint, part, type Shape } from '../drawing';
import type { Outline } from '../outline';
import { coral, cream, ink, lilac, lime, violet } from '../palette';
import { arc, area, block, cornered, dash, ellipse, line, stroke } from '../pen';

const around = (outline: Outline, width = 2): Shape => paint(ink, stroke(outline, width));
const text = (points: string): Shape => paint(ink, dash(points, 2.4));

/**
 * The first two numbers are the centre and the next two the full size, so this page spans 88 to
 * 211 across.
 */
const back = block(149.5, 180.5, 123, 179.4, 13.5);
const front = block(89.5, 117, 117.4, 142.6, 13.5);
const bookmark = area('182.8,101.8! 200.2,101.8! 200.2,123! 191.5,115! 182.8,123!');
const table = block(90, 129.6, 86, 81, 6);

/**
 * Centre of the ring chart, shared by the slices, the dividers and both circles.
 */
const [x, y] = [229, 192.5];
/**
 * Angles are in degrees clockwise from the top, hence the - 90. The inner arc runs from to back to
 * from, so the outline turns round at the end of the slice instead of crossing itself. The four
 * slices must meet: 0, 64, 164, 270, 360.
 */
const slice = (fill: string, from: number, to: number): Shape =>
  paint(
    fill,
    area(
      `${cornered(arc([x, y, 51.6, 51.6], from - 90, to - 90))} ${cornered(arc([x, y, 12.5, 12.5], to - 90, from - 90))}`,
    ),
  );
/**
 * An arc that starts and ends at the same angle is a single point, so the two arcs give the ends
 * of a spoke. divider(0) runs from 229,180 up to 229,140.9.
 */
const divider = (angle: number): Shape =>
  inkLine(
    `${arc([x, y, 12.5, 12.5], angle - 90, angle - 90)} ${arc([x, y, 51.6, 51.6], angle - 90, angle - 90)}`,
    1.8,
  );
/**
 * Bars stand on y 250.4 and grow upwards: bar(119, 49.6) has its top at 200.8 and its right side
 * at 131, which leaves 3 units before the next bar at 134.
 */
const bar = (at: number, high: number): Shape =>
  paint(
    cream,
    area(`${at},${250.4 - high}/6 ${at + 12},${250.4 - high}/6 ${at + 12},250.4! ${at},250.4!`),
  );

export const drawing: Drawing = {
  nodes: [
    part([87, 90, 212, 271], paint(lilac, back), around(back)),
    part([182, 101, 201, 124], around(bookmark, 1.7)),
    part([105, 196, 109, 257], inkLine('106.6,196.6 107.4,256.4', 2)),
    part(
      [106, 111, 192, 153],
      text('106.4,112.4 140,111.8 174,112.6'),
      text('106.4,125.4 140,126 170,125.4'),
      text('106.4,138.6 150,138 191.6,139'),
      text('106.4,152 140,151.6 166,152'),
    ),
    part([182, 101, 201, 124], paint(lime, bookmark), around(bookmark, 1.7)),
    part([119, 200, 176, 251], bar(119, 49.6), bar(134, 35), bar(149, 38), bar(164, 22)),
    part([100, 249, 195, 252], inkLine('100.4,250.4 194.6,250.6', 2.1)),
    part([233, 86, 262, 120], inkLine('234,111 250,87', 2), inkLine('244,119.4 261.4,112', 2)),
    part([52, 223, 62, 233], paint(ink, ellipse(57, 228, 4.6, 4.6))),
    part(
      [176, 140, 282, 245],
      slice(cream, 0, 64),
      slice(violet, 164, 270),
      slice(coral, 64, 164),
      slice(lime, 270, 360),
      around(ellipse(x, y, 51.6, 51.6), 2.1),
      divider(164),
      divider(270),
      around(ellipse(x, y, 12.5, 12.5), 2),
      divider(0),
      divider(64),
    ),
    part([30, 45, 149, 189], paint(cream, front), around(front)),
    part(
      [46, 58, 63, 74],
      paint(lime, ellipse(54.5, 66, 7.4, 7)),
      around(ellipse(54.5, 66, 7.4, 7), 1.8),
    ),
    part([72, 62, 134, 73], text('72.4,63.4 104,62.8 133.6,63.4'), text('72.4,72 96,71.6 116,72')),
    part(
      [46, 88, 134, 171],
      paint(violet, area('64.6,90! 133,90/6 133,100! 64.6,100!')),
      paint(coral, area('47,89.6/6 65,89.6! 65,169.8! 47,169.8/6')),
      inkLine('52.6,113.6 127.6,113.4', 1.4),
      inkLine('47,126 133,125.6', 1.4),
      around(table, 1.8),
      paint(ink, line('65,87.9 65,88.2', 0.3)),
      inkLine('65,89.4 64.8,170', 1.5),
      inkLine('47,100.6 133,100.4', 1.5),
      inkLine('54.6,141.6 133,141.4', 1.4),
      inkLine('53,154.6 112.6,154.4', 1.4),
    ),
  ],
};
