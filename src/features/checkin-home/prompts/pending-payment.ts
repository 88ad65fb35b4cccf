import { addHours } from 'date-fns/addHours';
import { addMinutes } from 'date-fns/addMinutes';
import { useAsyncStorage } from '@/components/hooks';
import { useAsk } from '@/session/graphql';
import { keycloak } from '@/session/identity';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { PaymentStatusDocument } from './documents.generated';
import { useTabPrompts } from './tab-prompts';

const about = {
  journey: 'engagement',
  step: 'home',
  feature: 'payment_declined',
  screen: 'payment_declined_claim',
  label: 'payment_declined_claim',
};

/** Asks for a new payment method after a failed renewal, and again only after some hours. */
export function usePendingPaymentMethodClaim() {
  const ask = useAsk();
  const { open, withdraw } = useTabPrompts();
  const { t } = useTranslation('subscription_management');
  const minutes = useConfig('paymentFailureFeedbackDelay');
  const hours = useConfig('paymentFailureFeedbackDismiss');
  const [shownAt, setShownAt] = useAsyncStorage('LAST_TIME_WHEN_CALLED_PENDING_PAYMENT');
  const [updatedAt, setUpdatedAt] = useAsyncStorage('LAST_TIME_WHEN_UPDATED_PAYMENT_METHOD');

  async function pendingPaymentMethodVerification() {
    const now = new Date();
    if (shownAt && now <= addMinutes(shownAt, minutes)) return;
    if (updatedAt && now <= addHours(updatedAt, hours)) return;
    const { data } = await ask({ query: PaymentStatusDocument, fetchPolicy: 'no-cache' });
    if (data && !data.paymentStatus?.isPending) withdraw('Feedback');
    if (!data?.paymentStatus?.isPending) return;
    const { redirectUrlId } = data.paymentStatus;

    open({
      prompt: {
        name: 'Feedback',
        params: {
          type: 'attention',
          title: t('failed_renewal.title'),
          description: t('failed_renewal.description'),
          buttonLabel: t('failed_renewal.primary_cta'),
          onButtonPress() {
            trackEvent('update_payment_method', about);
            if (redirectUrlId) keycloak.openUrlID(redirectUrlId);
          },
          buttonTextLabel: t('failed_renewal.secondary_cta'),
          onButtonTextPress() {
            setUpdatedAt(new Date().toISOString());
            trackEvent('already_updated_payment_method', about);
            NavigationService.goBack();
          },
          trackEvent: {
            name: 'PV_payment_declined_claim',
            params: { ...about, label: 'checkin_attendance' },
          },
        },
      },
      onOpen: () => setShownAt(new Date().toISOString()),
      // Only a return to the app looks for it again, which then also takes it back.
      isStillWanted: () => true,
    });
  }

  return { pendingPaymentMethodVerification };
}
