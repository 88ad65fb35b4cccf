import {
  copyFor,
  handleUnknownError,
  translateFeedback,
  useFailedScreen,
} from '@/components/feedback';
import { stopTraceOn, useWhen } from '@/components/hooks';
import { useTranslation } from '@/shell/i18n';

type Failure = 'onError' | 'badgesListFail' | 'badgeDetailsFail';

/** Ends the measurement and shows the failure. Both buttons return to the previous screen. */
export function useBadgesFailure(
  trace: string,
  failure: Failure | undefined,
  error: unknown,
  refetch: () => unknown,
) {
  const { t } = useTranslation('code_cross');
  useWhen(failure, () => failure && stopTraceOn(trace, failure));
  useFailedScreen(failure, refetch, ({ leave }) => {
    const ways = { onButtonPress: () => leave(), onClose: () => leave() };
    return translateFeedback(t, handleUnknownError({ ...copyFor(error), ...ways }));
  });
}
