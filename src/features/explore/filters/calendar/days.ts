/*
 * Builds the days of the calendar strip together with the texts of their cards, and builds them
 * again only when the count or today's date changes.
 */
import { useMemo } from 'react';
import { useToday } from '@/components/hooks';
import { addToDay, formatDate } from '@/shell/dates';

const getEventCardDate = (day: string) => ({
  day: formatDate(day, 'dd'),
  dayOfWeek: formatDate(day, 'EEEEEE').toUpperCase(),
  month: formatDate(day, 'MMM'),
});

export interface CalendarDay {
  /** A day of the gym, such as "2026-03-09". */
  date: string;
  eventCardDate: ReturnType<typeof getEventCardDate>;
}

/** The next days from today on. */
export function useCalendarDays(count: number): CalendarDay[] {
  const today = useToday();
  return useMemo(
    () =>
      Array.from({ length: count }, (_, index) => {
        // Index 0 is today: with a count of 3 on 2026-03-09, the last day is 2026-03-11.
        const date = addToDay(today, index);
        return { date, eventCardDate: getEventCardDate(date) };
      }),
    [count, today],
  );
}
