import { INITIAL_ZOOM, LATITUDE_DELTA_BREAKPOINT, type Region } from '../location/map-region';

const WORLD_WIDTH = 256;
/** A map reports its edges a little inexactly. */
const ZOOM_TOLERANCE = 0.05;

/**
 * A tall map spans more than the breakpoint even at the zoom it opens with, and must not open with
 * dots. So it counts as zoomed out only once it has left that zoom.
 */
export function isZoomedOut({ latitudeDelta, longitudeDelta }: Region, mapWidth: number) {
  const zoom = Math.log2((360 * mapWidth) / (WORLD_WIDTH * longitudeDelta));
  return latitudeDelta >= LATITUDE_DELTA_BREAKPOINT && zoom < INITIAL_ZOOM - ZOOM_TOLERANCE;
}
