import { INITIAL_ZOOM, LATITUDE_DELTA_BREAKPOINT, type Region } from '../location/map-region';

const WORLD_WIDTH = 256;
/** The map reports its edges slightly inexactly. */
const ZOOM_TOLERANCE = 0.05;

/**
 * Whether the member has zoomed out, so that dots replace the pins. A tall map exceeds the limit at
 * its first zoom already, so the zoom must be lower than that too.
 */
export function isZoomedOut({ latitudeDelta, longitudeDelta }: Region, mapWidth: number) {
  const zoom = Math.log2((360 * mapWidth) / (WORLD_WIDTH * longitudeDelta));
  return latitudeDelta >= LATITUDE_DELTA_BREAKPOINT && zoom < INITIAL_ZOOM - ZOOM_TOLERANCE;
}
