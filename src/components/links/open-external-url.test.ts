/*
 * Checks which addresses get as far as `Linking.openURL`, and who learns of it when one does not.
 * Before each test `openURL` becomes a spy that succeeds, and afterwards the real functions come
 * back, so each test sees its own calls only. Tests that need a failure replace the spy's answer
 * themselves.
 */
import { Linking } from 'react-native';
import { errorReports } from '@/platform/error-reports';
import { links as browserLinks } from '@/platform/links/index.web';
import { openExternal, openExternalUrl } from './open-external-url';

// The page is put in place before the real browser module is loaded, so code that runs on loading
// already finds `window.location`. An existing `window` is extended, not replaced.
jest.mock('@/platform/links/index.web', () => {
  const page = { location: { href: 'https://app.test/' } };
  Object.assign(globalThis, { window: Object.assign(globalThis.window ?? {}, page) });
  return jest.requireActual('@/platform/links/index.web');
});

const harmful = [
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'data:text/html,<script>1</script>',
  'blob:https://a.test/1',
  'file:///etc/hosts',
  'content://contacts/people',
  'intent://scan/#Intent;scheme=zxing;end',
  'no address',
];

beforeEach(() => {
  jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
});
afterEach(() => {
  jest.restoreAllMocks();
});

// The first two calls must stay quiet although the address is refused; the other two must reject.
// The browser's opener is tried as well because the spy covers only the device's.
it.each(harmful)('never opens "%s"', async (url) => {
  openExternal(url);
  await openExternalUrl(url);
  await expect(openExternalUrl(url, { shouldThrow: true })).rejects.toThrow();
  await expect(browserLinks.open(url)).rejects.toThrow();
  expect(Linking.openURL).not.toHaveBeenCalled();
});

it('opens pages, numbers and other apps', async () => {
  const urls = ['https://partner.test/a', 'tel:+351210000000', 'waze://?ll=1,2'];
  // Waiting for each address in turn makes the order of the recorded calls that of the list.
  for (const url of urls) await openExternalUrl(url, { shouldThrow: true });
  expect(jest.mocked(Linking.openURL).mock.calls).toEqual(urls.map((url) => [url]));
});

it('asks the system first only when told to', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  // The system's "no" counts for this call only: the next one leaves the option out and opens the
  // same address unasked.
  await openExternalUrl('waze://?ll=1,2', { shouldStopIfNotSupported: true });
  expect(Linking.openURL).not.toHaveBeenCalled();
  await openExternalUrl('waze://?ll=1,2');
  expect(Linking.openURL).toHaveBeenCalledTimes(1);
});

it('reports a failure without the secrets of the address, and only when told to', async () => {
  // Spying again on a spied method changes the answer of the spy from `beforeEach`.
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app takes it'));
  const capture = jest.spyOn(errorReports, 'captureException').mockReturnValue('id');
  await openExternalUrl('https://a.test/?token=SECRET');
  expect(capture).not.toHaveBeenCalled();
  await openExternalUrl('https://a.test/?token=SECRET', { shouldLogToSentry: true });
  expect(capture).toHaveBeenCalledTimes(1);
  // As one string, the data nested under `extra` is searched too.
  expect(JSON.stringify(capture.mock.calls)).not.toContain('SECRET');
});

it('an address that is never found fails like one that nothing opens', async () => {
  // A function, so that each call gets a rejected promise of its own and handles it at once.
  const findNothing = () => Promise.reject(new Error('No connection'));
  await openExternalUrl(findNothing());
  await expect(openExternalUrl(findNothing(), { shouldThrow: true })).rejects.toThrow();
});
