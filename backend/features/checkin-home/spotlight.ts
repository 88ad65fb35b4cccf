/*
 * Answers two home screen queries: a card about the member's next class, and a notice about a
 * scheduled plan downgrade. For the card, cardFor picks between a real booking and an invitation
 * and returns its name, icon, route and text parameters; bookingSpotlight then turns that name
 * into text keys and a tracking label. The downgrade notice is independent of the card and reads
 * only the member's plan. Dates and hours are formatted through the gateway context.
 */
import type { GatewayContext } from '../../gateways/context';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { upcomingBookings } from '../../world/attendance/booking-status';
import { todaysBookings } from '../../world/attendance/today';
import { findSlot } from '../../world/catalogue/slots';
import { now } from '../../world/clock';
import { planOf } from '../../world/members/subscription';
import { dateText, dayText, hourText, isoTime, type TextParams, text, textsOf } from '../base';
import { remindersOf } from '../booking';
import { t } from './texts';

interface Card {
  name: string;
  icon: string;
  words?: TextParams;
  routeName: string;
  params: object;
}

/** A card for the next class without a ticket, or else an invitation to book one. */
function cardFor(context: GatewayContext): Card {
  const { world, member } = context;
  const shown = todaysBookings(world, member);
  // Bookings from todaysBookings are skipped because the ticket query already lists them. The
  // includes test compares object identity, so both functions have to hand out the same booking
  // objects; copies would make today's class appear twice.
  const next = upcomingBookings(world, member).find((booking) => !shown.includes(booking));
  const slot = next && findSlot(next.slotId);
  // A booking whose slot can't be found falls back to the invitation, since the card's texts need
  // the class name and start time.
  if (!next || !slot) {
    return {
      name: 'user_dont_have_booking',
      icon: 'Spa',
      routeName: 'Explore',
      params: { entity: 'class', origin: 'booking_card', navigatedAt: isoTime(now(world)) },
    };
  }
  return {
    name: 'next_booking',
    icon: 'Booking',
    words: {
      class_name: slot.gymClass.name,
      day: dayText(context, slot.startsAt),
      time: hourText(context, slot.startsAt),
    },
    routeName: 'ClassSlotDetails',
    params: { uniqueAttendanceIdentifier: next.id, origin: 'booking_card' },
  };
}

export const spotlight: Resolvers = {
  Query: {
    bookingSpotlight(_, __, context) {
      const { name, icon, words, routeName, params } = cardFor(context);
      // The card's name is part of the key: next_booking with title reads
      // booking_card_section.card.next_booking.title. Renaming a card therefore needs matching
      // texts, and it also changes the tracking label.
      const say = (key: string) => t(`booking_card_section.card.${name}.${key}`, words);
      return {
        __typename: 'BookingSpotlightData',
        notifications: remindersOf(context),
        bookingCard: {
          title: text(t('booking_card_section.title')),
          card: {
            icon,
            title: text(say('title')),
            button: {
              __typename: 'BookingCardButtonNavigation',
              enabled: true,
              methodType: 'navigate',
              routeName,
              params,
              trackEvent: { label: name },
              label: text(say('button.label'), { hint: say('button.accessibility_hint') }),
            },
          },
        },
      };
    },
    scheduledDowngrade(_, __, context) {
      const current = planOf(context.world, context.member);
      // Null covers both a member without a plan and a plan with no downgrade scheduled.
      if (!current?.downgrade) return null;
      const say = textsOf('subscription_management');
      return {
        label: say('membership.downgrade_scheduled.disclaimer.label', {
          planName: current.plan.name,
          billingDate: dateText(context, current.downgrade.at, { month: 'long', day: 'numeric' }),
        }),
        action: say('membership.downgrade_scheduled.disclaimer.action'),
      };
    },
  },
};
