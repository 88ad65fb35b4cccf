/*
 * Draws the row of filter pills, with a clear button in front when there is something to clear.
 * Each filter's `component` string picks the React component that draws it, and all of them
 * receive the same shared properties. The row holds no filter state: changes leave through
 * `onFilterChange` and come back as new `data`.
 */
import { type ComponentType, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { useTranslation } from '@/shell/i18n';
import { PillRow, RoundClearButton } from '../shared/pill-row';
import { ActivitiesFilter } from './activities-filter';
import type { FilterProps } from './filter-pill';
import { BooleanFilter, ListFilter, PlansListFilter, TimeRangeFilter } from './filters';
import type { FilterBarData } from './use-filter-bar-data';

const FILTER_BY_COMPONENT: Record<string, ComponentType<FilterProps>> = {
  boolean: BooleanFilter,
  list: ListFilter,
  plans_list: PlansListFilter,
  time_range: TimeRangeFilter,
  activities: ActivitiesFilter,
};

function FilterFactory(props: FilterProps) {
  // A filter with an unknown `component` is left out, and the rest of the row still appears.
  const Component = FILTER_BY_COMPONENT[props.filterData.component ?? ''];
  return Component ? <Component {...props} /> : null;
}

interface FilterBarProps extends FilterBarData {
  onFilterChange: FilterProps['onFilterChange'];
  clear: () => void;
}

export function FilterBar({ data, showClearButton, clear, ...shared }: FilterBarProps) {
  const { t } = useTranslation('explore_ux');
  const row = useRef<ScrollView>(null);

  // Scrolls to the start, where the filter that was just selected has moved.
  useEffect(() => {
    // Runs for each new `data` array. The selector behind it therefore has to return the same
    // array while nothing has changed, or the row would jump back as the member scrolls.
    if (data.length > 0) row.current?.scrollTo({ x: 0, animated: true });
  }, [data]);

  return (
    <PillRow ref={row}>
      {showClearButton && (
        <RoundClearButton label={t('gym_search.filters_modal.clear')} onPress={() => clear()} />
      )}
      <WhatCanBeDrawn data={data}>
        {data.map((filter) => (
          <FilterFactory key={filter.key} filterData={filter} {...shared} />
        ))}
      </WhatCanBeDrawn>
    </PillRow>
  );
}
