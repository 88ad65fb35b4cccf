/*
 * Hosts the plan catalogue web view and gets the explore feature ready behind it. Route parameters
 * become the query of the web view through catalogueQuery, while effects end the start-up trace
 * and preload the explore queries.
 */
import { useEffect } from 'react';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import {
  ExploreSearchProvider,
  preloadExploreQueries,
  Tracker,
  useExploreFiltersConfigOld,
} from '@/features/explore';
import type { ScreenProps } from '@/navigation/routes';
import { device } from '@/platform/device';
import { useMinAppVersionCheck } from '@/session/version-gate';
import { OpenAppTraces, PerformanceTraces } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';
import { RepurchaseShortcut } from '../repurchase/repurchase-shortcut';
import { PlanManagement } from '../webview/plan-management';
import { catalogueQuery } from './search-params';

const NATIVE_START_TRACE = 'app_start_to_home_scene';

/** The first screen for members without a plan. */
function PlanManagementScreen({ route: { params } }: ScreenProps<'FindAPlan'>) {
  const { includeFilters } = useExploreFiltersConfigOld();

  // Runs once per mount. The attribute goes on before the trace stops, and the page view is not
  // sent again when the parameters change.
  useEffect(() => {
    PerformanceTraces.putAttribute(NATIVE_START_TRACE, 'type', 'member');
    PerformanceTraces.stopTracing(NATIVE_START_TRACE);
    trackEvent('PVPlanManagement');
  }, []);
  // Preloads again whenever includeFilters changes, as the queries depend on it.
  useEffect(() => {
    preloadExploreQueries({ includeFilters });
  }, [includeFilters]);
  useMinAppVersionCheck({ mode: 'auto', origin: 'MemberHome' });

  // A different planId changes the key, so the web view is mounted afresh instead of being updated
  // in place.
  return (
    <>
      <PlanManagement
        key={params.planId}
        config={{
          url_id: 'plan_management',
          searchParams: catalogueQuery(params, device.facts.version),
        }}
        customTracing="webview_plan_management_auth"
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
