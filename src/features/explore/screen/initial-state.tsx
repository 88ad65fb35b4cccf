/*
 * Turns the parameters of Explore's route into filters and search variables in the store. The
 * first search waits until the position has settled and the plan list is there if it is needed,
 * and then one dispatch writes the filters and marks the variables as ready. Until then the member
 * can already type or filter, so the choices at mounting are kept and compared with those at the
 * first search. Later navigations bypass this wait and apply their filters directly. The component
 * also moves the plan filter along when the member's own plan changes.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useToday, useWhen } from '@/components/hooks';
import { useQuery } from '@/session/graphql';
import { store, useAppDispatch, useConfig } from '@/store';
import { ExploreActivitiesDocument } from '../filters/loading/documents.generated';
import { OriginType } from '../state/constants';
import { useExploreUser, useQueryExplorePlans } from '../state/data/member-and-plans';
import { exploreFilters } from '../state/filter-model/selectors';
import { useAllPlans } from '../state/hooks';
import { getDefaultFilters, getDefaultPlanId } from '../state/older/default-filters';
import { useFilterGroupsOld } from '../state/older/groups';
import { type OldFilters, setDefaultFiltersOld } from '../state/older/slice';
import { getPlanId, transformExploreParams } from '../state/older/transform';
import {
  useExploreFiltersOld,
  useExploreFiltersStateOld,
} from '../state/older/use-explore-filters-old';
import { useRouteDate, useRoutePlanId } from '../state/route-params';
import {
  getSimilarPartnerStorage,
  handleExpireSimilarPartners,
} from '../state/similar-partner-memory';
import { useStories } from '../state/use-stories';
import { setVariables } from '../state/variables';
import { useOpeningPosition } from './opening-position';
import { useExploreParams } from './route';

/**
 * The result is undefined as long as there is no data, so the code that builds the filters has to
 * cope with a missing list.
 */
function useExploreActivities({ skip = false } = {}) {
  return useQuery(ExploreActivitiesDocument, { skip }).data?.exploreAllActivities;
}

function useTriggerZeroResults() {
  return { fallbacks: useConfig('exploreFallbackAllPlans') ? ['EXPANDED'] : [] };
}

/** The filters that the route's parameters ask for. Unknown values are ignored. */
function useRouteFilters() {
  const params = useExploreParams();
  const date = useRouteDate();
  const allPlans = useAllPlans();
  const user = useExploreUser();
  const { plans, loading } = useQueryExplorePlans(user);
  const filtersGroups = useFilterGroupsOld();
  const routePlanId = useRoutePlanId(plans);
  const exploreAllActivities = useExploreActivities({ skip: !params.activities });

  // Works with the values of the latest render, so it has to be called when the filters are needed
  // rather than once in advance. The plan ID that was matched against the plan list replaces the
  // raw one from the route, and an entity without a filter group is dropped. The default plan
  // filter is off in one case: no plan ID was found, the member has no plan, and all plans are
  // allowed.
  function getRouteFilters() {
    const { userPlanId, userHasPlan } = user;
    const route = { params: { ...params, planId: routePlanId } };
    const planId = getDefaultPlanId({ route, userPlanId, plans, allPlans });
    return getDefaultFilters({
      ...params,
      date,
      entity: filtersGroups.has(params.entity ?? '') ? params.entity : undefined,
      planId,
      filtersGroups,
      exploreAllActivities,
      enablePlanDefaultFilter: Boolean(planId) || userHasPlan || !allPlans,
    });
  }

  // Tells whether the filters depend on the plan list. With a plan in the route they do unless it
  // is the member's own: route plan "a" and own plan "b" have to wait while the list loads, "b"
  // and "b" do not. Without a plan in the route, the list matters if the member has no plan and
  // all plans are not allowed.
  const needsOffer = params.planId
    ? params.planId !== user.userPlanId
    : !user.userPlanId && !allPlans;
  return { getRouteFilters, isPlanKnown: !(needsOffer && loading) };
}

/**
 * Further variables of the search: the kinds of results that the service may add, and the partner
 * for suggestions.
 */
function useExtras() {
  const { fallbacks } = useTriggerZeroResults();
  const { getCounterStories, reachDefaultVisualizationLimit } = useStories();
  const hasClusters = useConfig('enableExploreClusterWidgets');
  const hasExclusivePartners = useConfig('enableExclusivePartners');
  const daysToExpire = Number(useConfig('similarPartnersDaysCount'));

  // Runs when the search starts, so the story counters and the remembered partner are read at that
  // moment and not at rendering. One story check decides two things: if it is true, the story
  // widget is requested and the widget order is not switched. An expired partner is left out of
  // the search.
  return function getExtras() {
    const showsStory = reachDefaultVisualizationLimit();
    const storageSimilarPartners = getSimilarPartnerStorage();
    const isExpired = handleExpireSimilarPartners({ daysToExpire, storageSimilarPartners });
    return {
      useFallbacks: fallbacks,
      switchWidgetsOrder: !showsStory,
      metadata: { storyWidgetImpressions: getCounterStories() },
      enableBetaFeature: [
        ...(hasClusters ? ['clusters_widget'] : []),
        ...(showsStory ? ['story_widget'] : []),
        ...(hasExclusivePartners ? ['exclusive_partners_widget'] : []),
      ],
      lastVisitedPartnerID: isExpired ? undefined : storageSimilarPartners?.partnerId,
    };
  };
}

