/*
 * Checks that stored consent answers count only for the member they belong to, above all right
 * after an update from a version that didn't store an owner. The tests use the real storage and
 * switch members with openSession, then compare what consent reports.
 */
import { openSession } from '@/session/testing';
import { tokenStore } from '@/session/tokens';
import { StorageKeysDictionary } from '@/shell/constants';
import { remove, set } from '@/shell/storage';
import { consent } from './consent';

const {
  SHOW_HEALTH_DATA_PERMISSION_NOTICE: NOTICE,
  ALLOWED_ASK_FOR_PERMISSION: ALLOWED,
  HEALTH_DATA_CONSENT_MEMBER: MEMBER,
} = StorageKeysDictionary;

const state = () => ({ isAsked: consent.isNoticeDue(), isShared: consent.isReady() });

// Each test starts signed out and without an owner. An owner left by an earlier test would make
// nameOwner do nothing.
beforeEach(() => {
  tokenStore.remove();
  for (const key of [NOTICE, ALLOWED, MEMBER]) remove(key);
});

test.each([
  ['shares', false, true, { isAsked: false, isShared: true }],
  ['has paused', false, false, { isAsked: false, isShared: false }],
  ['has refused', true, false, { isAsked: true, isShared: false }],
])('an update keeps the answer of a member who %s for them only', (_, due, allowed, kept) => {
  openSession({ uid: 'ana' });
  consent.nameOwner();
  // Moved from the older store after the first screens have asked.
  set(NOTICE, due);
  set(ALLOWED, allowed);
  expect(state()).toEqual(kept);
  openSession({ uid: 'ben' });
  consent.nameOwner();
  expect(state()).toEqual({ isAsked: true, isShared: false });
  openSession({ uid: 'ana' });
  expect(state()).toEqual(kept);
});

// Nobody is signed in at the first nameOwner, yet it settles the ownership, so the second call
// can't hand the answers to whoever signs in next.
test('an answer that was left on the phone is nobody’s after an update', () => {
  set(NOTICE, false);
  set(ALLOWED, true);
  consent.nameOwner();
  openSession({ uid: 'ben' });
  consent.nameOwner();
  expect(state()).toEqual({ isAsked: true, isShared: false });
});
