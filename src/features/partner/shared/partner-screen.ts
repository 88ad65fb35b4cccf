import type { ComponentType } from 'react';
import { JOURNEYS, OWNERS, withErrorBoundary } from '@/components/error-boundary';
import { withNivraRebrandV3Theme } from '@/components/wrappers';

const owners = { teamOwner: OWNERS.PartnerContent, journey: JOURNEYS.Partner };

/** `reportedParams` are the route's parameters that tell an error report which partner it was. */
export function asPartnerScreen<Props extends object>(
  Screen: ComponentType<Props>,
  reportedParams: readonly string[],
) {
  return withErrorBoundary(withNivraRebrandV3Theme(Screen), {
    ...owners,
    tags: owners,
    routeParamsToSetAsContextOnError: reportedParams,
  });
}
