/*
 * Turns the shared queries for the member, the plan list and the eligibility offer into plain
 * values for explore. The result of `useExploreUser` can be passed whole to
 * `useQueryExplorePlans`, which picks its offer by family membership and falls back on the
 * member's own plan. Missing data becomes an empty or one-entry list, so callers can search the
 * lists without a check.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useMemo } from 'react';
import { ExploreEligibilityOfferDocument } from '@/features/plans';
import { QUERY_RETRY, useSharedQuery } from '@/session/graphql';
import { ExploreUserDataDocument, PlansDocument, type PlansQuery } from './documents.generated';

/**
 * One shared array, so that renders without data return the same reference.
 */
const NO_PLANS: NonNullable<PlansQuery['plans']> = [];

export function usePlanList() {
  const { data, loading, error } = useSharedQuery(PlansDocument);
  return { plans: data?.plans ?? NO_PLANS, loading, error };
}

export function useExploreUser(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { data, loading, error, called, refetch } = useSharedQuery(ExploreUserDataDocument, {
    fetchPolicy,
  });
  const { plans } = usePlanList();
  const user = data?.user ?? undefined;
  // The first order decides the plan. Its name comes from the separate plan list, so `userPlanId`
  // can be known while `userPlanName` is still undefined.
  const userPlanId = user?.orders?.[0]?.planId ?? undefined;
  return {
    user,
    userId: user?.id,
    userHasPlan: Boolean(user?.hasPlan),
    userPlanId,
    userPlanName: plans.find(({ id }) => id === userPlanId)?.name,
    isFamilyMember: user?.membership?.eligibility?.eligibilityType === 'FAMILY_MEMBER',
    loading,
    error,
    called,
    refetch,
  };
}

export interface ExplorePlan {
  id: string;
  title: string;
  color?: string | null;
  currency?: string | null;
  currencyPreffix?: string | null;
  currencySuffix?: string | null;
  price?: string | null;
  formattedPrice?: string | null;
  isBillable?: boolean | null;
  freeTrialDays?: number | null;
}

interface Member {
  userPlanId?: string;
  userPlanName?: string;
  isFamilyMember?: boolean;
}

/** The plans on offer to the member. Without an offer, their own plan stands alone. */
export function useQueryExplorePlans({ userPlanId, userPlanName, isFamilyMember }: Member) {
  // The preload asks with the same two eligibility types, so a member without a plan can be
  // answered from the cache.
  const { data, loading } = useSharedQuery(ExploreEligibilityOfferDocument, {
    variables: { eligibilityType: isFamilyMember ? 'FAMILY_MEMBER' : 'ASSOCIATE' },
    context: { retry: QUERY_RETRY },
  });
  const offered = data?.eligibilityOffer?.plans;
  // Callers' effects depend on the list.
  const plans = useMemo((): ExplorePlan[] => {
    // This also holds while the offer loads. The list therefore has at least one entry, with an
    // empty id and title if the member's plan is unknown too.
    if (!offered?.length) {
      return [{ id: userPlanId ?? '', title: userPlanName ?? '', isBillable: true }];
    }
    return offered.map((plan) => ({
      id: plan.id,
      title: plan.name,
      color: plan.color,
      currency: plan.currencyId,
      currencyPreffix: plan.currency?.preffix,
      currencySuffix: plan.currency?.suffix,
      price: plan.totalPriceWithDiscount,
      formattedPrice: plan.totalPriceWithDiscount,
      isBillable: plan.isBillable,
      freeTrialDays: plan.freeTrialDays,
    }));
  }, [offered, userPlanId, userPlanName]);
  return { plans, loading };
}
