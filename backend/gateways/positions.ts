import { isRecord } from '../json';
import { isPosition, type Position } from '../world/town/geo';
import { placeTown, type World } from '../world/world';
import { badInput } from './errors';

interface Found {
  position: Position;
  /** False for a place at which the member only looks. */
  isDevice: boolean;
}

const elsewhere = ['searchLocation', 'customLocation'];
const pairs = ['deviceLocation', 'searchLocation', 'coordinates'];

/** Reads a position in the form `[latitude, longitude]`, which several operations use. */
export function positionFromPair(pair: unknown): Position | undefined {
  if (!Array.isArray(pair) || pair.length !== 2) return undefined;
  const [latitude, longitude]: unknown[] = pair;
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  return { latitude, longitude };
}

/** Reads the last position in a fingerprint, whose fields are all texts, also "null". */
function lastValidPosition(record: Record<string, unknown>): Position | undefined {
  const latitude = Number.parseFloat(String(record.last_valid_latitude));
  const longitude = Number.parseFloat(String(record.last_valid_longitute));
  return isPosition({ latitude, longitude }) ? { latitude, longitude } : undefined;
}

function* positionsIn(name: string, value: unknown, ofDevice: boolean): Generator<Found> {
  const isDevice = ofDevice && !elsewhere.includes(name);
  if (Array.isArray(value) && value.length > 0 && pairs.includes(name)) {
    const position = positionFromPair(value);
    if (!position) throw badInput(`"${name}" must be a latitude and a longitude.`);
    yield { position, isDevice };
  }
  if (!isRecord(value)) return;
  const position =
    name === 'fingerprint'
      ? lastValidPosition(value)
      : positionFromPair([value.latitude, value.longitude]);
  if (position) yield { position, isDevice };
  for (const [key, inner] of Object.entries(value)) yield* positionsIn(key, inner, isDevice);
}

/** Refuses invalid positions, and moves the town to the device's position. */
export function notePositions(world: World, args: Record<string, unknown>): void {
  const found = [...positionsIn('', args, true)];
  if (!found.every(({ position }) => isPosition(position))) {
    throw badInput('A latitude lies between -90 and 90, a longitude between -180 and 180.');
  }
  // Devices without a position send two zeros.
  const here = found.find(
    ({ isDevice, position }) => isDevice && (position.latitude !== 0 || position.longitude !== 0),
  );
  if (here) placeTown(world, here.position);
}
