import { type Failed, useFailedScreen, useFrontdoorCustomError } from '@/components/feedback';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { NavigationService, openExplore } from '@/shell/navigation-service';

const PARTNER_NOT_FOUND = 'PARTNER_NOT_FOUND';

/** Explore's own screens. */
const EXPLORE = ['Explore', 'ExploreSearch'];

/**
 * Opens the feedback screen over a partner's screen that can't be loaded. From a partner that is gone
 * it leads to Explore; results that lay under the screen are kept as they were.
 */
export function useFailureFeedback(
  failure: unknown,
  query: Failed,
  explore: Parameters<typeof openExplore>[0],
) {
  const { getCustomError } = useFrontdoorCustomError('partner_page');

  function goToExplore() {
    PerformanceTraces.startTracing(EXPLORE_TRACE_KEYS.EXPLORE_TRANSITION_FROM_PP);
    if (EXPLORE.includes(NavigationService.getCurrentRoute()?.name ?? '')) return;
    openExplore(explore);
  }

  useFailedScreen(failure, query, ({ controls, close, leave }) =>
    getCustomError({
      error: failure,
      networkError: controls,
      customError: {
        ...controls,
        onButtonPress: (code) => (code === PARTNER_NOT_FOUND ? leave(goToExplore) : close()),
      },
      unknownError: controls,
    }),
  );
}
