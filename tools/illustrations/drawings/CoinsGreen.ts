/*
 * Repaints the shared coins in forest and lime, drops their wrappers and scales the bare shapes to
 * 31/39.
 */
import { coins } from '../coins';
import { type Drawing, place, shapesOf } from '../drawing';
import { scale, shift } from '../outline';
import { colours, forest, lime } from '../palette';

const { nodes } = coins({ rim: forest, face: lime, dark: colours.A });

export const drawing: Drawing = {
  nodes: place(shapesOf(nodes), scale(31 / 39, 31 / 39, 0, 0), shift(0.5, 0)),
  width: 249,
  height: 248,
};
