/*
 * Checks when a phone build is refused for want of its own storage key, which settings get into a
 * build, and when Android must allow unencrypted requests.
 */
import { readFileSync } from 'node:fs';
import { needsClearText, phoneSettings } from './phone-settings';

const local = 'http://localhost:8100';
const real = 'https://app.example.com';
/**
 * The default key, which a build for a local origin gets when the environment sets none.
 */
const { ENCRYPT_KEY: publicKey } = phoneSettings(local, {});

// The host 10.example.com only begins like a private address. In the last case a single real
// service is enough to require a key.
test.each([
  [real, {}],
  [real, { ENCRYPT_KEY: publicKey }],
  [real, { ENCRYPT_KEY: 'short' }],
  ['http://10.example.com', {}],
  [local, { IDENTITY_URL: real }],
])('no build for %s with %j', (origin, env) => {
  expect(() => phoneSettings(origin, env)).toThrow('ENCRYPT_KEY');
});

test("a machine on the developer's network needs no key, and a real service gets its own", () => {
  // [::1] counts as local because it contains no dot.
  for (const host of ['192.168.1.20', '10.0.2.2', 'laptop.local', '[::1]']) {
    expect(phoneSettings(`http://${host}:8100`, {}).ENCRYPT_KEY).toBe(publicKey);
  }
  const ENCRYPT_KEY = 'k'.repeat(32);
  expect(phoneSettings(real, { ENCRYPT_KEY })).toMatchObject({ ENCRYPT_KEY });
});

test('the README names every setting that a build takes, and nothing else gets into one', () => {
  // Gives a value for whatever name is asked, so that the optional settings appear too.
  const everything = new Proxy(
    {},
    { get: (_, name) => (name === 'ENCRYPT_KEY' ? 'k'.repeat(32) : real) },
  );
  const names = Object.keys(phoneSettings(real, everything));
  expect(names).toEqual(expect.arrayContaining(['APP_STORE_ID', 'SENTRY_DSN']));
  const readme = readFileSync('README.md', 'utf8');
  expect(names.filter((name) => !readme.includes(`\`${name}\``))).toEqual([]);
  expect(phoneSettings(local, { HOME: '/home/robin' })).not.toHaveProperty('HOME');
});

// In the last case API_SERVER_FRONTDOOR keeps its local address, which is unencrypted.
test.each([
  [{}, true],
  [{ IDENTITY_URL: real, API_SERVER_BFF: real, API_SERVER_FRONTDOOR: real }, false],
  [{ IDENTITY_URL: real, API_SERVER_BFF: real }, true],
])('a build for the local back end with %j sends unencrypted: %p', (env, isNeeded) => {
  const settings = phoneSettings(local, { ...env, ENCRYPT_KEY: 'k'.repeat(32) });
  expect(needsClearText(settings)).toBe(isNeeded);
});
