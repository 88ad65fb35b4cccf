import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { useMemo } from 'react';
import { useToday } from '@/components/hooks';
import { formatDate, formatDay, toDate } from '@/shell/dates';

const getEventCardDate = (date: Date) => ({
  day: formatDate(date, 'dd'),
  dayOfWeek: formatDate(date, 'EEEEEE').toUpperCase(),
  month: formatDate(date, 'MMM'),
});

export interface CalendarDay {
  /** The local date, such as "2026-03-09". */
  date: string;
  eventCardDate: ReturnType<typeof getEventCardDate>;
}

/** The next days from today on. */
export function useCalendarDays(count: number): CalendarDay[] {
  const today = useToday();
  return useMemo(
    () =>
      Array.from({ length: count }, (_, index) => {
        const day = addDays(toDate(today) ?? new Date(), index);
        return { date: formatDay(day), eventCardDate: getEventCardDate(day) };
      }),
    [count, today],
  );
}

/** The day, with the hour and minute of `time`. */
export function combineDateTime(day: string, time: Date) {
  const date = startOfDay(toDate(day) ?? time);
  date.setHours(time.getHours(), time.getMinutes());
  return date;
}
