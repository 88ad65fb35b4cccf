import * as T from 'three';
import { ROOM_KINDS, type Room } from '../../../backend/pictures/names';
import { sheetOf } from '../sheet';
import { BACK_WALLS, outside, walls } from './building';
import { climbing, court, pool } from './halls';
import { dance, pilates, spa, yoga } from './studios';
import { boxing, cycling, functional, treadmill, weights } from './training';
import { type Look, type Point, type Workshop, workshop } from './workshop';

const [WIDTH, HEIGHT] = [780, 488];
/** Frames with the lights moved about; their average has soft shadows and smooth edges. */
const PASSES = 16;

// biome-ignore format: a list of words
const FURNISH: Record<Room, (w: Workshop) => void> = {
  weights, functional, treadmill, yoga, pilates, cycling, boxing, pool, court, spa, climbing, dance,
};

const LOOKS: readonly Look[] = [
  { wall: '#efe4d6', accent: '#7a5cf0', soft: '#e98d72' },
  { wall: '#dfe8dc', accent: '#2f7d67', soft: '#e8c36a' },
  { wall: '#77738a', accent: '#c6f24e', soft: '#8a6cff' },
  { wall: '#f1d9cc', accent: '#d9583f', soft: '#3b4a7a' },
  { wall: '#dbe7f3', accent: '#2f62c9', soft: '#ffb35c' },
  { wall: '#f6e3e6', accent: '#e2487a', soft: '#7fc4b2' },
  { wall: '#3f6560', accent: '#f2a03d', soft: '#efe0c8' },
  { wall: '#e7def6', accent: '#4b3590', soft: '#c9e86a' },
  { wall: '#f7f0dd', accent: '#1f9aa8', soft: '#f07f5a' },
];

// biome-ignore format: a table
const VIEWS: readonly { eye: Point; aim: Point }[] = [
  { eye: [2.6, 1.55, 3.6], aim: [-1.2, 0.9, -3] },
  { eye: [-0.4, 1.4, 4], aim: [-0.4, 1.05, -3] },
  { eye: [3.8, 2.1, 2.2], aim: [-1.6, 0.8, -2.8] },
  { eye: [-3.2, 1.6, 3.2], aim: [-0.2, 0.95, -3] },
  { eye: [1.2, 2.7, 3.4], aim: [-1.2, 0.6, -2.8] },
];

function inTurn<Item>(list: readonly Item[], n: number): Item {
  const item = list[n % list.length];
  if (item === undefined) throw new Error('The list is empty.');
  return item;
}

function addLight(scene: T.Scene, color: string, strength: number) {
  const light = new T.DirectionalLight(color, strength);
  light.castShadow = true;
  light.shadow.mapSize.set(1024, 1024);
  light.shadow.normalBias = 0.03;
  Object.assign(light.shadow.camera, { left: -10, right: 10, top: 10, bottom: -10, far: 50 });
  scene.add(light);
  return light;
}

export function photograph(room: Room, n: number): HTMLCanvasElement {
  const kind = ROOM_KINDS.indexOf(room);
  // The lists' lengths share no factor, so no two covers of a room agree in more than one of them.
  const w = workshop(inTurn(LOOKS, n + kind * 2), 1000 + kind * 977 + n * 131);
  const { eye, aim } = inTurn(VIEWS, n + kind);
  walls(w);
  outside(w);
  if (room !== 'climbing') inTurn(BACK_WALLS, n + kind * 3)(w);
  FURNISH[room](w);

  const sun = addLight(w.scene, '#ffe2b8', 2.6);
  const sky = addLight(w.scene, '#f2f4ff', 2.2);
  w.scene.add(new T.AmbientLight('#fff4e8', 1.5));
  const camera = new T.PerspectiveCamera(38, WIDTH / HEIGHT, 0.1, 60);
  camera.position.set(...eye);
  camera.lookAt(...aim);
  const renderer = new T.WebGLRenderer({ preserveDrawingBuffer: true });
  renderer.setSize(WIDTH, HEIGHT);
  renderer.shadowMap.enabled = true;

  const pen = sheetOf(WIDTH, HEIGHT);
  if (n % 2) pen.setTransform(-1, 0, 0, 1, WIDTH, 0);
  const sum = new Float32Array(WIDTH * HEIGHT * 4);
  const sunHeight = 6 + w.random() * 3;
  for (let pass = 0; pass < PASSES; pass += 1) {
    const [angle, out] = [pass * 2.4, Math.sqrt((pass + 0.5) / PASSES)];
    sun.position.set(-16, sunHeight + w.random() * 0.4, 5 + w.random() * 0.4);
    sky.position.set(4 + Math.cos(angle) * out * 9, 18 - out * 14, 7 + Math.sin(angle) * out * 10);
    camera.setViewOffset(WIDTH, HEIGHT, w.random() - 0.5, w.random() - 0.5, WIDTH, HEIGHT);
    renderer.render(w.scene, camera);
    pen.drawImage(renderer.domElement, 0, 0);
    pen.getImageData(0, 0, WIDTH, HEIGHT).data.forEach((value, i) => {
      sum[i] = (sum[i] ?? 0) + value / PASSES;
    });
  }
  renderer.forceContextLoss();
  pen.putImageData(new ImageData(Uint8ClampedArray.from(sum), WIDTH, HEIGHT), 0, 0);
  return pen.canvas;
}
