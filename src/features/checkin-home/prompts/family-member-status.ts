import { useWhen } from '@/components/hooks';
import { usePrompt } from '@/components/prompts';
import { fmShouldHiddenSuspendedFeedback, setVariables } from '@/features/plans';
import { useQuery } from '@/session/graphql';
import { useUser } from '@/session/user-provider';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { useAppDispatch, useAppSelector, useConfig } from '@/store';
import { FamilyMemberOrderSuspendedDocument } from './documents.generated';

const defaultTrackParams = {
  journey: 'family_member',
  feature: 'user_order_suspended',
  screen: 'user_order_suspended_alert',
  se_label: 'user_order_suspended_alert',
  eligibility_type: 'FAMILY_MEMBER',
};

/** Tells a family member that their plan is suspended, once for each start of the app. */
export function useClaimsFamilyMemberStatus(): void {
  const { t } = useTranslation('family_member');
  const { user } = useUser();
  const dispatch = useAppDispatch();
  const enableSuspended = useConfig('enableSuspended');
  const isTold = useAppSelector(fmShouldHiddenSuspendedFeedback);
  const applies = Boolean(user?.planInformation?.isFamilyMember) && enableSuspended && !isTold;
  const { data } = useQuery(FamilyMemberOrderSuspendedDocument, {
    skip: !applies,
    fetchPolicy: 'cache-and-network',
  });

  const isDue = applies && Boolean(data?.familyMemberOrderSuspended?.isOrderSuspended);
  useWhen(usePrompt(isDue, ['Attendance']), () => {
    const about = { ...defaultTrackParams, user_order_id: user?.orders?.[0]?.planId };
    const closeWith = (action: string) => () => {
      dispatch(setVariables({ shouldHiddenSuspendedFeedback: true }));
      trackEvent(action, { ...about, action, type_of_action: 'clickstream' });
      NavigationService.goBack();
    };
    const name = 'PV_user_order_suspended_alert';
    NavigationService.navigate({
      name: 'Feedback',
      params: {
        type: 'attention',
        title: t('user_order_suspended_feedback.title'),
        description: t('user_order_suspended_feedback.description'),
        buttonLabel: t('user_order_suspended_feedback.primary_button'),
        onButtonPress: closeWith('ok_user_order_suspended_alert'),
        onClose: closeWith('close_user_order_suspended_alert'),
        trackEvent: { name, params: { ...about, action: name, type_of_action: 'pageview' } },
      },
    });
  });
}
