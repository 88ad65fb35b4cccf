import { useEffect, useRef } from 'react';
import { useFailureScreen } from '@/components/feedback';
import { useWhen } from '@/components/hooks';
import { useQuery } from '@/session/graphql';
import { keycloak } from '@/session/identity';
import { PLAN_STATUS } from '@/session/user-provider';
import { TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { UserConditionsDocument } from './documents.generated';

interface Texts {
  title: string;
  description: string;
}

/**
 * Whether the member's plan is suspended until a payment, and a function that opens the
 * explanation.
 */
export function useUserAccount({ origin }: { origin: string }) {
  const { t } = useTranslation('code_cross');
  const enableSuspended = useConfig('enableSuspended');
  const showFailure = useFailureScreen();
  const closeNotice = useRef<() => void>(undefined);
  const { data, error } = useQuery(UserConditionsDocument);
  const plan = data?.user?.planInformation;
  const isFamilyMember = plan?.isFamilyMember ?? false;
  const params = { origin, eligibilityType: plan?.eligibilityType };

  useEffect(() => {
    if (!error) return;
    trackEvent('use_user_account_user_conditions_error', { error: error.message, origin });
  }, [error, origin]);

  const hasToPay = Boolean(enableSuspended) && !error && plan?.status === PLAN_STATUS.SUSPENDED;
  const isSuspended = () => hasToPay;

  // The member pays in the browser, and must not be asked again on the return.
  useWhen(!hasToPay, () => closeNotice.current?.());

  function navigateBack() {
    trackEvent('feedback_pay_now_back', params);
    NavigationService.reset({ name: 'Mirel', params: {} });
  }

  function payNow() {
    trackEvent('feedback_pay_now_button_pressed', params);
    keycloak.openUrl({ url_id: 'pay_now', origin });
  }

  function navigateToSuspendedFeedback({ title, description }: Texts) {
    if (!data?.user) return;
    showFailure(({ close }) => {
      closeNotice.current = () => close();
      return {
        type: 'attention',
        title,
        description,
        buttonLabel: isFamilyMember
          ? t('pay_now.suspended_order.button.label.family_member')
          : t('pay_now.suspended_order.button.label.associate'),
        trackEvent: { name: 'PV_feedback_pay_now', params },
        onClose: navigateBack,
        onButtonPress: isFamilyMember ? navigateBack : payNow,
      };
    });
  }

  function handleSuspendedAccount({ onActive, ...texts }: Texts & { onActive: () => void }) {
    if (!isSuspended()) return onActive();
    PerformanceTraces.putAttribute(TRACES.BOOKING_CONFIRMED, 'success', 'false');
    PerformanceTraces.stopTracing(TRACES.BOOKING_CONFIRMED);
    navigateToSuspendedFeedback(texts);
  }

  return { handleSuspendedAccount, isSuspended, navigateToSuspendedFeedback, isFamilyMember };
}
