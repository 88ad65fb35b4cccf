/*
 * Runs the Android dialogs against one event in sequence, so each step relies on what the earlier
 * ones left in the calendar.
 */
import * as kit from 'expo-calendar/legacy';
import { calendar } from '.';

jest.mock('../os', () => ({ os: 'android' }));

const event = { title: 'Yoga', startDate: '2031-03-04T18:30Z', endDate: '2031-03-04T19:30Z' };
const saysNothing = async () => kit.editEventInCalendarAsync({ id: '' });

beforeEach(() => {
  jest.restoreAllMocks();
  jest.useFakeTimers();
});

/**
 * The calendar waits 700 ms after a dialog closes, so the faked timers must run before the answer
 * can arrive.
 */
async function afterDialog<Answer>(dialog: Promise<Answer>) {
  await jest.runAllTimersAsync();
  return dialog;
}

test('on Android the calendar reports what the member did in the dialog', async () => {
  const create = () => afterDialog(calendar.presentEventCreatingDialog(event));
  const edit = () => calendar.presentEventEditingDialog({ eventId: '1' });
  const saved = { action: 'SAVED', eventIdentifier: '1' };
  expect(await create()).toEqual(saved);

  // The first event looks just like the one that is not saved now.
  jest.spyOn(kit, 'createEventInCalendarAsync').mockImplementationOnce(saysNothing);
  expect(await create()).toEqual({ action: 'CANCELED' });
  expect(await afterDialog(edit())).toEqual(saved);

  // The event exists before the dialog and is gone after it, which gives DELETED. The override is
  // used up by then, so `saysNothing` doesn't call it again.
  jest.spyOn(kit, 'editEventInCalendarAsync').mockImplementationOnce(async ({ id }) => {
    await kit.deleteEventAsync(id);
    return saysNothing();
  });
  expect(await afterDialog(edit())).toEqual({ action: 'DELETED' });
  // Needs no `afterDialog`: the missing event is noticed before the dialog, so no timer is ever
  // started.
  await expect(edit()).rejects.toMatchObject({ code: 'eventNotFound' });
});
