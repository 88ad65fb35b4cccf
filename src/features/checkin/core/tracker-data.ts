/*
 * Gathers the member and plan data that go along with tracking events. `useDefaultTrackings`
 * builds on `useUserTrackerData` and adds where the member stands, depending on whether there is a
 * plan.
 */
import { getEligibilityType, useUser } from '@/session/user-provider';

export function useUserTrackerData() {
  const { user } = useUser();
  // Without a user or a plan the fields below are undefined, and no call fails.
  const plan = user?.planInformation;
  return {
    trackerData: {
      user_id: user?.vantora_id,
      user_plan_id: plan?.id,
      user_company_id: user?.companyAssociations?.[0]?.clientId,
      plan_title: plan?.title,
      plan_currency: {
        currencyPrefix: plan?.currencyPreffix,
        currencySuffix: plan?.currencySuffix,
      },
      plan_price: plan?.price,
      has_free_trial: plan?.inTrialPeriod,
    },
  };
}

/** The member's data for all events of booking a class. */
export function useDefaultTrackings() {
  const { user, userHasPlan } = useUser();
  const { trackerData } = useUserTrackerData();
  return {
    // Uses the user of the last render. With a plan the event says `booking`, `enjoyment` and
    // `subscriber`; without one, `find_a_plan`, `activation` and `member`.
    getDefaultTrackings: () => ({
      user_id: trackerData.user_id,
      plan_id: trackerData.user_plan_id,
      plan_title: trackerData.plan_title,
      has_free_trial: trackerData.has_free_trial,
      step: userHasPlan ? 'booking' : 'find_a_plan',
      journey: userHasPlan ? 'enjoyment' : 'activation',
      user_status: userHasPlan ? 'subscriber' : 'member',
      eligibility_type: getEligibilityType(user),
      client_id: trackerData.user_company_id,
    }),
  };
}

export const checkinWalkinDataTracker = {
  step: 'checkin',
  journey: 'enjoyment',
  feature: 'checkin',
  partner_type: 'facilities',
} as const;
