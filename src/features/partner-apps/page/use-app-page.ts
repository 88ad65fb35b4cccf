import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useWhen } from '@/components/hooks';
import type { RouteParams } from '@/navigation/routes';
import { useQuery } from '@/session/graphql';
import { useUser } from '@/session/user-provider';
import { openExplore } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { trackerParamsOf } from '../tracking';
import { useFailureFeedback } from '../use-failure-feedback';
import { AppPageDocument as APP_PAGE } from './documents.generated';

const payFirst = { enabled: true, label: { key: 'activate' } };

function useFailure(
  error: unknown,
  hasFailed: boolean,
  { slug, plan, origin }: RouteParams['AppPage'],
) {
  const navigation = useNavigation();
  const showFailure = useFailureFeedback();

  function leave() {
    // Members with apps only, or without an employer, have no Explore to go to.
    const { routeNames = [] } = navigation.getState() ?? {};
    const hasExplore = routeNames.some((name) => name === 'Explore' || name === 'Home');
    navigation.dispatch(StackActions.popToTop());
    if (origin !== 'AppsList' && hasExplore) {
      openExplore({ origin: 'app_page', plan });
    }
  }

  function retry() {
    navigation.goBack();
    navigation.dispatch(StackActions.replace('AppPage', { plan, slug }));
  }

  useWhen(hasFailed, () => showFailure(error, { retry, leave }));
}

export function useAppPage(params: RouteParams['AppPage']) {
  const { slug = '', shareId, origin } = params;
  const { user, userHasPlan } = useUser();
  const { data, error, loading } = useQuery(APP_PAGE, {
    variables: { slug },
    fetchPolicy: 'no-cache',
  });
  const enableSuspended = useConfig('enableSuspended');
  const enableButton = useConfig('enablePartnerAppsSuspendedActivateButton');
  const page = data?.appPage;
  const hasFailed = !loading && !page;
  const plan = params.plan ?? user?.planInformation;
  useFailure(error, hasFailed, params);

  useEffect(() => {
    if (!page || !user) return;
    trackEvent('PV_partner_page', {
      ...trackerParamsOf(page.app.id, userHasPlan),
      plan_id: plan?.id,
      plan_title: plan?.title,
      plan_price: plan?.price,
      partner_status: null,
      has_photo: page.app.gallery.length > 0,
      share_id: shareId,
      user_id: user.vantora_id,
      ...(origin && { origin }),
    });
  }, [page, plan, user, userHasPlan, shareId, origin]);

  const isSuspended = data?.userOrders?.orders?.[0]?.conditions?.status === 'SUSPENDED';
  const offersPayment = enableSuspended && enableButton && isSuspended && !page?.activationKey;
  return {
    page,
    hasFailed,
    userId: user?.vantora_id,
    trackerParams: page && user ? trackerParamsOf(page.app.id, userHasPlan) : undefined,
    button: page?.button ?? (offersPayment ? payFirst : undefined),
    eligibilityType:
      user?.planInformation?.eligibilityType ?? data?.userOrders?.eligibility?.eligibilityType,
  };
}
