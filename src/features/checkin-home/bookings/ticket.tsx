/*
 * Connects one booking to the ticket that draws it. A press on the card or on its button is noted
 * and goes to `run`, which turns the action's name into a check-in on the spot, the class details
 * or the check-in steps. Only the check-in on the spot keeps state here: a ref that blocks repeats
 * and a flag that shows the loading button. The props also fill gaps in the server's data, such as
 * a missing class name or button label.
 */
import { memo, useRef, useState } from 'react';
import { useDebouncedPress } from '@/components/hooks';
import { Box } from '@/design-system/kit';
import {
  CHECK_IN_BOOKING_ORIGIN,
  CHECK_IN_STEPS_TRACE_ORIGIN,
  useCheckInBooking,
  useNavigateToClassSlotDetails,
} from '@/features/checkin';
import { TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { NavigationService } from '@/shell/navigation-service';
import { breadcrumbsOf } from '@/shell/reporting';
import { useTabTexts } from '../texts';
import { send, useTrackings } from '../tracking';
import type { BookingFragment } from './documents.generated';
import { CheckInTicketComponent } from './ticket-card';

/**
 * The same origin goes along with the check-in and with both screens that can be opened from here.
 */
const origin = CHECK_IN_BOOKING_ORIGIN.booking_in_spotlight;

export const noteSpotlight = breadcrumbsOf('checkInTab-bookingInSpotlight', 'info');

interface TicketProps {
  item: BookingFragment;
  index: number;
  listLength: number;
}

/**
 * The ticket of a booking. The server decides what it and its button do, so its status doesn't
 * matter here.
 */
export const Ticket = memo(function Ticket({ item, index, listLength }: TicketProps) {
  const { uniqueAttendanceIdentifier, locationNeeded, action, button, tag, information } = item;
  // `information` can be null. The empty object then leaves both `partner` and `product` undefined
  // instead of throwing.
  const { partner, product } = information ?? {};
  const { t, say } = useTabTexts();
  const { getCheckInTicketTrackings } = useTrackings();
  const { navigateToClassSlotDetails } = useNavigateToClassSlotDetails();
  const [, handleCheckInBooking] = useCheckInBooking({ uniqueAttendanceIdentifier, origin });
  const [loading, setLoading] = useState(false);
  // Guards against a second press before the card renders as disabled.
  const isCheckingIn = useRef(false);

  function checkIn() {
    if (isCheckingIn.current) return;
    isCheckingIn.current = true;
    setLoading(true);
    PerformanceTraces.startTracing(TRACES.CONFIRM_BOOKING_CHECKIN);
    // `finally` runs after success and failure alike, so a failed check-in can be tried again.
    handleCheckInBooking({ locationNeeded }).finally(() => {
      isCheckingIn.current = false;
      setLoading(false);
    });
  }

  function openBooking() {
    PerformanceTraces.startTracing(TRACES.CLASS_SLOT_DETAILS);
    // The partner comes from `information`, where the name is called `title`. It isn't the
    // `item.partner` that the ticket draws.
    navigateToClassSlotDetails({
      params: {
        uniqueAttendanceIdentifier,
        origin,
        partnerId: partner?.id,
        partnerName: partner?.title,
      },
    });
  }

  function openCheckIn() {
    PerformanceTraces.startTraceWithAttributes(TRACES.SHOW_CHECKIN_WALKIN_CONFIRM, [
      { key: 'origin', value: 'booking_spotlight' },
    ]);
    // The product travels inside the partner, so without a partner neither is passed on.
    NavigationService.navigate({
      name: 'CheckInSteps',
      params: {
        uniqueAttendanceIdentifier,
        origin,
        partner: partner && {
          id: partner.id,
          name: partner.title,
          logo: partner.logo,
          product: product && { id: product.id, name: product.name },
        },
        trace: { origin: CHECK_IN_STEPS_TRACE_ORIGIN.ATTENDANCE_CHECK_IN_TICKET_CONFIRMED },
      },
    });
  }

  // A check-in returns before the selected event is sent, so that event covers only presses that
  // open a screen. An unknown or missing action is settled by the class: with one the details
  // open, and with `class` null, as on a walk-in, the check-in steps do.
  function run(chosen: string | null | undefined) {
    if (chosen === 'CheckIn') return checkIn();
    send(getCheckInTicketTrackings({ booking: item }).bookingInSpotlightSelected);
    if (chosen === 'BookingSteps') return openBooking();
    if (chosen === 'AttendanceCompleted') return openCheckIn();
    // The service doesn't say what to do, or asks for more than this version of the app can.
    if (item.class) openBooking();
    else openCheckIn();
  }

  // The button runs its own action, which may differ from the card's.
  const pressButton = useDebouncedPress(() => {
    noteSpotlight('Button Pressed', { action, uniqueAttendanceIdentifier, locationNeeded });
    run(button?.action);
  });

  // A card whose action is 'CheckIn' shares `isCheckingIn` with the button, so whichever is
  // pressed first blocks the other until the check-in ends.
  function pressCard() {
    noteSpotlight('Card Pressed', { action, uniqueAttendanceIdentifier });
    run(action);
  }

  // Without a class the product's name takes its place. An empty or missing button label falls
  // back to the app's own text: 'CheckIn' gives `spotlight.checkin_button`, any other action
  // `spotlight.checkin_details`. The spoken position counts from 1, so index 0 of 3 is item 1 of
  // 3.
  return (
    <Box pt="xxxsmall" pb="small">
      <CheckInTicketComponent
        partner={item.partner}
        booking={{ className: item.class?.name ?? product?.name }}
        occurDate={item.occurDate}
        tag={tag?.label && { variant: tag.variant, label: say(tag.label) }}
        button={
          button && {
            type: button.type,
            label:
              say(button.label) ||
              t(`spotlight.checkin_${button.action === 'CheckIn' ? 'button' : 'details'}`),
            onPress: pressButton,
          }
        }
        loading={loading}
        onPress={pressCard}
        totalItemsAccessibilityLabel={t('accessibility.check_in_ticket.item_count', {
          item_position: index + 1,
          total_items: listLength,
        })}
      />
    </Box>
  );
});
