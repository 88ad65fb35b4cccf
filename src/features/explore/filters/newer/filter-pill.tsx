import type { ReactNode } from 'react';
import type { FilterRecord } from '../../state/filter-model/types';
import { FadingPill, type PillProps } from '../shared/pill-row';
import type { FilterBarData } from './use-filter-bar-data';

/** The properties that the bar passes to each filter. */
export interface FilterProps {
  filterData: FilterRecord;
  extraData: FilterBarData['extraData'];
  loadMissingActivities: FilterBarData['loadMissingActivities'];
  /** Without a value the filter returns to its default. */
  onFilterChange: (key: string, value?: unknown) => void;
}

interface FilterPillProps extends PillProps {
  filterData: FilterRecord;
  title: string;
  /** The filter's sheet. */
  children?: ReactNode;
}

export function FilterPill({ filterData: { key, selected }, ...pill }: FilterPillProps) {
  return <FadingPill testID={`filter-${key}`} fadeDuration={400} selected={selected} {...pill} />;
}
