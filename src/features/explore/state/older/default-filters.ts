/*
 * Works out the older filters that explore starts with, from the route's parameters, the service's
 * filter groups and the current state. `getDefaultFilters` adds the plan, entity, time, sub
 * filters and activities in turn, and a later step replaces an earlier one under the same key.
 * What the link asks for is matched against the filters offered for the entity, and what is not
 * offered is dropped.
 */
import { logger } from '@/shell/reporting';
import { FILTER_ENTITY_KEY } from '../constants';
import type { Activity, FilterDefinition } from '../filter-model/types';
import type { ActivityPicks } from './activity-picks';
import { createDateFilter, type Dates, renewDateFilter } from './dates';
import { type FilterGroups, getEntityFilter, getEntityFilters } from './groups';
import type { OldFilters } from './slice';
import { getPlanId } from './transform';

interface PlanSources {
  route?: { params?: { planId?: string } };
  userPlanId?: string;
  plans: readonly { id: string }[];
  allPlans: boolean;
}

/**
 * The route's plan goes first, then the member's own. When all plans may be searched, no plan is a
 * valid answer; otherwise the first offered one is taken, which is undefined for an empty list.
 */
export function getDefaultPlanId({ route, userPlanId, plans, allPlans }: PlanSources) {
  const known = route?.params?.planId || userPlanId;
  if (known || allPlans) return known;
  logger.warning('[Explore]: No plan selected. Using fallback.', route?.params);
  return plans[0]?.id;
}

export function addDefaultFilters(
  filters: OldFilters,
  entityFilters: readonly FilterDefinition[],
  dates?: Dates,
  functionName?: string,
): OldFilters {
  // A shallow copy, so the caller's map stays as it was.
  const next = { ...filters };
  for (const filter of entityFilters) {
    if (filter.shouldApplyDefaultValue) next[filter.key] = filter;
  }
  // The dates are laid over the time filter that the loop may just have added, so its label and
  // hour format remain. Renewal has to follow, since these dates may have passed as well.
  if (dates) next.time = createDateFilter({ data: next.time, ...dates }, functionName);
  // What the service offered on an earlier day, or a link of then.
  if (next.time) next.time = renewDateFilter(next.time);
  return next;
}

const taken = (filter: FilterDefinition, fallbackLabel = ''): FilterDefinition => ({
  ...filter,
  label: filter.label ?? fallbackLabel,
  useResultsWidget: Boolean(filter.useResultsWidget),
});

/** "open_now,virtual:online": switches by their key, lists by their key and an option's. */
function getSubFilters(subFilter: string, offered: readonly FilterDefinition[]) {
  // For "open_now,virtual:online", `open_now` is taken if it is a switch, and `virtual` if it is a
  // list with the option `online`, whose value becomes the filter's. Entries that match nothing
  // are skipped.
  return subFilter.split(',').flatMap((entry) => {
    const [key, optionKey] = entry.split(':');
    const filter = offered.find((each) => each.key === key);
    if (filter?.component === 'boolean') return [taken(filter)];
    const option = filter?.options?.find((each) => each.key === optionKey);
    if (filter?.component === 'list' && option) return [taken({ ...filter, value: option.value })];
    return [];
  });
}

function getActivitiesFilter(
  searchTexts: readonly string[],
  all: readonly Activity[],
  offered: readonly FilterDefinition[],
) {
  const filter = offered.find(({ key }) => key === 'activities');
  // One shared search text is enough to choose an activity, so a single text can choose several.
  // They are keyed by name below, and of two with the same name the later one stays.
  const chosen = all.filter((each) => each.searchTexts.some((text) => searchTexts.includes(text)));
  if (!filter || chosen.length === 0) return undefined;
  const value: ActivityPicks = {};
  for (const data of chosen) value[data.name] = { data, isSelected: true, section: 'all' };
  return taken({ ...filter, value }, 'filters.activities');
}

interface DefaultFilterSources {
  planId?: string;
  entity?: string;
  filtersGroups?: FilterGroups;
  state?: OldFilters;
  enablePlanDefaultFilter?: boolean;
  date?: Dates;
  /** Search texts, with commas between them. */
  activities?: unknown;
  exploreAllActivities?: readonly Activity[] | null;
  subFilter?: string;
}

/** The filters that explore starts with, from its route's parameters. */
export function getDefaultFilters(sources: DefaultFilterSources): OldFilters {
  const { planId, entity, filtersGroups, state, date, activities, subFilter } = sources;
  // Without filter groups nothing is offered, so only the plan, the entity and the date can come
  // out.
  const offered = filtersGroups ? getEntityFilters(filtersGroups, entity) : [];
  let filters: OldFilters = {};

  if (sources.enablePlanDefaultFilter) {
    // A plan already in the state goes ahead of `planId`, but only if a `planId` was given.
    // Without one the filter is still added, with no value.
    const value = planId ? { id: getPlanId(state?.plans) ?? planId } : undefined;
    filters.plans = { key: 'plans', component: 'plans_list', value };
  }
  if (entity) filters[FILTER_ENTITY_KEY] = getEntityFilter(entity);
  if (date) filters.time = renewDateFilter(createDateFilter(date, 'getTimeFilter'));
  // Classes also get the service's defaults. A default time filter replaces the one made above,
  // which is why `date` is passed again.
  if (entity === 'class') filters = addDefaultFilters(filters, offered, date, 'createDateFilter');
  // Comes after the defaults, so that a link's choice wins over a default with the same key.
  for (const filter of getSubFilters(subFilter ?? '', offered)) filters[filter.key] = filter;

  const searchTexts = activities ? String(activities).split(',') : [];
  const chosen = getActivitiesFilter(searchTexts, sources.exploreAllActivities ?? [], offered);
  if (chosen) filters.activities = chosen;
  return filters;
}
