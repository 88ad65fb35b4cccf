/*
 * Gives components explore's state through small hooks, so that they need not know the selectors.
 * Most read one value from the store; the plan and the dates are worked out from several sources.
 * For the plan, the store counts only once explore is ready, and until then the route and the
 * member's own plan stand in.
 */
import { useAppSelector, useConfig } from '@/store';
import { isAllPlansEnabled } from './constants';
import { useExploreUser, useQueryExplorePlans } from './data/member-and-plans';
import { getDatesFromDateFilter } from './older/dates';
import { useRoutePlanId } from './route-params';
import {
  entityTypeSelector,
  exploreDeviceLocation,
  exploreOrigin,
  exploreReady,
  filtersSelector,
  searchLocationSelector,
  searchQuerySelector,
  selectedDateTimeSelector,
  selectedPlanSelector,
  visibleMapBoundsSelector,
} from './selectors';
import { getRadiusFormatted } from './small-slices';

export const useExploreEntityType = () => useAppSelector(entityTypeSelector);
/** The filters in the form that the query takes. */
export const useExploreQueryFilters = () => useAppSelector(filtersSelector);
export const useExploreSearchQuery = () => useAppSelector(searchQuerySelector);
export const useExploreSearchLocation = () => useAppSelector(searchLocationSelector);
export const useExploreDeviceLocation = () => useAppSelector(exploreDeviceLocation);
export const useExploreReady = () => useAppSelector(exploreReady);
export const useExploreOrigin = () => useAppSelector(exploreOrigin);
/** As the service wrote it, ready to show. */
export const useExploreRadius = () => useAppSelector(getRadiusFormatted);
export const useAllPlans = () => isAllPlansEnabled(useConfig('exploreAllPlans'));

/** The middle of the map's area, while that is what the member searches. */
export const useExploreSearchByArea = () =>
  useAppSelector((state) =>
    visibleMapBoundsSelector(state)?.length ? searchLocationSelector(state) : undefined,
  );

export function useExploreSelectedPlan() {
  const user = useExploreUser();
  const { plans } = useQueryExplorePlans(user);
  const routePlanId = useRoutePlanId(plans);
  const filteredPlanId = useAppSelector(selectedPlanSelector);
  // Once explore is ready the filter alone decides, even if it holds no plan. Before that, the
  // route's plan goes ahead of the member's own.
  const planId = useExploreReady() ? filteredPlanId : (routePlanId ?? user.userPlanId);
  // `selectedPlan` is undefined when the id is not among the offered plans, so callers have to
  // allow for that.
  return { selectedPlan: plans.find(({ id }) => id === planId), offeredPlans: plans };
}

/**
 * The `Date` objects are made anew on each call, so compare them by their time and not by
 * reference.
 */
export function useExploreSelectedDateTime() {
  return getDatesFromDateFilter(useAppSelector(selectedDateTimeSelector));
}
