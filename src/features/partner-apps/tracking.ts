import { createContext } from 'react';

export function trackerParamsOf(appId: string, userHasPlan: boolean) {
  return {
    partner_id: appId,
    partner_type: 'app',
    journey: userHasPlan ? 'enjoyment' : 'activation',
    step: userHasPlan ? 'find_an_activity' : 'find_a_plan',
    feature: 'app_page',
  };
}

/** What every event on an app's page carries. */
export const AppTrackerContext = createContext<ReturnType<typeof trackerParamsOf> | undefined>(
  undefined,
);
