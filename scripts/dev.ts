import { once } from 'node:events';
import { createServer } from 'node:net';
import { createInterface } from 'node:readline';
import { setTimeout } from 'node:timers/promises';
import { listen } from '../backend';
import { explain, generateTypes, local, start } from './lib';

async function findFreePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const address = server.address();
  server.close();
  return typeof address === 'object' && address ? address.port : 8081;
}

/** Starts the bundler, which loads the app anew in the browser when its code changes. */
async function startBundler(): Promise<string> {
  const port = await findFreePort();
  const origin = `http://127.0.0.1:${port}`;
  const bundler = start(local('expo'), ['start', '--web', '--port', String(port)], {
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, BROWSER: 'none', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  bundler.on('exit', (code) => process.exit(code ?? 1));
  if (bundler.stdout) {
    // Its own address shows the app without the back end.
    createInterface(bundler.stdout).on('line', (line) => {
      if (!line.includes(`:${port}`)) console.log(line);
    });
  }
  const isReady = () =>
    fetch(`${origin}/status`).then(
      ({ ok }) => ok,
      () => false,
    );
  while (!(await isReady())) await setTimeout(200);
  return origin;
}

async function dev() {
  await generateTypes();
  await listen({ devProxy: await startBundler() });
}

dev().catch((error) => {
  console.error(explain(error));
  process.exit(1);
});
