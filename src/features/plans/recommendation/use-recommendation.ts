import { useQuery } from '@/session/graphql';
import { useDecision } from '@/shell/experiments';
import { useAppSelector } from '@/store';
import {
  GetUserOfferProductStandardDocument,
  RecommendationPreviewDocument,
} from './documents.generated';
import { getLastVisitedFacilityIds } from './last-visited-facilities';

export function useIntentBasedPlanRecommendation() {
  const { data, loading } = useQuery(GetUserOfferProductStandardDocument);
  const { variationKey } = useDecision(
    'enduser_intent_based_plan_recommendation',
    {},
    { overrideAttributes: { is_product_standard_offer: data?.offer?.isProductStandard === true } },
  );
  const isToggleEnabled =
    variationKey === 'enable_intent_based_recommendation' && data?.user?.hasPlan === false;
  return { isToggleEnabled, loading };
}

/** The cheapest plan that includes all partners that the member has opened lately. */
export function useRecommendationPreviewQuery() {
  const facilityIds = useAppSelector(getLastVisitedFacilityIds);
  const { isToggleEnabled } = useIntentBasedPlanRecommendation();
  const called = isToggleEnabled && facilityIds.length > 0;
  const answer = useQuery(RecommendationPreviewDocument, {
    variables: { partnerIds: [...facilityIds] },
    skip: !called,
  });
  const data = called ? answer.data : undefined;
  return { data, called, facilityIds, hasRecommendation: Boolean(data?.minimumPlan) };
}
