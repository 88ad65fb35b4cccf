import { lamps, planks, plant, tiles } from './building';
import { ACROSS, INK, LINEN, OAK, STEEL, steps, type Workshop } from './workshop';

export function yoga(w: Workshop) {
  const { at, pad, roll, look, random, either } = w;
  planks(w, either('#d6b185', '#e6cfae', '#a9805a'));
  plant(w, -4.3, -4.2);
  plant(w, either(0.7, 2.6), -4.3);
  const [turn, second] = [either(0, 0.4), either(look.accent, look.soft)];
  for (const [i, x] of steps(-3.4, 5, 1.5).entries()) {
    for (const z of [-2.5, 0]) {
      at(x, z, turn, () => {
        pad(i % 2 ? second : look.accent, [0.68, 0.02, 1.8], [0, 0, 0]);
        roll(LINEN, 0.11, 0.42, [0, 0.13, -0.65], ACROSS);
        pad(OAK, [0.22, 0.09, 0.14], [0.55, 0, -0.6], [0, random(), 0]);
      });
    }
  }
}

export function pilates(w: Workshop) {
  const { at, box, pad, rod, ball, look, either } = w;
  planks(w, either('#e0c39c', '#eadcc6', '#b98d5e'));
  plant(w, -4.3, -4.2);
  plant(w, -0.3, -4.4);
  for (const x of [2.4, 3.2]) ball(look.soft, 0.33, [x, 0, -4.3]);
  const [frame, turn] = [either(OAK, '#fafafa', INK), either(0, 0.5, -0.5)];
  for (const x of steps(-3.2, 4, 1.8)) {
    at(x, -1.6, turn, () => {
      for (const side of [-0.34, 0.34]) {
        box(frame, [0.06, 0.16, 2.4], [side, 0.18, 0]);
        for (const end of [-1.15, 1.15]) box(frame, [0.08, 0.34, 0.08], [side, 0, end]);
        rod(STEEL, 0.018, 0.4, [side, 0.5, 1]);
        rod(STEEL, 0.018, 0.5, [side, 0.55, -1.15]);
        pad(INK, [0.09, 0.12, 0.1], [side / 2.4, 0.4, -0.4]);
      }
      for (const end of [-1.18, 1.18]) box(frame, [0.74, 0.16, 0.06], [0, 0.18, end]);
      pad(look.accent, [0.62, 0.09, 1.05], [0, 0.32, 0.1]);
      rod(INK, 0.03, 0.72, [0, 0.7, 1], ACROSS);
    });
  }
}

export function dance(w: Workshop) {
  const { at, box, pad, rod, ball, look, either } = w;
  planks(w, either('#e0c39c', '#b98d5e'));
  lamps(w);
  plant(w, -4.3, -4.3);
  for (const [x, z] of [
    [-2.2, -3.4],
    [1.4, -3.4],
    [-1.2, -1],
  ] as const) {
    at(x, z, 0, () => {
      for (const y of [0.78, 1.08]) rod(OAK, 0.026, 2.9, [0, y, 0], ACROSS);
      for (const side of [-1.25, 1.25]) {
        rod('#fafafa', 0.022, 1.08, [side, 0.54, 0]);
        box('#fafafa', [0.05, 0.04, 0.6], [side, 0, 0]);
        pad(look.accent, [0.62, 0.02, 1.3], [side * 0.5, 0, 0.8]);
        ball(look.soft, 0.12, [side * 0.5, 0.02, 0.5]);
      }
      box(LINEN, [0.28, 0.42, 0.07], [0.6, 0.69, 0]);
    });
  }
}

export function spa(w: Workshop) {
  const { at, box, pad, rod, roll, ball, look, either } = w;
  tiles(w, either('#d9cdbb', '#8d867e'), 1);
  for (const x of [-4.3, -0.6, 3.4]) plant(w, x, -4.3);
  const [isMassage, turn] = [either(true, false), either(0.5, -0.4)];
  for (const x of steps(-3.1, 3, 2.2)) {
    at(x, -1.7, turn, () => {
      const top = isMassage ? 0.62 : 0.25;
      for (const side of [-0.3, 0.3]) {
        for (const end of [-0.8, 0.8]) box(OAK, [0.07, top, 0.07], [side, 0, end]);
      }
      box(OAK, [0.74, 0.05, 1.9], [0, top - 0.04, 0]);
      pad(LINEN, [0.78, 0.13, 1.95], [0, top, 0]);
      pad(look.accent, [0.8, 0.14, 0.6], [0, top + 0.005, 0.45]);
      if (isMassage) roll('#ffffff', 0.08, 0.34, [0, top + 0.2, -0.7], ACROSS);
      else pad(LINEN, [0.78, 0.12, 0.85], [0, top + 0.28, -0.7], [0.7, 0, 0]);
      rod(OAK, 0.2, 0.42, [0.85, 0.21, 0.1]);
      for (const [i, z] of [0.02, 0.18].entries()) {
        rod(look.soft, 0.045, 0.1 + i * 0.06, [0.85, 0.47 + i * 0.03, z]);
        ball('#ffd27a', 0.018, [0.85, 0.52 + i * 0.06, z]).material.emissive.set('#ffb347');
      }
    });
  }
}
