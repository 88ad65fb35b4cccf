/*
 * Turns the signed-in member's query result into the id and attributes by which experiments are
 * decided. Absent data still gives a complete user, with empty texts and false flags.
 */
import { useQuery } from '@apollo/client/react';
import { device } from '@/platform/device';
import type { ExperimentUser } from './client';
import { OptimizelyUserDataDocument, type OptimizelyUserDataQuery } from './documents.generated';

/** The service compares texts: what is absent, empty or zero counts as "". */
const toText = (value: unknown) => (value ? String(value) : '');

function toExperimentUser(user?: OptimizelyUserDataQuery['user']): ExperimentUser {
  const eligibility = user?.membership?.eligibility;
  // Only the first order counts. Without one, plan_id is "" and has_plan is false.
  const planId = user?.orders?.[0]?.planId;
  return {
    id: toText(user?.id),
    attributes: {
      client_id: toText(eligibility?.clientId),
      country: toText(user?.country),
      eligibility_type: toText(eligibility?.eligibilityType),
      former_client_id: toText(eligibility?.formerClientId),
      in_trial: user?.planInformation?.inTrialPeriod ?? false,
      plan_id: toText(planId),
      plan_title: toText(user?.planInformation?.title),
      has_plan: Boolean(planId),
      app_version: device.facts.version,
    },
  };
}

/**
 * While loading or after an error the user may be an empty one, so callers check both before they
 * introduce it to the service.
 */
export function useCustomOptimizelyUser() {
  const { data, loading, error } = useQuery(OptimizelyUserDataDocument, {});
  return { user: toExperimentUser(data?.user), loading, error };
}
