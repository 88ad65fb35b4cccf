// A device in memory for the app's unit tests, so that they need no mocks of their own. To test
// another answer, spy on the facility: jest.spyOn(connectivity, 'fetch').

// React Native's fetch needs a phone. Node's connects to the servers that tests start.
globalThis.fetch = require('node:vm').runInThisContext('fetch');
// A navigator that is already there, as in newer versions of Node, stays as it is.
globalThis.navigator ??= { product: 'ReactNative', userAgent: 'Kestova test' };

// Never called back, because loading screens ahead would compile them in every test file.
globalThis.requestIdleCallback = () => 0;
globalThis.cancelIdleCallback = () => {};

/** The settings of the test run. A test file can replace them before it imports the app. */
globalThis.__KESTOVA_SETTINGS__ = { COLLECT_URL: 'http://collect.test' };

require('./jest-facilities');

jest.mock('react-native/Libraries/AppState/AppState', () => ({
  __esModule: true,
  default: { currentState: 'active', addEventListener: () => ({ remove: () => {} }) },
}));

// Views on a phone tell what they contain and where they lie, as elements in a browser do. React
// Native's stand-in lacks that.
jest.mock('react-native/Libraries/Components/View/View', () => {
  const preset = '../node_modules/@react-native/jest-preset/jest/mocks/View';
  const { default: View } = jest.requireActual(preset);
  // A drawn text has `text`, an element has `children`: a view with 'Total ' and a nested '5'
  // gives 'Total 5'. It takes `??` because an empty text is an answer too, and has no children to
  // go through.
  const textIn = ({ text, children }) => text ?? children.map(textIn).join('');
  Object.defineProperties(View.prototype, {
    textContent: {
      // A getter, so that each read gives what is drawn at that moment.
      get() {
        // Goes through React's private fields: the component's first child is the drawn element,
        // and its stateNode holds the tree that textIn walks. It works only while the view is
        // mounted, and an update of React may change these names.
        return textIn(this._reactInternals.child.stateNode);
      },
    },
    getBoundingClientRect: { value: () => ({ left: 0, top: 0, right: 0, bottom: 0 }) },
  });
  return { __esModule: true, default: View };
});

// A window tells when it has opened, and only then can it close.
jest.mock('react-native/Libraries/Modal/Modal', () => {
  const preset = '../node_modules/@react-native/jest-preset/jest/mocks/Modal';
  const { default: Modal } = jest.requireActual(preset);
  // A window without the `visible` prop is open.
  const isOpen = ({ visible = true }) => visible;
  const tell = ({ props }) => isOpen(props) && props.onShow?.({ nativeEvent: {} });
  // A function and not an arrow, because React passes the component as `this`.
  Modal.prototype.componentDidMount = function () {
    tell(this);
  };
  Modal.prototype.componentDidUpdate = function (before) {
    // Only the step from closed to open is told. A redraw of an open window has `before` open
    // already, and on closing `tell` finds the present props closed.
    if (!isOpen(before)) tell(this);
  };
  return { __esModule: true, default: Modal };
});

jest.mock('react-native/Libraries/Linking/Linking', () => {
  const listeners = new Set();
  return {
    __esModule: true,
    default: {
      // The app was not started by a link.
      getInitialURL: async () => null,
      canOpenURL: async () => true,
      openSettings: async () => {},
      // Links into the app open in the app, as on a phone.
      openURL: async (url) => {
        // Listeners run before openURL returns its promise. Links of other schemes reach nobody
        // and still succeed, so a test has to spy on openURL to see them.
        if (url.startsWith('vantora:')) for (const listener of listeners) listener({ url });
      },
      addEventListener: (_type, listener) => {
        listeners.add(listener);
        return { remove: () => listeners.delete(listener) };
      },
    },
  };
});

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: {
    expoConfig: {
      // A getter, so that settings which a test file puts in place later still count.
      get extra() {
        return { buildConstants: globalThis.__KESTOVA_SETTINGS__ };
      },
    },
    getWebViewUserAgentAsync: async () => 'Kestova test',
  },
}));

jest.mock('expo-application', () => ({
  applicationId: 'com.kestova.app',
  nativeApplicationVersion: '1.0.0',
  nativeBuildVersion: '1',
  getAndroidId: () => 'test-device',
  getIosIdForVendorAsync: async () => 'test-device',
}));

jest.mock('expo-device', () => ({
  osVersion: '18.5',
  modelName: 'iPhone 16',
  modelId: 'iPhone17,3',
  brand: 'Apple',
}));

jest.mock('expo-localization', () => ({
  getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US' }],
  // Fixed, whatever the time zone of the machine that runs the tests.
  getCalendars: () => [{ timeZone: 'Europe/Madrid' }],
}));

