import {
  type Failed,
  type FailureHandlers,
  useFailedScreen,
  useFrontdoorCustomError,
  type WaysOut,
} from '@/components/feedback';

/** Opens the feedback screen over a partner's screen that can't be loaded. */
export function useFailureFeedback(
  failure: unknown,
  query: Failed,
  handlersFor: (ways: WaysOut) => FailureHandlers,
) {
  const { getCustomError } = useFrontdoorCustomError('partner_page');
  useFailedScreen(failure, query, (ways) =>
    getCustomError({ error: failure, ...handlersFor(ways) }),
  );
}
