/*
 * Draws the older filter row and connects it to the store, tracking and screen readers. `Filters`
 * reads the stored state and the groups, has `arrangeRow` choose and order the pills, and gives
 * each one to `FilterFactory`, which picks the component by the definition's `component` name. The
 * components change the store themselves, and the next render arranges the row anew from the
 * changed state.
 */
import { type ComponentType, useEffect, useRef } from 'react';
import { type ScrollView, useWindowDimensions } from 'react-native';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { accessibility } from '@/platform/accessibility';
import { os } from '@/platform/os';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { useAllPlans, useExploreSelectedPlan } from '../../state/hooks';
import {
  getEntityFilters,
  getEntityKey,
  getValuesKey,
  useFilterGroupsOld,
} from '../../state/older/groups';
import {
  useExploreFiltersOld,
  useExploreFiltersStateOld,
  useExploreShowOnlySelectedFiltersOld,
} from '../../state/older/use-explore-filters-old';
import { TRACK_EVENT } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import { PillRow, RoundClearButton } from '../shared/pill-row';
import { ActivitiesFilter } from './activities-filter';
import { arrangeRow } from './arrange';
import { BooleanFilter } from './boolean-filter';
import type { OldFilterProps } from './filter';
import { ListFilter } from './list-filter';
import { PlansListFilter } from './plans-filter';
import { TimeRangeFilter } from './time-range-filter';

/**
 * The names a definition may use in `component`. `Filters` drops definitions with other names, so
 * a new kind of filter appears only once it has an entry here.
 */
const FILTER_COMPONENT: Record<string, ComponentType<OldFilterProps>> = {
  boolean: BooleanFilter,
  list: ListFilter,
  plans_list: PlansListFilter,
  time_range: TimeRangeFilter,
  activities: ActivitiesFilter,
};

function FilterFactory({ index, ...props }: Omit<OldFilterProps, 'onChange'> & { index: number }) {
  const { trackEvent } = useTrackEvent();
  const Component = FILTER_COMPONENT[props.data.component ?? ''];
  // Adds the pill's name and place to what the filter reports. `extraParams` is spread last, so a
  // filter can override these fields. The position counts from 0 and leaves out the clear button.
  const report: OldFilterProps['onChange'] = (filterValue, extraParams) =>
    trackEvent({
      name: TRACK_EVENT.SEARCH_REFINED,
      args: {
        label: 'filter_pills',
        filter_name: props.data.key,
        filter_value: filterValue,
        filter_position: index,
        ...extraParams,
      },
    });
  return Component ? <Component {...props} onChange={report} /> : null;
}

function ClearButton() {
  const { t } = useTranslation('explore_ux');
  const { trackEvent } = useTrackEvent();
  const { reset } = useExploreFiltersOld();

  function clear() {
    // Starts before `reset`, so that the trace includes the reset itself.
    PerformanceTraces.startTracing(EXPLORE_TRACE_KEYS.CLEAR_FILTERS);
    reset();
    accessibility.announce(t('accessibility.membership.clean_filter_list_feedback'));
    trackEvent({ name: TRACK_EVENT.SEARCH_REFINED, args: { label: 'remove_filter' } });
  }

  const label = t('accessibility.membership.clean_filter_list_button_label');
  return <RoundClearButton label={label} onPress={clear} />;
}

/** The older filter row, which reads and changes Explore's filters itself. */
export function Filters() {
  const { t } = useTranslation('explore_ux');
  const { trackEvent } = useTrackEvent();
  const state = useExploreFiltersStateOld();
  const groups = useFilterGroupsOld();
  const allPlans = useAllPlans();
  const { selectedPlan } = useExploreSelectedPlan();
  const showOnlySelected = useExploreShowOnlySelectedFiltersOld();
  const entityKey = getEntityKey(state);
  const { width } = useWindowDimensions();
  const row = useRef<ScrollView>(null);

  // Definitions that can't be drawn are removed before arranging. Otherwise they would count
  // towards the clear button and leave gaps in the tracked positions.
  const { pills, selected, showClearButton } = arrangeRow({
    offered: getEntityFilters(groups, entityKey).filter(
      ({ component }) => FILTER_COMPONENT[component ?? ''],
    ),
    state,
    allPlans,
    hasSelectedPlan: Boolean(selectedPlan),
    showOnlySelected,
  });

  // Scrolls to the start, because another kind of result changes the filters.
  useEffect(() => {
    // Also runs on the first render, where the row is already at its start.
    row.current?.scrollTo({ x: 0, animated: true });
  }, [entityKey]);

  /** Scrolls by the new width. `scrollToEnd` would include filters that are still fading out. */
  function showLatestChoice(contentWidth: number) {
    // The full row keeps its place when its width changes. Only the row of selected filters
    // follows its end.
    if (!showOnlySelected) return;
    // With content 900 wide in a window of 390 it scrolls to 510. Content of 300 would give -90,
    // which `Math.max` turns into 0.
    row.current?.scrollTo({ x: Math.max(0, contentWidth - width), animated: true });
  }

  return (
    <PillRow
      ref={row}
      accessible={os === 'android'}
      accessibilityRole="menubar"
      accessibilityLabel={t('accessibility.filter.plan_button_hint')}
      keyboardDismissMode="on-drag"
      onContentSizeChange={showLatestChoice}
      onScrollEndDrag={() => trackEvent({ name: TRACK_EVENT.EXPLORE_FILTER_INSPECTED })}
    >
      {showClearButton && <ClearButton />}
      <WhatCanBeDrawn data={groups}>
        {pills.map((filter, index) => (
          <FilterFactory
            key={filter.key}
            id={getValuesKey(filter)}
            index={index}
            data={filter}
            value={state[getValuesKey(filter)]?.value}
            selected={selected.includes(filter)}
          />
        ))}
      </WhatCanBeDrawn>
    </PillRow>
  );
}
