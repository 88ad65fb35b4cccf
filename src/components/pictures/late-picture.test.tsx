/*
 * Plays a lost and a restored connection to a drawing that is loaded late. The test holds the
 * listener given to `subscribe` and so decides when the connection changes.
 */
import { act, render } from '@testing-library/react-native';
import { type ConnectivityState, connectivity } from '@/platform/connectivity';
import { LatePicture } from './late-picture';

/** The drawings fail to load until there is a connection. */
let mockIsOnline = false;
/**
 * Jest lets a mock factory use outer variables only if their names begin with `mock`.
 */
const mockShoe = jest.fn(() => null);

// A factory that throws leaves no module behind, so the next attempt runs it again and can
// succeed.
jest.mock('@/resources/illustrations', () => {
  if (!mockIsOnline) throw new Error('Loading chunk 7 failed');
  return { Shoe: mockShoe };
});

test('a drawing that was asked for without a connection comes once there is one', async () => {
  let report = (_: ConnectivityState) => {};
  jest.spyOn(connectivity, 'subscribe').mockImplementation((listener) => {
    report = listener;
    return () => {};
  });
  render(<LatePicture name="Shoe" />);
  await act(async () => report({ type: 'none', isInternetReachable: false }));
  expect(mockShoe).not.toHaveBeenCalled();

  // Must come before the report, which sets off the new attempt.
  mockIsOnline = true;
  await act(async () => report({ type: 'wifi', isInternetReachable: true }));
  expect(mockShoe).toHaveBeenCalled();
});