/**
 * Reads the store directly, so the calling component does not render again on each change and an
 * effect still gets the latest values.
 */
function currentChoices() {
  const { exploreVariables, exploreFilters_Old } = store.getState();
  const { searchQuery, origin } = exploreVariables;
  return { searchQuery, origin, filters: exploreFilters_Old.filters };
}

/** Adds the default plan to filters that were chosen before it was known. */
function withPlan(chosen: OldFilters, { plans }: OldFilters): OldFilters {
  // Returns the same object if there is no default plan or the member has already picked a plan.
  // Otherwise it copies the filters and leaves the original in the store untouched.
  return !plans || getPlanId(chosen.plans) ? chosen : { ...chosen, plans };
}

function useSetInitialState() {
  const dispatch = useAppDispatch();
  const { query, navigatedAt, renderMode } = useExploreParams();
  const { getRouteFilters, isPlanKnown } = useRouteFilters();
  const getExtras = useExtras();
  const { applyFilter, leavePassedDays } = useExploreFiltersOld();
  const { isSettled, deviceLocation } = useOpeningPosition();
  // The choices at mounting, against which the first search detects what the member has changed
  // since. It is a ref because nothing is drawn from it.
  const atOpening = useRef<ReturnType<typeof currentChoices>>(undefined);
  const hasFetched = useRef(false);

  // A route without a query leaves the stored text as it is.
  useEffect(() => {
    if (query !== undefined) dispatch(setVariables({ searchQuery: query }));
  }, [query, dispatch]);

  // The trigger is the time of the navigation, not the parameters, so opening Explore again with
  // equal parameters still applies them. A render mode other than the map, or none, counts as the
  // list.
  useWhen(navigatedAt, () => {
    const originType = renderMode === OriginType.MAP ? OriginType.MAP : OriginType.LIST;
    applyFilter({ newFilters: getRouteFilters(), originType, query });
  });

  // Both filter models hold dates, so each has to drop the days that have passed.
  useWhen(useToday(), () => {
    leavePassedDays();
    dispatch(exploreFilters.leavePassedDays());
  });

  // Has to stay below the effect that stores the route's query. Effects run in the order of their
  // declaration, so the snapshot already contains that text and it does not count as the member's
  // choice.
  useEffect(() => {
    atOpening.current = currentChoices();
  }, []);

  /**
   * Starts the first search. A text, filter or map that the member chose in the meantime takes
   * precedence over the route.
   */
  const initialFetch = useEffectEvent(() => {
    // The comparison is by identity. A filters object that was replaced counts as chosen even if
    // its content is equal, while text and origin are compared as plain values.
    const now = currentChoices();
    const isChosen = (what: keyof typeof now) => now[what] !== atOpening.current?.[what];
    const defaults = getRouteFilters();
    // Example: a member picks a date while the plans still load. The date stays, and the default
    // plan is added because the chosen filters have none.
    const filters = isChosen('filters') ? withPlan(now.filters, defaults) : defaults;
    const search = transformExploreParams({ filters });
    // The stored filters and the variables come from the same object, so the filter controls and
    // the search agree. The position is spread in if there is one, so that a missing one adds no
    // undefined entry.
    dispatch([
      setDefaultFiltersOld(filters),
      setVariables({
        filters: search.filters,
        entityType: search.entityType,
        ...getExtras(),
        ...(deviceLocation && { deviceLocation }),
        origin: isChosen('origin') ? now.origin : OriginType.LIST,
        searchQuery: isChosen('searchQuery') ? now.searchQuery : (query ?? ''),
        ready: true,
      }),
    ]);
  });
  // The ref lets the first search run once, even though the effect runs again whenever one of its
  // dependencies changes. A position that arrives after that search, for example because the
  // member answered late, updates just this one variable and leaves the filters alone.
  useEffect(() => {
    if (hasFetched.current) {
      if (deviceLocation) dispatch(setVariables({ deviceLocation }));
    } else if (isSettled && isPlanKnown) {
      hasFetched.current = true;
      initialFetch();
    }
  }, [isSettled, isPlanKnown, deviceLocation, dispatch]);
}

/** Updates the plan filter when it is the member's own plan and the member gets another one. */
function useFollowOwnPlan() {
  const { userPlanId } = useExploreUser();
  const { plans } = useExploreFiltersStateOld();
  const { updateAction } = useExploreFiltersOld();
  // The own plan at the previous run. It is needed to tell a filter that follows the own plan from
  // one that was set to another plan.
  const known = useRef(userPlanId);
  const follow = useEffectEvent(() => {
    // Example: the own plan changes from "a" to "b". A filter on "a" moves to "b", and a filter on
    // "c" stays. If no own plan was known before, nothing moves.
    const isChosen = Boolean(known.current) && getPlanId(plans) === known.current;
    if (userPlanId && plans && isChosen)
      updateAction({ ...plans, value: { id: userPlanId } }, false, false);
    // Has to come after the comparison, which needs the previous plan. It is also updated when the
    // filter stays, so that the next change is compared with the right plan.
    known.current = userPlanId;
  });
  // Depends on the own plan alone: a plan that the member picks in the filter must not start this.
  useEffect(() => follow(), [userPlanId]);
}

/**
 * Draws nothing. Turns the route's parameters into a search, at first and after each new
 * navigation.
 */
export function InitialState() {
  useSetInitialState();
  useFollowOwnPlan();
  return null;
}
