/** A position on earth in degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

/** A position in the town, in metres east and north of its centre. */
export interface Spot {
  x: number;
  y: number;
}

/** An area. `west` is greater than `east` if it contains the date line. */
export interface Bounds {
  north: number;
  west: number;
  south: number;
  east: number;
}

/** The town's centre until a device has told its position. */
export const DEFAULT_CENTRE: Position = { latitude: 40.4168, longitude: -3.7038 };

const EARTH_RADIUS = 6_371_008.8;
const DEGREE = Math.PI / 180;
const { sin, cos, atan2, hypot } = Math;

export function isPosition({ latitude, longitude }: Position): boolean {
  return Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;
}

/** The longitude between -180 and 180. */
export function wrapLongitude(longitude: number): number {
  return longitude - 360 * Math.floor((longitude + 180) / 360);
}

/**
 * Converts a position in the town to degrees. Distance and bearing from the centre are exact
 * everywhere, also at the poles and the date line.
 */
export function positionOf(spot: Spot, centre: Position): Position {
  const arc = hypot(spot.x, spot.y) / EARTH_RADIUS;
  const bearing = atan2(spot.x, spot.y);
  const latitude = centre.latitude * DEGREE;
  const north = sin(arc) * cos(bearing);
  const east = sin(arc) * sin(bearing);
  const outwards = cos(latitude) * cos(arc) - sin(latitude) * north;
  const polewards = sin(latitude) * cos(arc) + cos(latitude) * north;
  return {
    latitude: atan2(polewards, hypot(outwards, east)) / DEGREE,
    longitude: wrapLongitude(centre.longitude + atan2(east, outwards) / DEGREE),
  };
}

export function spotOf(position: Position, centre: Position): Spot {
  const from = centre.latitude * DEGREE;
  const to = position.latitude * DEGREE;
  const turn = (position.longitude - centre.longitude) * DEGREE;
  const east = cos(to) * sin(turn);
  const north = cos(from) * sin(to) - sin(from) * cos(to) * cos(turn);
  const up = sin(from) * sin(to) + cos(from) * cos(to) * cos(turn);
  return spotAt(atan2(hypot(east, north), up) * EARTH_RADIUS, atan2(east, north) / DEGREE);
}

/**
 * The point at a distance and bearing from the centre. The bearing is in degrees, clockwise from
 * north.
 */
export function spotAt(metres: number, bearing: number): Spot {
  return { x: metres * sin(bearing * DEGREE), y: metres * cos(bearing * DEGREE) };
}

export function metresApart(a: Spot, b: Spot): number {
  return Math.sqrt((a.x - b.x) ** 2 + (a.y - b.y) ** 2);
}

export function metresBetween(a: Position, b: Position): number {
  const { x, y } = spotOf(a, b);
  return hypot(x, y);
}

export function isWithin({ latitude, longitude }: Position, bounds: Bounds): boolean {
  if (latitude < bounds.south || latitude > bounds.north) return false;
  if (bounds.east - bounds.west >= 360) return true;
  const eastOfEdge = (meridian: number) => wrapLongitude(meridian - bounds.west - 180) + 180;
  return eastOfEdge(longitude) <= eastOfEdge(bounds.east);
}

export function between(a: Spot, b: Spot, share: number): Spot {
  return { x: a.x + (b.x - a.x) * share, y: a.y + (b.y - a.y) * share };
}

/** Reads an area from its edges in the app's order: north, west, south, east. */
export function boundsOf(edges: readonly string[] | null | undefined): Bounds | undefined {
  const [north = NaN, west = NaN, south = NaN, east = NaN] = (edges ?? []).map(Number);
  return [north, west, south, east].every(Number.isFinite)
    ? { north, west, south, east }
    : undefined;
}
