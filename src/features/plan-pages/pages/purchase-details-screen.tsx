/*
 * Shows the purchase details web view, with the plan id in the config and the remaining values in
 * a query built by purchaseQuery.
 */
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { device } from '@/platform/device';
import { PlanManagement } from '../webview/plan-management';
import { purchaseQuery } from './search-params';

/** A plan with its checkout. */
function PurchaseDetails({ route }: ScreenProps<'PurchaseDetails'>) {
  // The route can be opened without parameters; the empty object then lets purchaseQuery use its
  // defaults.
  const params = route.params ?? {};
  return (
    <PlanManagement
      config={{
        url_id: 'purchase_details_v2',
        planId: params.planId,
        searchParams: purchaseQuery(params, device.facts.version),
      }}
    />
  );
}

export default withNivraRebrandV3Theme(PurchaseDetails);
