import { useEffect, useEffectEvent } from 'react';
import { NavigationService } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';

export const DEFAULT_EVENT_PARAMS = {
  journey: 'purchase_primary',
  feature: 'plan_recommendation',
  has_plan: false,
  user_status: 'member',
};

interface PageViewTrackerProps {
  eventName: string;
  params: Record<string, unknown>;
}

export function PageViewTracker({ eventName, params }: PageViewTrackerProps) {
  const send = useEffectEvent((name: string) => trackEvent(name, params));
  useEffect(() => send(eventName), [eventName]);
  return null;
}

export function selectPlan(planId: string, { label, origin }: { label: string; origin: string }) {
  trackEvent('plan_selected', {
    ...DEFAULT_EVENT_PARAMS,
    selected_plan_id: planId,
    screen: 'plan_recommendation',
    label,
  });
  NavigationService.navigate({ name: 'PurchaseDetails', params: { planId, origin } });
}
