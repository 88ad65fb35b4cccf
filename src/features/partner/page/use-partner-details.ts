import type { WaysOut } from '@/components/feedback';
import { useAutoRefresh } from '@/components/hooks';
import type { RouteParams } from '@/navigation/routes';
import { useQuery } from '@/session/graphql';
import { useUser } from '@/session/user-provider';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { NavigationService, openExplore } from '@/shell/navigation-service';
import { useConfig } from '@/store';
import { PARTNER_NOT_FOUND } from '../shared/navigation';
import { toRoutePlan } from '../shared/route-plan';
import { useFailureFeedback } from '../shared/use-failure-feedback';
import { PartnerDetailsDocument } from './documents.generated';

type Params = RouteParams['PartnerPage'];

/** Explore's own screens. */
const EXPLORE = ['Explore', 'ExploreSearch'];

/** Called when the page has closed. Results that lay under it are kept as they were. */
function goToExplore() {
  PerformanceTraces.startTracing(EXPLORE_TRACE_KEYS.EXPLORE_TRANSITION_FROM_PP);
  if (EXPLORE.includes(NavigationService.getCurrentRoute()?.name ?? '')) return;
  openExplore({ origin: 'partner_page' });
}

function handlersFor({ close, leave }: WaysOut, isNamed: boolean) {
  const explore = () => leave(goToExplore);
  const retry = () => (isNamed ? close() : explore());
  return {
    networkError: { onClose: explore, onButtonPress: retry },
    customError: {
      onClose: explore,
      onButtonPress: (code: string) => (code === PARTNER_NOT_FOUND ? explore() : retry()),
    },
    unknownError: { onClose: explore, onButtonPress: retry },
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

  const page = useQuery(PartnerDetailsDocument, {
    variables,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  useAutoRefresh(page);
  const { data, error, loading } = page;
  const refusal = data?.partnerDetails?.__typename === 'PartnerError' ? data.partnerDetails : null;
  useFailureFeedback(!loading && (error ?? refusal), page, (ways) =>
    handlersFor(ways, Boolean(id || slug)),
  );

  return { data, error, variables, plan };
}
