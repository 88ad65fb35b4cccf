/*
 * Asks the server about the usage statement and turns the answer into the state of its indicator.
 * The answer arrives through the query, an effect passes it to judge, and judge either
 * acknowledges the indicator or sets its eligibility.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useEffect, useEffectEvent } from 'react';
import { useQuery } from '@/session/graphql';
import { UsageStatementFeatureDocument } from './documents.generated';
import { useEntryPointIndicators } from './use-entry-point-indicators';

export const USAGE_STATEMENT_ID = 'usage_statement';

/** Whether the member has a yearly statement of visits, and whether it is marked as new. */
export function useUsageStatement({
  fetchPolicy = 'cache-first',
}: {
  fetchPolicy?: WatchQueryFetchPolicy;
} = {}) {
  const indicator = useEntryPointIndicators({ id: USAGE_STATEMENT_ID });
  const { hasAcknowledged, showIndicator, acknowledge, setEligible, tracking } = indicator;
  // Once the indicator is acknowledged there is nothing left to decide, so no request is made.
  const { data, loading, error, refetch } = useQuery(UsageStatementFeatureDocument, {
    fetchPolicy,
    skip: hasAcknowledged,
  });
  const feature = data?.usageStatementFeature;

  // An effect event sees the latest acknowledge and setEligible, which are new functions on every
  // render. As dependencies they would run the effect after each render.
  const judge = useEffectEvent((answer: NonNullable<typeof feature>) => {
    const { isEnabled, newFeature, hasUsageStatement } = answer;
    // Having a statement already counts as having seen the news. Without one, the dot needs both
    // isEnabled and newFeature.
    if (hasUsageStatement) acknowledge();
    else setEligible(isEnabled && newFeature);
  });
  useEffect(() => {
    if (feature) judge(feature);
  }, [feature]);

  return {
    showFeature: Boolean(feature?.isEnabled),
    showIndicator,
    acknowledge,
    hasAcknowledged,
    loading,
    error,
    refresh: refetch,
    tracking,
  };
}
