/*
 * Follows a flag's decision from the first answer of the service to a changed one, inside and
 * outside the provider, with a faked user, fetch and clock.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

jest.mock('./use-experiment-user', () => ({
  useCustomOptimizelyUser: () => ({ user: { id: 'm1', attributes: { country: 'BR' } } }),
}));

let variation = 'variant_a';

jest.useFakeTimers();
// Set before the test imports the module, because the client is created from the settings as it
// loads.
Object.assign(globalThis, {
  __KESTOVA_SETTINGS__: { EXPERIMENTS_URL: 'http://flags.test', OPTIMIZELY_SDK_KEY: 'key' },
  fetch: async () =>
    Response.json({ flags: { enduser_tag: { enabled: true, variations: [variation] } } }),
});

test('a decision stands while a screen is open, unless the screen asks to follow the service', async () => {
  const { default: client, useDecision, withCustomOptimizely } = await import('.');
  const SignedIn = withCustomOptimizely(({ children }: { children: ReactNode }) => children);
  const render = (wrapper?: typeof SignedIn) =>
    renderHook(
      () => [
        useDecision('enduser_tag').variationKey,
        useDecision('enduser_tag', { autoUpdate: true }).variationKey,
      ],
      { wrapper },
    ).result;
  const outside = render();
  const inside = render(SignedIn);
  expect(inside.current).toEqual([null, null]);

  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(inside.current).toEqual(['variant_a', 'variant_a']);
  expect(outside.current).toEqual([null, null]);
  expect(client.getUserContext()?.getAttributes()).toEqual({ country: 'BR' });

  variation = 'baseline';
  await act(() => jest.advanceTimersByTimeAsync(1_800_000));
  // The second answer raises the count of updates from 1 to 2. Without autoUpdate the hook only
  // sees that it is above 0, so its memoized decision stands.
  expect(inside.current).toEqual(['variant_a', 'baseline']);
});
