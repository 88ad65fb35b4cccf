/*
 * Runs the main query of the partner page and reports its failures, including an answer that holds
 * no page. The variables are returned with the data and the plan, so that a caller can address the
 * same query again.
 */
import { useAutoRefresh } from '@/components/hooks';
import type { RouteParams } from '@/navigation/routes';
import { useQuery } from '@/session/graphql';
import { useUser } from '@/session/user-provider';
import { useConfig } from '@/store';
import { toRoutePlan } from '../shared/route-plan';
import { useFailureFeedback } from '../shared/use-failure-feedback';
import { PartnerDetailsDocument } from './documents.generated';
import { pageOf } from './types';

type Params = RouteParams['PartnerPage'];

export function usePartnerDetails(params: Params, returnProfessionalPhotos: boolean) {
  const { partnerId: id, slug, selectedPlanId } = params;
  // The plan in the member's account wins; the one passed by the route is used only when the
  // account gives none.
  const plan = toRoutePlan(useUser().user?.planInformation) ?? toRoutePlan(params.plan);
  // Both flags must be on before the query asks for restrictions. They are read ahead of the `&&`,
  // which would otherwise skip the second hook on some renders.
  const hasRestrictionsSection = useConfig('enablePartnerPageProductRestrictions');
  const hasNewRestrictions = useConfig('enableNewProductRestrictionsFeatures');

  const variables = {
    id,
    slug,
    planId: plan?.id,
    selectedPlanId,
    returnProfessionalPhotos,
    enablePartnerSummary: useConfig('enableRatingAndSummaryOnPartnerPage'),
    enableTranslatedPartnerAbout: useConfig('enableTranslatedPartnerAbout'),
    enablePartnerIncludedInYourPlanTag: useConfig('enablePartnerIncludedInYourPlanTag'),
    enablePartnerPageProductRestrictions: hasRestrictionsSection && hasNewRestrictions,
    filters: { id, slug },
  };

  const page = useQuery(PartnerDetailsDocument, {
    variables,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  useAutoRefresh(page);
  const { data, error, loading } = page;
  // With a page this is false. Without one, `partnerDetails` itself is taken as the refusal, or a
  // new error if that is null or undefined too.
  const refusal = !pageOf(data) && (data?.partnerDetails ?? new Error('The answer is empty'));
  useFailureFeedback(!loading && (error ?? refusal), page, { origin: 'partner_page' });

  return { data, error, variables, plan };
}
