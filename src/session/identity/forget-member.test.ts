/*
 * Checks that `welcomeBack` also empties the older store of notifications, which is keyed by plain
 * member ids.
 */
import { localNotifications } from '@/platform/local-notifications';
import { StorageKeysDictionary } from '@/shell/constants';
import { encryptedStorage, getRecord, set } from '@/shell/storage';
import { welcomeBack } from './forget-member';

const { NOTIFICATIONS_SET_ASIDE } = StorageKeysDictionary;

test('a member’s notifications that an older version has put away are scheduled again', async () => {
  const notice = (id: string, inMs: number) => ({
    notification: { id, title: id, body: '', channelId: 'general', data: {} },
    at: Date.now() + inMs,
  });
  // One time lies a second in the past and is dropped, the other a minute ahead and is kept.
  const hers = [notice('passed', -1000), notice('to-come', 60_000)];
  const his = [notice('his', 60_000)];
  set(NOTIFICATIONS_SET_ASIDE, { her: hers, him: his }, encryptedStorage);
  await welcomeBack('her', () => true);
  expect(await localNotifications.getScheduled()).toEqual([hers[1]]);
  // Only her entry is taken out; his must wait for his own return.
  expect(getRecord(NOTIFICATIONS_SET_ASIDE, encryptedStorage)).toEqual({ him: his });
});
