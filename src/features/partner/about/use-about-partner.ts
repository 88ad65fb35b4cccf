/*
 * Loads the about page and reduces the query to three things: the page, whether loading failed,
 * and a way back to the partner page. The same result drives the failure feedback and the trace
 * that measures the time to the first content.
 */
import { useOnMount, useOnRefocus } from '@/components/hooks';
import type { ScreenProps } from '@/navigation/routes';
import { useQuery } from '@/session/graphql';
import { PerformanceTraces } from '@/shell/helpers';
import { returnToPartnerPage } from '../shared/navigation';
import { useFailureFeedback } from '../shared/use-failure-feedback';
import { useFirstContentTrace } from '../shared/use-first-content-trace';
import { ABOUT_PARTNER_TRACES } from '../traces';
import { AboutPartnerDocument } from './documents.generated';

export function useAboutPartner(
  { route: { params }, navigation }: ScreenProps<'AboutPartner'>,
  includeTexts: boolean,
) {
  const { partnerId, plan } = params;
  // Without notifyOnNetworkStatusChange, loading would stay false during a refetch, and the old
  // failure would stand until the new answer.
  const query = useQuery(AboutPartnerDocument, {
    variables: {
      id: partnerId,
      includeDescription: includeTexts,
      includeImportantInformation: includeTexts,
    },
    notifyOnNetworkStatusChange: true,
  });
  const { data, error, loading } = query;
  const answer = data?.aboutPartner;
  const page = answer?.__typename === 'AboutPartnerPage' ? answer : undefined;
  // False while loading or once there is a page. Otherwise the query's error comes first, then an
  // answer of another type, then a new error for an empty answer, so a finished load without a
  // page always gives a truthy failure.
  const failure = !loading && !page && (error ?? answer ?? new Error('The answer is empty'));

  // Starts the measurement at the first opening, even if the answer is cached.
  const startTracing = () => PerformanceTraces.startTracing(ABOUT_PARTNER_TRACES.TO_FIRST_CONTENT);
  useOnMount(startTracing);
  // Coming back measures again only while there is no page; with one, the content is already on
  // show.
  useOnRefocus(() => !page && startTracing());
  useFirstContentTrace(ABOUT_PARTNER_TRACES.TO_FIRST_CONTENT, { data, error });

  useFailureFeedback(failure, query, { origin: 'partner_page' });

  const leave = () => returnToPartnerPage(navigation, { partnerId, plan });
  return { page, hasFailed: Boolean(failure), leave };
}
