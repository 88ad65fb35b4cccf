/*
 * Covers the Explore results with a panel when the search failed or found nothing. The exported
 * components only check the condition, and the panels do the work. A panel is mounted just while
 * its condition holds, which lets it report its page view on mounting. For the same answer the two
 * exclude each other, because the not-found panel requires that there is no error.
 */
import { FeedbackAlert } from '@/components/feedback';
import { Modal } from '@/components/sliding-layer';
import { Button } from '@/design-system/kit';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { useTranslation } from '@/shell/i18n';
import { useAppDispatch } from '@/store';
import type { useExploreWidgets } from '../query/use-explore-widgets';
import { useExploreReady } from '../state/hooks';
import { refreshVariables } from '../state/variables';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';
import { useTrackOnMount } from '../tracking/use-track-on-mount';
import { errorParams, type QueryFailure } from './error-params';

/**
 * Only network errors and timeouts have a description, since only there can the member be told
 * what to check. The panel leaves it out for other errors.
 */
const getErrorFeedback = (error: unknown) =>
  isNetworkErrorOrTimeout(error)
    ? { title: 'feedbacks.no_internet_connection', description: 'feedbacks.check_your_connection' }
    : { title: 'feedbacks.sorry_something_went_wrong' };

interface Failed {
  /** Called by "Try again"; by default the search is repeated. */
  refetch?: () => unknown;
  /**
   * Names the failed request in the page view; it has no effect on what is shown.
   */
  request: string;
}

function ErrorPanel({ error, refetch, request }: Failed & { error: QueryFailure }) {
  const { t } = useTranslation('explore_ux');
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();
  const { title, description } = getErrorFeedback(error);
  useTrackOnMount({
    name: TRACK_EVENT.PV_EXPLORE_ERROR_RESULT,
    args: { ...errorParams(error), location: 'list', request },
  });

  function tryAgain() {
    trackEvent({ name: TRACK_EVENT.EXPLORE_ERROR_TRY_AGAIN, args: { origin: 'error_alert' } });
    // A given refetch takes the place of the general refresh, so the two never run for the same
    // press.
    if (refetch) refetch();
    else dispatch(refreshVariables());
  }

  return (
    <Modal visible>
      <FeedbackAlert
        size="small"
        type="attention"
        align="center"
        iconMarginBottom="zero"
        title={t(title)}
        description={description && t(description)}
      >
        <Button small mt="large" alignSelf="center" onPress={tryAgain}>
          {t('feedbacks.try_again')}
        </Button>
      </FeedbackAlert>
    </Modal>
  );
}

/**
 * Narrows the error, so that ErrorPanel can rely on having one. If one error directly follows
 * another, the panel stays mounted.
 */
export function ModalErrorAlert({ error, ...failed }: Failed & { error?: QueryFailure }) {
  return error ? <ErrorPanel error={error} {...failed} /> : null;
}

/**
 * Derived from the hook, so that a change to what it returns shows up here as a type error.
 */
type Answer = ReturnType<typeof useExploreWidgets>;

function NotFoundPanel({ answer: { widgets, metadata } }: { answer: Answer }) {
  const { t } = useTranslation('explore_ux');
  useTrackOnMount({ name: TRACK_EVENT.PV_EXPLORE_ZERO_RESULT, coreArgs: { widgets, metadata } });
  return (
    <Modal visible>
      <FeedbackAlert
        size="small"
        type="informative"
        align="center"
        noMarginTop
        iconMarginBottom="small"
        title={t('feedbacks.not_much_to_see_around_here')}
        description={t('feedbacks.try_a_different_search')}
      />
    </Modal>
  );
}

export function ModalNotFoundAlert(props: { exploreWidgets: Answer; isMapActive: boolean }) {
  const { widgets, loading, error } = props.exploreWidgets;
  // useExploreReady has to stay the first operand: behind another condition it would be skipped in
  // some renders, which breaks the rules of hooks. An empty list counts only once loading has
  // ended without an error.
  const isEmpty = useExploreReady() && widgets.length === 0 && !loading && !error;
  // While the map is active, an empty result brings up no panel and so no page view from here.
  return isEmpty && !props.isMapActive ? <NotFoundPanel answer={props.exploreWidgets} /> : null;
}
