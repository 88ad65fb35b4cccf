/*
 * Draws the messages that the class schedule shows in place of classes: a failed request, a day
 * without results, or no classes at all. Each one reports its own page view. A failure chooses its
 * texts by the kind of error and can ask again by button or through the offline hook. The modal
 * wraps the full-page form of the same alert.
 */
import { FeedbackAlert } from '@/components/feedback';
import { useWhileOffline } from '@/components/hooks';
import { NavigationModalHeader } from '@/components/modal-header';
import { PicturePanel } from '@/components/pictures';
import { Modal } from '@/components/sliding-layer';
import { SafeAreaView } from '@/components/wrappers';
import { Box, Button } from '@/design-system/kit';
import { os } from '@/platform/os';
import { isNetworkError, isNetworkErrorOrTimeout } from '@/session/network';
import { useTranslation } from '@/shell/i18n';
import { openExplore } from '@/shell/navigation-service';
import { goBack } from '../navigation';
import type { ScheduleParams } from './queries';
import { partnerAndPlan, track, usePageView } from './tracking';

interface Failure {
  error: unknown;
  refetch: () => unknown;
  /** Asks again while the alert stays. */
  refresh?: () => unknown;
}

/**
 * This is the type used for tracking. The texts are chosen by a wider check that includes
 * timeouts, so the two can differ for the same error.
 */
const typeOf = (error: unknown) => ({ type: isNetworkError(error) ? 'network' : 'generic' });

/**
 * Common look of the alerts that stand in the list's place; the full-page form takes a picture
 * instead.
 */
const inList = { size: 'small', align: 'center', transparentBg: true } as const;

/** Shown in place of the list, or with `full` as a whole page. */
export function GenericErrorAlert({ error, refetch, refresh, full }: Failure & { full?: boolean }) {
  const { t } = useTranslation('class_schedule');
  const texts = isNetworkErrorOrTimeout(error) ? 'internet_error' : 'generic_error';
  usePageView('PV_CLASS_SCHEDULE_GENERIC_ERROR', typeOf(error));
  // The condition is an argument because a hook can't be called conditionally. `refresh` may be
  // undefined, since only some callers can ask again while the alert stays.
  useWhileOffline(isNetworkErrorOrTimeout(error), { refresh, reload: refetch });

  function retry() {
    // Tracked before the new request, with the type of the error the user was looking at.
    track('PV_CLASS_SCHEDULE_TRY_AGAIN', typeOf(error));
    refetch();
  }

  return (
    <FeedbackAlert
      type="attention"
      title={t(`feedbacks.${texts}.title`)}
      description={t(`feedbacks.${texts}.description`)}
      {...(full ? { picture: <PicturePanel name="Shoe" ground="attention" /> } : inList)}
    >
      <Box {...(full && { ph: 'small' })}>
        <Button full={full} small={!full} mt="large" onPress={retry}>
          {t('feedbacks.error.try_again')}
        </Button>
      </Box>
    </FeedbackAlert>
  );
}

/**
 * The modal is visible for as long as it is mounted, so its parent must remove it once the error
 * is gone. The header's button leaves the schedule instead of closing the modal.
 */
export function ModalErrorAlert({ error, refetch }: Failure) {
  usePageView('PV_CLASS_SCHEDULE_GENERIC_ERROR', typeOf(error));
  return (
    <Modal visible>
      <SafeAreaView insets={{ bottom: true }}>
        <NavigationModalHeader onPress={goBack} />
        <GenericErrorAlert full error={error} refetch={refetch} />
        <Box height={os === 'ios' ? 0 : 'large'} />
      </SafeAreaView>
    </Modal>
  );
}

/**
 * An empty day isn't a failure, so the alert is informative and offers no button, unlike the one
 * for a schedule with no classes.
 */
export function NotFoundAlert({ params }: { params: ScheduleParams }) {
  const { t } = useTranslation('class_schedule');
  usePageView('PV_CLASS_SCHEDULE_ZERO_RESULT', partnerAndPlan(params));
  return (
    <FeedbackAlert
      type="informative"
      title={t('feedbacks.no_classes_available_for_the_day')}
      {...inList}
    />
  );
}

export function NoClassAvailableFeedback({ params }: { params: ScheduleParams }) {
  const { t } = useTranslation('class_schedule');
  // Explore is given a plan only if the schedule was opened with one; otherwise the field stays
  // undefined.
  const plan = params.planId ? { id: params.planId } : undefined;
  usePageView('PV_CLASS_SCHEDULE_NO_AVAILABLE', partnerAndPlan(params));
  return (
    <FeedbackAlert
      type="attention"
      title={t('feedbacks.no_classes_within_15_days')}
      description={t('feedbacks.check_back_or_try_different_partner')}
      {...inList}
    >
      <Box mt="large">
        <Button
          small
          onPress={() => openExplore({ origin: 'class_schedule', entity: 'class', plan })}
        >
          {t('feedbacks.book_another_class')}
        </Button>
      </Box>
    </FeedbackAlert>
  );
}
