import { once } from 'node:events';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { listen } from '../backend';
import { BUILD, explain, generate, local, start } from './lib';

async function findFreePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const address = server.address();
  server.close();
  return typeof address === 'object' && address ? address.port : 8081;
}

/** Starts the development server, which reloads the app when its code changes. */
async function startBundler(): Promise<string> {
  const port = await findFreePort();
  const origin = `http://127.0.0.1:${port}`;
  const bundler = start(local('rsbuild'), ['dev', '--port', String(port)], {
    stdio: ['ignore', 'inherit', 'inherit'],
    // A folder of its own, so that the build for `npm start` isn't overwritten.
    env: { ...process.env, OUT: join(BUILD, 'dev') },
  });
  bundler.on('exit', (code) => process.exit(code ?? 1));
  const isReady = () =>
    fetch(origin).then(
      ({ ok }) => ok,
      () => false,
    );
  while (!(await isReady())) await setTimeout(200);
  return origin;
}

async function dev() {
  await generate();
  await listen({ devProxy: await startBundler() });
}

dev().catch((error) => {
  console.error(explain(error));
  process.exit(1);
});
