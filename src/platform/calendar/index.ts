// The package's main entry has the same names, and they throw.
import * as kit from 'expo-calendar/legacy';
import { os } from '../os';
import { eventNotFound } from './not-found';
import type { Calendar, CalendarAnswer, CalendarEvent } from './types';

export type * from './types';

/** In a task of its own, the dialog would answer as soon as it opens. */
const untilClosed = { startNewActivityTask: false };

/** The member may move the event in the dialog before saving it. */
const searchedMs = 31 * 24 * 60 * 60 * 1000;

/** Calendar apps close their dialog first and write afterwards. */
const writingMs = 700;

/** The kit reads only the form of ISO text that it writes itself. */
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
 * Android's dialogs never say what the member did, so the calendar is read afterwards. Reading comes
 * without a question to whoever may write, but it must be asked for.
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
