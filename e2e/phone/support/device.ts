// A phone for the whole app. In addition to scripts/jest-setup.js it replaces native modules, and
// removes what a phone's JavaScript engine lacks.
import { settingsFor } from '../../../backend/addresses';

declare global {
  /** Set by environment.js. */
  var backendOrigin: string;
}

// Keeps the app mounted between the tests of a file.
process.env.RNTL_SKIP_AUTO_CLEANUP = 'true';

// The whole app runs here, so these modules have to do their real work instead of being mocked.
jest.unmock('@/platform/collector');
jest.unmock('@/platform/cookies');
jest.unmock('@/platform/press-guard/guard');
jest.unmock('@/store/store');
// Requests go through `./network`, the module whose `changeAnswers` lets a test alter what the app
// receives.
jest.mock('expo/src/winter/fetch/ExpoFetchModule', () => ({
  ExpoFetchModule: require('./network'),
}));
jest.mock('react-native/Libraries/PermissionsAndroid/NativePermissionsAndroid', () => ({
  __esModule: true,
  default: { checkPermission: async () => true, requestPermission: async () => 'granted' },
}));
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
require('react-native-gesture-handler/jestSetup');

const { Headers, Request, Response } = require('whatwg-fetch');
const { AbortController, AbortSignal } = require('abort-controller/dist/abort-controller');
require('expo/src/winter/AbortSignal').installAbortSignalPatch(AbortSignal);
Object.assign(globalThis, {
  __KESTOVA_SETTINGS__: settingsFor(backendOrigin),
  __BUNDLE_START_TIME__: performance.now(),
  IS_REACT_ACT_ENVIRONMENT: false,
  ...{ Headers, Request, Response, AbortController, AbortSignal },
});
// Loaded after its native module is replaced and the abort classes are patched, because it is to
// work with both.
globalThis.fetch = require('expo/src/winter/fetch/fetch').fetch;

/**
 * Node has these but the phone's engine does not. Without them, app code that relies on one fails
 * here as it would on a phone.
 */
const missingInHermes: [owner: object, names: string[]][] = [
  [
    Intl,
    ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'Segmenter', 'DisplayNames', 'Locale'],
  ],
  [Array.prototype, ['toSorted']],
  [globalThis, ['crypto']],
];
for (const [owner, names] of missingInHermes) {
  for (const name of names) Reflect.deleteProperty(owner, name);
}

/**
 * One jar serves all addresses, since `set` ignores the URL.
 */
const jar = new Map<string, string>();
Object.assign(globalThis.expo.modules, {
  KestovaCookies: {
    async set(_url: string, header: string) {
      // Keeps the name and value and drops the attributes: `a=1; Path=/` is stored as `a` with
      // `1`.
      const [, name = '', value = ''] = /^([^=]*)=([^;]*)/.exec(header) ?? [];
      jar.set(name, value);
      return true;
    },
    get: async () => Object.fromEntries(jar),
    clearAll: async () => jar.clear(),
  },
});
