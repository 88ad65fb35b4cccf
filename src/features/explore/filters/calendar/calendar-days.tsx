import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { EventCard } from '@/design-system/kit';
import { formatDate } from '@/shell/dates';
import { useTranslation } from '@/shell/i18n';
import type { CalendarDay } from './days';

const DAY_WIDTH = 64;
/** How long the list needs to lay out its days before it can scroll. */
const JUMP_DELAY = 50;
/**
 * Days off the screen are drawn after this delay, or when the strip is scrolled, so that the
 * classes below come first.
 */
const OTHER_DAYS_DELAY = 600;

type OnChangeDay = (date: string, index: number) => void;

interface SelectableDateCardProps {
  day: CalendarDay;
  index: number;
  active: boolean;
  onChange: OnChangeDay;
}

function SelectableDateCard({ day, index, active, onChange }: SelectableDateCardProps) {
  const { t } = useTranslation('explore_ux');
  const date = formatDate(day.date, t('accessibility.calendar_date.pattern'));
  const day_week = formatDate(day.date, 'EEEE');
  return (
    <EventCard
      small
      testID={`calendar-day-${day.date}`}
      date={day.eventCardDate}
      active={active}
      accessibilityLabel={t('accessibility.membership.calendar_date', { date, day_week })}
      accessibilityHint={t('accessibility.class_schedule.date_hint', { date })}
      onPress={() => onChange(day.date, index)}
    />
  );
}

interface CalendarDaysProps {
  data: readonly CalendarDay[];
  selectedDate?: string;
  /** The index of the day to scroll to. */
  scrollToIndex?: number;
  onChangeDay: OnChangeDay;
  onScrollEndDrag?: () => void;
}

export function CalendarDays(props: CalendarDaysProps) {
  const { data, selectedDate, scrollToIndex, onChangeDay, onScrollEndDrag } = props;
  const { t } = useTranslation('explore_ux');
  const { width } = useWindowDimensions();
  const list = useRef<FlatList<CalendarDay>>(null);

  useEffect(() => {
    if (scrollToIndex === undefined || scrollToIndex < 0) return undefined;
    const timer = setTimeout(
      () => list.current?.scrollToOffset({ offset: DAY_WIDTH * scrollToIndex, animated: false }),
      JUMP_DELAY,
    );
    return () => clearTimeout(timer);
  }, [scrollToIndex]);

  return (
    <FlatList
      ref={list}
      horizontal
      removeClippedSubviews
      testID="calendar-days"
      role="group"
      accessibilityLabel={t('accessibility.membership.calendar_screen')}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
      data={data}
      // One day more than fits the window. If the first days fit completely, `FlatList` assumes
      // that the member has reached the list's end, and draws all other days at once.
      initialNumToRender={Math.ceil(width / DAY_WIDTH) + 1}
      updateCellsBatchingPeriod={OTHER_DAYS_DELAY}
      extraData={selectedDate}
      keyExtractor={({ date }) => date}
      getItemLayout={(_, index) => ({ index, length: DAY_WIDTH, offset: DAY_WIDTH * index })}
      onScrollEndDrag={() => onScrollEndDrag?.()}
      renderItem={({ item, index }) => (
        <SelectableDateCard
          day={item}
          index={index}
          active={item.date === selectedDate}
          onChange={onChangeDay}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  content: { paddingHorizontal: 20, paddingVertical: 12 },
});
