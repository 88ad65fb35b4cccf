/*
 * Shows a member with a paused plan what can be done about it: the holder gets a button that
 * resumes the plan, a family member just a notice. The first order of the query decides what is
 * drawn: a loading view until it is there, then one of the two pages. A successful mutation sets
 * `hasSucceeded`, which from then on puts the success page before everything else. Failures of the
 * query and of the mutation go to separate hooks but share their texts through `contentOf`.
 */
import { useEffect, useState } from 'react';
import {
  Button,
  ButtonContent,
  ButtonText,
  COPIES,
  FeedbackPage,
  useFailedScreen,
  useFailureScreen,
} from '@/components/feedback';
import { useTask } from '@/components/hooks';
import { NavigationModalHeader } from '@/components/modal-header';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { useMutation, useQuery } from '@/session/graphql';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { LoadingView, useUser } from '@/session/user-provider';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import {
  ReactivationSubscriptionFromPauseDocument,
  UserConditionsDocument,
} from './documents.generated';
import { SuccessFeedback } from './success-feedback';
import { BASE, RESUME, SUCCESS } from './tracking';

const changes = ['userConditions'];

const HOLDER = 'membership.primary.resume_subscription';
const FAMILY = 'pause_cancel_modal.family_member';

function PausedPlanFeedbackModal({ route, navigation }: ScreenProps<'PausedPlanFeedbackModal'>) {
  const { t } = useTranslation('subscription_management');
  const { refetch: refetchUser } = useUser();
  // With `no-cache` the answer is neither read from the Apollo cache nor written to it, so an old
  // pause status can't be shown here.
  const conditions = useQuery(UserConditionsDocument, { fetchPolicy: 'no-cache' });
  const { data, loading, error } = conditions;
  const [send, { loading: isResuming }] = useMutation(ReactivationSubscriptionFromPauseDocument, {
    changes,
  });
  const showFailure = useFailureScreen();
  const [hasSucceeded, setHasSucceeded] = useState(false);
  // Just the first order counts. An answer that has loaded with an empty order list is treated
  // like a failed query, even though `error` is then undefined.
  const order = data?.user?.orders?.[0];
  const hasFailed = !loading && !order;
  const { params } = route;
  const begin = useTask();

  // Builds the texts for both failure pages. A network error or timeout replaces title and
  // description but keeps the button label; for other failures the spread of `false` adds nothing
  // and the generic texts stay.
  const contentOf = (failure: unknown) => ({
    title: t('membership.error.generic.title'),
    description: t('membership.error.generic.subtitle'),
    buttonLabel: t('membership.error.generic.secondary_button'),
    // The button says "Close" already.
    onClose: undefined,
    ...(isNetworkErrorOrTimeout(failure) && {
      title: t(COPIES.network.title, { ns: 'code_cross' }),
      description: t(COPIES.network.description, { ns: 'code_cross' }),
    }),
  });

  // Counts a page view just for members sent here from a booking, and again if the route gets a
  // new params object.
  useEffect(() => {
    if (params?.cameFrom !== 'booking') return;
    trackEvent('PV_paused_resume_subscription_to_continue', { ...RESUME, label: 'booking' });
  }, [params]);

  // After a success this page stays away, even if a later answer of the query has no order.
  useFailedScreen(hasFailed && !hasSucceeded, conditions, ({ leave }) => ({
    ...contentOf(error),
    onButtonPress: () => leave(),
  }));

  // The button passes the id of the order on screen. The success page needs an `orderId` in the
  // answer; without one the function returns early and the resume page stays.
  async function resume(orderId: string) {
    trackEvent('resume_paused_to_continue', RESUME);
    const task = begin();
    const answer = await send({ variables: { orderId } });
    // The task begun before the request decides whether its error may still be shown once the
    // answer is in.
    if (answer.error && task.isWanted())
      showFailure(() => contentOf(answer.error), { error: answer.error });
    if (!answer.data?.reactivationSubscription?.orderId) return;
    setHasSucceeded(true);
    // Not awaited, so the success page appears at once while the user data is loaded again.
    refetchUser();
  }

  // Returns the press handler instead of running at once, so each button can bind its own event.
  // Closing from the header uses `goBack` below and sends no event.
  const leave = (event: string, record: typeof BASE) => () => {
    trackEvent(event, record);
    navigation.goBack();
  };

  function goHome() {
    trackEvent('ok_resume_subscription_success', SUCCESS);
    // `popTo` returns to the open home, which keeps the state of its tabs.
    navigation.popTo('Home');
  }

  // Must come before the check for an order, or the page would fall back to the loading view if
  // the order went missing after the success.
  if (hasSucceeded) return <SuccessFeedback onButtonPress={goHome} />;

  const goBack = () => navigation.goBack();
  if (!order) {
    return (
      <>
        <NavigationModalHeader onPress={goBack} />
        <LoadingView />
      </>
    );
  }
  // A family member gets no resume button, just the end date of the pause, put into the title as
  // the server sends it.
  if (data?.user?.membership?.eligibility?.eligibilityType === 'FAMILY_MEMBER') {
    return (
      <FeedbackPage
        type="informative"
        title={t(`${FAMILY}.title`, { next_date: order.conditions?.pauseEndDate ?? '' })}
        description={t(`${FAMILY}.message`)}
        onClose={goBack}
      >
        <ButtonContent>
          <Button full onPress={leave('maybe_later_clicked', BASE)}>
            {t(`${FAMILY}.cta`)}
          </Button>
        </ButtonContent>
      </FeedbackPage>
    );
  }
  return (
    <FeedbackPage
      type="informative"
      title={t(`${HOLDER}.paused.title`)}
      description={t(`${HOLDER}.paused.subtitle`)}
      onClose={goBack}
    >
      <ButtonContent>
        <Button
          full
          isFinal
          disabled={isResuming}
          loading={isResuming}
          onPress={() => resume(order.id)}
        >
          {t(`${HOLDER}.generic.primary_button`)}
        </Button>
        <ButtonText full secondary onPress={leave('maybe_later_resume_paused_to_continue', RESUME)}>
          {t(`${HOLDER}.generic.secondary_button`)}
        </ButtonText>
      </ButtonContent>
    </FeedbackPage>
  );
}

export default withNivraRebrandV3Theme(PausedPlanFeedbackModal);
