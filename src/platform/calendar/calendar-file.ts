import type { CalendarEvent } from './types';

const longestLineBytes = 75;

const toUtc = (time: string | number) => new Date(time).toISOString().replace(/[-:]|\.\d+/g, '');

const toText = (text?: string) => text?.replace(/[\\;,]/g, '\\$&').replace(/\r\n?|\n/g, '\\n');

/**
 * Breaks a long line as the format demands: the next line begins with a space, and no character is
 * split.
 */
function fold(line: string): string {
  const encoder = new TextEncoder();
  let folded = '';
  let bytes = 0;
  for (const letter of line) {
    const { length } = encoder.encode(letter);
    if (bytes + length > longestLineBytes) {
      folded += '\r\n ';
      bytes = 1;
    }
    folded += letter;
    bytes += length;
  }
  return folded;
}

/**
 * The event as an iCalendar file (RFC 5545). Calendars take a second file with the same `uid` as an
 * update.
 */
export function toCalendarFile(uid: string, event: CalendarEvent): string {
  const lines = [
    ['BEGIN', 'VCALENDAR'],
    ['VERSION', '2.0'],
    ['PRODID', '-//Kestova//App//EN'],
    ['BEGIN', 'VEVENT'],
    ['UID', uid],
    ['DTSTAMP', toUtc(Date.now())],
    ['DTSTART', toUtc(event.startDate)],
    ['DTEND', toUtc(event.endDate)],
    ['SUMMARY', toText(event.title)],
    ['LOCATION', toText(event.location)],
    ['DESCRIPTION', toText(event.notes)],
    ['URL', event.url?.replace(/\s/g, encodeURIComponent)],
    ['END', 'VEVENT'],
    ['END', 'VCALENDAR'],
  ];
  return lines.map(([name, value]) => (value ? `${fold(`${name}:${value}`)}\r\n` : '')).join('');
}
