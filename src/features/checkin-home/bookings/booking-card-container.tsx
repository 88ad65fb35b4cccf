/*
 * Chooses between a shimmer, nothing and the finished booking card, depending on `loading` and on
 * whether there is a card. The card's texts, icon and button come from the query's fragment, and a
 * hook turns the button into a press handler. A press is noted, then tracked, then followed to its
 * route.
 */
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { fieldsOf } from '@/shell/helpers';
import { follow, openExplore } from '@/shell/navigation-service';
import { breadcrumbsOf, trackEvent } from '@/shell/reporting';
import { BookingCardComponent, BookingCardShimmer } from '../cards/booking-card';
import { useTrackings } from '../tracking';
import type { BookingCardFragment } from './documents.generated';

const note = breadcrumbsOf('booking_card', 'info');

function useBookingCard({ bookingCard }: { bookingCard: BookingCardFragment }) {
  const { getNoBookingTrackings } = useTrackings();

  function onButtonPress() {
    const button = bookingCard.card.button;
    // A missing or disabled button stops here, so it leaves no breadcrumb and no tracking event.
    if (!button?.enabled) return;
    const { methodType, routeName, params } = button;
    note('booking_card button pressed', { methodType, routeName, params });
    // The server's own fields are spread last, so they win over explore parameters of the same
    // name.
    trackEvent('booking_card_button_press', {
      ...getNoBookingTrackings().exploreSelected.params,
      ...fieldsOf(button.trackEvent),
    });
    // The callback that opens explore for classes is handed over together with the route.
    follow({ name: routeName, params, method: methodType }, () =>
      openExplore({ entity: 'class', origin: 'booking_card' }),
    );
    note('booking_card navigation done');
  }

  return { onButtonPress };
}

function BookingCard({ bookingCard }: { bookingCard: BookingCardFragment }) {
  const { onButtonPress } = useBookingCard({ bookingCard });
  // A button without a label isn't passed on, even if it is enabled.
  const { title, icon, button } = bookingCard.card;
  return (
    <BookingCardComponent
      testID="booking-card-component"
      title={bookingCard.title.value}
      card={{
        title: title.value,
        icon,
        button: button?.label && {
          enabled: button.enabled,
          label: button.label.value,
          accessibilityHint: button.label.accessibilityHint,
          onPress: onButtonPress,
        },
      }}
    />
  );
}

interface Props {
  bookingCard: BookingCardFragment | null | undefined;
  loading: boolean;
}

/** The booking card with texts and a link from the server. */
export function BookingCardContainer({ bookingCard, loading }: Props) {
  // Loading is checked first, so the shimmer also replaces a card that is already there.
  if (loading) return <BookingCardShimmer />;
  if (!bookingCard) return null;
  return (
    <WhatCanBeDrawn data={bookingCard}>
      <BookingCard bookingCard={bookingCard} />
    </WhatCanBeDrawn>
  );
}
