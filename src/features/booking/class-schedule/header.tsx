/*
 * Draws the filter bar and the row of days above the class list. Both work on the class schedule
 * slice: a press on a day dispatches the new date, and the selected date comes back through the
 * selector. The bar is left out while there are no filters.
 */
import { useToday, useWhen } from '@/components/hooks';
import { CalendarDays, classScheduleFilters, FilterBar, useCalendarDays } from '@/features/explore';
import { CLASS_SCHEDULE_TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useAppDispatch, useAppSelector, useConfig } from '@/store';
import { track } from './tracking';
import { useFilters } from './use-filters';

export function ClassScheduleHeader() {
  const dispatch = useAppDispatch();
  const filters = useFilters();
  const days = useCalendarDays(Number(useConfig('classScheduleCalendarNumberOfDays')));
  const selectedDate = useAppSelector(classScheduleFilters.getTimeFilterSelectedDate);

  useWhen(useToday(), () => dispatch(classScheduleFilters.leavePassedDays()));

  // Tracing starts before the dispatch, so that the reload which the new date causes is measured
  // too. ResultList stops this trace when its query is no longer loading.
  function changeDay(date: string) {
    PerformanceTraces.startTracing(CLASS_SCHEDULE_TRACES.CLASS_SCHEDULE_CLICK_IN_CALENDAR);
    track('CLASS_SCHEDULE_CALENDAR_SELECTED', { date });
    dispatch(classScheduleFilters.setTimeFilterDate(date));
  }

  return (
    <>
      {filters.data.length > 0 && <FilterBar {...filters} />}
      {/* A day is chosen by a filter. Without that one the service answers with today's classes. */}
      {selectedDate && (
        <CalendarDays
          data={days}
          selectedDate={selectedDate}
          onChangeDay={changeDay}
          onScrollEndDrag={() => track('CLASS_SCHEDULE_CALENDAR_SCROLLED')}
        />
      )}
    </>
  );
}
