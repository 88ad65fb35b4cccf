import { type BackendOptions, createBackend } from './server';

const usualPort = 8100;

/** Starts a back end as the environment says, and tells its address. */
export async function listen(options: BackendOptions = {}): Promise<void> {
  const { PORT, HOST, KESTOVA_PASSWORD } = process.env;
  const wanted = Number(PORT || usualPort);
  if (!Number.isInteger(wanted) || wanted < 0 || wanted > 65_535) {
    throw new Error(`PORT is "${PORT}", and a port is a number from 0 to 65535.`);
  }
  const backend = createBackend({ password: KESTOVA_PASSWORD || undefined, ...options });
  const address = await backend.listen(wanted, HOST || undefined);
  if (wanted !== 0 && !address.endsWith(`:${wanted}`)) {
    console.log(`Port ${wanted} is taken, so this is the next free one.`);
  }
  console.log(`Ready: ${address}`);
}
