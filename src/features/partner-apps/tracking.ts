/*
 * Builds the analytics parameters for an app's page, switching journey and step on whether the
 * user has a plan, and shares them through a context.
 */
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

/** Parameters of all events on an app's page. */
export const AppTrackerContext = createContext<ReturnType<typeof trackerParamsOf> | undefined>(
  undefined,
);
