import { createReducer } from '@reduxjs/toolkit';

/** What the member searches for. */
export interface ExploreVariablesState {
  entityType: string;
  origin: 'LIST' | 'MAP';
  filters: readonly { key: string; value: unknown }[];
  limit: number;
  searchQuery: string;
  radius?: number;
  /** Latitude and longitude, or nothing. */
  searchLocation: readonly number[];
  refresh: number;
}

/** The filters that the service describes, with the member's choice. */
export interface FilterState {
  selectedEntityFilter: string | null;
  filters: Record<string, { key: string; value?: unknown }> | null;
  /** Which filters show, in which order, by the chosen entity. */
  sortOrder: Record<string, readonly string[]>;
  plans: readonly { id: string; name: string }[];
  activities: Record<string, readonly { name: string; searchTexts: readonly string[] }[]> | null;
}

export interface OldFiltersState {
  shouldShowOnlySelectedFilters: boolean;
  filters: Record<string, unknown>;
}

export interface CustomLocationState {
  coords: { latitude: number; longitude: number } | null;
  address: string | null;
}

export interface LocationBarInfoState {
  radiusFormatted?: string;
}

export interface SnackbarState {
  visible: boolean;
  message: string;
  icon?: unknown;
  actionLabel?: string;
  onAction?: () => void;
}

export interface LastVisitedFacilitiesState {
  /** Newest first. */
  facilityIds: readonly string[];
}

export const FALLBACK_EXPLORE_FILTERS_SORT_ORDER: FilterState['sortOrder'] = {
  default: ['plans', 'class', 'facility', 'app', 'pt', 'activities'],
  app: ['plans', 'app', 'activities'],
  pt: ['plans', 'pt', 'activities'],
  class: ['plans', 'class', 'restriction_group', 'time', 'virtual', 'activities'],
  facility: ['plans', 'facility', 'contractual', 'open_now', 'activities'],
};

const initialFilters: FilterState = {
  selectedEntityFilter: null,
  filters: null,
  sortOrder: FALLBACK_EXPLORE_FILTERS_SORT_ORDER,
  plans: [],
  activities: null,
};

/** Nothing writes these keys yet; they hold their place and what an earlier run has stored. */
const unwritten = <State>(initialState: State) => createReducer(initialState, () => {});

export const exploreReducers = {
  exploreVariables: unwritten<ExploreVariablesState>({
    entityType: 'all',
    origin: 'LIST',
    filters: [],
    limit: 100,
    searchQuery: '',
    searchLocation: [],
    refresh: 0,
  }),
  exploreFilters_Old: unwritten<OldFiltersState>({
    shouldShowOnlySelectedFilters: false,
    filters: {},
  }),
  exploreFilters: unwritten(initialFilters),
  classScheduleFilters: unwritten(initialFilters),
  exploreCustomLocation: unwritten<CustomLocationState>({ coords: null, address: null }),
  locationBarInfo: unwritten<LocationBarInfoState>({}),
  exploreGlobalSnackbar: unwritten<SnackbarState>({ visible: false, message: '' }),
  lastVisitedFacilities: unwritten<LastVisitedFacilitiesState>({ facilityIds: [] }),
};
