import type { Room } from '../../backend/pictures/names';
import { badge, banner, type Emblem, square, tile } from './emblems';
import { photograph } from './rooms/photograph';

export type Order =
  | { kind: 'cover'; room: Room; n: number }
  | { kind: 'banner' | 'tile' | 'badge'; emblem: Emblem }
  | { kind: 'square'; svg: string };

declare global {
  interface Window {
    /** The picture as a WebP data address. */
    draw(order: Order): Promise<string>;
  }
}

function paint(order: Order) {
  if (order.kind === 'cover') return photograph(order.room, order.n);
  if (order.kind === 'square') return square(order.svg);
  return { banner, tile, badge }[order.kind](order.emblem);
}

window.draw = async (order) =>
  (await paint(order)).toDataURL('image/webp', order.kind === 'cover' ? 0.76 : 0.84);
