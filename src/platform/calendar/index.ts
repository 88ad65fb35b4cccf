// The package's main entry exports the same names, but they throw.
import * as kit from 'expo-calendar/legacy';
import { os } from '../os';
import { eventNotFound } from './not-found';
import type { Calendar, CalendarAnswer, CalendarEvent } from './types';

export type * from './types';

/** Android resolves the call when the dialog closes only if it runs in the app's own task. */
const untilClosed = { startNewActivityTask: false };

/**
 * How far around the event's date it is searched for, since the member may have moved it in the
 * dialog.
 */
const searchedMs = 31 * 24 * 60 * 60 * 1000;

/** How long to wait after the dialog: calendar apps close it first and then save. */
const writingMs = 700;

/** The kit can't read every ISO text, so it gets dates. */
const withDates = (event: CalendarEvent) => ({
  ...event,
  startDate: new Date(event.startDate),
  endDate: new Date(event.endDate),
});

async function exists(eventId: string): Promise<boolean> {
  try {
    await kit.getEventAsync(eventId);
    return true;
  } catch (error) {
    if (error instanceof Error && error.message.includes('could not be found')) return false;
    throw error;
  }
}

function toAnswer({ action, id }: kit.DialogEventResult): CalendarAnswer {
  if (action === 'saved' && id) return { action: 'SAVED', eventIdentifier: id };
  return { action: action === 'deleted' ? 'DELETED' : 'CANCELED' };
}

const ios: Calendar = {
  presentEventCreatingDialog: async (event) =>
    toAnswer(await kit.createEventInCalendarAsync(withDates(event))),
  async presentEventEditingDialog({ eventId }) {
    if (!(await exists(eventId))) throw eventNotFound();
    return toAnswer(await kit.editEventInCalendarAsync({ id: eventId }));
  },
};

async function idsOfEventsLike({ title, notes, startDate }: CalendarEvent): Promise<string[]> {
  const calendarIds = (await kit.getCalendarsAsync()).map(({ id }) => id);
  if (calendarIds.length === 0) return [];
  const start = Date.parse(startDate);
  const events = await kit.getEventsAsync(
    calendarIds,
    new Date(start - searchedMs),
    new Date(start + searchedMs),
  );
  return events
    .filter((event) => event.title === title || (notes && event.notes?.includes(notes)))
    .map(({ id }) => id);
}

const written = () => new Promise((resolve) => setTimeout(resolve, writingMs));

/**
 * Android's dialogs don't tell whether the member has saved or deleted the event, so the calendar
 * is read before and after. That needs a permission, which Android grants without asking to apps
 * that may write.
 */
const android: Calendar = {
  async presentEventCreatingDialog(event) {
    await kit.requestCalendarPermissionsAsync();
    const before = await idsOfEventsLike(event);
    await kit.createEventInCalendarAsync(withDates(event), untilClosed);
    await written();
    const added = (await idsOfEventsLike(event)).find((id) => !before.includes(id));
    return added ? { action: 'SAVED', eventIdentifier: added } : { action: 'CANCELED' };
  },
  async presentEventEditingDialog({ eventId }) {
    await kit.requestCalendarPermissionsAsync();
    if (!(await exists(eventId))) throw eventNotFound();
    await kit.editEventInCalendarAsync({ id: eventId }, untilClosed);
    await written();
    return (await exists(eventId))
      ? { action: 'SAVED', eventIdentifier: eventId }
      : { action: 'DELETED' };
  },
};

export const calendar: Calendar = os === 'ios' ? ios : android;
