import { createAvatar } from '@dicebear/core';
import * as notionists from '@dicebear/notionists';
import { icons } from '@iconify-json/material-symbols';
import type { LogoGlyph } from '../../backend/pictures/names';

const SYMBOLS: Record<LogoGlyph, string> = {
  dumbbell: 'fitness-center',
  exercise: 'exercise',
  run: 'sprint',
  bolt: 'bolt',
  flame: 'local-fire-department',
  lotus: 'spa',
  meditation: 'self-improvement',
  leaf: 'eco',
  gymnastics: 'sports-gymnastics',
  bike: 'directions-bike',
  glove: 'sports-mma',
  'martial-arts': 'sports-martial-arts',
  swim: 'pool',
  waves: 'waves',
  tennis: 'sports-tennis',
  sauna: 'sauna',
  massage: 'massage',
  mountain: 'landscape',
  music: 'music-note',
  rowing: 'rowing',
};

/** Tile and glyph. */
const COLOURS = [
  ['#5b3df5', '#ffffff'],
  ['#1b1340', '#d3ff60'],
  ['#f2496b', '#ffffff'],
  ['#004136', '#efffc6'],
  ['#efdfcb', '#620032'],
  ['#bbdcf9', '#1b1340'],
  ['#ffc24b', '#1b1340'],
  ['#ddccff', '#4b2fc9'],
] as const;

export function logo(glyph: LogoGlyph, n: number): string {
  const symbol = icons.icons[`${SYMBOLS[glyph]}-rounded`] ?? icons.icons[SYMBOLS[glyph]];
  const colours = COLOURS[n];
  if (!symbol || !colours) throw new Error(`There is no logo "${glyph}" in colour ${n}.`);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-8 -8 40 40" color="${colours[1]}">
    <rect x="-8" y="-8" width="40" height="40" fill="${colours[0]}"/>${symbol.body}</svg>`;
}

export function portrait(n: number): string {
  return createAvatar(notionists, {
    seed: `colleague ${n}`,
    backgroundColor: ['bbdcf9', 'ddccff', 'efffc6', 'ffd3b8', 'ffd6e2', 'c5efe2'],
    // The others scowl.
    lips: ['variant03', 'variant14', 'variant17', 'variant22', 'variant23', 'variant25'],
    glassesProbability: 12,
    beardProbability: 0,
    gestureProbability: 0,
    bodyIconProbability: 0,
    scale: 125,
    translateY: 4,
  }).toString();
}
