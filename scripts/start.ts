/*
 * Builds the web app, then serves the folder `WEB_ROOT`; an error in either step ends the process
 * with code 1.
 */
import { listen } from '../backend';
import { buildWebApp, explain, WEB_ROOT } from './lib';

async function start() {
  await buildWebApp(console.log);
  await listen({ webRoot: WEB_ROOT });
}

start().catch((error) => {
  console.error(`\nThe app could not be started. ${explain(error)}`);
  process.exit(1);
});
