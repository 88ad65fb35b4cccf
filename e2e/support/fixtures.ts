import { writeFile } from 'node:fs/promises';
import { test as base, expect } from '@playwright/test';
import { createBackend } from '../../backend';
import type { Settings } from '../../backend/addresses';
import { type App, driveApp } from './app';
import { type Control, controlOf, type Flags, PATIENCE_MS } from './control';

export interface Options {
  /** Folder of the built page that the back end serves. */
  webRoot: string;
  /** Starts from the remote settings of `npm start`, not from the app's built-in ones. */
  showcase: boolean;
  /** Remote settings for all journeys of a file or group, in addition to those. */
  flags: Flags;
  /** Settings of the app that replace those of the back end. */
  settings: Settings;
  /** Stores the back end's state on disk, as `npm start` does. */
  stored: boolean;
}

interface Fixtures {
  /** `restart` ends the back end and starts a new one at the same address. */
  server: { origin: string; restart: () => Promise<void> };
  backend: Control;
  app: App;
  /**
   * Uncaught errors of all pages, which fail the journey. One that is caused on purpose must be
   * removed.
   */
  pageErrors: Error[];
}

export const test = base.extend<Options & Fixtures>({
  webRoot: ['', { option: true }],
  showcase: [false, { option: true }],
  flags: [{}, { option: true }],
  settings: [{}, { option: true }],
  stored: [false, { option: true }],

  // A new back end and not a reset one, because a closing page of the last journey may still send
  // requests.
  server: async ({ webRoot, settings, showcase, stored }, provide, testInfo) => {
    const storeFolder = stored ? testInfo.outputPath('store') : undefined;
    const create = () => createBackend({ webRoot, settings, showcase, storeFolder });
    let running = create();
    const origin = await running.listen();
    async function restart() {
      await running.close();
      running = create();
      expect(await running.listen(Number(new URL(origin).port))).toBe(origin);
    }
    await provide({ origin, restart });
    await running.close();
  },

  backend: async ({ server, showcase, flags }, provide, testInfo) => {
    const backend = controlOf(server.origin);
    await backend.reset({ showcase });
    // On a busy machine half a second is too short, and the message would never show.
    await backend.flags({ in_app_messages_request_timeout_ms: PATIENCE_MS, ...flags });
    await provide(backend);
    if (testInfo.status !== testInfo.expectedStatus) {
      const path = testInfo.outputPath('back-end-log.json');
      await writeFile(path, JSON.stringify(await backend.log(), null, 1));
      await testInfo.attach('back end log', { path });
    }
  },

  baseURL: ({ backend }, provide) => provide(backend.origin),

  app: ({ page, backend }, provide) => provide(driveApp(page, backend)),

  pageErrors: [
    async ({ context }, provide) => {
      const errors: Error[] = [];
      context.on('weberror', (event) => errors.push(event.error()));
      await provide(errors);
      const uncaught = errors.map(({ stack, message }) => stack || message);
      expect(uncaught, 'uncaught errors in the page').toEqual([]);
    },
    { auto: true },
  ],
});