jest.mock('expo-crypto', () => {
  const { createHash, randomUUID } = require('node:crypto');
  return {
    randomUUID: () => randomUUID(),
    CryptoDigestAlgorithm: { SHA256: 'sha256' },
    CryptoEncoding: { BASE64: 'base64' },
    // The digests are real. The values of both enumerations above are the names that Node's
    // createHash and digest expect, so they are passed on as they are.
    digestStringAsync: async (algorithm, text, { encoding }) =>
      createHash(algorithm).update(text).digest(encoding),
  };
});

jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => true,
  hideAsync: async () => {},
}));

jest.mock('react-native-mmkv', () => {
  // Stores by id. Whoever opens the same id again gets the same store with its contents, while
  // another id starts empty.
  const instances = new Map();
  const open = ({ id }) => {
    const texts = new Map();
    instances.set(id, {
      // A missing key gives undefined here, but null in AsyncStorage below.
      getString: (key) => texts.get(key),
      set: (key, text) => texts.set(key, text),
      remove: (key) => texts.delete(key),
      getAllKeys: () => [...texts.keys()],
    });
    return instances.get(id);
  };
  // Options have to be passed, because the id is read from them.
  return { createMMKV: (options) => instances.get(options.id) ?? open(options) };
});

jest.mock('@react-native-async-storage/async-storage', () => {
  const texts = new Map();
  // Only a missing key becomes null; a stored empty text comes back as it is.
  const read = (key) => texts.get(key) ?? null;
  return {
    __esModule: true,
    default: {
      getItem: async (key) => read(key),
      setItem: async (key, text) => void texts.set(key, text),
      removeItem: async (key) => void texts.delete(key),
      getAllKeys: async () => [...texts.keys()],
      // Keeps the order of the keys and leaves no gaps: with only 'a' stored as '1', asking for
      // 'a' and 'b' gives [['a', '1'], ['b', null]].
      multiGet: async (keys) => keys.map((key) => [key, read(key)]),
      multiRemove: async (keys) => {
        for (const key of keys) texts.delete(key);
      },
    },
  };
});

jest.mock('@react-native-community/netinfo', () => {
  // Only fetch tells this state. Listeners are accepted but not called, not even with the present
  // state.
  const state = { type: 'wifi', isConnected: true, isInternetReachable: true };
  return {
    __esModule: true,
    default: { fetch: async () => state, addEventListener: () => () => {} },
  };
});

jest.mock('expo-location', () => {
  const permission = { granted: true, canAskAgain: true };
  // A function, so that each position carries the time at which it was asked for.
  const position = () => ({
    coords: { latitude: 40.4168, longitude: -3.7038, accuracy: 10 },
    timestamp: Date.now(),
  });
  return {
    __esModule: true,
    Accuracy: { Balanced: 3, High: 4 },
    getForegroundPermissionsAsync: async () => permission,
    requestForegroundPermissionsAsync: async () => permission,
    // With no earlier position to fall back on, callers have to ask for the current one.
    getLastKnownPositionAsync: async () => null,
    getCurrentPositionAsync: async () => position(),
    watchPositionAsync: async (_options, onPosition) => {
      // Reports once, before the caller holds the subscription. A callback that wants to end the
      // watch can't rely on having it yet.
      onPosition(position());
      return { remove: () => {} };
    },
  };
});

jest.mock('expo-notifications', () => {
  const permission = { granted: true, canAskAgain: true };
  // By identifier, so that scheduling the same one again replaces the earlier request.
  const scheduled = new Map();
  // Shared by both kinds of notification listeners, which are not called here.
  const subscription = { remove: () => {} };
  const token = { type: 'ios', data: 'test-push-token' };
  const tokenListeners = new Set();
  return {
    __esModule: true,
    AndroidImportance: { DEFAULT: 5, HIGH: 6 },
    DEFAULT_ACTION_IDENTIFIER: 'default',
    SchedulableTriggerInputTypes: { DATE: 'date' },
    getPermissionsAsync: async () => permission,
    requestPermissionsAsync: async () => permission,
    async getDevicePushTokenAsync() {
      // Both systems first return the token and then call the listeners, also if it isn't new.
      setImmediate(() => {
        // Runs in a later turn, after code that awaits the token has gone on. A listener added in
        // the meantime is therefore called too, and one removed is not.
        for (const listener of tokenListeners) listener(token);
      });
      return token;
    },
    getLastNotificationResponse: () => null,
    clearLastNotificationResponse: () => {},
    setNotificationHandler: () => {},
    addPushTokenListener(listener) {
      tokenListeners.add(listener);
      return { remove: () => tokenListeners.delete(listener) };
    },
    addNotificationReceivedListener: () => subscription,
    addNotificationResponseReceivedListener: () => subscription,
    setNotificationChannelAsync: async () => null,
    setNotificationCategoryAsync: async () => null,
    scheduleNotificationAsync: async (request) => {
      // Only a request with a date waits in the list. Others, such as one with a null trigger,
      // still return their identifier but can't be found among the scheduled ones.
      if (request.trigger?.date) scheduled.set(request.identifier, request);
      return request.identifier;
    },
    cancelScheduledNotificationAsync: async (id) => void scheduled.delete(id),
    dismissNotificationAsync: async () => {},
    dismissAllNotificationsAsync: async () => {},
    getAllScheduledNotificationsAsync: async () => [...scheduled.values()],
  };
});

