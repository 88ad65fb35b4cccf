import { join } from 'node:path';
import { type BackendOptions, createBackend } from './server';
import { isPosition, type Position } from './world/town/geo';

const usualPort = 8100;
const usualStore = join(__dirname, '..', '.kestova');

function readTown(text: string): Position {
  const [, north, east] = /^\s*(-?[\d.]+)\s*,\s*(-?[\d.]+)\s*$/.exec(text) ?? [];
  const position = { latitude: Number(north), longitude: Number(east) };
  if (isPosition(position)) return position;
  throw new Error(`KESTOVA_TOWN is "${text}", and a town stands at "latitude,longitude".`);
}

/** Starts a back end with the settings of the environment, and prints its address. */
export async function listen(options: BackendOptions = {}): Promise<void> {
  const { PORT, HOST, KESTOVA_PASSWORD, KESTOVA_STORE, KESTOVA_TOWN } = process.env;
  const wanted = Number(PORT || usualPort);
  if (!Number.isInteger(wanted) || wanted < 0 || wanted > 65_535) {
    throw new Error(`PORT is "${PORT}", and a port is a number from 0 to 65535.`);
  }
  const backend = createBackend({
    password: KESTOVA_PASSWORD || undefined,
    storeFolder: KESTOVA_STORE === 'memory' ? undefined : KESTOVA_STORE || usualStore,
    town: KESTOVA_TOWN ? readTown(KESTOVA_TOWN) : undefined,
    showcase: true,
    ...options,
  });
  const address = await backend.listen(wanted, HOST || undefined);
  if (wanted !== 0 && !address.endsWith(`:${wanted}`)) {
    console.log(`Port ${wanted} is taken, so this is the next free one.`);
  }
  console.log(`Ready: ${address}`);
}
