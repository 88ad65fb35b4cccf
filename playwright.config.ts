import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { PATIENCE_MS } from './e2e/support/control';
import { PHONE } from './e2e/support/device';
import type { Options } from './e2e/support/fixtures';
import { pages } from './e2e/support/pages';
import { launchOptions } from './scripts/chromium';

// The back end lays its world around today, which must be the day of the pages.
process.env.TZ = PHONE.timezoneId;

export default defineConfig<Options>({
  outputDir: 'build/journeys',
  fullyParallel: true,
  // A journey keeps somewhat more than one processor busy.
  workers: Math.max(2, Math.floor(availableParallelism() * 0.75)),
  // A journey that passes at the second try has found a fault, in the app or in itself. `npm test`
  // gives it that try, and prints the fault.
  retries: 0,
  timeout: 90_000,
  expect: { timeout: PATIENCE_MS },
  reporter: 'list',
  use: {
    ...PHONE,
    launchOptions: launchOptions(),
    actionTimeout: PATIENCE_MS,
    navigationTimeout: PATIENCE_MS,
    screenshot: 'only-on-failure',
    // The film would cost more than all else, and snapshots show as much.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
  // Playwright runs a project's dependency only when some of its own tests are chosen.
  projects: Object.entries(pages).flatMap(([name, { testDir, webRoot }]) => [
    {
      name: `build ${name}`,
      testDir: 'e2e/support',
      testMatch: 'build.setup.ts',
      grep: new RegExp(`The ${name} page`),
      timeout: 600_000,
    },
    { name, testDir, testMatch: '*.spec.ts', dependencies: [`build ${name}`], use: { webRoot } },
  ]),
});
