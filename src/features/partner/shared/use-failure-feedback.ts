import { useFailedScreen, type WaysOut } from '@/components/feedback';
import { type FailureHandlers, useFrontdoorCustomError } from './use-frontdoor-custom-error';

/** Covers a screen of a partner that can't be had with what went wrong. */
export function useFailureFeedback(
  failure: unknown,
  retry: () => unknown,
  handlersFor: (ways: WaysOut) => FailureHandlers,
) {
  const { getCustomError } = useFrontdoorCustomError('partner_page');
  useFailedScreen(failure, retry, (ways) =>
    getCustomError({ error: failure, ...handlersFor(ways) }),
  );
}
