import { icons } from '@/design-system/assets';
import { Banner } from '@/design-system/kit';
import { errorReports } from '@/platform/error-reports';
import { useQuery } from '@/session/graphql';
import { TextsSuspense, useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { useConfig } from '@/store';
import { BookingPaywallScreenDocument } from './documents.generated';

const noteFailure = (error: string) =>
  errorReports.addBreadcrumb({
    level: 'error',
    category: 'booking-paywall-banner',
    message: 'Error fetching booking paywall',
    data: { error },
  });

function OnHold() {
  const { t } = useTranslation('booking');
  return (
    <Banner
      icon={icons.Lock}
      variant="informative"
      margin="small"
      message={t('booking_paywall_banner.label')}
      primaryButton={{
        label: t('booking_paywall_banner.button.label'),
        action: () => NavigationService.navigate({ name: 'BookingPaywallFeedback', params: {} }),
      }}
    />
  );
}

/** Shown above a list of classes while the member can't book. */
export function BookingPaywallBanner() {
  const { data, error } = useQuery(BookingPaywallScreenDocument, {
    skip: !useConfig('enableBookingPaywallBanner'),
    fetchPolicy: 'network-only',
    onError: ({ message }) => noteFailure(message),
    onCompleted({ bookingPaywall }) {
      if (bookingPaywall?.__typename === 'BookingPaywallQueryError') noteFailure('Unknown error');
    },
  });
  const answer = error ? undefined : data?.bookingPaywall;
  if (answer?.__typename !== 'BookingPaywallQuery' || !answer.limitReached) return null;
  return (
    <TextsSuspense fallback={null}>
      <OnHold />
    </TextsSuspense>
  );
}
