/*
 * Loads the data of an app's page and derives from it what the screen shows: the page, whether
 * loading failed, the button and the eligibility type. It combines the query's answer with the
 * session's user, the route parameters and two config flags. It also reports the page view and
 * hands failures to the shared failure screen.
 */
import { useEffect } from 'react';
import { useFailedScreen } from '@/components/feedback';
import { useOnForeground } from '@/components/hooks';
import type { RouteParams } from '@/navigation/routes';
import { useQuery } from '@/session/graphql';
import { useUser } from '@/session/user-provider';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { trackerParamsOf } from '../tracking';
import { useFailureContent } from '../use-failure-content';
import { AppPageDocument } from './documents.generated';

/**
 * Stands in for the server's button when a suspended member is offered payment.
 */
const payFirst = { enabled: true, label: { key: 'activate' } };

export function useAppPage(params: RouteParams['AppPage']) {
  const { slug = '', shareId, origin } = params;
  const { user, userHasPlan } = useUser();
  const contentOf = useFailureContent();
  // Activation can change outside the app, so answers bypass the cache. Status notifications let
  // loading turn true again during a retry, which resets hasFailed.
  const answer = useQuery(AppPageDocument, {
    variables: { slug },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  const { data, error, loading, refresh } = answer;
  // The member may have activated the app outside.
  useOnForeground(() => data && refresh());
  const enableSuspended = useConfig('enableSuspended');
  const enableButton = useConfig('enablePartnerAppsSuspendedActivateButton');
  // An answer without an app counts as no page, so hasFailed becomes true once loading ends.
  const page = data?.appPage?.app ? data.appPage : undefined;
  const hasFailed = !loading && !page;
  // The plan the member came from wins over the one in the session.
  const plan = params.plan ?? user?.planInformation;
  useFailedScreen(hasFailed, answer, (ways) => contentOf(error, ways));

  useEffect(() => {
    // The view is reported only when both are there, as the event needs the app's id and the
    // user's.
    if (!page || !user) return;
    trackEvent('PV_partner_page', {
      ...trackerParamsOf(page.app.id, userHasPlan),
      plan_id: plan?.id,
      plan_title: plan?.title,
      plan_price: plan?.price,
      partner_status: null,
      has_photo: Boolean(page.app.gallery?.length),
      share_id: shareId,
      user_id: user.vantora_id,
      ...(origin && { origin }),
    });
  }, [page, plan, user, userHasPlan, shareId, origin]);

  const isSuspended = data?.userOrders?.orders?.[0]?.conditions?.status === 'SUSPENDED';
  // All four conditions must hold: both flags on, the first order 'SUSPENDED' and no activation
  // key. With a key present the fallback isn't offered. A button from the server always goes
  // first.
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
