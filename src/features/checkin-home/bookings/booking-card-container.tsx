import { fieldsOf } from '@/shell/helpers';
import { NavigationService, toDestination } from '@/shell/navigation-service';
import { breadcrumbsOf, trackEvent } from '@/shell/reporting';
import { BookingCardComponent, BookingCardShimmer } from '../cards/booking-card';
import { useTrackings } from '../tracking';
import type { BookingCardFragment } from './documents.generated';

interface Props {
  bookingCard: BookingCardFragment | null | undefined;
  loading: boolean;
}

const note = breadcrumbsOf('booking_card', 'info');

function useBookingCard({ bookingCard }: Pick<Props, 'bookingCard'>) {
  const { getNoBookingTrackings } = useTrackings();

  function onButtonPress() {
    const button = bookingCard?.card.button;
    if (!button?.enabled) return;
    const { methodType, routeName, params } = button;
    note('booking_card button pressed', { methodType, routeName, params });
    trackEvent('booking_card_button_press', {
      ...getNoBookingTrackings().exploreSelected.params,
      ...fieldsOf(button.trackEvent),
    });
    const destination = toDestination(routeName, params);
    if (destination && methodType === 'navigate') NavigationService.navigate(destination);
    if (destination && methodType === 'replace') NavigationService.replace(destination);
    note('booking_card navigation done');
  }

  return { onButtonPress };
}

/** The booking card with texts and a link from the server. */
export function BookingCardContainer({ bookingCard, loading }: Props) {
  const { onButtonPress } = useBookingCard({ bookingCard });
  if (loading) return <BookingCardShimmer />;
  if (!bookingCard) return null;
  const { title, icon, button } = bookingCard.card;
  return (
    <BookingCardComponent
      testID="booking-card-component"
      title={bookingCard.title.value}
      card={{
        title: title.value,
        icon,
        button: button && {
          enabled: button.enabled,
          label: button.label.value,
          accessibilityHint: button.label.accessibilityHint,
          onPress: onButtonPress,
        },
      }}
    />
  );
}
