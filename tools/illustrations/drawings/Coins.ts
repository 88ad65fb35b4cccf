/*
 * Draws the shared coins picture in violet, lilac and plum.
 */
import { coins } from '../coins';
import type { Drawing } from '../drawing';
import { lilac, plum, violet } from '../palette';

export const drawing: Drawing = coins({ rim: violet, face: lilac, dark: plum });
