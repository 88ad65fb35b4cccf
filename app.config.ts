// Lets this file import others in TypeScript.
import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { needsClearText, phoneSettings } from './scripts/phone-settings';
import fonts from './src/platform/fonts/embedded.json';

const { env } = process;

/** Where a phone finds the services; see "On a phone" in the README. */
const origin = env.KESTOVA_ORIGIN || 'http://localhost:8100';

const buildConstants = phoneSettings(origin, env);

/** Web addresses under these hosts open the app where it is installed. */
const webHosts = [
  `www.${buildConstants.DOMAIN}`,
  buildConstants.DOMAIN,
  buildConstants.DEEPLINKS_KESTOVA_DOMAIN,
];

/** A phone answers whether it can open an address only for the schemes that the app names. */
const askedSchemes = {
  android: ['geo', 'google.navigation', 'mailto', 'market', 'tel', 'waze'],
  ios: ['comgooglemaps', 'instagram-stories', 'mailto', 'maps', 'tel', 'waze'],
};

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
    package: buildConstants.ANDROID_PACKAGE_ID,
    versionCode: 100,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: brandInk },
    // Without the Firebase project's file Android gives the app no push token.
    googleServicesFile: env.GOOGLE_SERVICES_FILE || undefined,
    // A backup would carry the member's session to wherever it is restored.
    allowBackup: false,
    permissions: [
      'ACCESS_FINE_LOCATION',
      'ACTIVITY_RECOGNITION',
      'POST_NOTIFICATIONS',
      'SCHEDULE_EXACT_ALARM',
      'android.permission.health.READ_STEPS',
    ],
    // Libraries bring these; the app looks at none of the member's files or photos.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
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
    infoPlist: {
      LSApplicationQueriesSchemes: askedSchemes.ios,
      // The share sheet's "Save Image" ends an app that gives no reason.
      NSPhotoLibraryAddUsageDescription: 'Kestova saves the badge that you chose to your photos.',
    },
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
    [
      'expo-build-properties',
      {
        android: {
          usesCleartextTraffic: needsClearText(buildConstants),
          // Health Connect's lowest.
          minSdkVersion: 26,
          manifestQueries: {
            package: ['com.instagram.android'],
            intent: askedSchemes.android.map((scheme) => ({ action: 'VIEW', data: { scheme } })),
          },
        },
      },
    ],
    [
      'expo-calendar',
      {
        calendarPermission: 'Kestova puts the classes that you book into your calendar.',
        remindersPermission: false,
      },
    ],
    [
      'react-native-maps',
      {
        androidGoogleMapsApiKey: buildConstants.GOOGLE_MAPS_API_KEY_ANDROID,
        iosGoogleMapsApiKey: buildConstants.GOOGLE_MAPS_API_KEY_IOS,
      },
    ],
    [
      '@kingstinct/react-native-healthkit',
      {
        background: false,
        NSHealthShareUsageDescription: 'Kestova counts your steps in the challenges that you join.',
        NSHealthUpdateUsageDescription: 'Kestova only reads your steps, and changes nothing.',
      },
    ],
    '@react-native-community/datetimepicker',
    'expo-localization',
    // Android draws the icon's outline in white, and of one without transparency nothing but a square.
    ['expo-notifications', { icon: './assets/notification-icon.png', color: brandInk }],
    'expo-web-browser',
  ],
  experiments: { reactCompiler: true },
};

export default config;
