import { type Backend, type BackendOptions, createBackend } from './server';

const usualPort = 8100;

/** Starts a back end as the environment says, tells its address, and ends it with the program. */
export async function listen(
  options: BackendOptions = {},
): Promise<Pick<Backend, 'close'> & { address: string }> {
  const { PORT, HOST, KESTOVA_PASSWORD } = process.env;
  const wanted = Number(PORT || usualPort);
  const backend = createBackend({ password: KESTOVA_PASSWORD || undefined, ...options });
  const address = await backend.listen(wanted, HOST || undefined);
  if (wanted !== 0 && !address.endsWith(`:${wanted}`)) {
    console.log(`Port ${wanted} is taken, so this is the next free one.`);
  }
  console.log(`Ready: ${address}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => backend.close().then(() => process.exit(0)));
  }
  return { address, close: backend.close };
}
