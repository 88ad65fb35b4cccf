import { asyncStore } from '@/platform/async-store';
import { digest } from '@/platform/digest';
import { localNotifications } from '@/platform/local-notifications';
import {
  MEMBER_ASYNC_STORAGE_KEYS,
  MEMBER_STORAGE_KEYS,
  SESSION_STORAGE_KEYS,
  StorageKeysDictionary,
} from '@/shell/constants';
import { fieldsOf, isRecord } from '@/shell/helpers';
import { attempt } from '@/shell/reporting';
import { encryptedStorage, get, getRecord, remove, set } from '@/shell/storage';

const { MEMBERS_PUT_AWAY, NOTIFICATIONS_SET_ASIDE } = StorageKeysDictionary;

type Scheduled = Awaited<ReturnType<typeof localNotifications.getScheduled>>[number];
type Texts = Readonly<Record<string, string>>;

/** What was the member's own on this phone when they left. */
interface Belongings {
  /** By their keys: what they have closed for good, seen or been congratulated on. */
  values: Texts;
  olderValues: Texts;
  notifications: readonly Scheduled[];
}

const isToCome = (value: unknown): value is Scheduled =>
  isRecord(value) && isRecord(value.notification) && Number(value.at) > Date.now();

function textsAmong(record: unknown, keys: readonly string[]): Texts {
  const fields = fieldsOf(record);
  const pairs = keys.map((key) => [key, fields[key]]);
  return Object.fromEntries(pairs.filter(([, text]) => typeof text === 'string'));
}

const scheduledAmong = (list: unknown) => (Array.isArray(list) ? list.filter(isToCome) : []);

const readAll = () => getRecord(MEMBERS_PUT_AWAY, encryptedStorage) ?? {};

function read(owner: string): Belongings {
  const { values, olderValues, notifications } = fieldsOf(readAll()[owner]);
  return {
    values: textsAmong(values, MEMBER_STORAGE_KEYS),
    olderValues: textsAmong(olderValues, MEMBER_ASYNC_STORAGE_KEYS),
    notifications: scheduledAmong(notifications),
  };
}

/** The storage doesn't tell who was here. */
const ownerOf = async (memberId: string) => (await digest(memberId)) ?? memberId;

async function putAway(memberId: string) {
  const owner = await ownerOf(memberId);
  // A sign-out that was interrupted may have put some of it away already.
  const known = read(owner);
  const now = Object.fromEntries(MEMBER_STORAGE_KEYS.map((key) => [key, get(key)]));
  const older = Object.fromEntries(await asyncStore.multiGet(MEMBER_ASYNC_STORAGE_KEYS));
  const scheduled = await localNotifications.getScheduled();
  const belongings: Belongings = {
    values: { ...known.values, ...textsAmong(now, MEMBER_STORAGE_KEYS) },
    olderValues: { ...known.olderValues, ...textsAmong(older, MEMBER_ASYNC_STORAGE_KEYS) },
    notifications: scheduled.length > 0 ? scheduled : known.notifications,
  };
  set(MEMBERS_PUT_AWAY, { ...readAll(), [owner]: belongings }, encryptedStorage);
}

async function clearNotifications() {
  const scheduled = await localNotifications.getScheduled();
  await localNotifications.clearShown();
  await Promise.all(
    scheduled.map(({ notification }) => localNotifications.cancel(notification.id)),
  );
}

/** Whoever has the phone next finds nothing that was stored or scheduled for this member. */
export async function forgetMember(memberId: string | undefined): Promise<void> {
  if (memberId) await attempt('belongings', () => putAway(memberId));
  for (const key of [...MEMBER_STORAGE_KEYS, ...SESSION_STORAGE_KEYS])
    await attempt(key, () => remove(key));
  await attempt('older storage', () => asyncStore.multiRemove(MEMBER_ASYNC_STORAGE_KEYS));
  await attempt('notifications', clearNotifications);
}

/** What an older version of the app had put away: notifications only, by the members' ids. */
function takeSetAside(memberId: string) {
  const all = getRecord(NOTIFICATIONS_SET_ASIDE, encryptedStorage);
  if (!all) return [];
  const { [memberId]: own, ...others } = all;
  set(NOTIFICATIONS_SET_ASIDE, others, encryptedStorage);
  return scheduledAmong(own);
}

/** Gives members back what was theirs when they sign in again. */
export async function welcomeBack(
  memberId: string | undefined,
  isStillHere: () => boolean,
): Promise<void> {
  if (!memberId) return;
  const owner = await ownerOf(memberId);
  const { values, olderValues, notifications } = read(owner);
  if (!isStillHere()) return;
  const { [owner]: _, ...others } = readAll();
  set(MEMBERS_PUT_AWAY, others, encryptedStorage);
  for (const key of MEMBER_STORAGE_KEYS) if (values[key]) set(key, values[key]);
  for (const [key, text] of Object.entries(olderValues)) await asyncStore.setItem(key, text);
  for (const { notification, at } of [...takeSetAside(memberId), ...notifications]) {
    if (isStillHere()) await localNotifications.schedule(notification, at);
  }
}