jest.mock('expo-tracking-transparency', () => ({
  getAdvertisingId: () => null,
  // Both answers are fixed: tracking may still be asked for, and the request is then refused for
  // good. Asking again for the permissions after that gives the first answer.
  getTrackingPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
  requestTrackingPermissionsAsync: async () => ({ granted: false, canAskAgain: false }),
}));

jest.mock('expo-network', () => ({ getIpAddressAsync: async () => '192.0.2.1' }));

jest.mock('expo-clipboard', () => {
  // One text for the whole test file, so what one test copies is still there in the next.
  let held = '';
  return {
    getStringAsync: async () => held,
    setStringAsync: async (text) => {
      held = text;
      return true;
    },
  };
});

jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle } = require('react');
  const { View } = require('react-native');
  // One handle for all web views, exported beside WebView so that tests can check the calls. These
  // add up over the tests of a file unless they are cleared.
  const handle = { goBack: jest.fn(), reload: jest.fn(), postMessage: jest.fn() };
  function WebView({ ref, ...props }) {
    'use no memo';
    // The ref is taken out of the props, so that it leads to the handle and not to the View below.
    useImperativeHandle(ref, () => handle);
    return createElement(View, props);
  }
  return { WebView, handle };
});

jest.mock('../src/platform/cookies', () => {
  // The key is host and name, so a cookie set again on the same host replaces the old one, while
  // the same name on another host is kept beside it.
  const jar = new Map();
  // A cookie of example.com also goes to shop.example.com, but not to myexample.com, because a dot
  // has to stand before the domain.
  const takes = (host, domain) => host === domain || host.endsWith(`.${domain}`);
  return {
    cookies: {
      setFromResponse: async (url, header) => {
        // A header holds one cookie: 'id=7; Domain=example.com; Path=/' gives the pair 'id=7' and
        // two attributes. Only the domain is used, so an expiry has no effect.
        const [pair, ...attributes] = header.split(';').map((part) => part.trim());
        const domain = attributes.find((part) => /^domain=/i.test(part))?.slice('domain='.length);
        // A value may contain '=' itself: 'id=ab==' is split into 'id', 'ab' and two empty parts,
        // which the join below makes 'ab==' again.
        const [name, ...value] = pair.split('=');
        // Without a domain, or with an empty one, the cookie belongs to the host that sent it.
        const host = domain || new URL(url).hostname;
        jar.set(`${host} ${name}`, { host, name, value: value.join('=') });
        return true;
      },
      get: async (url) => {
        const { hostname } = new URL(url);
        const sent = [...jar.values()].filter(({ host }) => takes(hostname, host));
        // If two matching hosts have set the same name, the one that came into the jar later wins.
        return Object.fromEntries(sent.map(({ name, value }) => [name, value]));
      },
      clearAll: async () => jar.clear(),
    },
  };
});

// Unit tests press at once what they have drawn, as if it had stood there for long.
jest.mock('../src/platform/press-guard/guard', () => ({
  ...jest.requireActual('../src/platform/press-guard/guard'),
  waitOf: () => 0,
  isSoonAfterPress: () => false,
}));

jest.mock('../src/platform/collector', () => ({
  collect: (kind, record) => {
    const { collected } = require('../src/platform/collector/testing');
    // `kind` comes last, so that a field of that name in the record can't replace it.
    collected.push({ ...record, kind });
  },
}));

// The files that the package offers to React Native are modules that Jest can't read.
jest.mock('react-redux', () => require('../node_modules/react-redux/dist/cjs/index.js'));
jest.mock('immer', () => require('../node_modules/immer/dist/cjs/immer.cjs.development.js'));

// Most tests don't run the app's start, so the store is created when it is first used.
jest.mock('../src/store/store', () => {
  const actual = jest.requireActual('../src/store/store');
  // The require stands inside the function, because outside it the app's store would be loaded
  // while this module is still being made.
  actual.provideStore(() => require('../src/app/store').store);
  return actual;
});
