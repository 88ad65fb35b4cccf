import * as T from 'three';
import { plant, tiles } from './building';
import { ALONG, INK, LINEN, steps, type Workshop } from './workshop';

const ripple = (x: number, y: number) =>
  0.016 * (Math.sin(x * 6 + 2 * Math.sin(y * 3.1)) + Math.sin(y * 8 + 2 * Math.sin(x * 2.3)));

export function pool(w: Workshop) {
  const { box, pad, put, rod, look, either } = w;
  tiles(w, '#ece6dc', 0.5, (x, z) => x >= -4 && x < 4 && z >= -3.5);
  plant(w, -4.5, -4.3);
  plant(w, 2.4, -4.5);
  const surface = new T.PlaneGeometry(8, 11, 130, 150);
  const points = surface.getAttribute('position');
  for (let i = 0; i < points.count; i += 1) points.setZ(i, ripple(points.getX(i), points.getY(i)));
  surface.computeVertexNormals();
  const blue = either('#27b3d1', '#2a92dd', '#35c2bb');
  const { material } = put(surface, blue, [0, -0.16, 2], [-Math.PI / 2, 0, 0]);
  material.shininess = 90;
  material.specular.set('#999');
  for (const x of steps(-2.4, 4, 1.6)) {
    for (const [i, z] of steps(-3.4, 56, 0.14).entries()) {
      rod(i % 8 < 4 ? look.accent : '#fff', 0.055, 0.11, [x, -0.13, z], ALONG);
    }
  }
  for (const x of steps(-3.2, 5, 1.6)) {
    box('#fff', [0.3, 0.4, 0.3], [x, 0, -3.8]);
    pad(look.accent, [0.5, 0.06, 0.55], [x, 0.4, -3.75], [0.15, 0, 0]);
  }
}

export function court(w: Workshop) {
  const { at, box, rod, ball, ring, look, random, either } = w;
  box(either('#3f8f6a', '#38508f'), [14, 0.1, 14], [2, -0.1, 2]);
  box(either('#2f78cf', '#cf6a43', '#6f5bd0'), [7.4, 0.004, 10], [-0.4, 0, 0.7]);
  for (const x of [-4.1, -0.4, 3.3]) box('#fff', [0.06, 0.008, 10], [x, 0, 0.7]);
  for (const z of [-4.3, 0.6]) box('#fff', [7.4, 0.008, 0.06], [-0.4, 0, z]);
  at(-0.4, -1.9, 0, () => {
    for (const x of [-3.9, 3.9]) rod(INK, 0.045, 1, [x, 0.5, 0]);
    for (const x of steps(-3.9, 98, 0.08)) box(INK, [0.008, 0.88, 0.008], [x, 0.03, 0]);
    for (const y of steps(0.04, 11, 0.08)) box(INK, [7.8, 0.008, 0.008], [0, y, 0]);
    box('#fff', [7.8, 0.07, 0.02], [0, 0.9, 0]);
  });
  for (const x of [-1.3, -0.7]) {
    const color = x < -1 ? look.accent : look.soft;
    rod(color, 0.17, 0.03, [x, 0.5, -1.8], ALONG);
    ring(INK, 0.17, 0.018, [x, 0.5, -1.8]);
    rod(INK, 0.022, 0.34, [x, 0.17, -1.8]);
  }
  for (let i = 0; i < 9; i += 1) ball('#dcf53f', 0.05, [random() * 4 - 2.5, 0, random() * 2 - 1.6]);
}

export function climbing(w: Workshop) {
  const { box, pad, put, look, random, either } = w;
  tiles(w, '#77747c', 1);
  const mat = either('#4c5a8a', '#8b8794');
  for (const x of steps(-3.9, 6, 2)) pad(mat, [1.98, 0.25, 3.6], [x, 0, -3.1]);
  for (const [i, x] of steps(-4, 7, 1.7).entries()) {
    const lean = random() * 0.32;
    const color = i % 2 ? LINEN : either(look.accent, look.soft, '#d9b88a');
    const face = box(color, [1.7, 5, 1], [x, -0.2, -4.9 + lean * 2], [lean, 0, 0]);
    for (let n = 0; n < 34; n += 1) {
      const hold = put(
        new T.IcosahedronGeometry(n ? 0.045 + random() * 0.07 : 0.26, n ? 1 : 0),
        either('#f2496b', '#ffc94a', '#2f9d77', '#3d7de0', INK, '#ff8d45'),
        [random() * 1.4 - 0.7, random() * 4 - 1.9, 0.5],
        [0, 0, random() * 3],
      );
      hold.scale.set(1, 0.6 + random() * 0.4, 0.8);
      face.add(hold);
    }
  }
}
