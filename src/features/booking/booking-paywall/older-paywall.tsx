/*
 * Renders the booking paywall from translation keys that the app holds itself, so it needs no
 * query for the screen. One card starts the payment and tracks the press once a checkout id comes
 * back; the other leads to explore. Ordering, logging and the handling of failures are left to the
 * hook shared with the other paywall.
 */
import { useDebouncedPress, useOnMount } from '@/components/hooks';
import { openExplore } from '@/shell/navigation-service';
import { goBack } from '../navigation';
import { PaywallPage } from './paywall-page';
import { PAYMENT_DEBOUNCE_MS, type PaywallParams, type Pressed, usePaywall } from './use-paywall';

/**
 * Builds the shape of a translation sent by the server, so that the shared page can render it the
 * same way. `text('title')`, for example, gives the key `booking_paywall_feedback.title`.
 */
const text = (key: string, params?: object) => ({
  __typename: 'Translation',
  namespace: 'booking',
  key: `booking_paywall_feedback.${key}`,
  params,
});

function useBookingPaywallFeedback(params: PaywallParams) {
  const { isPaying, pay, track, trackView } = usePaywall(params);
  // No screen has to be fetched, so the view counts as soon as the component mounts.
  useOnMount(trackView);

  async function unlock(element: Pressed) {
    const checkoutId = await pay(element);
    // `pay` has already dealt with a failure by now. A missing id means that no checkout was
    // opened, so there is nothing to track.
    if (checkoutId)
      track('booking_paywall_unlock_now_pressed', {
        checkout_id: checkoutId,
        element_pressed: element,
      });
  }
  const onUnlockNow = useDebouncedPress(unlock, PAYMENT_DEBOUNCE_MS);

  function onExploreOptions(element: Pressed) {
    openExplore({ origin: 'booking_paywall_feedback' });
    track('booking_paywall_explore_options_pressed', {
      slot_id: params.slotId,
      element_pressed: element,
    });
  }

  return { isFetchLoading: isPaying, onUnlockNow, onExploreOptions };
}

/** The paywall with built-in texts and cards. */
export function OlderPaywall({ params }: { params: PaywallParams }) {
  const { isFetchLoading, onUnlockNow, onExploreOptions } = useBookingPaywallFeedback(params);
  // A threshold of 0 is treated like a missing one: both choose the description without a number.
  const { blockerThreshold } = params;
  return (
    <PaywallPage
      title={text('title')}
      description={
        blockerThreshold
          ? text('description', { block_booking_limit: blockerThreshold })
          : text('description_without_limit')
      }
      onClose={goBack}
      cards={[
        {
          icon: 'LockOff',
          title: text('unlock_now.title'),
          message: text('unlock_now.description'),
          onPress: onUnlockNow,
          button: { title: text('unlock_now.button'), loading: isFetchLoading },
        },
        {
          icon: 'Smartphone',
          title: text('explore_options.title'),
          message: text('explore_options.description'),
          onPress: onExploreOptions,
          button: { title: text('explore_options.button'), variant: 'outline', secondary: true },
        },
      ]}
    />
  );
}
