import type { ListProps } from './types';

type Snapping = Pick<
  ListProps,
  | 'snapToInterval'
  | 'snapToOffsets'
  | 'snapToAlignment'
  | 'pagingEnabled'
  | 'disableIntervalMomentum'
>;

interface Travel {
  /** The offset at which the drag began. */
  from: number;
  at: number;
  /** In points per millisecond, positive towards the end. */
  velocity: number;
  viewport: number;
  end: number;
}

/** A released list moves on as far as it would in this time at its last speed. */
const RUN_ON_MS = 220;

/** A drag of this length moves to the next item, however slow it was. */
const INTENT = 40;

export const snaps = (props: Snapping) =>
  Boolean(props.snapToOffsets?.length || props.snapToInterval || props.pagingEnabled);

function stopsOf(props: Snapping, { viewport, end }: Travel): number[] {
  if (props.snapToOffsets?.length) return [0, ...props.snapToOffsets, end];
  const step = props.snapToInterval || viewport;
  const share = { start: 0, center: 0.5, end: 1 }[props.snapToAlignment ?? 'start'];
  const shift = (viewport - step) * share;
  const count = Math.ceil((end + shift) / step);
  return [0, ...Array.from({ length: count }, (_, index) => index * step - shift), end];
}

/** The offset at which the list comes to rest. */
export function restingPlace(props: Snapping, travel: Travel): number {
  const { from, at, velocity, viewport, end } = travel;
  const within = (offset: number) => Math.min(end, Math.max(0, offset));
  const thrown = within(at + velocity * RUN_ON_MS);
  if (!snaps(props) || viewport === 0) return thrown;

  const stops = stopsOf(props, travel).map(within);
  const way = thrown - from;
  const ahead = stops.filter((stop) => (stop - from) * Math.sign(way) > 1);
  const choices = Math.abs(way) >= INTENT && ahead.length > 0 ? ahead : stops;
  const aim = props.pagingEnabled || props.disableIntervalMomentum ? at : thrown;
  return choices.reduce((best, stop) =>
    Math.abs(stop - aim) < Math.abs(best - aim) ? stop : best,
  );
}
