/*
 * Draws four kinds of filter for the newer bar: a switch, a list of options, the plans and a time
 * range. Each takes its value from `filterData` or `extraData` and keeps only whether its sheet is
 * open. A choice goes to `onFilterChange`, and the sheet closes in the same step.
 */
import { useTranslation } from '@/shell/i18n';
import { useExploreUser } from '../../state/data/member-and-plans';
import { isDateRange, toDateRange } from '../../state/filter-model/date-range';
import { useAllPlans } from '../../state/hooks';
import type { DateSpan } from '../../state/older/dates';
import { getDisplayValue } from '../shared/hours';
import { ListModal } from '../shared/options-sheet';
import { OPENS_SHEET } from '../shared/pill-row';
import { getPlanListText } from '../shared/plan-texts';
import { PlansListModal } from '../shared/plans-sheet';
import { TimeRangeModal } from '../shared/time-sheet';
import { useModal } from '../shared/use-modal';
import { FilterPill, type FilterProps } from './filter-pill';

/**
 * Has no sheet: a press sends the opposite of `selected`, so switching off sends `false` and not
 * `undefined`.
 */
export function BooleanFilter({ filterData, onFilterChange }: FilterProps) {
  const { t } = useTranslation('explore_ux');
  const { key, label, selected } = filterData;
  return (
    <FilterPill
      filterData={filterData}
      title={t(label ?? '')}
      onPress={() => onFilterChange(key, !selected)}
    />
  );
}

export function ListFilter({ filterData, onFilterChange }: FilterProps) {
  const { t } = useTranslation('explore_ux');
  const { isModalVisible, openModal, closeModal } = useModal();
  const { key, options, value, defaultValue, description } = filterData;
  // Stays undefined if no option has the current value as its key, and then the sheet marks none.
  const chosen = options?.find((option) => option.key === value);

  return (
    <FilterPill
      filterData={filterData}
      title={t(chosen?.title ?? '')}
      icons={OPENS_SHEET}
      onPress={openModal}
    >
      <ListModal
        isVisible={isModalVisible}
        headerTitle={description}
        options={options ?? []}
        selectedOption={chosen}
        onClose={closeModal}
        onItemPress={(option) => {
          // The default option is sent as `undefined`, so the filter counts as reset and not as a
          // choice. With 'all' as the default, pressing 'all' sends `undefined` and pressing
          // 'near' sends 'near'.
          onFilterChange(key, option.key === defaultValue ? undefined : option.key);
          closeModal();
        }}
      />
    </FilterPill>
  );
}

export function PlansListFilter({ filterData, onFilterChange, extraData }: FilterProps) {
  const { t } = useTranslation('explore_ux');
  const { isModalVisible, openModal, closeModal } = useModal();
  const { userHasPlan } = useExploreUser();
  const allPlans = useAllPlans();
  const { plansOptions, selectedPlan } = extraData;
  const title = getPlanListText({ t, allPlans, userHasPlan, selectedPlan });
  // Without a text or plans to choose from there is no pill. The check comes after the hooks,
  // which have to run in each render.
  if (!title || plansOptions.length === 0) return null;

  return (
    <FilterPill filterData={filterData} title={title} icons={OPENS_SHEET} onPress={openModal}>
      <PlansListModal
        isVisible={isModalVisible}
        explorePlans={plansOptions}
        planId={selectedPlan?.id}
        onClose={closeModal}
        onChange={({ id }) => {
          // Sends the id even for the default plan, unlike the list filter above.
          onFilterChange(filterData.key, id);
          closeModal();
        }}
      />
    </FilterPill>
  );
}

/**
 * Filter values are untyped, so anything that isn't a date range gives undefined instead of
 * invalid dates.
 */
const spanOf = (range: unknown): DateSpan | undefined =>
  isDateRange(range)
    ? { startDate: new Date(range.start), endDate: new Date(range.end) }
    : undefined;

export function TimeRangeFilter({ filterData, onFilterChange }: FilterProps) {
  const { t } = useTranslation('explore_ux');
  const { isModalVisible, openModal, closeModal } = useModal();
  const defaultSpan = spanOf(filterData.defaultValue);
  // The default is needed twice, as the span to show when no value is set and as the sheet's own
  // default, so without it there is no pill.
  if (!defaultSpan) return null;

  const span = spanOf(filterData.value) ?? defaultSpan;
  const format = (each: DateSpan) => getDisplayValue(each, 'dateFns', filterData.hourFormat);
  const title = format(span);
  // Relies on `getDisplayValue` joining the two times with ' - '. "06:00 - 22:00" gives "06:00"
  // and "22:00" for the screen reader's label; with another separator, `end_date` would be
  // undefined.
  const [start_date, end_date] = title.split(' - ');

  return (
    <FilterPill
      filterData={filterData}
      title={title}
      icons={OPENS_SHEET}
      accessibilityLabel={t('accessibility.class_schedule.class_time', { start_date, end_date })}
      onPress={openModal}
    >
      <TimeRangeModal
        isVisible={isModalVisible}
        span={span}
        defaultSpan={defaultSpan}
        format={format}
        onClose={closeModal}
        onApply={({ startDate, endDate }, isDefault) => {
          // Converts the dates back into the form that `spanOf` reads, or sends `undefined` for
          // the default span.
          onFilterChange(filterData.key, isDefault ? undefined : toDateRange(startDate, endDate));
          closeModal();
        }}
      />
    </FilterPill>
  );
}
