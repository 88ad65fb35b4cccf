import { spawn } from 'node:child_process';
import { listen } from '../backend';
import { explain, generateTypes, local } from './lib';

const METRO_PORT = process.env.METRO_PORT ?? '8081';

/** The back end serves the pages and hands requests for the app's code to the bundler, which reloads it live. */
async function dev() {
  await generateTypes();
  const metro = spawn(local('expo'), ['start', '--web', '--port', METRO_PORT], {
    stdio: 'inherit',
    env: { ...process.env, BROWSER: 'none', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  metro.on('exit', (code) => process.exit(code ?? 0));
  await listen({ devProxy: `http://127.0.0.1:${METRO_PORT}` });
}

dev().catch((error) => {
  console.error(explain(error));
  process.exit(1);
});
