/*
 * Opens the plan management web view on the coverage of one partner. The partner and the selected
 * plan come from the route, whereas the origin is fixed to the partner page.
 */
import { withNivraRebrand } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { device } from '@/platform/device';
import { PlanManagement } from '../webview/plan-management';

function PlansCoverageScreen({ route }: ScreenProps<'PlansCoverage'>) {
  return (
    <PlanManagement
      config={{
        url_id: 'plan_management_partner_coverage',
        partner_id: route.params.partnerId,
        origin: 'partner_page',
        app_version: device.facts.version,
        selected_plan_id: route.params.selectedPlanId,
      }}
    />
  );
}

export default withNivraRebrand(PlansCoverageScreen);
