/*
 * Runs the health data move against both stores: after a failed write, after success, and with
 * values that are already there or empty. Each test starts without the marker and with one key to
 * move beside one that belongs to another move.
 */
import { asyncStore } from '@/platform/async-store';
import { StorageKeysDictionary } from '@/shell/constants';
import { get, HEALTH_DATA_MIGRATE_STORAGE, migrateStorage, remove, set, storage } from '.';

const { ALLOWED_ASK_FOR_PERMISSION: agreed, SHOW_HEALTH_DATA_PERMISSION_NOTICE: notice } =
  StorageKeysDictionary;
const { migratedKey } = HEALTH_DATA_MIGRATE_STORAGE;

beforeEach(async () => {
  for (const key of [agreed, notice, migratedKey]) remove(key);
  await asyncStore.setItem(agreed, 'true');
  await asyncStore.setItem('@explore_autocomplete_recents', '[]');
});

test('a move that failed half-way is finished at the next start, and then never taken up again', async () => {
  await asyncStore.setItem(notice, 'true');
  // Only the first write fails, and that is the one for `agreed`; `notice` is still copied in the
  // same run.
  const failing = jest.spyOn(storage, 'set').mockImplementationOnce(() => {
    throw new Error('The disk is full');
  });
  await migrateStorage(HEALTH_DATA_MIGRATE_STORAGE);
  failing.mockRestore();
  expect([get(agreed), get(notice), get(migratedKey)]).toEqual([undefined, 'true', undefined]);
  expect(await asyncStore.getAllKeys()).toContain(agreed);

  // The second run skips `notice`, which the fast store holds by now, and copies `agreed`. Then
  // the marker is set and both old keys go, while the explore key stays.
  await migrateStorage(HEALTH_DATA_MIGRATE_STORAGE);
  expect([get(agreed), get(migratedKey)]).toEqual(['true', 'true']);
  expect(await asyncStore.getAllKeys()).toEqual(['@explore_autocomplete_recents']);

  const listed = jest.spyOn(asyncStore, 'getAllKeys');
  await migrateStorage(HEALTH_DATA_MIGRATE_STORAGE);
  // The marker alone ends the third run, before the older store is even listed.
  expect(listed).not.toHaveBeenCalled();
});

test('newer values are not overwritten, and empty ones are not moved', async () => {
  // Stored as the text "false", which counts as present, so the older "true" doesn't replace it.
  set(agreed, false);
  await asyncStore.setItem(notice, '');
  await migrateStorage(HEALTH_DATA_MIGRATE_STORAGE);
  expect([get(agreed), get(notice), get(migratedKey)]).toEqual(['false', undefined, 'true']);
});
