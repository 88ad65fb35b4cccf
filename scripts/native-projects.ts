/*
 * Lets Expo generate the native projects from copies of the app's configuration, then searches the
 * generated files for the entries that the app relies on. The work happens in a folder of its own,
 * emptied at the start, so that no android or ios folder appears in the checkout itself. The
 * result counts each entry as passed or failed, and each warning from Expo as a further failure.
 */
import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { Result } from './checks';
import { BUILD, execute, local } from './lib';

const PROJECT = join(BUILD, 'native');
/**
 * The copies keep their relative paths, since scripts/phone-settings.ts imports
 * ../backend/addresses. A name that doesn't exist is skipped without a message.
 */
const COPIED = [
  'app.config.ts',
  'package.json',
  'tsconfig.json',
  'index.ts',
  'assets',
  'backend/addresses.ts',
  'scripts/phone-settings.ts',
  'src/platform/fonts/embedded.json',
];

/**
 * Relative to PROJECT, like the other file names in ENTRIES; isIn adds the folder.
 */
const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const INFO = 'ios/Kestova/Info.plist';

/** What the generated projects must contain. Without it features would fail on phones. */
const ENTRIES: readonly (readonly [what: string, file: string, text: string | RegExp])[] = [
  ['address scheme on Android', MANIFEST, 'android:scheme="vantora"'],
  ['web links on Android', MANIFEST, 'android:scheme="https" android:host="www.kestova.localhost"'],
  ['short links on Android', MANIFEST, 'android:host="links.kestova.test"'],
  ['verified links on Android', MANIFEST, 'android:autoVerify="true"'],
  ['position on Android', MANIFEST, 'android.permission.ACCESS_FINE_LOCATION'],
  ['notifications on Android', MANIFEST, 'android.permission.POST_NOTIFICATIONS'],
  ['calendar on Android', MANIFEST, 'android.permission.WRITE_CALENDAR'],
  ['steps on Android', MANIFEST, 'android.permission.health.READ_STEPS'],
  ['map key on Android', MANIFEST, 'com.google.android.geo.API_KEY'],
  ['Instagram on Android', MANIFEST, '<package android:name="com.instagram.android"'],
  ['map apps on Android', MANIFEST, 'android:scheme="waze"'],
  ['no photos on Android', MANIFEST, /READ_MEDIA_IMAGES"[^>]*tools:node="remove"/],
  ['no backup on Android', MANIFEST, 'android:allowBackup="false"'],
  ['icon on Android', 'android/app/src/main/res/mipmap-anydpi-v26/ic_launcher.xml', 'foreground'],
  ['notification icon', MANIFEST, 'expo.modules.notifications.default_notification_icon'],
  [
    'light alerts on Android',
    'android/app/src/main/res/values/strings.xml',
    /user_interface_style"[^>]*>light</,
  ],
  ['splash on Android', 'android/app/src/main/res/values/styles.xml', 'splashscreen_logo'],
  ['address scheme on iOS', INFO, '<string>vantora</string>'],
  ['web links on iOS', 'ios/Kestova/Kestova.entitlements', 'applinks:www.kestova.localhost'],
  ['short links on iOS', 'ios/Kestova/Kestova.entitlements', 'applinks:links.kestova.test'],
  ['why the position on iOS', INFO, /NSLocationWhenInUseUsageDescription<\/key>\s*<string>Kestova/],
  ['why tracking on iOS', INFO, /NSUserTrackingUsageDescription<\/key>\s*<string>Kestova/],
  [
    'why the calendar on iOS',
    INFO,
    /NSCalendarsFullAccessUsageDescription<\/key>\s*<string>Kestova/,
  ],
  ['why the steps on iOS', INFO, /NSHealthShareUsageDescription<\/key>\s*<string>Kestova/],
  ['steps on iOS', 'ios/Kestova/Kestova.entitlements', 'com.apple.developer.healthkit'],
  ['map key on iOS', 'ios/Kestova/AppDelegate.swift', 'GMSServices.provideAPIKey'],
  ['Instagram on iOS', INFO, '<string>instagram-stories</string>'],
  ['icon on iOS', 'ios/Kestova/Images.xcassets/AppIcon.appiconset/Contents.json', 'filename'],
  ['splash on iOS', 'ios/Kestova/SplashScreen.storyboard', 'SplashScreenLogo'],
];

/**
 * A file that wasn't generated counts as lacking its entry, so it is reported with the others
 * instead of ending the check with an exception. Strings are searched for literally; patterns
 * serve where the text between two parts can vary.
 */
function isIn(file: string, text: string | RegExp): boolean {
  const path = join(PROJECT, file);
  if (!existsSync(path)) return false;
  const content = readFileSync(path, 'utf8');
  return typeof text === 'string' ? content.includes(text) : text.test(content);
}

/** Generates the Android and iOS projects in a temporary folder, and checks their content. */
export async function nativeProjects(): Promise<Result> {
  // Files left from an earlier run could otherwise satisfy the checks.
  rmSync(PROJECT, { recursive: true, force: true });
  mkdirSync(PROJECT, { recursive: true });
  for (const name of COPIED.filter(existsSync)) {
    cpSync(name, join(PROJECT, name), { recursive: true });
  }
  // The target is absolute because a relative one would be resolved from the link's own folder. On
  // Windows a junction needs no special rights; other systems ignore this argument.
  symlinkSync(resolve('node_modules'), join(PROJECT, 'node_modules'), 'junction');
  const { code, output } = await execute(
    resolve(local('expo')),
    ['prebuild', '--no-install', '--platform', 'all'],
    { cwd: PROJECT, env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' } },
  );
  // After a failed run the entries say nothing useful, so Expo's output is reported as a single
  // failure.
  if (code !== 0) return { passed: 0, failed: 1, details: output };
  const missing = ENTRIES.filter(([, file, text]) => !isIn(file, text));
  // Expo writes so about a setting that has no effect on phones.
  const warnings = output.match(/^» .*/gm) ?? [];
  // With two entries missing and one warning, failed is 3 and passed is two less than the length
  // of ENTRIES.
  return {
    passed: ENTRIES.length - missing.length,
    failed: missing.length + warnings.length,
    details: [...missing.map(([what, file]) => `Missing: ${what} (${file})`), ...warnings].join(
      '\n',
    ),
  };
}
