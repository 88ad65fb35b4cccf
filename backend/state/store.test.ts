/*
 * Checks that the back end's stored state outlives restarts, updates, damage, a deleted folder and
 * a kill in the middle of writing. Most tests start a back end on a temporary folder, change or
 * spoil what is stored, start another on the same folder, and compare what it answers. The last
 * one leaves the back end out and lets a child process write through `StoreFile` directly. The
 * folder and the spy on warnings are made anew for each test.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { SignJWT } from 'jose';
import { readTokens, startBackend } from '../testing';
import { StoreFile } from './store-file';

let folder: string;
let warn: jest.SpyInstance;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'store-'));
  // Keeps the output quiet and records the calls: one test expects a warning about the store,
  // another expects none.
  warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => {
  warn.mockRestore();
  // Without `force` this throws if the folder is gone, so a test that deletes its store has to use
  // a folder inside this one.
  rmSync(folder, { recursive: true });
});

const plan = { query: '{ user { planInformation { title } } }' };

test('actions of members and their sessions survive a restart', async () => {
  const first = await startBackend({ storeFolder: folder });
  const { bearer, refreshToken } = await first.signIn('mem');
  await first.send('PATCH', '/control/members/mem', { subscription: { planId: 'plan-flow' } });
  const ada = { firstName: 'Ada', lastName: 'Quill', email: 'ada@example.test' };
  await first.form('/site/sign-up/account', { ...ada, password: 'a-long-walk' });
  await first.close();

  const second = await startBackend({ storeFolder: folder });
  // The token comes from the first back end, so it is accepted only if the signing key was stored
  // too.
  const { body } = await second.query('frontdoor', plan, bearer);
  const refreshed = await second.trade({
    grant_type: 'refresh_token',
    refresh_token: refreshToken,
  });
  const code = await second.getCode(ada.email, 'a-long-walk');
  await second.close();

  expect(body).toHaveProperty('data.user.planInformation.title', 'Flow');
  expect(refreshed.status).toBe(200);
  expect(code).not.toBe('');
  const file = join(folder, 'store');
  // Neither the password nor the refresh token may be in the file as plain text.
  expect(readFileSync(file, 'utf8')).not.toMatch(new RegExp(`a-long-walk|${refreshToken}`));
  // The mask picks the rights of group and others: 0o600 gives 0, while 0o644 would give 0o044.
  expect(statSync(file).mode & 0o077).toBe(0);
});

// The two cases fail at different points. In the first, `0f3a` is not the checksum of the text
// after it, so `read` throws. The second is written with a right checksum and fails later, because
// form 0 is below the first form, 1.
test.each([
  ['cut short', () => writeFileSync(join(folder, 'store'), '0f3a\n{"format":1,"wor')],
  ['of an unknown form', () => new StoreFile(folder).write('{"format":0}')],
])('a store that is %s is set aside, and the seed takes its place', async (_, spoil) => {
  spoil();
  const backend = await startBackend({ storeFolder: folder });
  const { body } = await backend.query('frontdoor', plan, (await backend.signIn('sub')).bearer);
  await backend.close();
  expect(body).toHaveProperty('data.user.planInformation.title', 'Peak');
  const aside = readdirSync(folder).find((name) => name.includes('unreadable'));
  // The warning has to name the file that was set aside. If there is none, the substitute text
  // makes the expectation fail.
  expect(warn).toHaveBeenCalledWith(expect.stringContaining(aside ?? 'nothing was kept'));
});

test('members keep what they had before an update', async () => {
  // The first form's own code has written it: a member who signed up, booked, and was suspended.
  // The first device had told the town another time zone.
  const before = readFileSync(join(__dirname, 'store-of-form-1.json'), 'utf8');
  // Goes through `StoreFile` because the fixture is bare JSON, and `read` wants the checksum line
  // before it.
  new StoreFile(folder).write(before);
  const { sessions, signingKey, world } = JSON.parse(before);
  // Signed here with the stored key and for the stored session, so that its hour of validity
  // starts now and not when the fixture was made.
  const token = await new SignJWT({ typ: 'refresh', sid: sessions[0].id })
    .setProtectedHeader({ alg: 'HS256' })
    .setExpirationTime('1 hour')
    .sign(Buffer.from(signingKey, 'base64'));

  const backend = await startBackend({ storeFolder: folder });
  const refreshed = await backend.trade({ grant_type: 'refresh_token', refresh_token: token });
  const { bearer } = readTokens(refreshed.body);
  const order = { query: '{ user { orders { planId conditions { status actionType } } } }' };
  const { body } = await backend.query('frontdoor', order, bearer);
  const code = await backend.getCode('ada@example.test', 'a-long-walk');
  const { bookings, timeZone } = await backend.world();
  await backend.close();

  expect(body).toHaveProperty('data.user.orders', [
    { planId: 'plan-flow', conditions: { status: 'SUSPENDED', actionType: 'PAYMENT_FAIL' } },
  ]);
  expect(code).not.toBe('');
  expect(bookings).toEqual(world.bookings);
  expect(timeZone).toBe('Europe/Madrid');
  // A warning would mean that the store was set aside instead of converted.
  expect(warn).not.toHaveBeenCalled();
});

// Form 1000 is above `FORMAT`. Unlike a damaged store, it must not be replaced by the seed, so the
// start fails with an error that names the file.
test('a store of a newer version is refused, and left as it is', async () => {
  const file = new StoreFile(folder);
  file.write('{"format":1000}');
  await expect(startBackend({ storeFolder: folder })).rejects.toThrow(file.path);
  expect(file.read()).toBe('{"format":1000}');
});

test('if its folder is deleted, a running back end starts a new world and stores it', async () => {
  const storeFolder = join(folder, 'kept');
  // Runs one back end on the store, lets `act` change things, and returns the plan title query's
  // answer for `sub`. It closes the back end even if `act` throws, so that the next run can start.
  const titleAfter = async (
    act: (backend: Awaited<ReturnType<typeof startBackend>>) => unknown,
  ) => {
    const backend = await startBackend({ storeFolder });
    try {
      await act(backend);
      return await backend.ask('sub', plan.query);
    } finally {
      await backend.close();
    }
  };
  const choose = (planId: string) => ({ subscription: { planId } });

  // The change comes before the deletion, so it has to be lost: the title is the seed's `Peak`,
  // not `Flow`.
  const afresh = await titleAfter(async (backend) => {
    await backend.send('PATCH', '/control/members/sub', choose('plan-flow'));
    rmSync(storeFolder, { recursive: true });
  });
  expect(afresh).toHaveProperty('data.user.planInformation.title', 'Peak');

  // Here the deletion comes first, so the change belongs to the new world and must be found after
  // a restart.
  await titleAfter(async (backend) => {
    rmSync(storeFolder, { recursive: true });
    await backend.send('PATCH', '/control/members/sub', choose('plan-summit'));
  });
  const restarted = await titleAfter(() => {});
  expect(restarted).toHaveProperty('data.user.planInformation.title', 'Summit');
});

test('a process killed while it writes leaves a whole state, and the folder free', async () => {
  // Each text is one digit repeated four million times, so a mix of two writes would show as two
  // different digits.
  const writer = `
    const { StoreFile } = require(${JSON.stringify(join(__dirname, 'store-file.ts'))});
    const file = new StoreFile(${JSON.stringify(folder)});
    file.claim();
    for (let n = 0; ; n += 1) file.write(String(n % 10).repeat(4_000_000));`;
  const file = new StoreFile(folder);
  // Undefined for a missing file, as the writer may rename the draft between the listing and this
  // call.
  const size = (path: string) => statSync(path, { throwIfNoEntry: false })?.size;
  // A whole file has 65 bytes more than the text, for the checksum and the line break, so anything
  // below 4e6 is still being written. A file that has vanished counts as whole.
  const isHalfWritten = () =>
    readdirSync(folder).some(
      (name) => name.startsWith('store') && (size(join(folder, name)) ?? 4e6) < 4e6,
    );

  for (let round = 0; round < 3; round += 1) {
    rmSync(file.path, { force: true });
    // The last round left this process as the owner, so the child's claim would be refused and the
    // check for `false` below would fail.
    rmSync(join(folder, 'owner'), { force: true });
    const child = spawn(process.execPath, ['--require', 'tsx/cjs', '--eval', writer]);
    // Listens before the kill, so that the exit can't be missed.
    const ended = once(child, 'exit');
    try {
      // The store appears only after the child's claim and first rename. Checking `exitCode` ends
      // the wait if the child fails, and `setImmediate` lets its events arrive.
      while (child.exitCode === null && !size(file.path)) await new Promise(setImmediate);
      expect(file.claim()).toBe(false);
      while (child.exitCode === null && !isHalfWritten()) await new Promise(setImmediate);
    } finally {
      child.kill('SIGKILL');
      await ended;
    }
    const text = file.read() ?? '';
    expect(text.length).toBe(4_000_000);
    expect(text.replaceAll(text.charAt(0), '')).toBe('');
    // The system has given the number to another program since.
    const owner = join(folder, 'owner');
    const left = readFileSync(owner, 'utf8');
    // The parent process is running, but its start time differs from the one in the note. The
    // number alone must not keep the folder reserved.
    writeFileSync(owner, left.replace(String(child.pid), String(process.ppid)));
    expect(file.claim()).toBe(true);
  }
}, 60_000);
