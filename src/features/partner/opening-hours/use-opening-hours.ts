/*
 * Loads a partner's opening hours and keeps them up to date through the automatic refresh. The
 * result is reduced to the hours and a failure flag, while the trace and the failure feedback are
 * fed from the same query.
 */
import { useAutoRefresh, useOnFocus } from '@/components/hooks';
import type { RouteParams } from '@/navigation/routes';
import { useQuery } from '@/session/graphql';
import { PerformanceTraces } from '@/shell/helpers';
import { toRoutePlan } from '../shared/route-plan';
import { useFailureFeedback } from '../shared/use-failure-feedback';
import { useFirstContentTrace } from '../shared/use-first-content-trace';
import { PARTNER_OPENING_HOURS_TRACES } from '../traces';
import { OpeningHoursDocument } from './documents.generated';

export function useOpeningHours({ partnerId, plan }: RouteParams['PartnerOpeningHours']) {
  // Reports refetches as loading too, so an earlier failure is withdrawn while a new attempt runs.
  const query = useQuery(OpeningHoursDocument, {
    variables: { id: partnerId },
    notifyOnNetworkStatusChange: true,
  });
  useAutoRefresh(query);
  const { data, error, loading } = query;
  const answer = data?.partnerOpeningHours;
  const hours = answer?.__typename === 'PartnerOpeningHours' ? answer : undefined;
  // An answer of another type counts as a failure like an error does, and an empty answer gets an
  // error of its own. Hours already loaded outweigh an error from a refresh.
  const failure = !loading && !hours && (error ?? answer ?? new Error('The answer is empty'));

  useOnFocus(() => {
    PerformanceTraces.startTracing(PARTNER_OPENING_HOURS_TRACES.TO_FIRST_CONTENT);
  });
  useFirstContentTrace(PARTNER_OPENING_HOURS_TRACES.TO_FIRST_CONTENT, { data, error });
  useFailureFeedback(failure, query, {
    origin: 'partner_opening_hours',
    plan: toRoutePlan(plan),
  });

  return { hours, hasFailed: Boolean(failure) };
}
