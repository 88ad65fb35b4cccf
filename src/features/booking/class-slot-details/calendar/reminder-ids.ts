/*
 * Keeps a list in storage that pairs a booking with its calendar event. There is no copy in
 * memory: an operation reads the list, leaves a breadcrumb with what it found, and writes a whole
 * new list if it changes something. The object is created once for the module, so all users of the
 * hook share the same functions.
 */
import { errorReports } from '@/platform/error-reports';
import { StorageKeysDictionary } from '@/shell/constants';
import { fieldsOf } from '@/shell/helpers';
import { getArray, set } from '@/shell/storage';
import type { Fields } from '../../server-records';

interface ReminderId {
  uniqueAttendanceIdentifier: string;
  eventId: string;
}

const KEY = StorageKeysDictionary.BOOKING_CALENDAR_EVENT_IDS;

/**
 * Given to the storage reader to check entries, since stored data may not have the expected shape.
 */
function isReminderId(value: unknown): value is ReminderId {
  const { uniqueAttendanceIdentifier, eventId } = fieldsOf(value);
  return typeof uniqueAttendanceIdentifier === 'string' && typeof eventId === 'string';
}

/**
 * Reads the stored list. Each operation reads it again, since others may write while a calendar
 * dialog is open.
 */
function read(operation: string, given: Fields) {
  // Nothing stored counts as an empty list, so callers needn't handle its absence.
  const list = getArray(KEY, isReminderId) ?? [];
  errorReports.addBreadcrumb({
    message: `useBookingReminderIdsStorage - ${operation}`,
    data: { ...given, list },
  });
  return list;
}

const without = (list: ReminderId[], id: string) =>
  list.filter(({ uniqueAttendanceIdentifier }) => uniqueAttendanceIdentifier !== id);

const reminderIds = {
  getReminderId: (id: string) =>
    read('getReminderId', { id }).find(
      ({ uniqueAttendanceIdentifier }) => uniqueAttendanceIdentifier === id,
    ),
  // Removes the old entry before adding the new one, so saving twice for one booking leaves only
  // the second event.
  saveReminderId: (id: string, eventId: string) =>
    set(KEY, [
      ...without(read('saveReminderId', { id, eventId }), id),
      { uniqueAttendanceIdentifier: id, eventId },
    ]),
  removeReminderId: (id: string) => set(KEY, without(read('removeReminderId', { id }), id)),
  // Keeps the entries named and drops the rest; an empty list of ids therefore removes everything.
  clearReminderIds: (idsToKeep: readonly string[]) =>
    set(
      KEY,
      read('clearReminderIds', { idsToKeep }).filter(({ uniqueAttendanceIdentifier }) =>
        idsToKeep.includes(uniqueAttendanceIdentifier),
      ),
    ),
};

/** Stores which calendar event belongs to which booking. */
export const useBookingReminderIdsStorage = () => reminderIds;
