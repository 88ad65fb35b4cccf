/*
 * Runs the permission and geolocation thunks against a real store with both reducers, while device
 * calls, the alert and navigation are replaced by spies. answerWith sets what the device says to
 * reads and requests alike; the tests then compare the resolved value, the state and the number of
 * calls. The last-known-location holder is shared by all tests, so it is emptied before each one.
 */
import { configureStore } from '@reduxjs/toolkit';
import { collected } from '@/platform/collector/testing';
import { type DevicePermissionStatus, permissions } from '@/platform/permissions';
import { positionKit } from '@/platform/position';
import * as systemAlert from '@/platform/system-alert';
import { NavigationService } from '@/shell/navigation-service';
import {
  geolocationReducer,
  getPermission,
  getPosition,
  hasPermissionNotification,
  lastKnownLocation,
  PERMISSION_TYPE_CALENDAR,
  PERMISSION_TYPE_LOCATION,
  PERMISSION_TYPE_NOTIFICATION,
  permissionReducer,
  updatePermission,
  watchGeolocation,
} from '.';

const createStore = () =>
  configureStore({ reducer: { permission: permissionReducer, geolocation: geolocationReducer } });

/**
 * The timestamp of 0 is not carried over, because the service stamps a position with Date.now()
 * when it arrives.
 */
const fix = { coords: { latitude: 1, longitude: 2, accuracy: 3 }, timestamp: 0 };
const showAlert = jest.spyOn(systemAlert, 'showSystemAlert').mockImplementation(() => {});
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
/**
 * Answers synchronously, so the geolocation state can be checked right after a dispatch, without
 * waiting.
 */
const locate = jest
  .spyOn(positionKit, 'getCurrentPosition')
  .mockImplementation((onSuccess) => onSuccess(fix));

/**
 * The checkMultiple mock answers for the first type in the list alone, which is enough because
 * getPermission reads one type at a time.
 */
function answerWith(status: DevicePermissionStatus) {
  jest
    .spyOn(permissions, 'checkMultiple')
    .mockImplementation(async ([type = '']) => ({ [type]: status }));
  jest.spyOn(permissions, 'check').mockResolvedValue(status);
  jest.spyOn(permissions, 'request').mockResolvedValue(status);
}

/**
 * Waits for a setImmediate turn, by which time the promise chain behind a pressed alert button has
 * run through.
 */
const settle = () => new Promise(setImmediate);

beforeEach(() => {
  lastKnownLocation.reset();
  // mockClear drops the recorded calls but keeps the implementations set above, so the counts
  // start at zero and the spies still answer.
  for (const mock of [showAlert, navigate, locate]) mock.mockClear();
});

// The columns are the device's status, the tracking origin, the resolved value and the number of
// navigations. 'denied' stands here twice because the origin decides the redirect: 0 times for
// explore, once for walkthrough.
test.each<[DevicePermissionStatus, string, boolean | undefined, number]>([
  ['granted', 'explore', true, 1],
  ['denied', 'explore', false, 0],
  ['denied', 'walkthrough', false, 1],
  ['blocked', 'explore', undefined, 0],
])('a permission that is %s, asked for by %s', async (status, origin, expected, redirects) => {
  answerWith(status);
  const store = createStore();
  const outcome = await store.dispatch(
    getPermission({
      permissionType: PERMISSION_TYPE_LOCATION,
      redirectRouteName: 'Explore',
      tracking: { origin },
    }),
  );
  expect(outcome).toBe(expected);
  expect(navigate).toHaveBeenCalledTimes(redirects);
  expect(locate).toHaveBeenCalledTimes(status === 'granted' ? 1 : 0);
  expect(store.getState().permission.location).toBe(status === 'granted' ? 'authorized' : status);
});

test('a member who comes back from the settings is asked again and led on', async () => {
  answerWith('blocked');
  await createStore().dispatch(
    getPermission({ permissionType: PERMISSION_TYPE_LOCATION, redirectRouteName: 'Explore' }),
  );
  expect(showAlert).toHaveBeenCalledTimes(1);
  const [title, , buttons] = showAlert.mock.calls[0] ?? [];
  expect(title).toBe('Share location');
  // The device's answer changes between the alert and the press, as if the member had granted the
  // permission in the settings. Cancel is the button that carries the callback asking again.
  answerWith('granted');
  buttons?.find(({ text }) => text === 'Cancel')?.onPress?.();
  await settle();
  expect(navigate).toHaveBeenCalledWith({ name: 'Explore', params: {} });
});

test.each([
  [PERMISSION_TYPE_LOCATION, 'Share location', /Location$/],
  [PERMISSION_TYPE_NOTIFICATION, 'Notifications', /Notifications$/],
  [PERMISSION_TYPE_CALENDAR, 'Allow access to calendar', /Calendar\.$/],
])('whoever blocked %s is told the way to the settings', async (type, title, way) => {
  answerWith('blocked');
  // For notifications checkMultiple takes the status from this call and overwrites the one in its
  // own answer, so it has to say 'blocked' as well.
  jest.spyOn(permissions, 'checkNotifications').mockResolvedValue({ status: 'blocked' });
  await createStore().dispatch(getPermission({ permissionType: type }));
  expect(showAlert).toHaveBeenCalledWith(title, expect.stringMatching(way), expect.anything());
});

test('before the member was asked, the device is not asked either', () => {
  const store = createStore();
  // The store still has its initial 'undetermined' location, so both thunks record a refusal. The
  // second overwrites the first, which is why the origin below is that of the watch.
  store.dispatch(getPosition());
  store.dispatch(watchGeolocation());
  expect(locate).not.toHaveBeenCalled();
  expect(store.getState().geolocation).toMatchObject({
    status: 'PERMISSION_DENIED',
    origin: 'WATCH_POSITION',
    position: null,
    watchId: null,
    isLoading: false,
  });
  // No notification status has been stored, and a missing one counts as permitted.
  expect(hasPermissionNotification(store.getState())).toBe(true);
});

test('a failure of the device is named, and empties the position', () => {
  const store = createStore();
  store.dispatch(updatePermission({ location: 'authorized' }));
  store.dispatch(getPosition());
  expect(store.getState().geolocation).toMatchObject({
    status: 'SUCCESS',
    position: { coords: fix.coords },
  });
  // Taken from the platform's own table, so that the service's reverse lookup finds the name
  // expected in status.
  const code = positionKit.errorCodes.SETTINGS_NOT_SATISFIED ?? 0;
  locate.mockImplementationOnce((_, onError) => onError({ code, message: 'Off' }));
  store.dispatch(getPosition());
  expect(store.getState().geolocation).toMatchObject({
    status: 'SETTINGS_NOT_SATISFIED',
    position: null,
  });
  // The service tracks the failure itself, before the thunk's callback puts it in the store.
  expect(collected.findLast(({ name }) => name === 'position_request_failed')).toBeDefined();
});

test('a held position is reused for as long as the caller allows', async () => {
  jest.useFakeTimers();
  const { timestamp } = await lastKnownLocation.get();
  // With fake timers the clock stands still, so the position is now exactly 61000 ms old. A limit
  // of 0 means none and 61000 is just within it, so the device was asked once; 60000 is exceeded
  // and causes the second request.
  jest.setSystemTime(timestamp + 61_000);
  await lastKnownLocation.get(0);
  await lastKnownLocation.get(61_000);
  expect(locate).toHaveBeenCalledTimes(1);
  await lastKnownLocation.get(60_000);
  expect(locate).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
