export interface FilterOption {
  key: string;
  title?: string | null;
  value?: unknown;
}

/** One pattern, written for two date kits. */
export interface HourFormat {
  moment?: string | null;
  dateFns?: string | null;
}

/** A filter as the service describes it. Its texts are keys of "explore_ux". */
export interface FilterDefinition {
  key: string;
  component?: string | null;
  type?: string | null;
  label?: string | null;
  icon?: string | null;
  description?: string | null;
  options?: FilterOption[] | null;
  hourFormat?: HourFormat | null;
  useResultsWidget?: boolean | null;
  shouldApplyDefaultValue?: boolean | null;
  value?: unknown;
  defaultValue?: unknown;
}

export interface FilterRecord extends FilterDefinition {
  selected: boolean;
  /** Is sent with the search though the member has not chosen it. */
  active: boolean;
}

export type FilterMap = Record<string, FilterRecord>;

/** Two instants as ISO 8601 texts, which come back from storage as they went in. */
export interface DateRange {
  start: string;
  end: string;
}

export interface QueryFilter {
  key: string;
  value?: unknown;
}

export interface PlanOption {
  id: string;
  name: string;
  isBillable?: boolean | null;
  totalPriceWithDiscount?: string | null;
  currency?: { preffix?: string | null; suffix?: string | null } | null;
}

/** Its first search text identifies it. */
export interface Activity {
  name: string;
  searchTexts: string[];
}

export interface ActivitiesData {
  exploreAllActivities?: Activity[] | null;
  explorePopularActivityGroups?: { entity: string; activities: Activity[] }[] | null;
}

export interface PlansData {
  eligibilityOffer?: { plans?: PlanOption[] | null } | null;
  plans?: PlanOption[] | null;
}

interface FilterGroup {
  filters: FilterDefinition[];
  order?: { key: string; value: string[] }[] | null;
}

export interface FiltersData {
  exploreFilterGroupsV2?: FilterGroup | null;
  exploreClassScheduleFilters?: FilterGroup | null;
}

export interface FilterState {
  selectedEntityFilter: string | null;
  filters: FilterMap | null;
  /** Which filters show, in which order, by the chosen entity. */
  sortOrder: Record<string, string[]>;
  plans: PlanOption[];
  /** All of them under "exploreAllActivities", the popular ones under their entity. */
  activities: Record<string, Activity[]> | null;
}
