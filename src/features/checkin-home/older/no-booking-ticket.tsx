import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { NavigationService } from '@/shell/navigation-service';
import { getExploreRoute } from '@/shell/tables';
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

  const noteShown = useEffectEvent(() => {
    if (!hasBooking) send(bookingInSearchWidget);
  });
  useEffect(() => {
    if (isFocused && !loading) noteShown();
  }, [isFocused, loading]);

  function handleExploreNavigation() {
    send(exploreSelected);
    NavigationService.navigate(getExploreRoute({ entity: 'class', origin: 'no_booking_ticket' }));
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
