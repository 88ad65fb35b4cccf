import { useIsFocused } from '@react-navigation/native';
import { useWhen } from '@/components/hooks';
import { openExplore } from '@/shell/navigation-service';
import { BookingCardComponent, BookingCardShimmer } from '../cards/booking-card';
import { ownText } from '../texts';
import { send, useTrackings } from '../tracking';

export function NoBookingTicket({
  loading,
  hasBooking,
}: {
  loading: boolean;
  hasBooking: boolean;
}) {
  const isFocused = useIsFocused();
  const { bookingInSearchWidget, exploreSelected } = useTrackings().getNoBookingTrackings();

  useWhen(isFocused && !loading, () => {
    if (!hasBooking) send(bookingInSearchWidget);
  });

  function handleExploreNavigation() {
    send(exploreSelected);
    openExplore({ entity: 'class', origin: 'no_booking_ticket' });
  }

  if (loading) return <BookingCardShimmer />;
  if (hasBooking) return null;
  return (
    <BookingCardComponent
      testID="no-booking-ticket-component"
      title={ownText('no_booking_section.title')}
      card={{
        title: ownText('no_booking_section.card.title'),
        button: {
          enabled: true,
          label: ownText('no_booking_section.card.button.title'),
          accessibilityHint: ownText('accessibility.book_class_hint'),
          onPress: handleExploreNavigation,
        },
      }}
    />
  );
}
