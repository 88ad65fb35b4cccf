/*
 * Reports page views and submitted answers for the screens where a member picks activities. The
 * page view hook also returns its parameters, and the events hook spreads them into the
 * submission, so both events name the same screen, user and visit.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useUser } from '@/session/user-provider';
import { camelCaseToSnakeCase } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';

export interface VisitIds {
  partnerId: string;
  productId?: string | null;
  transactionalId?: string | null;
}

/** Sends a page view for each visit, and returns its parameters. */
export function useActivitiesPageView(
  event: 'PV_select_activities' | 'PV_activities_search',
  { partnerId, productId, transactionalId }: VisitIds,
) {
  const screen = camelCaseToSnakeCase(useRoute().name);
  const userId = useUser().user?.id;

  // The effect depends on the single ids and not on the visit object. A caller may therefore pass
  // a new object on each render, and the view is sent again only when a value has changed.
  useEffect(() => {
    trackEvent(event, paramsOf(screen, userId, { partnerId, productId, transactionalId }));
  }, [event, screen, userId, partnerId, productId, transactionalId]);

  return paramsOf(screen, userId, { partnerId, productId, transactionalId });
}

const paramsOf = (screen: string, userId: string | undefined, visit: VisitIds) => ({
  feature: 'select_activities',
  screen,
  user_id: userId,
  partner_id: visit.partnerId,
  product_id: visit.productId,
  transactional_id: visit.transactionalId,
});

interface Submission {
  activities: { activityId: string }[];
  customActivities: { customActivity: string }[];
  error?: string;
}

export function useSelectedActivitiesEvents(visit: VisitIds) {
  const params = useActivitiesPageView('PV_select_activities', visit);
  return {
    // `error` is left out of the event when it is missing or empty, so its presence marks a failed
    // submission.
    trackSubmittedActivities: ({ activities, customActivities, error }: Submission) =>
      trackEvent('select_activities_submitted', {
        ...params,
        activities,
        custom_activities: customActivities,
        ...(error ? { error } : {}),
      }),
  };
}
