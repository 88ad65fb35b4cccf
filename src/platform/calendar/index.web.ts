import { download } from '../download/index.web';
import { fakeDevice } from '../fake-device/index.web';
import { randomUuid } from '../random';
import { toCalendarFile } from './calendar-file';
import { eventNotFound } from './not-found';
import type { Calendar, CalendarAnswer, CalendarEvent } from './types';

export type * from './types';

/**
 * Events of which the member has got a file, kept while the page is open. After a reload an event
 * counts as deleted and the app offers it again, with the same id if it has an address.
 */
const handedOut = new Map<string, CalendarEvent>();

function handOut(uid: string, event: CalendarEvent): CalendarAnswer {
  const { calendar: outcome } = fakeDevice();
  if (outcome === 'failing') throw new Error('The calendar does not open');
  if (outcome === 'canceled') return { action: 'CANCELED' };
  download(new File([toCalendarFile(uid, event)], `${event.title}.ics`, { type: 'text/calendar' }));
  handedOut.set(uid, event);
  return { action: 'SAVED', eventIdentifier: uid };
}

/** Pages can't write to a calendar, so the member gets a file that every calendar opens. */
export const calendar: Calendar = {
  presentEventCreatingDialog: async (event) =>
    handOut(event.url ? encodeURIComponent(event.url) : randomUuid(), event),
  async presentEventEditingDialog({ eventId }) {
    const { calendar: outcome } = fakeDevice();
    const event = handedOut.get(eventId);
    if (outcome === 'deleted') {
      handedOut.delete(eventId);
      return { action: 'DELETED' };
    }
    if (!event || outcome === 'gone') throw eventNotFound();
    return handOut(eventId, event);
  },
};
