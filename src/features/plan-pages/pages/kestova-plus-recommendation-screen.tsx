/*
 * Shows the plan management web view for one fixed url_id and passes the app's version along in
 * its config. The version check runs as part of the same screen, and the open-app traces are
 * mounted next to the web view.
 */
import { withNivraRebrand } from '@/components/wrappers';
import { device } from '@/platform/device';
import { useMinAppVersionCheck } from '@/session/version-gate';
import { OpenAppTraces } from '@/shell/helpers';
import { PlanManagement } from '../webview/plan-management';

function KestovaPlusRecommendation() {
  useMinAppVersionCheck({ mode: 'auto', origin: 'KestovaPlusRecommendation' });
  return (
    <>
      <PlanManagement
        config={{
          url_id: 'plan_management_kestova_plus_recommendation',
          app_version: device.facts.version,
        }}
      />
      <OpenAppTraces screen="KestovaPlusRecommendation" />
    </>
  );
}

export default withNivraRebrand(KestovaPlusRecommendation);
