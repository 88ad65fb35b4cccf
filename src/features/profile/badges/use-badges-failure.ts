/*
 * Reacts to a named failure of a badges query: the trace is stopped with that name, and the failed
 * screen gets translated words that are chosen by the query's error.
 */
import { copyFor, type Failed, translateFeedback, useFailedScreen } from '@/components/feedback';
import { stopTraceOn, useWhen } from '@/components/hooks';
import { useTranslation } from '@/shell/i18n';

type Failure = 'onError' | 'badgesListFail' | 'badgeDetailsFail';

/** Ends the measurement and shows the failure. */
export function useBadgesFailure(trace: string, failure: Failure | undefined, query: Failed) {
  const { t } = useTranslation('code_cross');
  // The check inside the callback narrows the type, as stopTraceOn gets a Failure and not
  // undefined.
  useWhen(failure, () => failure && stopTraceOn(trace, failure));
  useFailedScreen(failure, query, () => translateFeedback(t, copyFor(query.error)));
}
