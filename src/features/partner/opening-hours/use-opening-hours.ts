import type { WaysOut } from '@/components/feedback';
import { useAutoRefresh, useOnFocus } from '@/components/hooks';
import type { ScreenProps } from '@/navigation/routes';
import { useQuery } from '@/session/graphql';
import { PerformanceTraces } from '@/shell/helpers';
import { openExplore } from '@/shell/navigation-service';
import { PARTNER_NOT_FOUND, returnToPartnerPage } from '../shared/navigation';
import { toRoutePlan } from '../shared/route-plan';
import { useFailureFeedback } from '../shared/use-failure-feedback';
import { useFirstContentTrace } from '../shared/use-first-content-trace';
import { PARTNER_OPENING_HOURS_TRACES } from '../traces';
import { OpeningHoursDocument } from './documents.generated';

function handlersFor(
  { route: { params }, navigation }: ScreenProps<'PartnerOpeningHours'>,
  ways: WaysOut,
) {
  const { partnerId, plan } = params;
  const explore = () =>
    ways.leave(() => openExplore({ origin: 'partner_opening_hours', plan: toRoutePlan(plan) }));
  const leave = () => ways.leave(() => returnToPartnerPage(navigation, { partnerId, plan }));
  const retry = () => ways.close();
  const unlessGone = (handler: () => void) => (code: string) =>
    code === PARTNER_NOT_FOUND ? explore() : handler();
  return {
    networkError: { onClose: leave, onButtonPress: retry },
    customError: { onClose: unlessGone(leave), onButtonPress: unlessGone(retry) },
    unknownError: { onClose: leave, onButtonPress: retry },
  };
}

export function useOpeningHours(props: ScreenProps<'PartnerOpeningHours'>) {
  const query = useQuery(OpeningHoursDocument, {
    variables: { id: props.route.params.partnerId },
    notifyOnNetworkStatusChange: true,
  });
  useAutoRefresh(query);
  const { data, error, loading } = query;
  const answer = data?.partnerOpeningHours;
  const hours = answer?.__typename === 'PartnerOpeningHours' ? answer : undefined;
  const failure = !loading && !hours && (error ?? answer ?? new Error('The answer is empty'));

  useOnFocus(() => {
    PerformanceTraces.startTracing(PARTNER_OPENING_HOURS_TRACES.TO_FIRST_CONTENT);
  });
  useFirstContentTrace(PARTNER_OPENING_HOURS_TRACES.TO_FIRST_CONTENT, { data, error });
  useFailureFeedback(failure, query, (ways) => handlersFor(props, ways));

  return { hours, hasFailed: Boolean(failure) };
}
