/*
 * Starts the back end; environment variables that are unset or empty become undefined options.
 */
import { listen } from './listen';

const { WEB_ROOT, DEV_PROXY } = process.env;

listen({ webRoot: WEB_ROOT || undefined, devProxy: DEV_PROXY || undefined }).catch(
  (error: Error) => {
    console.error(`The back end could not start: ${error.message}`);
    process.exitCode = 1;
  },
);
