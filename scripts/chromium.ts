import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';
import { execute } from './lib';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const MAC_CHROME = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

export function installedChromium(): string | undefined {
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) => NAMES.map((name) => join(folder, name)));
  const places = [process.env.CHROMIUM_PATH, ...onPath, MAC_CHROME, chromium.executablePath()];
  return places.find((place) => place && existsSync(place));
}

/**
 * Without these features Chromium no longer prepares the pages of its address bar for each new
 * window, which takes it as long as a sign-in takes the app. It follows only the last list that it
 * is given, so this one begins with all of Playwright's (`disabledFeatures` in its code).
 */
const UNUSED_FEATURES = [
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsUpgrades',
  'HttpsFirstBalancedModeAutoEnable',
  'LensOverlay',
  'MediaRouter',
  'PaintHolding',
  'SuppressFullscreenFromUnfocusedView',
  'ThirdPartyStoragePartitioning',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'TcpPortRandomizationWin',
  'OptimizationHints',
  'NetworkTimeServiceQuerying',
  'AimEnabled',
  'PreconnectToSearch',
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
];

/** How Playwright starts the browser for journeys. */
export const launchOptions = () => ({
  executablePath: installedChromium(),
  args: [`--disable-features=${UNUSED_FEATURES.join()}`],
});

/** Commands that install a browser, the quickest first. Each may fail on some machines. */
const INSTALLERS: readonly (readonly [string, ...string[]])[] = [
  [
    'sh',
    '-c',
    'command -v apt-get && [ "$(id -u)" = 0 ] && apt-get update && apt-get install -y chromium',
  ],
  [process.execPath, join('node_modules', '@playwright/test', 'cli.js'), 'install', 'chromium'],
];

export async function findChromium(announce: (text: string) => void): Promise<string> {
  const found = installedChromium();
  if (found) return found;
  announce('No Chromium here yet: installing one for the journeys ...');
  for (const [command, ...args] of INSTALLERS) {
    await execute(command, args);
    const now = installedChromium();
    if (now) return now;
  }
  throw new Error(
    'The journeys need Chromium or Chrome, and none could be installed. Install one and run again, or name it in CHROMIUM_PATH.',
  );
}
