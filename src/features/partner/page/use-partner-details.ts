import type { RouteParams } from '@/navigation/routes';
import { useQuery } from '@/session/graphql';
import { useUser } from '@/session/user-provider';
import { PerformanceTraces } from '@/shell/helpers';
import { NavigationService, openExplore } from '@/shell/navigation-service';
import { EXPLORE_TRACE_KEYS } from '@/shell/tables';
import { useConfig } from '@/store';
import { toRoutePlan } from '../shared/route-plan';
import { useFailureFeedback } from '../shared/use-failure-feedback';
import { PARTNER_NOT_FOUND } from '../shared/ways-out';
import { PartnerDetailsDocument as PARTNER_DETAILS } from './documents.generated';

type Params = RouteParams['PartnerPage'];

function goToExplore() {
  PerformanceTraces.startTracing(EXPLORE_TRACE_KEYS.EXPLORE_TRANSITION_FROM_PP);
  openExplore({ origin: 'partner_page' });
}

function handlersFor({ partnerId, slug, shareId, plan }: Params) {
  const retry = () =>
    partnerId || slug
      ? NavigationService.navigate({
          name: 'PartnerPage',
          params: { partnerId, slug, shareId, plan },
        })
      : openExplore({ origin: 'partner_page' });
  return {
    networkError: { onClose: goToExplore, onButtonPress: retry },
    customError: {
      onClose: goToExplore,
      onButtonPress: (code: string) => (code === PARTNER_NOT_FOUND ? goToExplore() : retry()),
    },
    unknownError: { onClose: goToExplore, onButtonPress: goToExplore },
  };
}

export function usePartnerDetails(params: Params, returnProfessionalPhotos: boolean) {
  const { partnerId: id, slug, selectedPlanId } = params;
  const plan = toRoutePlan(useUser().user?.planInformation) ?? toRoutePlan(params.plan);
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

  const { data, error, loading, refetch } = useQuery(PARTNER_DETAILS, {
    variables,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const refusal = data?.partnerDetails?.__typename === 'PartnerError' ? data.partnerDetails : null;
  useFailureFeedback(loading ? undefined : (error ?? refusal), handlersFor(params), refetch);

  return { data, error, variables, plan };
}
