/*
 * Wraps the queries of the filter bar in hooks and gives their results distinct names.
 * `usePlansQuery` does more than that: the member's profile decides whether the offer is
 * requested, and the offer, the list of plans and the member's own plan are then reduced to one
 * `plansData` and one default plan.
 */
import { ExploreEligibilityOfferDocument } from '@/features/plans';
import { useLazyQuery, useQuery } from '@/session/graphql';
import { PlansDocument } from '../../state/data/documents.generated';
import { useExploreUser } from '../../state/data/member-and-plans';
import type { PlansData } from '../../state/filter-model/types';
import { useExploreFiltersConfigOld } from '../../state/older/filters-config';
import { useRoutePlanId } from '../../state/route-params';
import { ExploreActivitiesDocument, ExploreFiltersV2Document } from './documents.generated';

export function useExploreFiltersQuery({ skip = false } = {}) {
  // `notifyOnNetworkStatusChange` makes `loading` true during a refetch as well, so callers can
  // show a retry.
  const { data, error, loading, refetch } = useQuery(ExploreFiltersV2Document, {
    variables: useExploreFiltersConfigOld(),
    skip,
    notifyOnNetworkStatusChange: true,
  });
  return {
    filtersData: data,
    filtersError: error,
    loadingFilters: loading,
    refetchFilters: refetch,
  };
}

/** Sends no request until `getExploreActivities` is called. */
export function useExploreActivitiesQuery() {
  const [getExploreActivities, { data, error, loading }] = useLazyQuery(ExploreActivitiesDocument);
  return {
    getExploreActivities,
    activitiesData: data,
    activitiesError: error,
    loadingActivities: loading,
  };
}

/**
 * An offer with an empty list of plans counts as no offer.
 */
export const hasOfferPlansData = (data?: PlansData): data is PlansData =>
  Boolean(data?.eligibilityOffer?.plans?.length);

/** The plans of the member's offer, or else all plans, or else only the member's own. */
export function usePlansQuery({ skip = false } = {}) {
  const { user, loading, userPlanId, userPlanName, isFamilyMember } = useExploreUser();
  const eligibilityType = user?.membership?.eligibility?.eligibilityType;

  const list = useQuery(PlansDocument, { skip });
  // Waits for the profile. `'ASSOCIATE'` only fills the required variable: without a type the
  // query is skipped.
  const offer = useQuery(ExploreEligibilityOfferDocument, {
    variables: { eligibilityType: eligibilityType ?? 'ASSOCIATE' },
    skip: skip || !eligibilityType || loading || isFamilyMember,
  });

  const ownPlan = { plans: [{ id: userPlanId ?? '', name: userPlanName ?? '' }] };
  // While neither query has data, this is the member's own plan, in an object that is new in each
  // render.
  const plansData: PlansData = hasOfferPlansData(offer.data) ? offer.data : (list.data ?? ownPlan);
  const routePlanId = useRoutePlanId(plansData.eligibilityOffer?.plans ?? plansData.plans ?? []);
  // A plan from the route wins over the member's own. Family members get no offer request, so only
  // the list can fail for them.
  return {
    defaultPlanId: routePlanId ?? userPlanId,
    plansData,
    plansError: isFamilyMember ? list.error : (offer.error ?? list.error),
    loadingPlans: list.loading || offer.loading,
  };
}
