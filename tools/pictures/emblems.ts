import { load, sheetOf } from './sheet';

export interface Emblem {
  /** The gradient's light and dark end. */
  ground: readonly [string, string];
  /** Addresses of the motif and of the two small ones beside it. */
  pictures: readonly string[];
}

type Pen = CanvasRenderingContext2D;

function gradient(pen: Pen, [light, dark]: Emblem['ground']) {
  const fill = pen.createLinearGradient(0, 0, pen.canvas.width, pen.canvas.height);
  fill.addColorStop(0, light);
  fill.addColorStop(1, dark);
  return fill;
}

async function place(pen: Pen, src: string | undefined, x: number, y: number, size: number) {
  if (!src) return;
  const image = await load(src);
  pen.shadowColor = 'rgba(27, 19, 64, 0.25)';
  pen.shadowBlur = size / 10;
  pen.shadowOffsetY = size / 20;
  pen.drawImage(image, x - size / 2, y - size / 2, size, size);
}

function rings(width: number, height: number, { ground }: Emblem, radii: readonly number[]) {
  const pen = sheetOf(width, height);
  pen.fillStyle = gradient(pen, ground);
  pen.fillRect(0, 0, width, height);
  pen.fillStyle = 'rgba(255, 255, 255, 0.11)';
  for (const radius of radii) {
    pen.beginPath();
    pen.arc(width / 2, height / 2, radius, 0, Math.PI * 2);
    pen.fill();
  }
  return pen;
}

export async function banner(emblem: Emblem) {
  const pen = rings(780, 488, emblem, [175, 270, 365]);
  const [motif, left, right] = emblem.pictures;
  await place(pen, left, 150, 330, 104);
  await place(pen, right, 635, 150, 92);
  await place(pen, motif, 390, 244, 270);
  return pen.canvas;
}

export async function tile(emblem: Emblem) {
  const pen = rings(192, 192, emblem, [80]);
  await place(pen, emblem.pictures[0], 96, 96, 126);
  return pen.canvas;
}

export async function badge({ ground, pictures }: Emblem) {
  const pen = sheetOf(320, 320);
  const hexagon = (radius: number, corner: number) => {
    const point = (i: number) =>
      [
        160 + radius * Math.sin((i * Math.PI) / 3),
        160 - radius * Math.cos((i * Math.PI) / 3),
      ] as const;
    pen.beginPath();
    pen.moveTo(160 - radius * Math.sin(Math.PI / 3), 160);
    for (let i = 5; i < 11; i += 1) pen.arcTo(...point(i), ...point(i + 1), corner);
    pen.closePath();
  };
  hexagon(162, 26);
  pen.fillStyle = gradient(pen, ground);
  pen.fill();
  hexagon(136, 14);
  pen.fillStyle = 'rgba(255, 255, 255, 0.16)';
  pen.fill();
  pen.strokeStyle = 'rgba(255, 255, 255, 0.75)';
  pen.lineWidth = 4;
  pen.stroke();
  await place(pen, pictures[0], 160, 158, 160);
  return pen.canvas;
}

/** A square drawing as it is: logos and portraits. */
export async function square(svg: string) {
  const pen = sheetOf(160, 160);
  pen.drawImage(await load(`data:image/svg+xml,${encodeURIComponent(svg)}`), 0, 0, 160, 160);
  return pen.canvas;
}
