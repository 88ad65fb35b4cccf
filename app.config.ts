// Lets this file import others in TypeScript.
import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { settingsFor } from './backend/addresses';
import fonts from './src/platform/fonts/embedded.json';

const { env } = process;

/** Where a phone finds the services; see "On a phone" in the README. */
const origin = env.KESTOVA_ORIGIN || 'http://localhost:8100';

/** Each setting can be given in the environment under its own name. */
const buildConstants = Object.fromEntries(
  Object.entries(settingsFor(origin)).map(([name, value]) => [name, env[name] || value]),
);

/** Web addresses under these hosts open the app where it is installed. */
const webHosts = [
  `www.${buildConstants.DOMAIN}`,
  buildConstants.DOMAIN,
  buildConstants.DEEPLINKS_KESTOVA_DOMAIN,
];

const brandInk = '#1C1443';
const whyLocation = 'Kestova shows gyms, studios and classes near you.';

const config: ExpoConfig = {
  name: 'Kestova',
  slug: 'kestova',
  version: '1.0.0',
  scheme: 'vantora',
  platforms: ['android', 'ios'],
  orientation: 'default',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  extra: { buildConstants },
  android: {
    package: 'com.kestova.app',
    versionCode: 100,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: brandInk },
    permissions: ['ACCESS_FINE_LOCATION', 'POST_NOTIFICATIONS', 'SCHEDULE_EXACT_ALARM'],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: webHosts.map((host) => ({ scheme: 'https', host })),
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  ios: {
    bundleIdentifier: 'com.kestova.app',
    buildNumber: '100',
    supportsTablet: false,
    associatedDomains: webHosts.map((host) => `applinks:${host}`),
  },
  plugins: [
    ['expo-splash-screen', { image: './assets/splash.png', backgroundColor: brandInk }],
    ['expo-font', fonts],
    [
      'expo-location',
      {
        locationWhenInUsePermission: whyLocation,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
      },
    ],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Kestova uses this to suggest what fits you best.' },
    ],
    ['expo-build-properties', { android: { usesCleartextTraffic: origin.startsWith('http:') } }],
    'expo-localization',
    'expo-notifications',
    'expo-web-browser',
  ],
  experiments: { reactCompiler: true },
};

export default config;
