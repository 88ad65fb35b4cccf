/*
 * Connects bookings with events in the device calendar. A request first looks for a stored event
 * id: without one an event is created, with one that event is opened for editing. The result then
 * decides whether the id is stored, kept or removed, so that a later press finds the right event.
 */
import { createDeeplink } from '@/components/web-view';
import { breadcrumbsOf } from '@/shell/reporting';
import { useBookingReminderIdsStorage } from './reminder-ids';
import { useCalendarEvents } from './use-calendar-events';

interface Request {
  title: string;
  startDate: string;
  endDate: string;
  location?: string | null;
  uniqueAttendanceIdentifier: string;
}

const note = breadcrumbsOf('useBookingCalendarEvents');

/** Adds a booking to the calendar, or opens the event if it has one. */
export function useBookingCalendarEvents() {
  const { createCalendarEvent, editCalendarEvent } = useCalendarEvents();
  const { getReminderId, saveReminderId, removeReminderId } = useBookingReminderIdsStorage();

  async function create({
    title,
    startDate,
    endDate,
    location,
    uniqueAttendanceIdentifier,
  }: Request) {
    const url = createDeeplink('attendance/booking', {
      unique_attendance_identifier: uniqueAttendanceIdentifier,
    });
    // The link back to the booking is given both as the url and as the notes.
    const result = await createCalendarEvent({
      title,
      startDate,
      endDate,
      location: location ?? undefined,
      url,
      notes: url,
    });
    note('Creating booking calendar event', { uniqueAttendanceIdentifier, result });
    // The id is stored only after a save. If the member closes the dialog, nothing is remembered
    // and the next press offers to create the event again.
    if (result.status === 'SAVED') saveReminderId(uniqueAttendanceIdentifier, result.eventId);
  }

  async function handleBookingCalendarEvents(request: Request) {
    const { uniqueAttendanceIdentifier } = request;
    const eventId = getReminderId(uniqueAttendanceIdentifier)?.eventId;
    if (!eventId) return create(request);
    const result = await editCalendarEvent(eventId);
    note('Editing booking calendar event', { eventId, result, uniqueAttendanceIdentifier });
    // An event deleted outside the app shows up as a cancelled edit with this reason. Any other
    // cancelled edit leaves the stored id alone.
    const isGone = result.status === 'CANCELED' && result.reason === 'EVENT_NOT_FOUND';
    if (isGone || result.status === 'DELETED') removeReminderId(uniqueAttendanceIdentifier);
    // The old id is already removed at this point, so it doesn't remain if the member cancels the
    // new event. An event deleted in the dialog itself isn't created again.
    if (isGone) await create(request);
  }

  return { handleBookingCalendarEvents };
}
