import { asyncStore } from '@/platform/async-store';
import { localNotifications } from '@/platform/local-notifications';
import {
  MEMBER_ASYNC_STORAGE_KEYS,
  MEMBER_STORAGE_KEYS,
  StorageKeysDictionary,
} from '@/shell/constants';
import { isRecord } from '@/shell/helpers';
import { attempt } from '@/shell/reporting';
import { encryptedStorage, getRecord, remove, set } from '@/shell/storage';

const { NOTIFICATIONS_SET_ASIDE } = StorageKeysDictionary;

type Scheduled = Awaited<ReturnType<typeof localNotifications.getScheduled>>[number];

const isToCome = (value: unknown): value is Scheduled =>
  isRecord(value) && isRecord(value.notification) && Number(value.at) > Date.now();

/**
 * Notifications that were cancelled at a sign-out and are not due yet, by the id of their member.
 */
function readSetAside(): Record<string, readonly Scheduled[]> {
  const byMember = Object.entries(getRecord(NOTIFICATIONS_SET_ASIDE, encryptedStorage) ?? {});
  return Object.fromEntries(
    byMember
      .map(([id, list]) => [id, Array.isArray(list) ? list.filter(isToCome) : []] as const)
      .filter(([, list]) => list.length > 0),
  );
}

async function setNotificationsAside(memberId: string | undefined) {
  const scheduled = await localNotifications.getScheduled();
  if (memberId && scheduled.length > 0) {
    const all = { ...readSetAside(), [memberId]: scheduled };
    set(NOTIFICATIONS_SET_ASIDE, all, encryptedStorage);
  }
  await localNotifications.clearShown();
  await Promise.all(
    scheduled.map(({ notification }) => localNotifications.cancel(notification.id)),
  );
}

/** Whoever has the phone next finds nothing that was stored or scheduled for this member. */
export async function forgetMember(memberId: string | undefined): Promise<void> {
  for (const key of MEMBER_STORAGE_KEYS) await attempt(key, () => remove(key));
  await attempt('older storage', () => asyncStore.multiRemove(MEMBER_ASYNC_STORAGE_KEYS));
  await attempt('notifications', () => setNotificationsAside(memberId));
}

/** Schedules a member's notifications again when that member signs in again. */
export async function restoreNotifications(
  memberId: string | undefined,
  isStillHere: () => boolean,
): Promise<void> {
  const { [memberId ?? '']: own = [], ...others } = readSetAside();
  set(NOTIFICATIONS_SET_ASIDE, others, encryptedStorage);
  for (const { notification, at } of own) {
    if (isStillHere()) await localNotifications.schedule(notification, at);
  }
}
