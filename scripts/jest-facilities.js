// Replaces the libraries of single features (map, pictures, calendar, steps …) by a phone on which
// everything succeeds. The app's own code for phones runs on top of them. To test another answer,
// spy on the facility or the library.

jest.mock('expo', () => {
  const expo = jest.requireActual('expo');
  const names = { name: 'Robin Walker', givenName: 'Robin', familyName: 'Walker' };
  const own = {
    KestovaExactAlarms: { canSchedule: async () => true },
    KestovaGoogleAccount: {
      hasPlayServices: async () => true,
      choose: async () => ({ id: 'robin', email: 'robin@example.com', photo: null, ...names }),
      forget: async () => {},
    },
  };
  // Names in `own` are answered from here, the others by expo itself.
  const requireNativeModule = (name) => own[name] ?? expo.requireNativeModule(name);
  // The proxy swaps one function and reads expo's other exports only when they are asked for.
  // Copying them with a spread would read them all at once.
  return new Proxy(expo, {
    get: (_expo, name) => (name === 'requireNativeModule' ? requireNativeModule : expo[name]),
  });
});

jest.mock('expo-intent-launcher', () => ({
  ActivityAction: { REQUEST_SCHEDULE_EXACT_ALARM: 'android.settings.REQUEST_SCHEDULE_EXACT_ALARM' },
  startActivityAsync: async () => ({ resultCode: -1 }),
}));

jest.mock('expo-screen-capture', () => ({ addScreenshotListener: () => ({ remove: () => {} }) }));

jest.mock('expo-store-review', () => ({
  isAvailableAsync: async () => true,
  requestReview: async () => {},
}));

jest.mock('expo-calendar/legacy', () => {
  // Jest hoists mocks above the imports and lets a factory use no variables from outside, hence
  // the require in here.
  const { Platform } = require('react-native');
  const permission = { granted: true, canAskAgain: true };
  const events = new Map();
  // Android's dialogs return the same, whatever the member did.
  const answer = (id) =>
    Platform.OS === 'ios' ? { action: 'saved', id } : { action: 'done', id: null };
  return {
    __esModule: true,
    getCalendarPermissionsAsync: async () => permission,
    requestCalendarPermissionsAsync: async () => permission,
    getCalendarsAsync: async () => [{ id: 'own' }],
    // Deleted events are still in the map as undefined and are left out here. The time span asked
    // for has no influence.
    getEventsAsync: async () => [...events.values()].filter(Boolean),
    async getEventAsync(id) {
      // Deleted and unknown ids fail alike, because both read as undefined.
      if (!events.get(id)) throw new Error(`Event with id ${id} could not be found`);
      return events.get(id);
    },
    // Keeps the key, so that the map's size, from which new ids come, doesn't shrink: after '1'
    // and '2' are created and '1' is deleted, the next event gets '3' and doesn't overwrite '2'.
    deleteEventAsync: async (id) => void events.set(id, undefined),
    async createEventInCalendarAsync(event) {
      const id = String(events.size + 1);
      events.set(id, { ...event, id });
      // The event is stored on both systems, but Android's answer has no id. There the new event
      // has to be looked up with getEventsAsync.
      return answer(id);
    },
    // Leaves the stored event as it was and only gives the dialog's answer.
    editEventInCalendarAsync: async ({ id }) => answer(id),
  };
});

jest.mock('react-native-view-shot', () => ({
  // Anything but 'base64' gets a path, at which no file is written.
  captureRef: async (_view, { result }) => (result === 'base64' ? 'iVBORw0KGgo=' : '/cache/1.png'),
}));

jest.mock('react-native-share', () => ({
  __esModule: true,
  Social: { InstagramStories: 'instagramstories' },
  default: {
    open: async () => ({ success: true }),
    // The library doesn't find iOS's answer, because it expects other names.
    shareSingle: async () => ({ success: require('react-native').Platform.OS === 'android' }),
    isPackageInstalled: async () => ({ isInstalled: true }),
  },
}));

