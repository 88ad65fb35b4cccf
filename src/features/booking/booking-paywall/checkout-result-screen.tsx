/*
 * Handles the end of a paywall checkout according to the `status` in the route's params. Success
 * is drawn here as a notice. Pending and error are passed on to the general feedback screen, which
 * replaces this one and gets the same press handlers. Other statuses lead straight to attendance.
 * Each press is reported before it navigates.
 */
import { useEffect, useEffectEvent } from 'react';
import { PageTitle } from '@/components/texts';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { Button, Text } from '@/design-system/kit';
import type { RouteParams, ScreenProps } from '@/navigation/routes';
import { Girl } from '@/resources/illustrations';
import { useTranslation } from '@/shell/i18n';
import { NavigationService, openExplore } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { goBack, goToAttendance, popToFirst } from '../navigation';
import { NoticePage } from '../notice-page';
import { CLOSE_LABEL } from './paywall-page';

/**
 * The stack is cleared first, so that going back from attendance doesn't return to the checkout.
 */
function leaveForAttendance() {
  popToFirst();
  goToAttendance();
}

function useBookingPaywallCheckoutFeedback(params: RouteParams['BookingPaywallCheckoutFeedback']) {
  const { slotId, status, origin } = params;
  useEffect(() => {
    trackEvent('PV_BookingPaywallCheckoutFeedback', { slot_id: slotId ?? '', status, origin });
  }, [slotId, status, origin]);

  const track = (name: string) => trackEvent(name, { status, slot_id: slotId, origin });
  return {
    // An error goes back to the screen before, and a status other than success leads to
    // attendance. After success the class is opened again if its slot is known; otherwise Explore
    // opens on classes.
    onPrimaryButtonPress() {
      track('booking_paywall_checkout_primary_button');
      if (status === 'error') return goBack();
      if (status !== 'success') return leaveForAttendance();
      if (!slotId) return openExplore({ entity: 'class' });
      popToFirst();
      NavigationService.navigate({ name: 'ClassSlotDetails', params: { slotId } });
    },
    // After success, closing leads to attendance, unlike the primary button.
    onCloseButtonPress() {
      track('booking_paywall_checkout_close_button');
      if (status === 'error') goBack();
      else leaveForAttendance();
    },
  };
}

function BookingPaywallCheckoutFeedback({
  route: { params },
  navigation,
}: ScreenProps<'BookingPaywallCheckoutFeedback'>) {
  const { slotId, status } = params;
  const { t } = useTranslation('booking');
  const { onPrimaryButtonPress, onCloseButtonPress } = useBookingPaywallCheckoutFeedback(params);
  // Texts are grouped by status, so a status that is shown needs its own set of keys.
  const say = (key: string) => t(`booking_paywall_checkout_feedback.${status}.${key}`);

  // An effect event sees the current texts and handlers without making them dependencies. As
  // dependencies they could run the effect again and navigate twice, since they are created in
  // each render.
  const followStatus = useEffectEvent(() => {
    if (status === 'success') return;
    // A member who has cancelled the payment gets no message.
    if (status !== 'pending' && status !== 'error') return leaveForAttendance();
    navigation.replace('Feedback', {
      type: status === 'error' ? 'attention' : 'informative',
      title: say('title'),
      description: say('description'),
      buttonLabel: say('primary_button.label'),
      onButtonPress: onPrimaryButtonPress,
      onClose: onCloseButtonPress,
      ...(status === 'error' && {
        buttonTextLabel: say('secondary_button.label'),
        onButtonTextPress: onPrimaryButtonPress,
      }),
    });
  });
  useEffect(() => followStatus(), [status]);

  // Draws nothing for the other statuses, because the effect is about to leave or replace this
  // screen.
  if (status !== 'success') return null;
  // With a slot, `say` reads the label from
  // `booking_paywall_checkout_feedback.success.primary_button.back_to_booking.label`; without one,
  // `book_a_class` takes the place of `back_to_booking`. This matches where the press leads.
  const button = `primary_button.${slotId ? 'back_to_booking' : 'book_a_class'}`;
  return (
    <NoticePage
      picture={Girl}
      onClose={onCloseButtonPress}
      closeLabel={t(CLOSE_LABEL)}
      announcement={say('screen.accessibility_label')}
      footer={
        <Button
          full
          accessibilityHint={say(`${button}.accessibility_hint`)}
          onPress={onPrimaryButtonPress}
        >
          {say(`${button}.label`)}
        </Button>
      }
    >
      <PageTitle>{say('title')}</PageTitle>
      <Text.Body1 color="text.secondary" mt="small">
        {say('description')}
      </Text.Body1>
    </NoticePage>
  );
}

export default withNivraRebrandV3Theme(BookingPaywallCheckoutFeedback);
