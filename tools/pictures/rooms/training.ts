import * as T from 'three';
import { planks, plant, tiles } from './building';
import { ACROSS, ALONG, INK, OAK, STEEL, steps, type Workshop } from './workshop';

const WHITE = '#f0f0f0';

function rubberOrWood(w: Workshop) {
  const floor = w.either('#56555e', '#77747c', '#b9b4ac', 'wood');
  if (floor === 'wood') planks(w, '#b98d5e');
  else tiles(w, floor, 1);
}

function kettlebells({ at, ball, ring, look, random, either }: Workshop, from: number, z: number) {
  for (const x of steps(from, 4, 0.55)) {
    at(x, z, random(), () => {
      const color = either(look.accent, INK, look.soft);
      ball(color, 0.14, [0, -0.02, 0]);
      ring(color, 0.09, 0.02, [0, 0.28, 0]);
    });
  }
}

function barbell({ rod, look }: Workshop, y: number, z: number) {
  rod(STEEL, 0.018, 2.2, [0, y, z], ACROSS);
  for (const side of [-1, 1]) {
    rod(look.accent, 0.23, 0.07, [side * 0.8, y, z], ACROSS);
    rod(INK, 0.19, 0.06, [side * 0.88, y, z], ACROSS);
  }
}

export function weights(w: Workshop) {
  const { at, box, pad, rod, look, either } = w;
  rubberOrWood(w);
  plant(w, -4.4, -4.3);
  const [shelf, racks] = either<[number, number[]]>([-1.8, [1.4, 4]], [2.6, [-2.9, -0.5]]);
  at(shelf, -4.5, 0, () => {
    for (const x of [-1.8, 1.8]) box(INK, [0.07, 0.95, 0.5], [x, 0, 0]);
    for (const y of [0.4, 0.9]) {
      box(INK, [3.6, 0.05, 0.45], [0, y, 0]);
      for (const [i, x] of steps(-1.6, 11, 0.32).entries()) {
        rod(STEEL, 0.02, 0.4, [x, y + 0.14, 0], ALONG);
        for (const z of [-0.16, 0.16]) {
          rod(i % 3 ? INK : look.accent, 0.08 + i * 0.004, 0.1, [x, y + 0.15, z], ALONG);
        }
      }
    }
  });
  for (const rack of racks) {
    at(rack, -3.6, 0, () => {
      for (const x of [-0.6, 0.6]) {
        for (const z of [-0.5, 0.5]) box(INK, [0.08, 2.3, 0.08], [x, 0, z]);
        box(INK, [0.08, 0.08, 1.08], [x, 2.25, 0]);
      }
      rod(STEEL, 0.02, 1.2, [0, 2.2, 0.5], ACROSS);
      barbell(w, 1.35, 0.58);
    });
  }
  const turn = either(0, 0.5, -0.5);
  for (const x of steps(-2.8, 3, 1.8)) {
    at(x, -1.5, turn, () => {
      pad(look.soft, [0.34, 0.09, 1.25], [0, 0.4, 0]);
      for (const z of [-0.45, 0.45]) {
        box(INK, [0.06, 0.4, 0.06], [0, 0, z]);
        box(INK, [0.45, 0.05, 0.07], [0, 0, z]);
      }
    });
  }
  if (either(true, false)) kettlebells(w, -1.4, 0.1);
  else at(-0.8, -0.1, 0.2, () => barbell(w, 0.23, 0));
}

export function functional(w: Workshop) {
  const { at, box, pad, rod, ring, ball, look, random, either } = w;
  rubberOrWood(w);
  box(either('#4d9a55', look.accent), [12, 0.02, 1.8], [1.3, 0, -0.6]);
  for (const x of steps(-4, 10, 1)) box(WHITE, [0.04, 0.022, 1.8], [x, 0, -0.6]);
  for (const x of steps(-3.6, 5, 1.7)) {
    box(INK, [0.08, 2.7, 0.08], [x, 0, -3.8]);
    ball(either(INK, look.soft, look.accent), 0.19, [x + 0.35, 0, -4.2]);
  }
  rod(INK, 0.025, 6.8, [-0.2, 2.6, -3.8], ACROSS);
  for (const x of [-3, -2.5, 0.4, 0.9]) {
    box(look.accent, [0.035, 0.95, 0.01], [x, 1.65, -3.8]);
    ring(OAK, 0.11, 0.018, [x, 1.55, -3.8]);
  }
  for (const [i, x] of steps(-2.9, 3, 1.9).entries()) {
    const color = either(OAK, INK, look.soft);
    pad(color, [0.62, 0.45 + (i % 2) * 0.25, 0.55], [x, 0, -2.4], [0, random(), 0]);
  }
  for (const z of [-0.9, -0.4]) {
    const bends = steps(0, 16, 0.28).map(
      (x) => new T.Vector3(x - 3.8, 0.05, z + Math.sin(x * 3.4 + z * 4) * 0.14),
    );
    w.put(new T.TubeGeometry(new T.CatmullRomCurve3(bends), 80, 0.028), INK, [0, 0, 0]);
  }
  at(0, 0, 0, () => kettlebells(w, 0.9, -0.8));
}