// Both phones have 4,000 steps in the first minute of any time span.
jest.mock('react-native-health-connect', () => {
  // Empty until the first request, so that tests can see the state before and after it. A later
  // request replaces the list: asking for A and then for B leaves B alone.
  let granted = [];
  return {
    __esModule: true,
    RecordingMethod: { RECORDING_METHOD_MANUAL_ENTRY: 3 },
    SdkAvailabilityStatus: { SDK_AVAILABLE: 3 },
    // The number of SDK_AVAILABLE above.
    getSdkStatus: async () => 3,
    initialize: async () => true,
    getGrantedPermissions: async () => granted,
    async requestPermission(asked) {
      granted = asked;
      return granted;
    },
    async readRecords(_type, { timeRangeFilter: { startTime } }) {
      // A span from 08:00 gets one record, from 08:00 to 08:01. The end asked for isn't read.
      const endTime = new Date(Date.parse(startTime) + 60_000).toISOString();
      // The method differs from RECORDING_METHOD_MANUAL_ENTRY above, so these steps don't count as
      // entered by hand.
      const metadata = { dataOrigin: 'com.google.android.apps.fitness', recordingMethod: 2 };
      return { records: [{ startTime, endTime, count: 4000, metadata }] };
    },
  };
});

jest.mock('@kingstinct/react-native-healthkit', () => {
  let wasAsked = false;
  return {
    __esModule: true,
    AuthorizationRequestStatus: { shouldRequest: 1, unnecessary: 2 },
    ComparisonPredicateOperator: { equalTo: 4 },
    isHealthDataAvailableAsync: async () => true,
    // The numbers are those of AuthorizationRequestStatus above: `shouldRequest` until
    // requestAuthorization has run, then `unnecessary`.
    getRequestStatusForAuthorization: async () => (wasAsked ? 2 : 1),
    async requestAuthorization() {
      wasAsked = true;
      return true;
    },
    async queryStatisticsCollectionForQuantity(_type, _sums, startDate, _interval, { filter }) {
      // A query narrowed by metadata finds nothing, and one without gets the 4,000 steps. Callers
      // have to pass a filter, as reading `metadata` of undefined throws.
      if (filter.metadata) return [];
      // The one bucket lasts an hour, whatever interval is asked for.
      const endDate = new Date(startDate.getTime() + 3_600_000);
      return [{ startDate, endDate, sumQuantity: { quantity: 4000, unit: 'count' } }];
    },
  };
});

// To choose a date, call fireEvent(getByTestId('date-picker'), 'valueChange', {}, day) on iOS, and
// use the arguments of DateTimePickerAndroid.open on Android.
jest.mock('@react-native-community/datetimepicker', () => {
  const { createElement } = require('react');
  const { View } = require('react-native');
  return {
    __esModule: true,
    // The props reach the view unchanged, so fireEvent finds the handlers there. A testID among
    // them replaces 'date-picker'.
    default: (props) => createElement(View, { testID: 'date-picker', ...props }),
    DateTimePickerAndroid: { open: jest.fn(), dismiss: async () => true },
  };
});

jest.mock('react-native-maps', () => {
  const { Component, createElement } = require('react');
  const { Pressable, View } = require('react-native');

  class MapView extends Component {
    camera = { center: this.props.initialRegion, zoom: 14 };
    componentDidMount() {
      // The map is ready only some time after it is mounted. The handler is read when the timer
      // fires, so the latest one is called.
      this.loading = setTimeout(() => this.props.onMapReady?.());
    }
    componentWillUnmount() {
      // Otherwise a map that is gone would still call onMapReady.
      clearTimeout(this.loading);
    }
    getCamera = async () => this.camera;
    setCamera = (move) => {
      // Merges, so that a move with only a zoom keeps the center.
      this.camera = { ...this.camera, ...move };
      const { latitude, longitude } = this.camera.center;
      // Each step of zoom halves the span: 14 gives 0.03 degrees, 15 gives 0.015 and 12 gives
      // 0.12.
      const delta = 0.03 * 2 ** (14 - this.camera.zoom);
      const region = { latitude, longitude, latitudeDelta: delta, longitudeDelta: delta };
      this.props.onRegionChangeComplete?.(region, { isGesture: false });
    };
    /**
     * Has to stand below setCamera, because fields are set in order. The move is over at once,
     * without any frames between.
     */
    animateCamera = this.setCamera;
    render() {
      return createElement(View, this.props);
    }
  }

  // A marker is a Pressable, so that tests can press it.
  return { __esModule: true, default: MapView, Marker: Pressable, PROVIDER_GOOGLE: 'google' };
});

// The preset's mock returns a promise for a listener, which can't be removed.
jest.mock('expo-screen-orientation', () => ({
  ...jest.requireActual('expo-screen-orientation'),
  addOrientationChangeListener: () => ({ remove() {} }),
}));
