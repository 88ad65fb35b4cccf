/*
 * Draws an open laptop with stickers on its base, in one coordinate space where y grows downwards.
 * Outlines needed more than once are built first, and the node list then paints from back to
 * front. Every part opens with four numbers that frame its shapes as left, top, right and bottom,
 * so a shape moved past them needs new ones.
 */
import { type Drawing, inkLine, paint, part } from '../drawing';
import { moved, scale, shift, turn } from '../outline';
import { coral, ink, lime, mist, night, pear, violet } from '../palette';
import { area, ellipse, stroke } from '../pen';

const lid = area('61,84/3 192,76.6/10 207,174! 76,182!');
const on = (points: string, width = 1.7) => inkLine(points, width);

/** A place on the keyboard, counted from its back left corner. */
const key = (across: number, down: number) =>
  `${96 + 108 * across + 33 * down},${186 - 6 * across + 17 * down}`;

const star = (x: number, y: number, size: number) => {
  const corners = Array.from({ length: 10 }, (_, i) => {
    // Even corners lie at full reach and odd ones at 0.45 of it, which makes five points out of
    // ten steps of 36 degrees.
    const [angle, away] = [(i * Math.PI) / 5, i % 2 ? 0.45 : 1];
    // The reach is wider than it is high, so the star seems to lie flat. At 238.6,205.6 with size
    // 1 the first corner is 249.00,205.60 and the next, an inner one, 242.39,207.29.
    const [dx, dy] = [10.4 * Math.cos(angle), 6.4 * Math.sin(angle)];
    return `${(x + size * away * dx).toFixed(2)},${(y + size * away * dy).toFixed(2)}!`;
  });
  return area(corners.join(' '));
};
/**
 * Seven blades, about a seventh of a circle apart, become one outline. The turn has to come before
 * the squash to 0.52: the other way round the wheel would stay circular instead of lying flat.
 */
const pinwheel = [0, 1, 2, 3, 4, 5, 6].flatMap((i) =>
  moved(
    area('1,0! 5,-3 10,-1 5,0.4'),
    turn(i * 51.4, 0, 0),
    scale(1, 0.52, 0, 0),
    turn(11, 0, 0),
    shift(159, 211.4),
  ),
);
/**
 * Shares its centre and its tilt of 11 degrees with the pinwheel, so move both together.
 */
const sticker = ellipse(159, 211.4, 12, 6.6, 11);

export const drawing: Drawing = {
  nodes: [
    part([180, 89, 227, 165], on('180.6,164.4 204,150 224,124 226,104 216.6,89.6', 1.9)),
    part(
      [56, 84, 281, 230],
      paint(mist, area('61,84! 56.4,88/3 70,189/5 157,230/10 281,221/3 281,213! 207,174! 76,182!')),
    ),
    part(
      [55, 76, 282, 231],
      paint(ink, stroke(lid, 2.4)),
      on('76,182! 157,223/12 280.6,214! 207,174'),
      on('61,84! 56.4,88/3 70,189/5 157,230.2/10 281,221/3 281,215', 2),
    ),
    part(
      [61, 77, 207, 182],
      paint(night, lid),
      paint(violet, area('64,87/4 180,80/10 77.6,178/4')),
      paint(night, ellipse(128, 86.6, 2.5, 2)),
    ),
    part(
      [77, 186, 99, 199],
      on('77.6,187 91,194', 2.4),
      paint(ink, ellipse(94.6, 196, 1.4, 0.9, 28)),
      paint(ink, ellipse(98, 198, 1.4, 0.9, 28)),
    ),
    part(
      [96, 179, 237, 203],
      on(`${key(0, 0)} ${key(1, 0)}! ${key(1, 1)}`, 1.4),
      on(`${key(0, 1)} ${key(1, 1)}`, 1.4),
      on(`${key(0, 0)} ${key(0, 1)}`, 1.4),
      on(`${key(0, 1 / 3)} ${key(0.96, 1 / 3)}`, 1.2),
      on(`${key(0.07, 2 / 3)} ${key(1, 2 / 3)}`, 1.2),
      ...[1, 2, 3, 4, 5, 6].map((column) => on(`${key(column / 7, 0)} ${key(column / 7, 1)}`, 1.2)),
    ),
    part(
      [174, 202, 232, 215],
      on('175,205 214,202.4', 1.3),
      on('193,214.6 232,211', 1.3),
      on('175,205 193,214.6', 1.3),
      on('214,202.4 231.6,211', 1.3),
    ),
    part(
      [146, 204, 172, 219],
      paint(lime, sticker),
      paint(ink, stroke(sticker, 1.5)),
      paint(ink, pinwheel),
    ),
    part(
      [229, 199, 264, 213],
      paint(coral, star(238.6, 205.6, 1)),
      paint(ink, stroke(star(238.6, 205.6, 1), 1.2)),
      paint(pear, star(255.6, 208, 0.8)),
      paint(ink, stroke(star(255.6, 208, 0.8), 1.2)),
    ),
    part(
      [205, 81, 213, 88],
      paint(lime, ellipse(208.8, 84.7, 3.1, 3.1)),
      paint(ink, stroke(ellipse(208.8, 84.7, 3.5, 3.5), 1.2)),
    ),
    part(
      [30, 55, 143, 188],
      on('110.4,73.6 125,61.6 142.6,55.8', 2),
      on('66.4,103.4 42,126 31,160 36,181 56,187', 2),
      paint(ink, ellipse(61.4, 183.4, 1.9, 1.5)),
    ),
  ],
};
