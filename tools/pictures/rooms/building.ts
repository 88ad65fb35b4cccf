import * as T from 'three';
import { ALONG, INK, LINEN, OAK, steps, type Workshop } from './workshop';

export function walls({ box, look, either }: Workshop) {
  box(look.wall, [14, 4.6, 0.2], [1.9, 0, -5.1]);
  box(look.wall, [0.2, 0.45, 13], [-5.1, 0, 1.4]);
  box(look.wall, [0.2, 1.3, 13], [-5.1, 3.3, 1.4]);
  const frame = either(INK, INK, '#ffffff', OAK);
  for (const z of steps(-5, 5, 2.6)) {
    box(look.wall, [0.22, 4.6, 0.6], [-5.1, 0, z]);
    box(frame, [0.05, 3, 0.05], [-5.1, 0.4, z + 1.3]);
  }
  for (const y of either([1.4, 2.4], [2.5])) box(frame, [0.05, 0.05, 13], [-5.1, y, 1.4]);
}

/** Sky and trees, which must not keep the sun out. */
export function outside({ scene, random }: Workshop) {
  scene.background = new T.Color('#e6f3fd');
  for (const z of steps(-22, 26, 1.2)) {
    const color = new T.Color('#bfdcab').offsetHSL(0, 0, (random() - 0.5) * 0.12);
    const crown = new T.SphereGeometry(0.9 + random(), 16, 12);
    const tree = new T.Mesh(crown, new T.MeshBasicMaterial({ color }));
    tree.position.set(-10 - random() * 2, random() * 1.2 - 0.4, z);
    scene.add(tree);
  }
}

export function planks({ box, tint, random }: Workshop, color: string) {
  for (const x of steps(-5, 54, 0.24)) {
    for (const z of steps(-4.5 - random() * 2, 5, 3)) {
      box(tint(color, 0.06), [0.235, 0.1, 2.99], [x, -0.1, z]);
    }
  }
  box('#6b4d30', [14, 0.1, 16], [2, -0.11, 1]);
}

export function tiles(
  { box, tint }: Workshop,
  color: string,
  size: number,
  isOpen?: (x: number, z: number) => boolean,
) {
  for (const x of steps(-5, 13 / size, size)) {
    for (const z of steps(-5, 11 / size, size)) {
      if (isOpen?.(x, z)) continue;
      box(tint(color, 0.02), [size - 0.012, 0.3, size - 0.012], [x + size / 2, -0.3, z + size / 2]);
    }
  }
  box('#55504c', [14, 0.1, 16], [2, -0.5, 1]);
}

export function plant({ at, put, rod, tint, random, either }: Workshop, x: number, z: number) {
  at(x, z, 0, () => {
    put(new T.CylinderGeometry(0.26, 0.19, 0.5, 24), either('#e9e2d8', '#c4754f'), [0, 0.25, 0]);
    rod('#4b5a35', 0.02, 1, [0, 0.9, 0]);
    for (let leaf = 0; leaf < 28; leaf += 1) {
      const angle = random() * Math.PI * 2;
      const [sin, cos, out] = [Math.sin(angle), Math.cos(angle), 0.1 + random() * 0.3];
      put(
        new T.SphereGeometry(0.12, 8, 6),
        tint('#3f7d45', 0.1),
        [cos * out, 0.75 + random() * 0.95, sin * out],
        [sin * 0.8, 0, -cos * 0.8],
      ).scale.set(1, 2.1, 0.25);
    }
  });
}

export function lamps({ rod, ball }: Workshop) {
  for (const [i, x] of steps(-3.4, 4, 2).entries()) {
    const y = 2.45 + (i % 2) * 0.2;
    rod(INK, 0.006, 2, [x, y + 1.3, -3.4]).castShadow = false;
    const lamp = ball('#fff3d6', 0.17, [x, y, -3.4]);
    lamp.material.emissive.set('#b89a62');
    lamp.castShadow = false;
  }
}

function slats({ box, tint }: Workshop, from: number, count: number) {
  for (const x of steps(from, count, 0.13)) {
    box(tint('#b98a58', 0.06), [0.07, 4.6, 0.06], [x, 0, -4.96]);
  }
}

/** What the back wall wears; it tells two rooms of one kind apart more than anything else. */
export const BACK_WALLS: readonly ((w: Workshop) => void)[] = [
  (w) => {
    slats(w, 1.2, 56);
    w.rod(w.look.soft, 1.05, 0.03, [-1.6, 2, -4.98], ALONG);
  },
  ({ box, rod, look }) => {
    for (const [i, x] of steps(-3.4, 5, 2.3).entries()) {
      const color = i % 2 ? look.accent : look.soft;
      box(color, [1.5, 2, 0.03], [x, 0, -4.98]);
      rod(color, 0.75, 0.03, [x, 2, -4.98], ALONG);
    }
  },
  ({ box, tint, either }) => {
    const clay = either('#b8674a', '#ebe4da');
    box('#d8cfc2', [14, 4.6, 0.02], [1.9, 0, -4.99]);
    for (const [row, y] of steps(0, 26, 0.17).entries()) {
      for (const x of steps(-5 + (row % 2) * 0.25, 26, 0.5)) {
        box(tint(clay, 0.07), [0.48, 0.15, 0.04], [x, y, -4.98]);
      }
    }
  },
  ({ box, look }) => {
    box(look.accent, [14, 1.25, 0.03], [1.9, 0, -4.98]);
    box(look.soft, [14, 0.1, 0.03], [1.9, 1.33, -4.98]);
    for (const [i, x] of steps(-3, 4, 1.5).entries()) {
      box(INK, [0.9, 1.15, 0.04], [x, 1.8, -4.97]);
      box(LINEN, [0.84, 1.09, 0.05], [x, 1.83, -4.97]);
      box(i % 2 ? look.soft : look.accent, [0.42, 0.42, 0.06], [x, 2.16, -4.97], [0, 0, i * 0.4]);
    }
  },
  (w) => {
    slats(w, -4.8, 100);
    lamps(w);
  },
  ({ rod, look }) => {
    for (const [i, color] of [look.accent, LINEN, look.soft, LINEN, look.accent].entries()) {
      rod(color, 3 - i * 0.5, 0.01, [-0.8, 0, -4.99 + i * 0.005], ALONG);
    }
  },
  ({ box, look }) => {
    for (const [i, x] of steps(-2.4, 4, 0.95).entries()) {
      box(i % 2 ? look.soft : look.accent, [0.55, 7, 0.02], [x, -1.3, -4.99], [0, 0, -0.55]);
    }
  },
];
