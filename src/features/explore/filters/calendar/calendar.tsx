/*
 * Shows the strip of days and moves explore's time filter to the pressed day, for either of two
 * filter states. Both calendars render `Strip`, which builds the days and sends the tracking
 * events. They differ in where the selected day comes from and in what `onMove` writes: the newer
 * one dispatches a single action, while the older one updates the date filter and then the query
 * variables.
 */
import { gymTimeOf } from '@/shell/dates';
import { useAppDispatch, useAppSelector, useConfig } from '@/store';
import { moveToDay, toDateRange } from '../../state/filter-model/date-range';
import { exploreFilters } from '../../state/filter-model/selectors';
import { useExploreQueryFilters, useExploreSelectedDateTime } from '../../state/hooks';
import { createDateFilter } from '../../state/older/dates';
import { toQueryFilter } from '../../state/older/transform';
import {
  useExploreFiltersOld,
  useExploreFiltersStateOld,
} from '../../state/older/use-explore-filters-old';
import { setVariables } from '../../state/variables';
import { TRACK_EVENT } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import { CalendarDays } from './calendar-days';
import { useCalendarDays } from './days';

function Strip({ selectedDate, onMove }: { selectedDate?: string; onMove: (day: string) => void }) {
  const { trackEvent } = useTrackEvent();
  const days = useCalendarDays(useConfig('exploreCalendarNumberOfDays'));
  return (
    <CalendarDays
      data={days}
      selectedDate={selectedDate}
      onChangeDay={(date, index) => {
        // `index` counts from 0, so a press on today reports position 0 and a press on tomorrow
        // reports 1.
        onMove(date);
        trackEvent({
          name: TRACK_EVENT.CLASS_CALENDAR_SELECTED,
          args: { date, date_position: index, label: 'explore' },
        });
      }}
      onScrollEndDrag={() =>
        trackEvent({ name: TRACK_EVENT.CLASS_CALENDAR_SCROLLED, args: { label: 'explore' } })
      }
    />
  );
}

function NewerCalendar() {
  const dispatch = useAppDispatch();
  const selectedDate = useAppSelector(exploreFilters.getTimeFilterSelectedDate);
  return (
    <Strip
      selectedDate={selectedDate}
      onMove={(day) => dispatch(exploreFilters.setTimeFilterDate(day))}
    />
  );
}

function OlderCalendar() {
  const dispatch = useAppDispatch();
  const { startDate, endDate } = useExploreSelectedDateTime();
  const { updateDateFilter } = useExploreFiltersOld();
  const { time } = useExploreFiltersStateOld();
  const filters = useExploreQueryFilters();

  // Writes the move twice, because the pill and the query read different state. Both writes have
  // to use the same `dates`, or the pill would show another time than the search uses.
  function move(day: string) {
    const { start, end } = moveToDay(toDateRange(startDate, endDate), day);
    const dates = { startDate: start, endDate: end };
    updateDateFilter(time, { ...dates, animated: false });
    // In the query the time filter is the last one, although its pill doesn't move.
    const moved = toQueryFilter(createDateFilter({ data: time, ...dates }));
    // Drops the previous `time` entry before appending the new one. For example, [time, plan]
    // becomes [plan, moved].
    dispatch(setVariables({ filters: [...filters.filter(({ key }) => key !== 'time'), moved] }));
  }

  // The strip compares days as strings, so the start is first turned into a day of the gym, such
  // as "2026-03-09".
  return <Strip selectedDate={gymTimeOf(startDate).day} onMove={move} />;
}

/** Explore's strip of days. A press moves the time filter to that day and keeps its hours. */
export function Calendar({ useFiltersV2: isNewer = false }: { useFiltersV2?: boolean }) {
  // The two calendars call different hooks, so the choice is made between components and not
  // inside one.
  return isNewer ? <NewerCalendar /> : <OlderCalendar />;
}
