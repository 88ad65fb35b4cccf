import { createBackend } from './server';

const { PORT, HOST, KESTOVA_PASSWORD, WEB_ROOT, DEV_PROXY } = process.env;
const wanted = Number(PORT || 8100);

async function main() {
  const backend = createBackend({
    password: KESTOVA_PASSWORD || undefined,
    webRoot: WEB_ROOT || undefined,
    devProxy: DEV_PROXY || undefined,
  });
  const address = await backend.listen(wanted, HOST || undefined);
  if (wanted !== 0 && !address.endsWith(`:${wanted}`)) {
    console.log(`Port ${wanted} is taken, so this is the next free one.`);
  }
  console.log(`Ready: ${address}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => backend.close().then(() => process.exit(0)));
  }
}

main().catch((error: Error) => {
  console.error(`The back end could not start: ${error.message}`);
  process.exitCode = 1;
});