export function treadmill(w: Workshop) {
  const { at, box, pad, rod, look, either } = w;
  rubberOrWood(w);
  plant(w, -4.4, -4.3);
  plant(w, 3.8, -4.3);
  const [frame, turn] = [either(INK, WHITE), either(0, 0.45)];
  for (const x of steps(-3.4, 5, 1.5)) {
    at(x, -2, turn, () => {
      pad(frame, [0.86, 0.17, 2], [0, 0.02, 0]);
      box('#17161c', [0.56, 0.02, 1.7], [0, 0.18, 0.1]);
      pad(frame, [0.86, 0.28, 0.4], [0, 0.02, -0.85]);
      for (const side of [-0.38, 0.38]) {
        box(look.accent, [0.07, 0.012, 1.6], [side * 0.94, 0.19, 0.12]);
        box(frame, [0.06, 1.15, 0.1], [side, 0.15, -0.75], [0.16, 0, 0]);
        rod(INK, 0.025, 0.6, [side, 1.08, -0.4], ALONG);
      }
      pad(INK, [0.82, 0.42, 0.08], [0, 1.2, -0.72], [-0.4, 0, 0]);
      box(look.soft, [0.5, 0.27, 0.02], [0, 1.3, -0.68], [-0.4, 0, 0]).material.emissive.set(
        '#222',
      );
    });
  }
}

export function cycling(w: Workshop) {
  const { at, box, pad, rod, ring, look, either } = w;
  planks(w, either('#a57b52', '#6d5647', '#d6b185'));
  const [frame, turn] = [either(WHITE, look.soft), either(-0.9, 0.9, 2.2)];
  for (const x of steps(-3.5, 4, 1.7)) {
    for (const z of [-3.4, -1.1]) {
      at(x, z, turn, () => {
        for (const end of [-0.5, 0.5]) rod(INK, 0.035, 0.55, [0, 0.035, end], ACROSS);
        box(INK, [0.06, 0.06, 1], [0, 0.03, 0]);
        rod(INK, 0.27, 0.05, [0, 0.36, 0.33], ACROSS);
        ring(look.accent, 0.27, 0.024, [0, 0.36, 0.33], [0, Math.PI / 2, 0]);
        box(frame, [0.07, 0.95, 0.09], [0, 0.03, -0.25], [-0.28, 0, 0]);
        box(frame, [0.09, 1.05, 0.09], [0, 0.03, 0.36], [-0.22, 0, 0]);
        box(frame, [0.07, 0.1, 0.66], [0, 0.55, 0.02], [-0.4, 0, 0]);
        pad(INK, [0.17, 0.06, 0.28], [0, 0.96, -0.37]);
        w.put(new T.TorusGeometry(0.2, 0.02, 8, 20, Math.PI), INK, [0, 1.1, 0.25], [1.2, 0, 0]);
        rod(INK, 0.02, 0.42, [0, 1.1, 0.25], ACROSS);
        rod(STEEL, 0.1, 0.1, [0, 0.3, -0.17], ACROSS);
      });
    }
  }
}

export function boxing(w: Workshop) {
  const { at, box, pad, rod, roll, look, either } = w;
  rubberOrWood(w);
  const hasRing = either(true, false);
  for (const [i, x] of steps(-3.4, 4, 1.8).entries()) {
    for (const z of hasRing ? [-4.2] : [-3.6, -1.3]) {
      roll(i % 2 ? INK : look.accent, 0.23, 1.05, [x, 1.25, z]);
      rod(WHITE, 0.238, 0.1, [x, 1.5, z]);
      rod(STEEL, 0.012, 2.8, [x, 3.3, z]);
    }
  }
  if (!hasRing) {
    box(look.soft, [7.5, 0.03, 5], [-0.6, 0, -1.9]);
    return;
  }
  pad(look.soft, [3.7, 0.25, 3.7], [-1, 0, -1.7]);
  for (const side of [0, 1, 2, 3]) {
    at(-1, -1.7, (side * Math.PI) / 2, () => {
      roll(side % 2 ? INK : look.accent, 0.09, 1.1, [1.6, 0.85, 1.6]);
      for (const y of [0.6, 0.95, 1.3]) rod(WHITE, 0.018, 3.2, [0, y, 1.6], ACROSS);
    });
  }
}
