/*
 * Runs Android's location check and request against a faked answer of the kit.
 */
import * as kit from 'expo-location';
import { permissionNames, permissions } from './index.android';

// Expected are the statuses of the check and the request, then how often the kit's request was
// called.
test.each([
  ['the approximate position', { granted: true, canAskAgain: true }, ['granted', 'granted', 0]],
  ['nothing yet', { granted: false, canAskAgain: true }, ['denied', 'denied', 1]],
  ['nothing for good', { granted: false, canAskAgain: false }, ['denied', 'blocked', 1]],
])('on Android, where the member gives %s', async (_, given, expected) => {
  const answer = { ...(await kit.getForegroundPermissionsAsync()), ...given };
  jest.spyOn(kit, 'getForegroundPermissionsAsync').mockResolvedValue(answer);
  const ask = jest.spyOn(kit, 'requestForegroundPermissionsAsync').mockResolvedValue(answer);
  // Spying again returns the same mock with its earlier calls, so the third row could otherwise
  // count 2.
  ask.mockClear();
  const { location } = permissionNames;
  const answers = [await permissions.check(location), await permissions.request(location)];
  expect([...answers, ask.mock.calls.length]).toEqual(expected);
});
