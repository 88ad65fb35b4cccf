import { useApolloClient } from '@apollo/client/react';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOnForeground, useOnRefocus, useWhenInFront } from '@/components/hooks';
import { MirelNavigationContext } from '@/components/stack';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import {
  ExploreSearchProvider,
  preloadExploreQueries,
  Tracker,
  useExploreFiltersConfigOld,
} from '@/features/explore';
import type { ScreenProps } from '@/navigation/routes';
import { device } from '@/platform/device';
import { settle } from '@/session/graphql';
import { UserProviderDocument, useUser } from '@/session/user-provider';
import { useMinAppVersionCheck } from '@/session/version-gate';
import {
  fieldsOf,
  filledTextOf,
  OpenAppTraces,
  PerformanceTraces,
  startPolling,
} from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import { RepurchaseShortcut } from '../repurchase/repurchase-shortcut';
import type { PageMessage } from '../webview/bridge';
import { PlanManagement } from '../webview/plan-management';
import { catalogueQuery } from './search-params';

const NATIVE_START_TRACE = 'app_start_to_home_scene';

/**
 * Opens the subscriber's screens if the member has bought a plan since the stored status. The page
 * that tells of the purchase stays until the member leaves it. Returns what follows the messages.
 */
function useLeaveOnceSubscribed() {
  const { userInfo, remountStack } = use(MirelNavigationContext);
  const client = useApolloClient();
  const isBehind = useUser().userHasPlan && userInfo?.hasPlan === false;
  /** What the page has told since the last one was ready. */
  const told = useRef<{ isSending?: boolean; orderId?: string }>({});
  const [purchase, setPurchase] = useState<'none' | 'sent' | 'shown' | 'left'>('none');
  // The member may have bought the plan on another screen or outside the app.
  const update = () =>
    settle(client.query({ query: UserProviderDocument, fetchPolicy: 'network-only' }));
  useOnRefocus(update);
  useOnForeground(update);
  useWhenInFront(isBehind && purchase !== 'shown', () =>
    remountStack(purchase === 'none' ? {} : { using: { screen: 'Explore' } }),
  );
  const poll = useEffectEvent(update);
  useEffect(() => {
    if (purchase === 'sent') return startPolling(1000, () => poll());
  }, [purchase]);

  return ({ type, data }: PageMessage) => {
    if (type === 'sending') told.current.isSending = true;
    if (type === 'userInfo') told.current.orderId = filledTextOf(fieldsOf(data).orderId);
    if (type !== 'ready') return;
    const { isSending, orderId } = told.current;
    told.current = {};
    setPurchase((before) => {
      if (orderId) return 'shown';
      if (before === 'shown' || before === 'left') return 'left';
      return isSending ? 'sent' : 'none';
    });
    void update();
  };
}

/** The first screen for members without a plan. */
function PlanManagementScreen({ route: { params } }: ScreenProps<'FindAPlan'>) {
  const { includeFilters } = useExploreFiltersConfigOld();

  useEffect(() => {
    PerformanceTraces.putAttribute(NATIVE_START_TRACE, 'type', 'member');
    PerformanceTraces.stopTracing(NATIVE_START_TRACE);
    trackEvent('PVPlanManagement');
  }, []);
  useEffect(() => {
    preloadExploreQueries({ includeFilters });
  }, [includeFilters]);
  useMinAppVersionCheck({ mode: 'auto', origin: 'MemberHome' });
  const followPage = useLeaveOnceSubscribed();

  return (
    <>
      <PlanManagement
        key={params.planId}
        config={{
          url_id: 'plan_management',
          searchParams: catalogueQuery(params, device.facts.version),
        }}
        customTracing="webview_plan_management_auth"
        onMessage={followPage}
      />
      <RepurchaseShortcut />
      <ExploreSearchProvider>
        <Tracker />
      </ExploreSearchProvider>
      <OpenAppTraces screen="PlanManagement" type="member" />
    </>
  );
}

export default withNivraRebrandV3Theme(PlanManagementScreen);
