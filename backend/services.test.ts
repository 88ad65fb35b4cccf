/*
 * Tests the services over HTTP, against one back end that serves texts and a small web app from a
 * temporary folder. The files are written before the back end starts, and its state is reset
 * before each test. Most tests change something through the control side or the app's own
 * addresses and then read the result back. The last one starts a second back end to show that the
 * two are separate.
 */
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { createBackend } from './server';
import { startBackend } from './testing';

const folder = mkdtempSync(join(tmpdir(), 'back-end-'));

function write(path: string, content: string | Buffer) {
  // Joining with `..` gives the folder that the file is in, so `texts/en/booking.json` creates
  // `texts/en`.
  mkdirSync(join(folder, path, '..'), { recursive: true });
  writeFileSync(join(folder, path), content);
}

let backend: Awaited<ReturnType<typeof startBackend>>;

beforeAll(async () => {
  // Each language leaves a gap for the next to fill: es-MX has only `a`, es has an empty `c`, and
  // en has everything. An empty text counts as missing, so es-MX ends up with `A mx`, `B es` and
  // `C`.
  write('texts/en/booking.json', '{"a": "A", "b": "B", "c": "C"}');
  write('texts/es/booking.json', '{"a": "A es", "b": "B es", "c": ""}');
  write('texts/es-MX/booking.json', '{"a": "A mx"}');
  write('web/index.html', '<html><head><title>App</title></head></html>');
  const script = `console.log("${'kestova '.repeat(500)}")`;
  write('web/static/js/app.0123456789abcdef.js', script);
  // Only a Brotli copy is stored, so the back end has to produce the gzip answer itself.
  write('web/static/js/app.0123456789abcdef.js.br', brotliCompressSync(script));
  // Lies beside the web root, not in it; a later test tries to reach it from there.
  write('secret.txt', 'secret');
  backend = await startBackend({
    webRoot: join(folder, 'web'),
    textsFolder: join(folder, 'texts'),
    settings: { PROFILE: '</script>' },
  });
});
// The tests share one state. Without the reset, the exact comparisons of flags and log entries
// would also see what earlier tests left behind.
beforeEach(() => backend.call('POST', '/control/reset'));
afterAll(() => backend.close());

test.each([
  ['es-MX,en;q=0.5', { a: 'A mx', b: 'B es', c: 'C' }],
  ['es-CL', { a: 'A es', b: 'B es', c: 'C' }],
  ['fr-FR', { a: 'A', b: 'B', c: 'C' }],
  ['', { a: 'A', b: 'B', c: 'C' }],
])('texts for "%s" fall back key by key', async (language, booking) => {
  // No language has a file for `walkin`, which must give an empty record and not an error.
  const path = '/texts/v1/translation?format=flat&namespaces=booking,walkin';
  const { body } = await backend.call('GET', path, { headers: { 'accept-language': language } });
  expect(body).toEqual({ booking, walkin: {} });
});

// `languageOf` drops the weights and keeps the order, so the first header becomes ca, es-AR, en.
// Only a header that is exactly `fr` means fr-CA; in the longer list French is passed over and
// `de` is chosen.
test.each([
  ['ca,es-AR;q=0.9,en;q=0.8', 'es-AR'],
  ['fr-FR,fr;q=0.9,de;q=0.8', 'de'],
  ['fr', 'fr-CA'],
  ['nl', 'en'],
  ['*', 'en'],
])('for "%s" pages speak %s, as the app does', async (languages, language) => {
  const headers = { 'accept-language': languages };
  // The `es` in the address doesn't decide the page's language: for `nl` the page is still in
  // `en`.
  const page = await fetch(`${backend.address}/site/terms/es`, { headers });
  expect(await page.text()).toContain(`<html lang="${language}">`);
});

test('remote settings are sent as strings, and experiments separately', async () => {
  const flags = {
    min_app_version: 12,
    signup_app_webview: true,
    gone: 'x',
    enduser_new: 'variant_a',
  };
  await backend.send('PATCH', '/control/flags', flags);
  // Null removes a flag and leaves the others as they were, so `gone` must be missing from both
  // answers below.
  await backend.send('PATCH', '/control/flags', { gone: null });
  expect((await backend.call('GET', '/remote-config')).body).toEqual({
    min_app_version: '12',
    signup_app_webview: 'true',
  });
  expect((await backend.call('GET', '/experiments/key')).body).toEqual({
    flags: { enduser_new: { enabled: true, variations: ['variant_a'] } },
  });
});

