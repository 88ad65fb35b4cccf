/*
 * Picks one of the two paywalls by a config flag and passes it the route's params, or an empty
 * object when there are none, because `usePaywall` destructures them.
 */
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { NewerPaywall } from './newer-paywall';
import { OlderPaywall } from './older-paywall';

function BookingPaywallFeedback({ route }: ScreenProps<'BookingPaywallFeedback'>) {
  useTranslation('booking');
  const Paywall = useConfig('enableBookingPaywallFromFtd') ? NewerPaywall : OlderPaywall;
  return <Paywall params={route.params ?? {}} />;
}

export default withNivraRebrandV3Theme(BookingPaywallFeedback);
