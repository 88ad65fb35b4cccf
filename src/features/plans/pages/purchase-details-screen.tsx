import { usePreventRemove } from '@react-navigation/native';
import { use, useState } from 'react';
import { MirelNavigationContext } from '@/components/stack';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { device } from '@/platform/device';
import { useUser } from '@/session/user-provider';
import { fieldsOf, filledTextOf } from '@/shell/helpers';
import { PlanManagement } from '../webview/plan-management';
import { purchaseQuery } from './search-params';

/**
 * A plan with its checkout. When a member leaves after buying, the screens for the new plan open.
 */
function PurchaseDetails({ navigation, route }: ScreenProps<'PurchaseDetails'>) {
  const { remountStack } = use(MirelNavigationContext);
  const { user } = useUser();
  const [firstOrderId] = useState(user?.orders?.[0]?.id);
  const [orderId, setOrderId] = useState<string>();
  const params = route.params ?? {};

  usePreventRemove(orderId !== undefined && orderId !== firstOrderId, ({ data: { action } }) => {
    // Signing out resets the navigation, which must not be prevented.
    if (action.type === 'RESET') navigation.dispatch(action);
    else remountStack({ using: { screen: 'Explore', params: { origin: 'PurchaseDetails' } } });
  });

  return (
    <PlanManagement
      config={{
        url_id: 'purchase_details_v2',
        planId: params.planId,
        searchParams: purchaseQuery(params, device.facts.version),
      }}
      onMessage={({ type, data }) => {
        if (type === 'userInfo') setOrderId(filledTextOf(fieldsOf(data).orderId));
      }}
    />
  );
}

export default withNivraRebrandV3Theme(PurchaseDetails);