test('what the app reports can be read back in its order', async () => {
  await backend.send('POST', '/collect', { event: [{ name: 'first' }, { name: 'second' }] });
  await backend.send('POST', '/collect', { view: [{ name: 'Home' }], event: [{ name: 'third' }] });
  // The valid event in this body must not be logged either, since all kinds are checked before
  // anything is stored. The log below therefore has exactly three entries.
  const refused = await backend.send('POST', '/collect', { event: [{}], secrets: [{}] });
  expect(refused.status).toBe(400);
  const { body } = await backend.call('GET', '/control/log?kind=event');
  expect(body).toMatchObject([{ name: 'first' }, { name: 'second' }, { name: 'third' }]);
});

/**
 * Reads a stream until the text appears and then hangs up, because an event stream may stay open
 * for good. If the stream ends earlier, the result is whatever has arrived.
 */
async function readStream(path: string, headers: Record<string, string>, until: string) {
  const leave = new AbortController();
  const response = await fetch(backend.address + path, { headers, signal: leave.signal });
  let text = '';
  const decoder = new TextDecoder();
  for await (const chunk of response.body ?? []) {
    // With `stream`, a character that is split between two chunks is decoded whole. The search
    // covers all the text so far, as `until` can be split as well.
    text += decoder.decode(chunk, { stream: true });
    if (text.includes(until)) break;
  }
  leave.abort();
  return text;
}

test('streams tell named events, and a code’s id is what resumes them', async () => {
  const { bearer } = await backend.signIn('sub');
  const streamSeconds = { customCode: 0.05 };
  await backend.send('PATCH', '/control/members/sub', { streamSeconds });
  const { members, checkIns } = await backend.world();
  // The first member has to be the one who signs in as `sub`, because the stream of this visit
  // answers 404 to anybody else.
  const visit = checkIns.find(({ memberId }) => memberId === members[0]?.id);
  const path = `/streams/checkin/${visit?.id}/watch`;
  expect(await readStream(path, bearer, 'data:')).toContain('event: completed');
  const stranger = await backend.signIn('mem');
  expect((await backend.call('GET', path, { headers: stranger.bearer })).status).toBe(404);
  const codes = '/streams/custom-code/checkin/watch?kestovaId=KVA1F7C3D8&partnerId=harbour-baths';
  const first = /id: (\w+)/.exec(await readStream(codes, bearer, 'id:'))?.[1] ?? '';
  // Sends the last id back as a browser does when it reconnects; the stream must go on with a
  // different code.
  const resumed = await readStream(codes, { ...bearer, 'last-event-id': first }, 'id:');
  expect(first).not.toBe('');
  expect(resumed).not.toContain(first);
});

test('every address of the app gets its page, with the settings for that origin', async () => {
  const { body, headers } = await backend.call('GET', '/badges/7', {
    headers: { accept: 'text/html' },
  });
  expect(headers.get('cache-control')).toBe('no-cache');
  expect(body).toContain(`"RAILS_URL":"${backend.address}/site"`);
  // `index.html` has no script, so the one closing tag belongs to the inserted settings. The
  // `PROFILE` setting contains `</script>` itself and would end that script early if it were
  // inserted as it is.
  expect(String(body).match(/<\/script>/g)).toHaveLength(1);
});

test('the app’s files are compressed and cached for good, and no other files are served', async () => {
  const path = '/static/js/app.0123456789abcdef.js';
  const get = (encoding: string) =>
    backend.call('GET', path, { headers: { 'accept-encoding': encoding } });
  for (const encoding of ['br', 'gzip']) {
    const { headers, body } = await get(encoding);
    expect(headers.get('content-encoding')).toBe(encoding);
    expect(headers.get('cache-control')).toContain('immutable');
    expect(body).toContain('kestova kestova');
  }
  // The slash is encoded because `fetch` would resolve a plain `../` before sending. The status is
  // left open: only the file's content must not come back.
  const outside = await backend.call('GET', '/..%2fsecret.txt');
  expect(outside.body).not.toBe('secret');
  expect((await backend.call('GET', '/missing.png')).status).toBe(404);
});

test('two back ends share neither port nor state, and a port in use leads to the next one', async () => {
  const port = Number(new URL(backend.address).port);
  const neighbour = createBackend();
  // The port is taken by the first back end, so `listen` tries the following ones, up to 100
  // further.
  const address = await neighbour.listen(port);
  expect(Number(new URL(address).port)).toBeGreaterThan(port);
  await backend.send('PATCH', '/control/flags', { here: 'only' });
  // Without the showcase a new back end has no remote settings, so an empty record shows that the
  // flag stayed with the other one.
  expect(await (await fetch(`${address}/remote-config`)).json()).toEqual({});
  await neighbour.close();
});
