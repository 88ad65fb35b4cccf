/**
 * Checks that the regression setup signs a member in with the token from the build settings. The
 * settings are placed on `globalThis` first and the modules imported inside the test, so that code
 * reading them while it loads finds them.
 */
const token = `header.${btoa('{"fid":"mirel"}')}.signature`;
Object.assign(globalThis, { __KESTOVA_SETTINGS__: { ACCESS_TOKEN_MOCK: token } });

test('a run without an identity server starts signed in, with the token of its build', async () => {
  const { hasWalkthrough, store } = await import('@/store');
  const { tokenStore } = await import('@/session/tokens');
  const { isMirelUser, isUserLogged } = await import('@/session/user');
  const { setLocalRegressionTestConfig } = await import('./regression-config');
  setLocalRegressionTestConfig(store);
  const answers = [hasWalkthrough, isUserLogged, isMirelUser].map((ask) => ask(store.getState()));
  expect(answers).toEqual([true, true, true]);
  expect(tokenStore.getAccessToken()).toBe(token);
});
