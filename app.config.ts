import type { ExpoConfig } from 'expo/config';

const { DOMAIN = 'kestova.test', DEEPLINKS_KESTOVA_DOMAIN = 'links.kestova.test' } = process.env;

/** Web addresses under these hosts open the app where it is installed. */
const webHosts = [`www.${DOMAIN}`, DOMAIN, DEEPLINKS_KESTOVA_DOMAIN];

const whyLocation = 'Kestova shows gyms, studios and classes near you.';

const config: ExpoConfig = {
  name: 'Kestova',
  slug: 'kestova',
  version: '1.0.0',
  scheme: 'vantora',
  platforms: ['android', 'ios', 'web'],
  orientation: 'default',
  userInterfaceStyle: 'light',
  android: {
    package: 'com.kestova.app',
    versionCode: 100,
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
    infoPlist: { NSLocationWhenInUseUsageDescription: whyLocation },
  },
  web: { bundler: 'metro', output: 'single', name: 'Kestova' },
  plugins: [
    ['expo-location', { locationWhenInUsePermission: whyLocation }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Kestova uses this to suggest what fits you best.' },
    ],
    'expo-localization',
    'expo-notifications',
    'expo-web-browser',
  ],
  experiments: { reactCompiler: true },
};

export default config;
